namespace Brivo.Weapons;

/// <summary>Drops a cage on the place where it first touches anything.</summary>
public sealed class PrisonPoint : Component
{
    /// <summary>Where the cage comes from, and where it has arrived, above the marked place.</summary>
    private const float Height = 20, Landed = 2;

    private Body rb = null!;
    private bool drops;

    /// <summary>A hidden part of it; it stays where it lands, and hides itself when it is done.</summary>
    public required SceneObject Cage { get; init; }

    protected override void OnCreate() => rb = Object.Need<Body>();

    protected override void OnEnable()
    {
        drops = false;
        Cage.SetParent(null);
    }

    protected override void OnStep()
    {
        if (!drops || Cage.Position.Y >= rb.Position.Y + Landed)
            return;
        Cage.Layer = Layer.Loose;
        Object.Active = false;
    }

    protected override void OnContactBegin(in Contact contact)
    {
        if (drops)
            return;
        drops = true;
        rb.Hold(this, Holds.All);
        Cage.Layer = Layer.Weapon(Object.Need<Effect>().Team);
        Cage.Restart(rb.Position + new Vector2(0, Height));
        Cage.Need<Body>().Velocity = new Vector2(0, -8);
    }

    protected override void OnDisable() => rb.Release(this);
}
