using Brivo.Arena;
using Brivo.Fighters;

namespace Brivo.Games;

/// <summary>A closed field between two goals, in the stadium by night.</summary>
public sealed class Pitch() : ArenaPlan(Arenas.OfGame, "Pitch", "Sân bóng")
{
    /// <summary>From the middle.</summary>
    public const float GoalLine = 25,
        BackWall = 29.5f;

    public const float RoofHeight = 21;

    /// <summary>What is lower lies in every goal.</summary>
    public const float LowHeight = 4;

    /// <summary>Between a guard and its goal, and under it, there is room for a fighter.</summary>
    private const float GuardPlace = GoalLine - 5,
        GuardLow = 4.5f,
        GuardHigh = 12;

    /// <summary>The height of a goal's mouth: the weightless seldom meet a low one.</summary>
    private float Mouth => Gravity ? 8 : 14;

    public required bool Gravity { get; init; }

    public override IReadOnlyList<Vector2> Starts =>
        Gravity ? [new(-9, 0), new(9, 0), new(-14, 0), new(14, 0)] : [new(-9, 7), new(9, 7), new(-14, 7), new(14, 7)];

    public override Sky Sky { get; } = new(new(0.161f, 0.133f, 0.133f), new(0.784f, 0.588f, 0.588f));

    /// <summary>Its light isn't seen over the stands in an upright window.</summary>
    public override Limits Limits { get; } = new() { Ceiling = 90 };

    public override bool Closed => true;

    public override Clip? Music => Sound.Music.Stadium;

    public override float WordsHeight => 60;

    public override bool HasScoreboard => true;

    public override SceneObject Build()
    {
        var (crowd, board) = (Stands.Crowd(), Scoreboard.Build());
        board.Need<Scoreboard>().Crowd = crowd.Need<Crowd>();
        return new(Name)
        {
            Scenery.Night(new(7, 9, 46), foot: -3, height: 19),
            Stands.Lights(),
            Stands.Ring(),
            board,
            Stands.Tiers(),
            crowd,
            Stands.Field(),
            Stands.Boards(),
            // Floodlight lies before the crowd: dark fighters stand out against it.
            Scenery.Haze(new(170, 205, 255, 185), foot: 1, height: 17, speed: 0.885f),
            new SceneObject("Turf", Layer.Ground, tag: Tags.Ground)
            {
                new Box(2 * BackWall + 120, 16) { At = new(0, -8), Friction = 0.6f },
                new Sprite("football-turf")
                {
                    At = new(0, -8),
                    Size = new(2 * BackWall + 120, 16),
                    Tiled = true,
                },
            },
            new SceneObject("Roof", Layer.Ground, tag: Tags.Wall)
            {
                new Box(2 * BackWall + 12, 4) { At = new(0, RoofHeight + 2), Bounce = 0.6f },
            },
            Side(-1),
            Side(1),
            Gravity ? Array.Empty<SceneObject>() : [Guard(0), Guard(1)],
            FootballBall.Build(new(0, Gravity ? 9 : 8), Gravity),
        };
    }

    /// <summary>A bar in the colour of a team that floats up and down before its goal, and throws back what it meets.</summary>
    private static SceneObject Guard(int team)
    {
        var side = -FootballReferee.GoalOf(team);
        return new SceneObject("Guard", Layer.Ground, new(side * GuardPlace, GuardHigh), tag: Tags.Ground)
        {
            new Box(1, 4) { Bounce = 0.9f },
            new Sprite("football-guard")
            {
                Size = new(1.2f, 4.4f),
                Tint = TeamColour.Bright[team],
                Order = 3,
            },
        }.Moved(
            new Lift
            {
                Low = GuardLow,
                High = GuardHigh,
                Seconds = 3.5f,
            }
        );
    }

    /// <summary>A goal with the wall over it, and what stands behind.</summary>
    private SceneObject Side(int side)
    {
        var goal = new SceneObject("Goal", at: new(side * GoalLine, 0))
        {
            new SceneObject("Over the goal", Layer.Ground, tag: Tags.Wall)
            {
                new Box(BackWall - GoalLine + 6, RoofHeight - Mouth)
                {
                    At = new((BackWall - GoalLine + 6) / 2, (RoofHeight + Mouth) / 2),
                    Bounce = 0.5f,
                },
                new Sprite("football-glass")
                {
                    At = new((BackWall - GoalLine) / 2, (RoofHeight + Mouth) / 2),
                    Size = new(BackWall - GoalLine, RoofHeight - Mouth),
                    Order = FighterTemplate.Behind,
                },
            },
            new SceneObject("Net", Layer.Ground, tag: Tags.Wall) { new Box(6, Mouth + 2) { At = new(BackWall - GoalLine + 3, Mouth / 2) } },
            new Sprite("football-goal")
            {
                At = new((BackWall - GoalLine) / 2, Mouth / 2),
                Size = new(BackWall - GoalLine + 0.6f, Mouth + 0.6f),
                Order = FighterTemplate.Behind,
            },
            new Sprite("football-post")
            {
                At = new(0, Mouth / 2),
                Size = new(0.7f, Mouth + 0.6f),
                Order = 40,
            },
        };
        goal.LocalScale = new(side, 1);
        return goal;
    }
}
