namespace Brivo.Fighters;

/// <summary>Lets a fighter get up whom a lift or the like has pressed flat: with all that his limbs strain to straighten he would shoot up into the sky.</summary>
public sealed class Unfold : Component
{
    /// <summary>The chest of whoever is pressed is no higher over his feet.</summary>
    private const float Flat = 1.7f;

    /// <summary>From the middle of his head, chest or belly to what presses it.</summary>
    private const float Gap = 1.2f;

    private const float Shoulder = 0.8f;

    /// <summary>A little more than a run.</summary>
    private const float Fastest = 9;

    /// <summary>Until he is up.</summary>
    private const int Steps = 25;

    private int stepsLeft;

    public required Fighter Fighter { get; init; }

    protected override void OnStep()
    {
        if (Fighter.Chest.Position.Y - Fighter.AtFeet.Y < Flat * Object.Scale.Y && IsPressed())
            stepsLeft = Steps;
        if (stepsLeft <= 0)
            return;
        stepsLeft--;
        foreach (var part in Fighter.Health.Parts)
            part.Velocity = part.Velocity.AtMost(Fastest);
    }

    /// <summary>Between the ground and what lies on his head or his shoulders.</summary>
    private bool IsPressed()
    {
        if (!HasGround(Fighter.Belly.Position, -1))
            return false;
        foreach (var part in (ReadOnlySpan<Body>)[Fighter.Head, Fighter.Chest])
            for (var side = -1; side <= 1; side++)
                if (HasGround(part.Position + new Vector2(side * Shoulder * Object.Scale.X, 0), 1))
                    return true;
        return false;
    }

    /// <summary>Right over or under a place; what that is in only lets him through.</summary>
    private bool HasGround(Vector2 place, int side) =>
        World.Physics.Ray(place, side * Vector2.UnitY, Gap * Object.Scale.Y, Layer.Mask(Layer.Ground)) is { Distance: > 0 };
}
