using Brivo.Kit;
using static Brivo.Kit.Widgets;

namespace Brivo.Menus;

/// <summary>A line that answers a press which can't do what it says. It goes away by itself.</summary>
public sealed class Notice : Component
{
    /// <summary>How much larger it is in an upright window.</summary>
    private const float Tall = 1.6f;

    /// <summary>On each side of the words.</summary>
    private const float Padding = 34;

    /// <summary>What stays free beside it, on both sides together.</summary>
    private const float Free = 40;

    private readonly Label words = new("", Words(28)) { Fits = true };

    public Notice() =>
        _ = new SceneObject("Notice")
        {
            this,
            new Place(),
            new Row { Padding = new(Padding, 10) },
            new Group { Solid = false },
            new Plate(Hue.Ink.Fade(0.9f), 30),
            new SceneObject("Words") { new Place(), words },
        };

    /// <summary>It can be read just now.</summary>
    public bool Shows => Object.LocalScale.X > 0.01f;

    public void Say(string text)
    {
        words.Text = text;
        var room = (World.Pages.Size.X - Free) / (words.Lettering.Measure(text).X + 2 * Padding);
        Object.LocalScale = Vector2.Zero;
        Object.ScaleTo(Math.Min(room, World.Pages.Tall ? Tall : 1), 0.3f).Ease(Ease.OutBack).InRealTime();
        Object.ScaleTo(0, 0.2f).Ease(Ease.InCubic).InRealTime().After(ReadingTime(text));
    }

    protected override void OnCreate() => Object.LocalScale = Vector2.Zero;
}
