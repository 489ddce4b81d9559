namespace Brivo.Weapons;

/// <summary>Shows another thing whenever its object is shown, such as the wind of a bomb.</summary>
public sealed class ShowAlso(SceneObject effet) : Component
{
    protected override void OnEnable() => effet.Active = true;
}
