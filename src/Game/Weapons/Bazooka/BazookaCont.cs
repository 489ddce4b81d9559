namespace Brivo.Weapons;

/// <summary>Holds the bazooka, with a top on it while one is ready.</summary>
public sealed class BazookaCont : WEAPON_CLASS
{
    /// <summary>The top that sits on the tube.</summary>
    public required SceneObject Indic { get; init; }

    protected override void ShowReady() => Indic.Active = true;

    protected override void ShowCooling() => Indic.Active = false;
}
