namespace Brivo.Weapons;

/// <summary>Shoots a drop of ink, and makes something solid of what lies between it and the brush.</summary>
public sealed class PaintbrushInk : Ability
{
    private const float LeastLength = 3,
        ShotSpeed = 20;

    private SceneObject drop = null!;
    private SceneObject[] floors = [],
        crates = [];

    /// <summary>The tip of the brush.</summary>
    public required SceneObject SpawnPoint { get; init; }

    /// <summary>Where the ink begins: at the tip of the brush once that points along the aim, or before what is in its way.</summary>
    private Vector2 Start
    {
        get
        {
            var chest = Owner.Chest.Position;
            var ground = World.Physics.Ray(chest, Aim, Weapon.Range, Layer.Mask(Layer.Ground, Layer.Loose));
            return ground is { } hit ? hit.Point + hit.Normal * 0.4f : chest + Aim * Weapon.Range;
        }
    }

    /// <summary>How much ink there is from a place to the drop.</summary>
    public float Length(Vector2 from) => Math.Max(Vector2.Distance(from, drop.Position), LeastLength);

    /// <summary>The ink behind the drop becomes a floor. Where it had hardly any way, it runs on along the ground.</summary>
    /// <param name="normal">Of the ground that it met.</param>
    public void Floor(Vector2 normal)
    {
        var (from, to) = (Start, drop.Position);
        if (Vector2.Distance(from, to) < LeastLength)
        {
            var along = normal.Turned(90);
            from = to - normal * 0.3f;
            to = from + along * (Vector2.Dot(along, Aim) < 0 ? -1 : 1);
        }
        Solidify(floors, from, to);
    }

    /// <summary>The ink right behind the drop becomes a crate, clear of the brush.</summary>
    public void Crate() => Solidify(crates, drop.Position - (drop.Position - Start).Unit() * (InkCrate.FirstLength / 2), drop.Position);

    protected override void Make()
    {
        drop = Make(Paintbrush.Drop(), Weapon.Body!);
        drop.Need<InkDrop>().Brush = this;
        (floors, crates) = (Weapon.Make(Paintbrush.Floor, 3), Weapon.Make(Paintbrush.Crate, 2));
    }

    protected override void Begin()
    {
        Play(Paintbrush.Splash, 0.8f);
        if (Decides)
            Shoot(drop, Start, Aim * ShotSpeed);
    }

    /// <summary>The brush goes on pointing to where the ink flies.</summary>
    protected override void Step()
    {
        Owner.NumbHand();
        Weapon.PointSparingLeg(Aim);
    }

    private void Solidify(SceneObject[] pool, Vector2 from, Vector2 to)
    {
        if (pool.Free() is { } solid)
            Send(solid, from, turn: (to - from).Angle());
    }
}
