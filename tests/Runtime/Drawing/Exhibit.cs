namespace Brivo.Tests.Runtime;

/// <summary>A world that shows something of every kind that can be drawn.</summary>
internal static class Exhibit
{
    public const string Star = """
        <svg xmlns="http://www.w3.org/2000/svg" viewBox="-50 -50 100 100">
          <path d="M0 -45 L12 -14 L45 -14 L18 8 L28 42 L0 22 L-28 42 L-18 8 L-45 -14 L-12 -14Z" fill="#fff" stroke="#120e26" stroke-width="5" stroke-linejoin="round"/>
        </svg>
        """;

    private const string Turf = """
        <svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 60 40">
          <rect width="60" height="40" fill="#3a2f63"/>
          <path d="M0 0 h60 v12 q-15 9 -30 0 q-15 15 -30 0z" fill="#3fbf8a"/>
        </svg>
        """;

    public static World Open()
    {
        var world = new World();
        var mover = new SceneObject("mover")
        {
            new Trail { Life = 0.5f, Colours = new((0, Color.Cyan), (1, Color.Transparent)) },
        };
        world.Spawn(
            new SceneObject("all")
            {
                new SceneObject("eye") { new Camera { Size = 7.2f } },
                new SceneObject("star", at: new(-3, 0), turn: 20) { new Sprite(Star) { Tint = Color.Gold } },
                new SceneObject("turf", at: new(3, -2), turn: 5)
                {
                    new Sprite(Turf)
                    {
                        Tiled = true,
                        Size = new(5.5f, 0.8f),
                        Scroll = new(0.25f, 0),
                    },
                },
                new SceneObject("sparks")
                {
                    new Particles(Star)
                    {
                        Burst = 30,
                        Life = (1, 2),
                        Tail = 0.1f,
                    },
                },
                new SceneObject("words", at: new(-3, 1.2f)) { new WorldText("Ắ2") { Height = 0.5f } },
                new SceneObject("line")
                {
                    new Line
                    {
                        Points = { new(4, 2), new(6, 3), new(7, 1) },
                        StartWidth = 0.4f,
                        StartColour = Color.Red,
                    },
                },
                new SceneObject("page") { new Page() },
                mover,
            }
        );
        for (var i = 0; i < 20; i++)
        {
            world.Frame(0.02f);
            mover.Position += new Vector2(0.2f, MathF.Sin(i * 0.3f) * 0.2f);
        }
        return world;
    }

    /// <summary>Paints with every tool that a painter has.</summary>
    private sealed class Page : Overlay
    {
        protected internal override void Paint(Painter painter)
        {
            painter.Box(new Area(560, 500, 320, 100), Lettering.Ink, 20);
            painter.Box(new Area(565, 510, 310, 86), Colours.Hex(0x2bb5ea), Colours.Hex(0x1c7fb4), 16);
            painter.Text("1 PLAYER", new Vector2(720, 553), new Lettering(30, Color.White) { Outline = 0.12f });
            painter.Text("ĐẤU SĨ\nhai dòng", new Vector2(200, 600), new Lettering(40, Color.White) { Outline = 0.1f, Align = Align.Left });
            painter.Ring(new Vector2(120, 120), 78, 5, Colours.Hex(0x1fd0ff, 0.75f));
            painter.Disc(new Vector2(158, 124), 34, Colours.Hex(0x1fd0ff, 0.9f));
            painter.Arc(new Vector2(320, 120), 50, 12, 0, 0.7f, Color.White);
            using (painter.Clip(new Area(640, 60, 60, 60)))
                painter.Drawing(Star, new Area(640, 60, 100, 100), Color.White, 30);
            painter.Line(new Vector2(960, 60), new Vector2(1040, 160), 10, Color.White);
            painter.Within = new Placement(new Vector2(1100, 100), new Vector2(0.9f, 0.3f), new Vector2(-0.3f, 0.9f), new Vector2(100, 60));
            painter.Box(new Area(0, 0, 100, 60), Color.White, 10);
            painter.Text("turned", new Vector2(50, 30), new Lettering(28, Color.Black));
        }
    }
}
