namespace Brivo.Arena;

/// <summary>A rock with a face that lets itself fall, climbs up and falls again. Its lids close before each fall.</summary>
public sealed class DroppingRock : Component
{
    private const float Down = 0.8f;
    private const float Up = 12.15f;
    private const float Closed = 0.218f;
    private const float Open = 0.421f;

    /// <summary>Seconds until it falls for the first time; at least one, in which it shuts its eyes.</summary>
    public required float FirstDrop { get; init; }

    public required SceneObject Eyelids { get; init; }

    /// <summary>Switched on from the moment in which it shuts its eyes until it has landed.</summary>
    public SceneObject? Threat { get; init; }

    protected override void OnStart() => Drop(FirstDrop, FirstDrop - 1);

    private void FallAgain() => Drop(3, 2);

    private void ClimbUp()
    {
        Threat?.Active = false;
        Object.TravelLocalYTo(Up, 3).Ease(Ease.InCubic).Then(FallAgain);
        Eyelids.MoveLocalYTo(Open, 1.62f).After(0.62f).Ease(Ease.OutCubic);
    }

    private void Drop(float wait, float lidWait)
    {
        Object.TravelLocalYTo(Down, 1).After(wait).Ease(Ease.InCubic).Then(ClimbUp);
        Eyelids.MoveLocalYTo(Closed, 0.88f).After(lidWait).Ease(Ease.InCubic);
        Later(Warn, lidWait);
    }

    private void Warn() => Threat?.Active = true;
}
