namespace Brivo.Arena;

/// <summary>A pitch that floats in a full stadium by night. Its goals count fighters as well as balls.</summary>
public sealed class Stadium() : ArenaPlan(18, "Stadium", "Sân bóng")
{
    public override IReadOnlyList<Vector2> Starts { get; } = [new(-6.5f, 0), new(6.5f, 0), new(-10.5f, 8), new(10.5f, 8)];

    public override Sky Sky { get; } = new(new(0, 0.161f, 1), new(0.588f, 0.894f, 1));

    public override Limits Limits { get; } = new() { Left = -45, Right = 45 };

    public override Clip? Music => Sound.Music.Stadium;

    public override float WordsHeight => 100;

    public override bool HasScoreboard => true;

    public override SceneObject Build()
    {
        var (crowd, board) = (Stands.Crowd(), Scoreboard.Build());
        var score = board.Need<Scoreboard>();
        score.Crowd = crowd.Need<Crowd>();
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
            new SceneObject("Pitch", Layer.Ground, tag: Tags.Ground)
            {
                new Polygon(
                    new(-22.2f, 0),
                    new(22.2f, 0),
                    new(22.2f, -1),
                    new(21.6f, -1.4f),
                    new(18, -2.3f),
                    new(-18, -2.3f),
                    new(-21.6f, -1.4f),
                    new(-22.2f, -1)
                ),
                new Sprite("stadium-pitch") { At = new(0, -2.27f) },
            },
            Goal.Build(-1, score),
            Goal.Build(1, score),
            Screen(-10.5f, 8),
            Screen(10.5f, 8),
            CableCam.Build(new(0, 14), new(9.5f, 1.6f)),
            StadiumBall.Build(new(0, 4)),
            Flag(-15.4f),
            Flag(15.4f),
        };
    }

    private static SceneObject Screen(float x, float top) =>
        new("Screen", Layer.Ground, new(x, top), tag: Tags.Ground)
        {
            new Box(7, 2.4f) { At = new(0, -1.2f) },
            new Sprite("stadium-screen") { At = new(0, -1.22f) },
            Cable(-3, 45),
            Cable(3, 45),
        };

    private static Line Cable(float x, float height) =>
        new()
        {
            InWorld = false,
            Points = { new(x, 0), new(x * 1.4f, height) },
            Width = 0.08f,
            Colour = Colours.Hex(0x0c1136),
            Order = -5,
        };

    private static SceneObject Flag(float x) => Scenery.On("corner-flag", x, 0, new Sway { Degrees = 5, Seconds = 2 });
}
