using System.Collections;
using Brivo.Games;
using Brivo.Kit;
using Brivo.Profile;
using Brivo.Sound;

namespace Brivo.Match;

/// <summary>Large words that come and go over the fight.</summary>
public sealed class Banners : Component
{
    /// <summary>That of the running match.</summary>
    public static Banners? Instance => World.Current.Shared<Banners>();

    protected override void OnCreate() => World.Share(this);

    protected override void OnStart() => Run(GameManager.instance.Mode == Modes.Boss ? RoundRoutine() : ReadyRoutine());

    /// <summary>Lets words pop up, stay for some seconds and shrink away.</summary>
    public void Say(string words, float size, Color colour, float stay, float height = 90)
    {
        var banner = World.Spawn(new("Banner") { new Place { At = new(0, height) }, new Label(words, Widgets.Words(size) with { Colour = colour }) }, Object);
        banner.LocalScale = Vector2.Zero;
        banner.ScaleTo(1, 0.3f).Ease(Ease.OutBack);
        banner.ScaleTo(0, 0.2f).Ease(Ease.InCubic).After(0.3f + stay).Then(() => banner.Destroy());
    }

    private IEnumerator ReadyRoutine()
    {
        yield return Wait.Seconds(0.1f);
        Say(Texts.Ready, 96, Color.White, 0.15f, 190);
        soundEffectManag.Play(CommonSounds.Ready, 0.7f);
        yield return Wait.Seconds(0.7f);
        Say(Texts.Go, 150, Hue.Amber.Light, 0.1f, 190);
        soundEffectManag.Play(CommonSounds.Go, 0.7f);
    }

    private IEnumerator RoundRoutine()
    {
        var fight = GameManager.instance.b1;
        var series = BossFights.Series[fight / 5];
        yield return Wait.Seconds(0.1f);
        Say(series.Theme.ToUpperInvariant(), 44, Color.White, 1.6f, 200);
        Say(series.Bosses[fight % 5].Name.ToUpperInvariant(), 92, Hue.Amber.Light, 1.6f, 120);
        Say(Rank(fight), 40, Hue.Red.Light, 1.6f, 40);
        soundEffectManag.Play(CommonSounds.Go, 0.7f);
    }

    private static string Rank(int fight) => (fight + 1 == BossFights.Count, fight % 5) switch
    {
        (true, _) => Texts.LastFight,
        (_, 4) => Texts.Champion,
        (_, 3) => Texts.LastButOne,
        (_, var place) => Texts.Fight(place + 1),
    };
}
