using Brivo.Arena;
using Brivo.Fighters;
using Brivo.Match;
using Brivo.Sound;

namespace Brivo.Games;

/// <summary>Counts the goals. Each costs the one who conceded it health; then both start anew from their places.</summary>
public sealed class FootballReferee : Referee
{
    private const float Cost = 0.4f;

    private const float SecondsOfJoy = 1;

    private const int StepsHeld = 76;

    private static readonly Clip Whistle = new(
        "football whistle",
        s => s.Saw(0.28f, 2300).Tremble(30, 0.5f).Hold(0.8f).Low(4000).Volume(0.35f)
    );

    private readonly int[] score = new int[2];
    private readonly List<(Body Body, Vector2 Place, float Turn)> places = [];

    /// <summary>Steps for which all are still held at their places.</summary>
    private int heldSteps;

    /// <summary>There was a goal, and play hasn't begun anew.</summary>
    private bool isRestarting;

    public FootballBall Ball { get; private set; } = null!;

    public bool IsInPlay => !IsOver && !isRestarting;

    /// <summary>The goal that a team has to hit: −1 left, 1 right.</summary>
    public static int GoalOf(int team) => team == 0 ? 1 : -1;

    public override IEnumerable<(string Name, double Value)> Figures => [("goals1", score[0]), ("goals2", score[1])];

    /// <summary>It stands on the scoreboard.</summary>
    public override string? LastWord => null;

    protected override void OnStart()
    {
        base.OnStart();
        Later(Begin, 0.4f);
    }

    protected override void OnStep()
    {
        if (Ball == null || IsOver)
            return;
        if (heldSteps > 0)
            isRestarting = --heldSteps > 0;
        else if (!isRestarting && MathF.Abs(Ball.Object.Position.X) > Pitch.GoalLine + 1)
            Goal(Ball.Object.Position.X > 0 ? 0 : 1);
    }

    /// <summary>After the step, so that nobody is seen where a trick has taken him.</summary>
    protected override void OnLateFrame()
    {
        if (heldSteps > 0 && !IsOver)
            PutBack();
    }

    private void Begin()
    {
        Ball = World.Find<FootballBall>()!;
        FollowCamera.Frame([Ball.Body, .. Living.Select(static fighter => fighter.Chest)]);
        for (var team = 0; team < score.Length; team++)
            Spawn(ShotMark.Build(team), Ball.Object.Position);
        foreach (var fighter in Living)
            places.AddRange(fighter.Object.GetAllBelow<Body>().Select(static body => (body, body.Position, body.Rotation)));
    }

    /// <param name="team">Whose goal it is.</param>
    private void Goal(int team)
    {
        isRestarting = true;
        score[team]++;
        World.Find<Scoreboard>()?.Count(team == 0 ? 1 : -1);
        Shout.Out(Texts.In("GOAL!", "VÀO!"), team, WordsHeight);
        Spawn(Confetti.Build(TeamColour.Bright[team]), Ball.Object.Position);
        Later(() => StartAnew(1 - team), SecondsOfJoy);
    }

    /// <summary>Whoever conceded the goal pays for it, and all go back to their places.</summary>
    private void StartAnew(int conceded)
    {
        if (Living.Find(fighter => fighter.Team == conceded) is { } loser)
            loser.Health.Pay(Cost);
        if (IsOver)
            return;
        heldSteps = StepsHeld;
        PutBack();
        // Nothing is drawn along a way that nobody went.
        foreach (var trail in World.FindAll<Trail>())
            trail.Clear();
        SoundEffects.Play(Whistle, 0.8f);
        Ball.Forget();
    }

    private void PutBack()
    {
        var ball = Ball.Body;
        (ball.Position, ball.Velocity, ball.AngularVelocity) = (Ball.Spot, Vector2.Zero, 0);
        foreach (var (body, place, turn) in places)
            if (body.OrNone() != null)
                (body.Position, body.Rotation, body.Velocity, body.AngularVelocity) = (place, turn, Vector2.Zero, 0);
    }
}
