using Brivo.Kit;
using static Brivo.Kit.Widgets;

namespace Brivo.Gallery;

/// <summary>Every kind of thing that a camera sees, and an image on a page.</summary>
internal static class PicturesLeaf
{
    private const float Column = 4.4f;

    public static IEnumerable<SceneObject> Build()
    {
        var page = new SceneObject("Images")
        {
            new Page(),
            Text("An image on a page", Plain(18)).At(Anchor.BottomLeft, 40, 150),
            Picture("coin", 80, 80).At(Anchor.BottomLeft, 40, 60),
        };
        (string Name, SceneObject Thing)[] things =
        [
            ("sprite", new("sprite") { new Sprite("coin") { Size = new(2) } }),
            (
                "tinted, faded",
                new("tinted")
                {
                    new Sprite("coin") { Size = new(2), Tint = Hue.Blue.Face.Fade(0.6f) },
                }
            ),
            (
                "mirrored, turned",
                new("mirrored")
                {
                    new Sprite("icon-bolt")
                    {
                        Size = new(2),
                        FlipX = true,
                        Angle = 20,
                    },
                }
            ),
            (
                "tiled",
                new("tiled")
                {
                    new Sprite("home-ground")
                    {
                        Size = new(3.4f, 1.4f),
                        Tiled = true,
                        Scroll = new(0.3f, 0),
                    },
                }
            ),
            ("line", new("line") { Zigzag() }),
            (
                "trail",
                new("trail")
                {
                    new Trail { Life = 0.6f, Colours = new((0, Hue.Amber.Face), (1, Hue.Red.Face.Fade(0))) },
                    new Circling(),
                }
            ),
            (
                "burst",
                new("burst")
                {
                    new Particles("coin")
                    {
                        Burst = 24,
                        Life = (1, 1.6f),
                        Speed = (1, 3),
                        Drag = 2,
                    },
                    new Again(),
                }
            ),
            (
                "stream",
                new("stream")
                {
                    new Particles("icon-bolt")
                    {
                        Rate = 24,
                        Spread = 40,
                        Life = (0.5f, 0.9f),
                        Size = (0.4f, 0.7f),
                    },
                }
            ),
            (
                "text",
                new("text")
                {
                    new WorldText("Đấu sĩ!") { Height = 0.9f, Tint = Hue.Amber.Face },
                }
            ),
        ];
        yield return new("Camera")
        {
            new Camera { Size = 6, Background = Hue.Night.Face },
        };
        for (var i = 0; i < things.Length; i++)
        {
            yield return Put(Spot(i), things[i].Thing);
            yield return Put(
                Spot(i) + new Vector2(0, 1.7f),
                new("Name")
                {
                    new WorldText(things[i].Name) { Height = 0.34f, OutlineWidth = 0 },
                }
            );
        }
        yield return page;
    }

    private static SceneObject Put(Vector2 at, SceneObject thing)
    {
        thing.LocalPosition = at;
        return thing;
    }

    private static Vector2 Spot(int number) => new((number % 5 - 2) * Column, 3.6f - number / 5 * 4);

    private static Line Zigzag()
    {
        var line = new Line
        {
            InWorld = false,
            StartWidth = 0.5f,
            EndWidth = 0.1f,
            StartColour = Hue.Green.Face,
            EndColour = Hue.Blue.Face,
        };
        line.Points.AddRange([new(-1.4f, -0.6f), new(-0.5f, 0.7f), new(0.4f, -0.6f), new(1.4f, 0.7f)]);
        return line;
    }

    /// <summary>Runs around its place.</summary>
    private sealed class Circling : Component
    {
        private Vector2 centre;

        protected override void OnStart() => centre = Object.Position;

        protected override void OnFrame()
        {
            var (sin, cos) = Math.SinCos(World.Time.Now * 5);
            Object.Position = centre + new Vector2((float)cos * 1.3f, (float)sin * 0.9f);
        }
    }

    private sealed class Again : Component
    {
        protected override void OnStart() => Repeat(Object.Need<Particles>().Restart, 1.6f, 1.6f);
    }
}
