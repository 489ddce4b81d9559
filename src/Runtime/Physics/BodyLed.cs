namespace Brivo.Runtime;

/// <summary>How a body goes that lives elsewhere.</summary>
public sealed partial class Body
{
    /// <summary>What is further away than this leaps there, and doesn't sweep away whoever stands between.</summary>
    private const float Leap = 2;

    /// <summary>Where its leader has it; none leaves it where it is.</summary>
    private BodyState? ledTo;

    internal BodyState State => new(Position, Rotation, Velocity, AngularVelocity);

    /// <summary>Takes it somewhere within the next step; there it stays until it is led on.</summary>
    internal void Lead(BodyState? to) => ledTo = to;

    /// <summary>Forgets what anybody else has done to it since the last step, and follows its leader.</summary>
    private void Obey()
    {
        Calm();
        var to = ledTo ??= State with { Velocity = default, Spin = 0 };
        (Velocity, AngularVelocity) = (to.Velocity, to.Spin);
        if (Vector2.Distance(to.Position, Position) > Leap)
            Put(to.Position, MathHelper.ToRadians(to.Rotation));
        MoveTo(to.Position);
        TurnTo(to.Rotation);
    }
}

/// <summary>Where a body is and how fast it goes, in units and degrees.</summary>
public readonly record struct BodyState(Vector2 Position, float Rotation, Vector2 Velocity, float Spin)
{
    internal bool IsSound => float.IsFinite(Position.X + Position.Y + Rotation + Velocity.X + Velocity.Y + Spin);
}
