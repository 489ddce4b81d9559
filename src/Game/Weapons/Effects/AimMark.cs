using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>Keeps its object before its owner, where he aims, and pointing there.</summary>
public sealed class AimMark : Component
{
    private const float DistanceFromChest = 3.4f;

    private Fighter owner = null!;

    /// <summary>Three chevrons in the owner's colour, hidden until something shows them.</summary>
    public static SceneObject Build() =>
        new SceneObject("Aim")
        {
            new AimMark(),
            new Sprite("aim-mark") { SortLayer = 10 },
            new TeamTint(),
        }.Hidden();

    protected override void OnEnable()
    {
        owner = Object.Weapon().Owner;
        OnLateFrame();
    }

    protected override void OnLateFrame()
    {
        Object.Position = owner.Chest.Position + owner.Aim.Unit() * (DistanceFromChest * owner.Object.Scale.Y);
        Object.Rotation = owner.Aim.Angle() - 90;
    }
}
