using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>Holds the board in both hands, keeps its energy, and lets its owner on and off.</summary>
public sealed class HeldHoverboard : HeldWeapon
{
    private const float RefillPerStep = 0.0035f,
        DrainPerStep = 0.003f;

    /// <summary>While it is ridden.</summary>
    private const float CostOfClash = 0.035f;

    private const float LeastEnergyToRide = 0.35f;

    private static readonly Gradient Gauge = new(
        (0, new(0xff, 0x4a, 0x56)),
        (0.3f, new(0xff, 0xc2, 0x1a)),
        (0.5f, new(0x4a, 0xf0, 0xff)),
        (1, new(0x4a, 0xf0, 0xff))
    );

    private HoverboardRide ride = null!;
    private HoverboardTurbo turbo = null!;

    /// <summary>From 0 to 1.</summary>
    public float Energy { get; set; } = 0.25f;

    /// <summary>Its owner stands on it, or jumps there just now.</summary>
    public bool IsRidden => ride.IsRiding;

    /// <summary>How fast it flies, in units a second.</summary>
    public float CruiseSpeed { get; set; } = 17;

    /// <summary>Where all ride, a push of the stick is enough to get onto it, and letting go of it is no reason to leave.</summary>
    public bool AlwaysRidden { get; set; }

    /// <summary>How fast it flies just now: in the first moments of a ride it is faster.</summary>
    public float Speed => turbo.Enabled ? CruiseSpeed * HoverboardTurbo.SpeedFactor : CruiseSpeed;

    /// <summary>A ride that begins like this drops bombs.</summary>
    public bool IsFull => Energy > 0.99f;

    /// <summary>The board as it is carried, and as it is ridden.</summary>
    public required Sprite CarriedSprite { get; init; }

    public required Sprite RiddenSprite { get; init; }

    /// <summary>What streams out of it while it is ridden.</summary>
    public required SceneObject Flow { get; init; }

    public HoverboardBomb Bomb { get; private set; } = null!;

    /// <summary>Where its nose points while it is ridden, 1 for the right.</summary>
    public int Side
    {
        get;
        set
        {
            field = value;
            RiddenSprite.Object.LocalScale = new Vector2(1, value);
        }
    } = 1;

    /// <summary>Bots ride until the energy is spent.</summary>
    public override FiringHint FiringHint => IsRidden ? FiringHint.Never : base.FiringHint;

    /// <summary>Nobody jumps on again before that is worth it.</summary>
    public void StartCooldown() =>
        CooldownStepsLeft = CooldownSteps = Math.Max(Data.CooldownSteps[0], (int)((LeastEnergyToRide - Energy) / RefillPerStep));

    protected override void Attach()
    {
        base.Attach();
        (ride, turbo, Bomb) = (Object.Need<HoverboardRide>(), Object.Need<HoverboardTurbo>(), Object.Need<HoverboardBomb>());
    }

    protected override bool FiresNow() => AlwaysRidden ? !IsRidden && Direction != Vector2.Zero : base.FiresNow();

    protected override void FireAbility(int ability)
    {
        if (IsRidden)
        {
            ride.Leave();
            return;
        }
        base.FireAbility(ability);
        turbo.StartRun(Data.RunSteps[1]);
    }

    protected override void Steer()
    {
        base.Steer();
        if (IsRidden)
            Energy -= DrainPerStep;
        else if (!Away)
            Energy += RefillPerStep;
        Energy = Math.Clamp(Energy, 0, 1);
        ReadySprite!.Object.LocalScale = new Vector2(1, Energy);
        // A full one blinks: now it drops bombs.
        ReadySprite.Tint = IsFull && World.Time.Now % 0.3f < 0.15f ? Color.White : Gauge.At(Energy);
    }

    protected override void OnContactBegin(in Contact contact)
    {
        if (!IsRidden)
            return;
        if (contact.OtherObject.Tag == Tags.WeaponPart)
            Energy -= CostOfClash;
        else if (contact.OtherBody is { } body && (Layer.IsBody(body.Object.Layer) || body.LiesAbout()))
            ride.Grab(body);
    }
}
