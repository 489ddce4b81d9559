using Brivo.Profile;

namespace Brivo.Games;

/// <summary>Leads a new player through the first match, step by step.</summary>
public sealed class TutData : Component
{
    // The steps, in their order.
    public const int PushRight = 0, PushLeft = 1, Shield = 2, Jump = 3, Fire = 4;

    /// <summary>That of the running match; none outside one.</summary>
    public static TutData? Instance => World.Current.Shared<TutData>();

    /// <summary>The step that waits for the player.</summary>
    public int TutValue { get; private set; }

    protected override void OnCreate() => World.Share(this);

    /// <summary>The player has done something; if the tutorial waits for it, it goes on.</summary>
    public static void Pass(int step)
    {
        if (GameManager.instance.TutCall && Instance is { } tutorial && tutorial.TutValue == step)
            tutorial.NextTut();
    }

    /// <summary>The player has done what the step asks for.</summary>
    public void NextTut() => TutValue = Math.Min(TutValue + 1, Fire);
}
