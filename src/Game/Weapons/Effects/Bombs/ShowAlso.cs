namespace Brivo.Weapons;

/// <summary>Shows another thing whenever its object is shown, such as the wind of a bomb.</summary>
public sealed class ShowAlso(SceneObject thing) : Component
{
    protected override void OnEnable() => thing.Active = true;
}
