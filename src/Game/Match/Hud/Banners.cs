using System.Collections;
using Brivo.Kit;

namespace Brivo.Match;

/// <summary>Large words that come and go over the fight.</summary>
public sealed class Banners : Component
{
    /// <summary>That of a page in a wide window.</summary>
    private const float HalfHeight = 360;

    /// <summary>Up to there words belong into the middle of the picture.</summary>
    private const float Central = 100;

    /// <summary>In an upright window: what stays free above the words, and below the fight how much farther apart and lower they are.</summary>
    private const float PauseRow = 120,
        Spread = 3,
        Sink = 150;

    /// <summary>That of the running match.</summary>
    public static Banners? Instance => World.Current.Shared<Banners>();

    protected override void OnCreate() => World.Share(this);

    protected override void OnStart()
    {
        var match = Referee.Instance!.Record;
        Run(match.Game.Announce(this, match));
    }

    /// <summary>Says what somebody should know who has just pressed a button, or waits for something.</summary>
    /// <remarks>After a match it stands below the winner, and above the ways on.</remarks>
    public static void Note(string words, float size = 40, Color? colour = null) =>
        Instance?.Say(words, size, colour ?? Color.White, 2.5f, -105);

    /// <summary>Lets words pop up, stay for some seconds and shrink away.</summary>
    public void Say(string words, float size, Color colour, float stay, float height = 90) =>
        Show(new("Words") { new Place(), new Label(words, Widgets.Words(size) with { Colour = colour }) }, stay, height);

    /// <summary>The same with anything else.</summary>
    /// <remarks>In an upright window there is more room over the fight and under it: it goes up to the top, or down, unless it belongs into the middle.</remarks>
    public void Show(SceneObject what, float stay, float height)
    {
        var banner = new SceneObject("Banner") { new Place(), what };
        var place = new SceneObject("Place")
        {
            new Place { At = new(0, height) },
            banner,
        };
        if (height > Central)
            place.InTall(Anchor.Top, 0, height - HalfHeight - PauseRow);
        else if (height < 0)
            place.InTall(Anchor.Bottom, 0, Spread * (height + HalfHeight) - Sink);
        World.Spawn(place, Object);
        banner.LocalScale = Vector2.Zero;
        banner.ScaleTo(1, 0.3f).Ease(Ease.OutBack);
        banner.ScaleTo(0, 0.2f).Ease(Ease.InCubic).After(0.3f + stay).Then(() => place.Destroy());
    }
}
