using Brivo.Fighters;
using Brivo.Sound;

namespace Brivo.Weapons;

/// <summary>Carries a fighter up, who steers it with his stick: first the one who has blown it, and once it is full-grown the first enemy whom it touches.</summary>
public sealed class CarryingBubble : Component
{
    private const float SizePerStep = 0.1f;

    /// <summary>Of the way to its rider, in a step.</summary>
    private const float FollowingShare = 0.6f;

    private const float RiseSpeed = 3,
        FlySpeed = 7;

    /// <summary>Of what is missing to these speeds, in a step.</summary>
    private const float LiftShare = 0.12f;

    private const float FirstRideSpeed = 6,
        BurstDamage = 0.2f;

    /// <summary>Around somebody of the usual size.</summary>
    private const float FullSize = 2.6f;

    private readonly Changes floats = new();
    private readonly Ceiling ceiling = new();
    private Body body = null!;
    private Fighter rider = null!;
    private float size;

    /// <summary>What catches; off until it is full-grown, and once it has somebody.</summary>
    public required Collider Skin { get; init; }

    protected override void OnCreate() => body = Object.Need<Body>();

    protected override void OnEnable()
    {
        (size, Skin.Enabled) = (0, false);
        Object.LocalScale = Vector2.Zero;
        Carry(Object.Weapon().Owner);
    }

    protected override void OnStep()
    {
        if (rider.Health.IsDead)
        {
            Object.Active = false;
            return;
        }
        var full = FullSize * rider.Object.Scale.Y;
        if (size < full)
        {
            size = Math.Min(size + SizePerStep, full);
            Object.LocalScale = new Vector2(size);
            Skin.Enabled = size == full && rider == Object.Weapon().Owner;
        }
        body.MoveTo(Vector2.Lerp(body.Position, rider.Belly.Position, FollowingShare));
        rider.Health.Sweep(new(rider.Direction.X * FlySpeed, RiseSpeed + rider.Direction.Y * FlySpeed / 2), LiftShare);
        ceiling.Hold(rider);
    }

    protected override void OnTriggerBegin(Collider other)
    {
        // Several of his limbs may touch it in the same step.
        if (!Skin.Enabled || Health.Of(other.Object) is not { IsDead: false } fighter || !Layer.IsBody(other.Object.Layer))
            return;
        Skin.Enabled = false;
        Carry(fighter.Fighter);
        SoundEffects.Play(Soap.Caught);
        fighter.Shove((fighter.Chest.Position - body.Position).Unit() * FirstRideSpeed);
    }

    /// <summary>Hurts whom it has caught.</summary>
    public void Burst()
    {
        if (rider != Object.Weapon().Owner)
            Object.Strike(rider.Chest.Object, BurstDamage);
    }

    protected override void OnDisable() => floats.End();

    private void Carry(Fighter fighter)
    {
        floats.End();
        rider = fighter;
        floats.Float(rider);
        ceiling.Reset();
    }
}
