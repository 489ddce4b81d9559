using Brivo.Fighters;
using Brivo.Match;

namespace Brivo.Games;

/// <summary>Leads a new player through the first match, step by step. Each waits until the player has done it.</summary>
public sealed class TutorialReferee : Referee
{
    // The steps, in their order.
    public const int PushRight = 0,
        PushLeft = 1,
        Shield = 2,
        Jump = 3,
        Fire = 4;

    private const float SecondsToPush = 1,
        SecondsToCharge = 1;

    /// <summary>Nearly nothing is left for the last step: whoever does it right at once sees it work.</summary>
    private const float SecondsChargedBefore = 1.8f;

    private float held;

    /// <summary>The stick has come to rest since the last step began: what is pushed now is pushed to strike.</summary>
    private bool isReady;

    /// <summary>The step that waits for the player.</summary>
    public int Lesson { get; private set; }

    /// <summary>From 0 to 1: how long he has held the stick to the side of the step.</summary>
    public float Share => held / SecondsToPush;

    /// <summary>The player has done all of it.</summary>
    public bool Finished { get; private set; }

    /// <summary>A step has been done.</summary>
    public Signal Passed { get; } = new();

    /// <summary>The person; none once he has died.</summary>
    public Fighter? Player => Living.Find(static fighter => fighter.Kind == 0);

    /// <summary>The player has done what the step asks for.</summary>
    public void PassLesson()
    {
        if (Finished)
            return;
        Finished = Lesson == Fire;
        Lesson = Math.Min(Lesson + 1, Fire);
        if (Finished)
            Tutorial.MarkDone();
        Passed.Tell();
    }

    protected override void OnStart()
    {
        base.OnStart();
        Later(() => Player?.HoldsFire = true, SecondsChargedBefore);
        var brawl = Brawl.Here;
        brawl.Shielded.Add(fighter => Pass(fighter, Shield));
        brawl.Jumped.Add(fighter => Pass(fighter, Jump));
        brawl.Fired.Add(fighter => Pass(fighter, Fire));
    }

    protected override void OnStep()
    {
        if (Lesson == Fire && !isReady && Player?.Direction == Vector2.Zero)
        {
            isReady = true;
            Later(() => Player?.HoldsFire = false, SecondsToCharge);
        }
        // Before the start, he only stands on guard.
        var push = MatchOpening.Instance is { HasBegun: false } ? 0 : Player?.Direction.X ?? 0;
        if (push == 0 || Lesson != (push > 0 ? PushRight : PushLeft))
            return;
        held += World.Time.Step;
        if (held <= SecondsToPush)
            return;
        held = 0;
        PassLesson();
    }

    private void Pass(Fighter fighter, int step)
    {
        if (fighter.Kind == 0 && Lesson == step && (step != Fire || isReady))
            PassLesson();
    }
}
