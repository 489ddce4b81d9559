namespace Brivo.Arena;

/// <summary>Carries a piece there and back around its place, as softly as a pendulum.</summary>
public sealed class Weaving : Component
{
    private Vector2 home;
    private float time;

    /// <summary>From its place to where it turns first.</summary>
    public required Vector2 Way { get; init; }

    /// <summary>For there and back.</summary>
    public required float Seconds { get; init; }

    protected override void OnStart() => home = Object.Position;

    protected override void OnStep()
    {
        time += World.Time.Step;
        Object.TravelTo(home + Way * MathF.Sin(time * MathF.Tau / Seconds));
    }
}
