using System.Collections;
using Brivo.Kit;
using Brivo.Profile;
using Brivo.Sound;
using static Brivo.Kit.Widgets;

namespace Brivo.Match;

/// <summary>Shows what a match has paid: coins, experience, and the level that comes of it.</summary>
public sealed class GainsPanel : Component
{
    private readonly Counter coins = new();
    private readonly Label coinsWon = new("", Words(28) with { Align = Align.Right, Colour = Hue.Amber.Light });
    private readonly Label experienceWon = new("", Words(24) with { Align = Align.Right, Colour = Hue.Green.Light });
    private readonly Label levelLabel = new("", Words(24) with { Align = Align.Left });
    private readonly Gauge levelBar = new(Hue.Green.Face);

    /// <summary>The player knows what he has got.</summary>
    private bool told;

    private static LocalProfile Own => LocalProfile.Instance;

    public SceneObject Build() =>
        new("Gains")
        {
            new Place(300, 172),
            this,
            new Plate(Hue.Ink.Fade(0.72f), 24),
            Picture("coin", 46, 46).At(Anchor.TopLeft, 18, -20),
            new SceneObject("Coins")
            {
                Place.Fixed(Anchor.TopLeft, 76, -23, 110, 40),
                new Label("", Words(28) with { Align = Align.Left }),
                coins,
            },
            new SceneObject("Coins won") { Place.Fixed(Anchor.TopRight, -18, -23, 100, 40), coinsWon },
            new SceneObject("Level") { Place.Fixed(Anchor.TopLeft, 20, -77, 140, 36), levelLabel },
            new SceneObject("Experience won") { Place.Fixed(Anchor.TopRight, -18, -77, 120, 36), experienceWon },
            new SceneObject("Bar") { Place.Fixed(Anchor.TopLeft, 18, -128, 264, 18), levelBar },
        };

    /// <summary>Lets the numbers count up to what they are after a match.</summary>
    public void Show(MatchGains paid)
    {
        coins.Value = Own.Coins - paid.Coins;
        Tell(Own.Experience - paid.Experience);
        Run(Reveal(paid));
    }

    /// <summary>What the player buys here is paid before his eyes.</summary>
    protected override void OnFrame()
    {
        if (told)
            coins.Value = Own.Coins;
    }

    private IEnumerator Reveal(MatchGains paid)
    {
        yield return Wait.Seconds(0.5f);
        told = true;
        if (paid.Coins > 0)
        {
            coinsWon.Text = $"+{paid.Coins}";
            SoundEffects.Play(CommonSounds.Coin, 0.7f);
            yield return Wait.Seconds(0.5f);
        }
        if (paid.Experience == 0)
            yield break;
        experienceWon.Text = $"+{paid.Experience} XP";
        var before = PlayerLevel.Of(Own.Experience - paid.Experience);
        Tell(Own.Experience);
        if (PlayerLevel.Of(Own.Experience) == before)
            yield break;
        yield return Wait.Seconds(0.5f);
        Banners.Note($"{Texts.Level(PlayerLevel.Of(Own.Experience))}!", 64, Hue.Green.Light);
        SoundEffects.Play(CommonSounds.LevelUp, 0.7f);
    }

    private void Tell(int experience)
    {
        levelLabel.Text = Texts.Level(PlayerLevel.Of(experience));
        levelBar.Share = PlayerLevel.Progress(experience);
    }
}
