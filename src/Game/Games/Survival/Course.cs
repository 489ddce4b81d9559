using Brivo.Arena;
using Brivo.Fighters;

namespace Brivo.Games;

/// <summary>A long way over hills, with ledges high above them and boosters that lead up there. It is laid anew for every run.</summary>
public sealed class Course(Country country) : ArenaPlan(Arenas.OfGame, country.English, country.Vietnamese)
{
    public const float Start = -16,
        End = 270;

    private const float LastHill = 240,
        PieceWidth = 17.66f,
        StepHeight = 0.75f;

    private const int Steps = 6;

    private const float LedgeWidth = 13,
        BoosterWidth = 3.4f;

    private const float SecondsToFirstThrow = 8;

    /// <summary>Whoever is so much higher stands on a ledge, or is on his way there.</summary>
    private const float Upstairs = 6;

    /// <summary>Heights of the ledges. No jump reaches them.</summary>
    private static readonly float[] Rows = [15, 30];

    private static readonly Clip Whoosh = new(
        "booster",
        s => s.Noise(0.4f).Band(400, 2600).Rise(0.1f).Drive(2).And.Sine(0.35f, 160, 520).Volume(0.7f)
    );

    public override IReadOnlyList<Vector2> Starts { get; } = [new(0, 0), new(4, 0), new(-4, 0), new(8, 0)];

    public override Sky Sky => country.Sky;

    public override Limits Limits => Limits.None;

    public override bool Closed => true;

    /// <summary>Over the score above the player's head.</summary>
    public override float WordsHeight => 262;

    public override SceneObject Build()
    {
        var (course, chance) = (new SceneObject(Name) { country.Ridges(), country.Danger(), Blocks() }, World.Current.Random);
        course.Add(
            new SceneObject("Floor", Layer.Ground, new((Start + End) / 2, -8), tag: Tags.Ground)
            {
                new Box(End - Start + 160, 16),
                new Sprite(Floor(country.Ground)) { Size = new(End - Start + 160, 16), Tiled = true },
            }
        );
        foreach (var side in (float[])[Start, End])
            course.Add(
                new SceneObject("Wall", Layer.Ground, new(side, 0), tag: Tags.Wall)
                {
                    new Box(4, 120) { At = new(0, 50) },
                    new Sprite("survival-wall")
                    {
                        At = new(0, 30),
                        Size = new(4, 62),
                        Tiled = true,
                        Order = 4,
                    },
                }
            );
        for (var x = PieceWidth; x < LastHill; x += 3 * PieceWidth + chance.Range(12, 42))
        {
            Hill(course, x);
            WayUp(course, new(x - 4.5f, 0), chance);
            WayUp(course, new(x + 1.5f * PieceWidth + chance.Range(-5f, 5f), StepHeight * Steps), chance);
        }
        return course;
    }

    /// <summary>Blocks that fall beside the players: a step or a cover, until they crumble.</summary>
    private SceneObject Blocks() =>
        new("Blocks")
        {
            new DropsFromAbove
            {
                Thing = Block,
                Every = 10,
                Left = -11,
                Right = 11,
                Height = 24,
            },
            new StaysWithPlayers(),
        };

    private SceneObject Block()
    {
        const float side = 3.2f;
        var block = new SceneObject("Block", Layer.Loose, tag: Tags.Ground)
        {
            new Body { Mass = 6 },
            new Box(side / ShrinkingBlock.Full, side / ShrinkingBlock.Full) { Friction = 0.8f },
            new Sprite(BlockDrawing.Block(country.Ground, side, side)) { Size = new(side / ShrinkingBlock.Full) },
            new ShrinkingBlock(),
        };
        block.LocalScale = new(ShrinkingBlock.Full);
        return block;
    }

    /// <summary>A booster, the ledge beside which it throws, and often the same from there.</summary>
    private void WayUp(SceneObject course, Vector2 foot, Random chance)
    {
        foreach (var height in Rows)
        {
            course.Add(Booster(foot, height - foot.Y));
            foot = new(foot.X - LedgeWidth / 2 - BoosterWidth / 2 - 0.5f, height);
            var ledge = Ground.Block(country.Ground, foot.X, height, LedgeWidth, 1.4f);
            ledge.Add(new OneWay());
            course.Add(ledge);
            if (chance.Chance(1 / 3f))
                return;
            foot.X -= 4.3f;
        }
    }

    /// <summary>Stairs up, a flat top, and stairs down.</summary>
    private void Hill(SceneObject course, float x)
    {
        const float width = PieceWidth / Steps;
        for (var step = 0; step < Steps; step++)
        {
            var top = StepHeight * (step + 1);
            // Each is as wide as all that stands on it.
            course.Add(Ground.Block(country.Ground, x + 1.5f * PieceWidth, top, 3 * PieceWidth - 2 * width * step, StepHeight + 0.6f));
        }
    }

    /// <summary>A piece of the long ground, drawn so that its ends meet.</summary>
    private static string Floor(GroundMaterial stuff) =>
        $"<svg xmlns='http://www.w3.org/2000/svg' viewBox='0 0 1600 1600'><rect width='1600' height='1600' fill='{stuff.Bottom}'/>"
        + $"<path d='M0 0H1600V330C1400 420 1250 300 1000 380C760 450 620 310 400 390C250 440 120 370 0 330Z' fill='{stuff.Top}'/>"
        + $"<path d='M0 0H1600V58C1530 96 1470 44 1400 70C1310 104 1260 40 1180 66C1080 100 1010 48 900 72C800 96 730 40 640 68C540 98 470 46 380 70C280 96 200 44 120 74C70 90 30 76 0 58Z' fill='{stuff.Cover}'/>"
        + $"<path d='M0 0H1600V20H0Z' fill='{stuff.Edge}'/><path d='M260 190h70M900 240h110M1330 180h60M600 560h90M1180 640h70' stroke='{stuff.Bottom}' stroke-width='18' stroke-linecap='round'/></svg>";

    /// <summary>A run begins with a fight, and not high over the first enemy. Later only an enemy is spared who has nobody to look for up there: he would be lost to the players.</summary>
    private static bool IsSpared(Health fighter) =>
        Brawl.Here.Age < SecondsToFirstThrow
        || fighter.Team == ReturningEnemy.Team
            && !Brawl.Here.Living.Exists(one => one.Team != fighter.Team && one.Chest.Position.Y > fighter.Chest.Position.Y + Upstairs);

    /// <summary>Throws whoever steps on it a little higher than the next ledge.</summary>
    private static SceneObject Booster(Vector2 foot, float rise)
    {
        var cap = new SceneObject("Cap")
        {
            new Rising(),
            new Sprite("survival-booster")
            {
                At = new(0, 0.45f),
                Size = new(BoosterWidth, 1.1f),
                Order = 2,
            },
        };
        return new("Booster", Layer.Ground, foot, tag: Tags.Ground)
        {
            new Polygon(new(-1.7f, 0), new(1.7f, 0), new(1.2f, 0.5f), new(-1.2f, 0.5f)),
            new Springy
            {
                Cap = cap,
                Throw = new(0, 4 * MathF.Sqrt(rise + 5)),
                Push = 5,
                Spares = IsSpared,
                Sound = Whoosh,
            },
            new OneWay(),
            cap,
        };
    }

    /// <summary>Lies flat until it throws somebody.</summary>
    private sealed class Rising : Component
    {
        protected override void OnStart()
        {
            Object.LocalScale = new(1, 0.3f);
            Object.ScaleTo(1, 0.4f).Ease(Ease.OutBack).After(SecondsToFirstThrow);
        }
    }
}
