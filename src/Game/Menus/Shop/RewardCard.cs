using Brivo.Kit;
using Brivo.Profile;
using Brivo.Services;
using Brivo.Sound;
using static Brivo.Kit.Widgets;

namespace Brivo.Menus;

/// <summary>Pays coins for an advert, or shows how long the player still has to wait for that.</summary>
public sealed class RewardCard : Component
{
    private readonly Menu menu;
    private readonly TimedReward reward;
    private readonly Slab slab = new(Hue.Purple, 22, 0.7f);
    private readonly Label time = new("", Words(34)),
        left;
    private readonly SceneObject coin,
        hourglass;
    private readonly Button watch;

    /// <summary>How many greet it when it is back: the longer one has waited, the more.</summary>
    private readonly int stars;
    private (int Left, int Seconds)? shown;

    public RewardCard(Menu menu, TimedReward reward)
    {
        (this.menu, this.reward) = (menu, reward);
        stars = 3 * (1 + menu.Rewards.TakeWhile(one => one != reward).Count());
        _ = new SceneObject("Reward")
        {
            this,
            new Place(),
            slab,
            slab.Content(
                Across(
                        12,
                        new SceneObject("What")
                        {
                            new Place(126, 104),
                            CoinPile.Build(reward.Coins).As(out coin),
                            Picture("icon-hourglass", 104, 104).As(out hourglass),
                        },
                        Text($"+{reward.Coins}", Words(56)),
                        Text("", Words(30) with { Colour = Hue.Amber.Light }).As(out left)
                    )
                    .At(Anchor.Middle, 0, 42),
                new SceneObject("Time") { Place.Fixed(Anchor.Bottom, 0, 18, 260, 44), time }
            ),
            Button(Hue.Green, Texts.Watch, null, Ask).Sized(280, 84).At(Anchor.Bottom, 0, 20).As(out watch),
        };
    }

    private static Adverts Adverts => GameServices.Instance.Adverts;

    protected override void OnFrame()
    {
        watch.Open = Adverts.Available;
        hourglass.LocalRotation = 9 * MathF.Sin((float)World.Time.Real * 2.5f);
        (int Left, int Seconds) now = (reward.Left, (int)Math.Ceiling(reward.Wait.TotalSeconds));
        if (shown == now)
            return;
        var ready = now.Left > 0;
        var opens = ready && shown is { Left: 0 };
        shown = now;
        (coin.Active, watch.Object.Active, hourglass.Active, slab.Hue) = (ready, ready, !ready, ready ? Hue.Purple : Hue.Night);
        left.Object.Active = ready && reward.Count > 1;
        left.Text = $"× {now.Left}";
        time.Text = ready ? "" : TimeSpan.FromSeconds(now.Seconds).ToString(@"h\:mm\:ss", null);
        if (!opens)
            return;
        coin.LocalScale = Vector2.Zero;
        coin.ScaleTo(1, 0.5f).Ease(Ease.OutBack);
        for (var star = 0; star < stars; star++)
            Flash(star);
        menu.Play(CommonSounds.Coin, 0.3f);
    }

    /// <summary>Stars come up around the coins, one after the other.</summary>
    private void Flash(int number)
    {
        var (sin, cos) = MathF.SinCos(number * MathF.Tau / stars);
        var star = Picture("icon-star", 30, 30).At(Anchor.Middle, 68 * sin, 6 + 42 * cos);
        coin.Parent!.Add(star);
        star.LocalScale = Vector2.Zero;
        star.ScaleTo(1, 0.5f)
            .Ease(Ease.InOutBack)
            .After(0.1f * number)
            .Then(() => star.ScaleTo(0, 0.5f).Ease(Ease.OutCubic).Then(star.Destroy));
    }

    private void Ask()
    {
        if (reward.Left > 0)
            menu.WatchFor(reward);
    }
}
