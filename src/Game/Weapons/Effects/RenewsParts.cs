namespace Brivo.Weapons;

/// <summary>Whenever its object is shown, brings back the parts of it that hid themselves.</summary>
public sealed class RenewsParts : Component
{
    protected override void OnEnable()
    {
        foreach (var part in Object.Children)
            part.Active = true;
    }
}
