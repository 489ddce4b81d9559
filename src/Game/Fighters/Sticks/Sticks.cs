using Brivo.Kit;

namespace Brivo.Fighters;

/// <summary>The page with the sticks of the players, and the buttons of who plays alone; each is shown once somebody takes it.</summary>
public static class Sticks
{
    /// <summary>How much larger all of it is where the window is high and narrow: a thumb stays as it is.</summary>
    public const float Tall = 1.6f;

    /// <summary>Of this page: it lies under that of the match, whose pause covers it.</summary>
    public const int Order = -1;

    private const float Size = 156,
        Margin = 42;

    public static SceneObject Build() =>
        new("Joysticks")
        {
            new Page { Walked = false, Order = Order },
            Stick("Left stick", Anchor.BottomLeft, Margin, (ring, knob) => new LeftJoystick { Ring = ring, Knob = knob }),
            Stick("Right stick", Anchor.BottomRight, -Margin, (ring, knob) => new RightJoystick { Ring = ring, Knob = knob }),
            new StickButtons().Build(),
        };

    private static SceneObject Stick(string name, Vector2 corner, float x, Func<Image, Image, Joystick> build)
    {
        var (ring, knob) = (new Image("stick-ring"), new Image("stick-knob"));
        return new SceneObject(name)
        {
            Place.Fixed(corner, x, Margin, Size, Size),
            ring,
            build(ring, knob),
            new SceneObject("Knob") { Place.Fixed(Anchor.Middle, 0, 0, 68, 68), knob },
        }
            .InTall(corner, Tall * x, Tall * Margin, Tall)
            .Hidden();
    }
}
