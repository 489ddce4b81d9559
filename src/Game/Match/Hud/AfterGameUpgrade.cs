using System.Collections;
using Brivo.Kit;
using Brivo.Profile;
using Brivo.Sound;
using static Brivo.Kit.Widgets;

namespace Brivo.Match;

/// <summary>Shows what a match has paid: coins, experience, and the level that comes of it.</summary>
public sealed class AfterGameUpgrade : Component
{
    private readonly Counter Golds = new();
    private readonly Label addGold = new("", Words(28) with { Align = Align.Right, Colour = Hue.Amber.Light });
    private readonly Label addExp = new("", Words(24) with { Align = Align.Right, Colour = Hue.Green.Light });
    private readonly Label Exp = new("", Words(24) with { Align = Align.Left });
    private readonly Gauge LevelBar = new(Hue.Green.Face);

    /// <summary>The player knows what he has got.</summary>
    private bool told;

    private static GameManager Game => GameManager.instance;

    public SceneObject Build() => new("Gains")
    {
        new Place { Size = new(300, 158) }, this, new Plate(Hue.Ink.Fade(0.72f), 24),
        Picture("coin", 46, 46).At(Anchor.TopLeft, 18, -14),
        new SceneObject("Coins") { Place.Fixed(Anchor.TopLeft, 76, -17, 110, 40), new Label("", Words(28) with { Align = Align.Left }), Golds },
        new SceneObject("Coins won") { Place.Fixed(Anchor.TopRight, -18, -17, 100, 40), addGold },
        new SceneObject("Level") { Place.Fixed(Anchor.TopLeft, 20, -70, 140, 36), Exp },
        new SceneObject("Experience won") { Place.Fixed(Anchor.TopRight, -18, -70, 120, 36), addExp },
        new SceneObject("Bar") { Place.Fixed(Anchor.TopLeft, 18, -118, 264, 18), LevelBar },
    };

    /// <summary>Lets the numbers count up to what they are after a match.</summary>
    public void Show(MatchGains paid)
    {
        Golds.Value = Game.coins - paid.Coins;
        Tell(Game.exp - paid.Experience);
        Run(Reveal(paid));
    }

    /// <summary>What the player buys here is paid before his eyes.</summary>
    protected override void OnFrame()
    {
        if (told)
            Golds.Value = Game.coins;
    }

    private IEnumerator Reveal(MatchGains paid)
    {
        yield return Wait.Seconds(0.5f);
        told = true;
        if (paid.Coins > 0)
        {
            addGold.Text = $"+{paid.Coins}";
            soundEffectManag.Play(CommonSounds.Coin, 0.7f);
            yield return Wait.Seconds(0.5f);
        }
        if (paid.Experience == 0)
            yield break;
        addExp.Text = $"+{paid.Experience} XP";
        var before = PlayerLevel.Of(Game.exp - paid.Experience);
        Tell(Game.exp);
        if (PlayerLevel.Of(Game.exp) == before)
            yield break;
        yield return Wait.Seconds(0.5f);
        Banners.Note($"{Texts.Level(PlayerLevel.Of(Game.exp))}!", 64, Hue.Green.Light);
        soundEffectManag.Play(CommonSounds.LevelUp, 0.7f);
    }

    private void Tell(int experience)
    {
        Exp.Text = Texts.Level(PlayerLevel.Of(experience));
        LevelBar.Share = PlayerLevel.Progress(experience);
    }
}
