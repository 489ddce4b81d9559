using Brivo.Arena;
using Brivo.Fighters;
using Brivo.Match;

namespace Brivo.Games;

/// <summary>Rises after the tower, and comes the closer to its top the longer the game lasts. A touch costs more than half of the health and throws back to the roofs.</summary>
public sealed class TowerLaser : Component
{
    private const float Cost = 0.6f;

    /// <summary>Seconds in which all touches are one.</summary>
    private const float Mercy = 0.5f;

    /// <summary>How high over a roof it throws: nothing is in the way there.</summary>
    private const float Over = 6;

    /// <summary>How far below the top of the tower it stays at first and at last, and the seconds in between.</summary>
    private const float Far = 9,
        Near = 1.5f,
        Patience = 100;

    /// <summary>Units a second: after the tower, and away when all is over.</summary>
    private const float Fastest = 2,
        Retreat = 12;

    private static readonly Clip Zap = new(
        "laser touch",
        s => s.Saw(0.45f, 1500, 90).Drive(4).And.Noise(0.3f).Band(4200, 700).Drive(2).Volume(0.8f)
    );

    private readonly double[] sparedUntil = new double[4];
    private double began;

    public int[] Touches { get; } = new int[4];

    public required Particles Sparks { get; init; }

    protected override void OnStart() => began = World.Time.Now;

    protected override void OnStep()
    {
        if (Referee.Instance is not TowerReferee referee)
            return;
        if (referee.IsOver)
        {
            Object.Position -= new Vector2(0, Retreat * World.Time.Step);
            return;
        }
        var below = MathHelper.Lerp(Far, Near, (float)Math.Min(1, (World.Time.Now - began) / Patience));
        Object.Position += new Vector2(0, Math.Clamp(referee.TowerHeight - below - Object.Position.Y, 0, Fastest) * World.Time.Step);
        foreach (var fighter in referee.Living.ToArray())
            if (World.Time.Now >= sparedUntil[fighter.Team] && fighter.Feet.Min(static foot => foot.Position.Y) < Object.Position.Y)
                Touch(fighter, referee.Skyline);
    }

    private void Touch(Fighter fighter, Skyline skyline)
    {
        sparedUntil[fighter.Team] = World.Time.Now + Mercy;
        Touches[fighter.Team]++;
        Sparks.Object.Position = new(fighter.Chest.Position.X, Object.Position.Y);
        Sparks.Emit(30);
        fighter.Object.PlaySound(Zap, 0.9f);
        fighter.Health.Throw(Throw(fighter.Chest.Position, skyline));
        fighter.FallAnew();
        Shout.Penalty(fighter, Cost, Texts.In("BURNT!", "CHÁY RỒI!"));
    }

    /// <summary>Onto the nearest of the high roofs.</summary>
    private static Vector2 Throw(Vector2 from, Skyline skyline)
    {
        var here = Skyline.ColumnAt(from.X);
        var goal = Enumerable
            .Range(0, Skyline.Columns)
            .Where(column => skyline[column] >= skyline.Top - 1)
            .MinBy(column => Math.Abs(column - here));
        return skyline.Throw(from, goal, Over);
    }
}
