namespace Brivo.Weapons;

/// <summary>A ball of force that swims after the magnet, with whoever hangs in it.</summary>
public sealed class magnetGrab : ABILITY_CLASS
{
    /// <summary>The share of the way to the magnet that it makes in a step.</summary>
    private const float Haste = 0.08f;

    private SceneObject grab = null!;

    /// <summary>Where it swims to.</summary>
    public required SceneObject PosGrab { get; init; }

    protected override void Make() => grab = Make(Magnet.Ball(), weapon.Rb!);

    protected override void Begin()
    {
        Play(Magnet.Champ, 0.7f);
        Send(grab, PosGrab.Position);
    }

    protected override void Step()
    {
        grab.Position += (PosGrab.Position - grab.Position) * Haste;
        if (Owner.direction == Vector2.Zero && weapon.PartEquipped != 2)
            weapon.Point(PowerHit);
    }

    protected override void End() => grab.Active = false;
}
