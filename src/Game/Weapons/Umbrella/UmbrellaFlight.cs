using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>The canopy opens with a bang and takes its owner along the aim. Then he floats under it wherever the stick takes him, or stands behind it; pushed down it folds.</summary>
public sealed class UmbrellaFlight : Ability
{
    private const float DashSpeed = 17;

    private const int DashSteps = 12;

    private const float SinkVelocity = -1.8f,
        FlySpeed = 9;

    /// <summary>Of what is missing to that speed, in a step.</summary>
    private const float DriftShare = 0.07f;

    public required SceneObject Canopy { get; init; }

    protected override void Begin()
    {
        Play(Umbrella.Open);
        Changes.Set(Trait.On, Weapon.ReadySprite!, false);
        Changes.Set(Trait.On, Weapon.Object.Need<Box>(), false);
        Changes.Set(Trait.Mass, Weapon.Body!, 0.6f);
        Changes.Float(Owner);
        Canopy.Active = true;
    }

    protected override void Step()
    {
        var stick = Owner.Direction;
        if (Elapsed <= DashSteps)
        {
            Point(Aim, 30);
            Dash(DashSpeed);
            return;
        }
        if (stick.Y < -0.8f)
        {
            Finish();
            return;
        }
        // Held up it would leave him open on the ground: there it is his shield.
        var stands = !Owner.Flying && stick.Y <= 0;
        Point(stands ? Owner.Aim : new Vector2(0.7f * stick.X, 1).Unit(), 12);
        if (stands)
            return;
        foreach (var part in Owner.Health.Parts)
            part.Velocity = new(MathHelper.Lerp(part.Velocity.X, stick.X * FlySpeed, DriftShare), Math.Max(part.Velocity.Y, SinkVelocity));
    }

    protected override void End() => Canopy.Active = false;
}
