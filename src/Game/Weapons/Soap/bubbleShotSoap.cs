using Brivo.Fighter;
using Brivo.Sound;

namespace Brivo.Weapons;

/// <summary>Carries a fighter up, who steers it with his stick: first the one who has blown it, and once it is full-grown the first enemy whom it touches.</summary>
public sealed class bubbleShotSoap : Component
{
    /// <summary>What each step adds to its size, and the share of the way to its rider that it makes.</summary>
    private const float Growth = 0.1f, Follow = 0.6f;

    /// <summary>How fast it rises and flies, in units a second, and the share of what is missing to it that each step adds.</summary>
    private const float elevateSpeed = 3, dirSpeed = 7, Lift = 0.12f;

    /// <summary>How fast the next rider is swept along at first.</summary>
    private const float Sweep = 6;

    /// <summary>What the burst takes of a full health, before the part of the body is counted.</summary>
    private const float Pang = 0.2f;

    private readonly Changes floats = new();
    private Body rb = null!;
    private PlayerDirection playDir = null!;
    private float size;

    /// <summary>What catches; off until it is full-grown, and once it has somebody.</summary>
    public required Collider cc { get; init; }

    /// <summary>Its radius around somebody of the usual size.</summary>
    public float maxSize { get; init; } = 2.6f;

    protected override void OnCreate() => rb = Object.Need<Body>();

    protected override void OnEnable()
    {
        (size, cc.Enabled) = (0, false);
        Object.LocalScale = Vector2.Zero;
        Carry(Object.Weapon().Owner);
    }

    protected override void OnStep()
    {
        if (playDir.Health.death)
        {
            Object.Active = false;
            return;
        }
        var full = maxSize * playDir.Object.Scale.Y;
        if (size < full)
        {
            size = Math.Min(size + Growth, full);
            Object.LocalScale = new Vector2(size);
            cc.Enabled = size == full && playDir == Object.Weapon().Owner;
        }
        rb.MoveTo(Vector2.Lerp(rb.Position, playDir.Belly.Position, Follow));
        playDir.Health.Sweep(new(playDir.direction.X * dirSpeed, elevateSpeed + playDir.direction.Y * dirSpeed / 2), Lift);
    }

    protected override void OnTriggerBegin(Collider other)
    {
        if (CharHP.Of(other.Object) is not { death: false } fighter || !Layer.IsBody(other.Object.Layer))
            return;
        cc.Enabled = false;
        Carry(fighter.Fighter);
        soundEffectManag.Play(Soap.Caught);
        fighter.Shove((fighter.Chest.Position - rb.Position).Unit() * Sweep);
    }

    /// <summary>Hurts whom it has caught.</summary>
    public void Burst()
    {
        if (playDir != Object.Weapon().Owner)
            Object.Strike(playDir.Chest.Object, Pang);
    }

    protected override void OnDisable() => floats.End();

    private void Carry(PlayerDirection rider)
    {
        floats.End();
        playDir = rider;
        floats.Float(rider);
    }
}
