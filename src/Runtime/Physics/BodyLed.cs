namespace Brivo.Runtime;

/// <summary>How a body goes that lives elsewhere.</summary>
public sealed partial class Body
{
    /// <summary>What is further away than this leaps there, and doesn't sweep away whoever stands between.</summary>
    private const float Leap = 2;

    /// <summary>Where its leader has it.</summary>
    private Course course;

    internal Course Course => new(Position, Rotation, Velocity, AngularVelocity);

    /// <summary>Takes it somewhere within the next step; there it stays until it is led on.</summary>
    internal void Lead(in Course to) => course = to;

    /// <summary>Forgets what anybody else has done to it since the last step, and follows its leader.</summary>
    private void Obey()
    {
        Calm();
        (Velocity, AngularVelocity) = (course.Velocity, course.Spin);
        if (Vector2.Distance(course.Position, Position) > Leap)
            Put(course.Position, MathHelper.ToRadians(course.Rotation));
        MoveTo(course.Position);
        TurnTo(course.Rotation);
    }
}

/// <summary>Where a body is and how fast it goes, in units and degrees.</summary>
public readonly record struct Course(Vector2 Position, float Rotation, Vector2 Velocity, float Spin)
{
    internal bool IsSound => float.IsFinite(Position.X + Position.Y + Rotation + Velocity.X + Velocity.Y + Spin);
}
