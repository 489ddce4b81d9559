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

    /// <summary>So far ahead and up it points at least while he stands: higher it would leave him open, lower it would lie on the ground.</summary>
    private static readonly Vector2 LeastAhead = new(0.7f, 0.2f);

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
        // On the ground it is his shield, until he holds the stick up for a jump.
        if (!Owner.Flying && stick.Y <= JumpAndShield.Up)
        {
            Point(Ahead(), 12);
            return;
        }
        Point(new Vector2(0.7f * stick.X, 1).Unit(), 12);
        foreach (var part in Owner.Health.Parts)
            part.Velocity = new(MathHelper.Lerp(part.Velocity.X, stick.X * FlySpeed, DriftShare), Math.Max(part.Velocity.Y, SinkVelocity));
    }

    protected override void End() => Canopy.Active = false;

    /// <summary>Before him. To his other side it comes over his head: below him it would get stuck in the ground.</summary>
    private Vector2 Ahead()
    {
        var side = Owner.Aim.X < 0 ? -1 : 1;
        if (Weapon.Object.Up.X * side < -0.2f)
            return Vector2.UnitY;
        var ahead = Vector2.Max(new(MathF.Abs(Owner.Aim.X), Owner.Aim.Y), LeastAhead);
        return new(side * ahead.X, ahead.Y);
    }
}
