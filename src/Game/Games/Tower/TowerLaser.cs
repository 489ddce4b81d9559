using Brivo.Arena;
using Brivo.Fighters;
using Brivo.Match;

namespace Brivo.Games;

/// <summary>Rises after the tower. A touch costs more than half of the health and throws back to the roofs.</summary>
public sealed class TowerLaser : Component
{
    private const float Cost = 0.6f;

    private const float SecondsSpared = 0.5f;

    /// <summary>Over a roof: nothing is in the way there.</summary>
    private const float ThrowHeight = 6;

    /// <summary>Seen from the top of the tower: no roof is safe for ever.</summary>
    private const float FirstDepth = 9,
        RisePerSecond = 0.13f,
        LastHeight = 4;

    private const float RisingSpeed = 2,
        RetreatingSpeed = 12;

    private static readonly Clip Zap = new(
        "laser touch",
        s => s.Saw(0.45f, 1500, 90).Drive(4).And.Noise(0.3f).Band(4200, 700).Drive(2).Volume(0.8f)
    );

    private readonly Mercy mercy = new();

    public int[] Touches { get; } = new int[4];

    public required Particles Sparks { get; init; }

    protected override void OnStep()
    {
        if (Referee.Instance is not TowerReferee referee)
            return;
        if (referee.IsOver)
        {
            Object.Position -= new Vector2(0, RetreatingSpeed * World.Time.Step);
            return;
        }
        if (Object.Position.Y < referee.TowerHeight - Math.Max(FirstDepth - RisePerSecond * Brawl.Here.Age, -LastHeight))
            Object.Position += new Vector2(0, RisingSpeed * World.Time.Step);
        foreach (var fighter in referee.Living.ToArray())
            if (!mercy.Spares(fighter.Health) && fighter.Feet.Min(static foot => foot.Position.Y) < Object.Position.Y)
                Touch(fighter, referee.Skyline);
    }

    private void Touch(Fighter fighter, Skyline skyline)
    {
        mercy.Spare(fighter.Health, SecondsSpared);
        Touches[fighter.Team]++;
        Sparks.Object.Position = new(fighter.Chest.Position.X, Object.Position.Y);
        Sparks.Emit(30);
        fighter.Object.PlaySound(Zap, 0.9f);
        fighter.Object.Get<Brace>()?.LetGo();
        fighter.Health.Throw(Throw(fighter.Chest.Position, skyline));
        fighter.Object.Need<WayUp>().Begin();
        fighter.FallAnew();
        Shout.Penalty(fighter, Cost, Texts.In("BURNT!", "CHÁY RỒI!"));
    }

    /// <summary>Onto the nearest of the high roofs.</summary>
    private static Vector2 Throw(Vector2 from, Skyline skyline)
    {
        var (here, top) = (Skyline.ColumnAt(from.X), skyline.Top);
        var goal = Enumerable
            .Range(0, Skyline.Columns)
            .Where(column => skyline[column] >= top - Skyline.Size)
            .MinBy(column => Math.Abs(column - here));
        return skyline.Throw(from, goal, ThrowHeight);
    }
}
