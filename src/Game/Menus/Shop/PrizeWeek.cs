using Brivo.Kit;
using Brivo.Profile;
using Brivo.Sound;
using Brivo.Weapons;
using static Brivo.Kit.Widgets;

namespace Brivo.Menus;

/// <summary>The prize that comes next, large, and all seven of the week: beside it or below, whichever fills the room better. It glows until it is claimed.</summary>
public sealed class PrizeWeek : Component
{
    /// <summary>Between the next prize and the week.</summary>
    private const float Gap = 26;

    /// <summary>Of what the next prize shows where it lies over the week, side by side.</summary>
    private const float AcrossWidth = 620;

    /// <summary>From one card to the next.</summary>
    private static readonly Vector2 Step = new(192, 224);

    private static readonly Vector2 Card = new(180, 210),
        Next = new(380, 434);

    private static readonly Form[] Forms = [new(4, false), new(3, false), new(4, true), new(3, true)];

    private readonly Menu menu;
    private readonly SceneObject next = new("Next") { new Place() },
        week = new("Week") { new Place() };
    private Form form = Forms[0];
    private bool waits;

    public PrizeWeek(Menu menu)
    {
        this.menu = menu;
        _ = new SceneObject("Prizes") { this, new Place(), next, week };
    }

    /// <summary>Claims the prize; none while none waits.</summary>
    public Control? Claimer => waits ? next.GetBelow<Button>() : null;

    private DailyPrizes Prizes => menu.Prizes;

    protected override void OnEnable()
    {
        Fit();
        Fill();
    }

    protected override void OnFrame()
    {
        // Midnight may pass while somebody looks.
        if (Fit() || waits != Prizes.IsPrizeWaiting)
            Fill();
    }

    /// <summary>Takes the form that fills most of its room.</summary>
    /// <returns>It is another one than before.</returns>
    private bool Fit()
    {
        var (room, before, most) = (Place.On(Object.Parent!).Size, form, 0f);
        foreach (var one in Forms)
        {
            var scale = Math.Min(room.X / one.Size.X, room.Y / one.Size.Y);
            if (scale * one.Size is var filled && filled.X * filled.Y > most)
                (form, most, Object.LocalScale) = (one, filled.X * filled.Y, new(scale));
        }
        return form != before;
    }

    private void Fill()
    {
        waits = Prizes.IsPrizeWaiting;
        // After the last, all lie there until the next day begins anew.
        var taken = !waits && Prizes.Next == 0 ? DailyPrizes.All.Count : Prizes.Next;
        Object.Sized(form.Size.X, form.Size.Y);
        next.Sized(form.IsBelow ? form.Week.X : Next.X, Next.Y).At(form.IsBelow ? Anchor.Top : Anchor.Left);
        next.LocalScale = new(form.Growth);
        week.Sized(form.Week.X, form.Week.Y).At(form.IsBelow ? Anchor.Bottom : Anchor.Right);
        next.Refill(NextCard(DailyPrizes.All[Prizes.Next]));
        week.Refill(Enumerable.Range(0, DailyPrizes.All.Count).Select(day => DayCard(day, taken)));
    }

    private IEnumerable<SceneObject> NextCard(DailyPrize prize)
    {
        var slab = new Slab(waits ? Hue.Amber : Hue.Purple, 28);
        var what = form.IsBelow
            ? new SceneObject("What")
            {
                new Place(AcrossWidth, 250),
                new SceneObject("Light") { Place.Fixed(Anchor.Left, 30, 0, 240, 240), new Plate(Color.White.Fade(0.2f), 120) },
                NewWeapon(prize) is { } wide ? IntroduceAcross(wide) : PileAcross(prize),
            }
            : new SceneObject("What")
            {
                new Place(340, 260),
                new SceneObject("Light") { Place.Fixed(Anchor.Top, 0, 0, 160, 160), new Plate(Color.White.Fade(0.2f), 80) },
                NewWeapon(prize) is { } weapon ? Introduce(weapon) : [Pile(prize, Down, 1.4f).At(Anchor.Top, 0, -20)],
            };
        // It has the button's room, too, as long as there is none.
        var largest = waits ? 1 : 1.2f;
        what.At(Anchor.Middle, 0, waits ? 12 : -28).LocalScale = new(
            form.IsBelow ? Math.Min(largest, (form.Week.X - 2 * Gap) / AcrossWidth) : largest
        );
        if (waits)
            yield return new("Glow") { Place.Fill(), new Glow() };
        yield return new("Block")
        {
            Place.Fill(),
            slab,
            slab.Content(Text(waits ? Texts.Today : Texts.Tomorrow, Words(34)).At(Anchor.Top, 0, -16), what),
        };
        if (waits)
            yield return Button(Hue.Green, Texts.Claim, null, Claim).Sized(300, 92).At(Anchor.Bottom, 0, 20);
    }

    private static IEnumerable<SceneObject> Introduce(Weapon weapon) =>
        [
            new("Picture") { Place.Fixed(Anchor.Top, 0, 0, 190, 150), new WeaponPicture(weapon) },
            new("Name") { Place.Fixed(Anchor.Top, 0, -150, 300, 38), new Label(weapon.Title, Words(30)) },
            Text(Texts.LetGo(weapon.Trick, LocalProfile.Instance.HasButtonsAlone), Words(20), 300).At(Anchor.Top, 0, -190),
        ];

    private static IEnumerable<SceneObject> IntroduceAcross(Weapon weapon) =>
        [
            new("Picture") { Place.Fixed(Anchor.Left, 10, 0, 280, 230), new WeaponPicture(weapon) },
            Down(6, Text(weapon.Title, Words(42)), Text(Texts.LetGo(weapon.Trick, LocalProfile.Instance.HasButtonsAlone), Words(25), 310))
                .At(Anchor.Right),
        ];

    private static IEnumerable<SceneObject> PileAcross(DailyPrize prize)
    {
        var coins = CoinPile.Build(prize.Coins).At(Anchor.Middle);
        coins.LocalScale = new(2);
        yield return new("Pile") { Place.Fixed(Anchor.Left, 30, 0, 240, 240), coins };
        yield return new("Number") { Place.Fixed(Anchor.Right, 0, 0, 310, 130), new Label($"{prize.Coins}", Words(110)) };
    }

    /// <summary>That of the last day takes the rest of its row.</summary>
    private SceneObject DayCard(int day, int taken)
    {
        var (gone, isNext, isLast) = (day < taken, day == taken, day == DailyPrizes.All.Count - 1);
        var column = day % form.Columns;
        var width = isLast ? (form.Columns - column - 1) * Step.X + Card.X : Card.X;
        var slab = new Slab(
            isNext && waits ? Hue.Amber
                : gone ? Hue.Teal
                : Hue.Purple,
            22,
            0.7f
        );
        var card = new SceneObject($"Day {day + 1}")
        {
            Place.Fixed(Anchor.TopLeft, column * Step.X, day / form.Columns * -Step.Y, width, Card.Y),
            slab,
            slab.Content(Text(Texts.Day(day + 1), Words(24)).At(Anchor.Top, 0, -8), Prize(DailyPrizes.All[day], gone, isLast)),
        };
        if (gone)
            card.Add(Badge.Build());
        return card;
    }

    private SceneObject Prize(DailyPrize prize, bool gone, bool isWide) =>
        (gone && Prizes.IsFirstRow && prize.Weapon is { } had ? Weapon.Find((int)had) : NewWeapon(prize)) is { } weapon
            ? new("Weapon") { Place.Fixed(Anchor.Middle, 0, -16, 130, 130), new WeaponPicture(weapon) }
            : Pile(prize, isWide ? Across : Down, 1).At(Anchor.Middle, 0, -14);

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
        next.LocalScale = new(1.12f * form.Growth);
        next.ScaleTo(form.Growth, 0.5f).Ease(Ease.OutBack);
    }

    /// <param name="Columns">Of the week.</param>
    /// <param name="IsBelow">The week lies below the next prize, and not beside it.</param>
    private readonly record struct Form(int Columns, bool IsBelow)
    {
        public Vector2 Week => new Vector2(Columns, (DailyPrizes.All.Count + Columns - 1) / Columns) * Step - (Step - Card);

        /// <summary>How much larger the next prize is than its card needs: as high as the week beside it.</summary>
        public float Growth => IsBelow ? 1 : Week.Y / Next.Y;

        public Vector2 Size => Week + (IsBelow ? new Vector2(0, Next.Y + Gap) : new(Growth * Next.X + Gap, 0));
    }
}
