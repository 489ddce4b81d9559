using System.Collections;
using Brivo.Kit;

namespace Brivo.Match;

/// <summary>Large words that come and go over the fight.</summary>
public sealed class Banners : Component
{
    /// <summary>That of the running match.</summary>
    public static Banners? Instance => World.Current.Shared<Banners>();

    protected override void OnCreate() => World.Share(this);

    protected override void OnStart()
    {
        var match = StickmanManag.Instance!.Record;
        Run(match.Game.Announce(this, match));
    }

    /// <summary>Lets words pop up, stay for some seconds and shrink away.</summary>
    public void Say(string words, float size, Color colour, float stay, float height = 90)
    {
        var banner = World.Spawn(new("Banner") { new Place { At = new(0, height) }, new Label(words, Widgets.Words(size) with { Colour = colour }) }, Object);
        banner.LocalScale = Vector2.Zero;
        banner.ScaleTo(1, 0.3f).Ease(Ease.OutBack);
        banner.ScaleTo(0, 0.2f).Ease(Ease.InCubic).After(0.3f + stay).Then(() => banner.Destroy());
    }

    /// <summary>The same when the match is over: below the winner, and above the ways on.</summary>
    public void Tell(string words, Color colour, float size = 40) => Say(words, size, colour, 2.5f, -105);
}
