using Brivo.Kit;
using Brivo.Profile;
using Brivo.Sound;
using Brivo.Weapons;
using static Brivo.Kit.Widgets;

namespace Brivo.Menus;

/// <summary>The prize that comes next, large, beside all seven of the week; above them where the window is high. It glows until it is claimed.</summary>
public sealed class PrizeWeek : Component
{
    /// <summary>Cards in the upper row. Below, the last one is as wide as two.</summary>
    private const int Columns = 4;

    /// <summary>From one card to the next.</summary>
    private const float Across = 192,
        Down = 224;

    private static readonly Vector2 Size = new(180, 210);

    private readonly Menu menu;
    private readonly Place room = new();
    private readonly SceneObject next = new("Next") { new Place { Size = new(380, 434) } },
        week = new("Week") { new Place { Size = new(3 * Across + Size.X, Down + Size.Y) } };
    private bool waits;

    public PrizeWeek(Menu menu)
    {
        this.menu = menu;
        _ = new SceneObject("Prizes")
        {
            this,
            room,
            next.At(Anchor.Left).InTall(Anchor.Top, 0, 0),
            week.At(Anchor.Right).InTall(Anchor.Bottom, 0, 0),
        };
    }

    /// <summary>Claims the prize; none while none waits.</summary>
    public Control? Claimer => waits ? next.GetBelow<Button>() : null;

    private DailyPrizes Prizes => menu.Prizes;

    protected override void OnEnable() => Fill();

    protected override void OnFrame()
    {
        room.Size = World.Pages.Tall ? new(756, 898) : new(1166, 434);
        // Midnight may pass while somebody looks.
        if (waits != Prizes.IsPrizeWaiting)
            Fill();
    }

    private void Fill()
    {
        waits = Prizes.IsPrizeWaiting;
        // After the last, all lie there until the next day begins anew.
        var taken = !waits && Prizes.Next == 0 ? DailyPrizes.All.Count : Prizes.Next;
        next.Refill(NextCard(DailyPrizes.All[Prizes.Next]));
        week.Refill(Enumerable.Range(0, DailyPrizes.All.Count).Select(day => Card(day, taken)));
    }

    private IEnumerable<SceneObject> NextCard(DailyPrize prize)
    {
        var slab = new Slab(waits ? Hue.Amber : Hue.Purple, 28);
        if (waits)
            yield return new("Glow") { Place.Fill(), new Glow() };
        yield return new("Block")
        {
            Place.Fill(),
            slab,
            slab.Content(
                Text(waits ? Texts.Today : Texts.Tomorrow, Words(34)).At(Anchor.Top, 0, -16),
                new SceneObject("Light") { Place.Fixed(Anchor.Top, 0, -62, 160, 160), new Plate(Color.White.Fade(0.2f), 80) },
                NewWeapon(prize) is { } weapon
                    ? new("Weapon")
                    {
                        Place.Fixed(Anchor.Top, 0, -62, 340, 260),
                        new SceneObject("Picture") { Place.Fixed(Anchor.Top, 0, 0, 190, 160), new WeaponPicture(weapon) },
                        new SceneObject("Name") { Place.Fixed(Anchor.Top, 0, -162, 340, 38), new Label(weapon.Title, Words(30)) },
                        Text(Texts.LetGo(weapon.Trick), Plain(20), 340).At(Anchor.Top, 0, -204),
                    }
                    : Pile(prize, Widgets.Down, 1.4f).At(Anchor.Top, 0, -82)
            ),
        };
        if (waits)
            yield return Button(Hue.Green, Texts.Claim, null, Claim).Sized(300, 92).At(Anchor.Bottom, 0, 20);
    }

    private SceneObject Card(int day, int taken)
    {
        var (gone, isNext, isLast) = (day < taken, day == taken, day == DailyPrizes.All.Count - 1);
        var slab = new Slab(
            isNext && waits ? Hue.Amber
                : gone ? Hue.Teal
                : Hue.Purple,
            22,
            0.7f
        );
        var card = new SceneObject($"Day {day + 1}")
        {
            Place.Fixed(Anchor.TopLeft, day % Columns * Across, day / Columns * -Down, isLast ? Across + Size.X : Size.X, Size.Y),
            slab,
            slab.Content(Text(Texts.Day(day + 1), Words(24)).At(Anchor.Top, 0, -8), Prize(DailyPrizes.All[day], gone, isLast)),
        };
        if (gone)
            card.Add(
                new SceneObject("Had")
                {
                    Place.Fixed(Anchor.TopRight, 8, 12, 46, 46),
                    new Plate(Hue.Green.Face, 23) { Rim = 5 },
                    Picture("icon-check", 34, 34),
                }
            );
        return card;
    }

    private SceneObject Prize(DailyPrize prize, bool gone, bool isWide) =>
        (gone && prize.Weapon is { } had ? Weapon.Find((int)had) : NewWeapon(prize)) is { } weapon
            ? new("Weapon") { Place.Fixed(Anchor.Middle, 0, -16, 130, 130), new WeaponPicture(weapon) }
            : Pile(prize, isWide ? Widgets.Across : Widgets.Down, 1).At(Anchor.Middle, 0, -14);

    /// <summary>The weapon that he gets; none: coins, also where he has it.</summary>
    private Weapon? NewWeapon(DailyPrize prize) =>
        prize.Weapon is { } kind && !menu.Unlocks.Weapons[(int)kind - 1] ? Weapon.Find((int)kind) : null;

    /// <param name="row">Puts the number below the coins or beside them.</param>
    private static SceneObject Pile(DailyPrize prize, Func<float, IEnumerable<SceneObject>, SceneObject> row, float scale)
    {
        var pile = row(4, [CoinPile.Build(prize.Coins), Text($"{prize.Coins}", Words(32))]);
        pile.LocalScale = new(scale);
        return pile;
    }

    private void Claim()
    {
        if (Prizes.Claim() is not { } prize)
            return;
        menu.Play(CommonSounds.Coin, 0.5f);
        menu.Say(Texts.Gained(prize.Weapon is { } kind ? Weapon.Find((int)kind)!.Title : Texts.SomeCoins(prize.Coins)));
        Fill();
        next.LocalScale = new(1.12f);
        next.ScaleTo(1, 0.5f).Ease(Ease.OutBack);
    }
}
