using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>Water shoots out of the tip and washes away whom it meets. Turned to the ground it lifts its owner.</summary>
public sealed class UmbrellaJet : Ability
{
    private const float JetSpeed = 27;

    /// <summary>From where on the jet counts as turned to the ground.</summary>
    private const float Down = -0.6f;

    private const float LiftSpeed = 8;

    /// <summary>Of what is missing to that speed, in a step.</summary>
    private const float LiftShare = 0.1f;

    /// <summary>From where on it points along the aim.</summary>
    private const float Straight = 0.9f;

    private WaterJet jet = null!;
    private Box shaft = null!;

    public required Vector2 Nozzle { get; init; }

    protected override void Make()
    {
        var water = WaterJet.Build();
        water.LocalPosition = Nozzle;
        jet = Make(water, Weapon.Body!, Weapon.Object).Need<WaterJet>();
        shaft = Weapon.Object.Need<Box>();
    }

    protected override void Begin()
    {
        Play(Umbrella.Gush, 0.8f);
        // It turns to the aim also where somebody stands in the way.
        Changes.Set(Trait.On, shaft, false);
        Changes.Set(Trait.Tint, Weapon.ReadySprite!, Weapon.Data.ReadyColours[0]);
        jet.Speed = 0;
        jet.Object.Active = true;
    }

    protected override void Step()
    {
        Point(Owner.Aim);
        // Once it is there and nobody hangs on it, it strikes and parries again: else its owner would stand there unarmed.
        if (!shaft.Enabled && !jet.IsStopped && Vector2.Dot(Weapon.Object.Up, Owner.Aim) > Straight)
            Changes.PutBack(shaft, Trait.On);
        // Whoever has the other hand free holds it with both.
        if (Owner.Weapons.Count == 1)
            HeldWeapon.PointArm(Owner.Hands[Weapon.LimbNumber == 0 ? 1 : 0], Owner.Aim);
        // It swells quickly, and runs dry at the end.
        jet.Speed = JetSpeed * Math.Min(1, MathF.Min(Elapsed / 10f, (StepsLeft + 4) / 16f));
        // It hangs down when it begins, and would take him up over whoever he aims at.
        if (Weapon.Object.Up.Y > Down || Owner.Aim.Y > Down)
            return;
        foreach (var part in Owner.Health.Parts)
            part.Velocity = new(part.Velocity.X, MathHelper.Lerp(part.Velocity.Y, LiftSpeed, LiftShare));
    }

    protected override void End() => jet.Object.Active = false;
}
