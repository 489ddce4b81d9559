using Brivo.Kit;
using Brivo.Profile;
using Brivo.Sound;
using Brivo.Weapons;
using static Brivo.Kit.Widgets;

namespace Brivo.Menus;

/// <summary>The seven daily prizes side by side, or in two rows where the window is high. Today's glows until it is claimed.</summary>
public sealed class PrizeRow : Component
{
    private readonly Menu menu;
    private readonly Grid cards = new(7, 156, 250);
    private bool waits;

    public PrizeRow(Menu menu)
    {
        this.menu = menu;
        _ = new SceneObject("Prizes") { this, new Place(), cards };
    }

    private DailyPrizes Prizes => menu.Prizes;

    protected override void OnEnable() => Fill();

    protected override void OnFrame()
    {
        (cards.Columns, cards.Gap) = World.Pages.Tall ? (4, 56) : (7, 10);
        // Midnight may pass while somebody looks.
        if (waits != Prizes.IsPrizeWaiting)
            Fill();
    }

    private IReadOnlyList<SceneObject> Fill()
    {
        waits = Prizes.IsPrizeWaiting;
        // After the last, all lie there until the next day begins anew.
        var had = !waits && Prizes.Next == 0 ? DailyPrizes.All.Count : Prizes.Next;
        return Object.Refill(Enumerable.Range(0, DailyPrizes.All.Count).Select(day => Card(day, had)));
    }

    private SceneObject Card(int day, int had)
    {
        var (gone, today) = (day < had, waits && day == had);
        var slab = new Slab(
            today ? Hue.Amber
                : gone ? Hue.Teal
                : Hue.Purple,
            22,
            0.7f
        );
        var card = new SceneObject($"Day {day + 1}") { new Place { Size = new(156, 250) } };
        if (today)
            card.Add(new SceneObject("Glow") { Place.Fill(), new Glow() });
        card.Add(
            new SceneObject("Block")
            {
                Place.Fill(),
                slab,
                slab.Content(Text(Texts.Day(day + 1), Words(25)).At(Anchor.Top, 0, -12), Prize(DailyPrizes.All[day], gone)),
            }
        );
        if (gone)
            card.Add(
                new SceneObject("Had")
                {
                    Place.Fixed(Anchor.TopRight, 8, 12, 50, 50),
                    new Plate(Hue.Green.Face, 25) { Rim = 5 },
                    Picture("icon-check", 38, 38),
                }
            );
        if (day == had && !waits)
            card.Add(Text(Texts.Tomorrow, Words(20) with { Colour = Hue.Amber.Light }).At(Anchor.Bottom, 0, -34));
        if (today)
            card.Add(SmallButton(Hue.Green, Texts.Claim, Claim).Sized(150, 66).At(Anchor.Bottom, 0, -48));
        return card;
    }

    /// <summary>A weapon, or coins where the player has that.</summary>
    private SceneObject Prize(DailyPrize prize, bool gone)
    {
        if (prize.Weapon is { } kind && Weapon.Find((int)kind) is { } weapon && (gone || !menu.Unlocks.Weapons[weapon.Number - 1]))
            return new("Weapon")
            {
                Place.Fixed(Anchor.Middle, 0, -14, 132, 160),
                new SceneObject("Picture")
                {
                    Place.Fill(4),
                    new Image(weapon.Picture) { KeepsShape = true },
                },
            };
        return Down(8, CoinPile.Build(prize.Coins), Text($"{prize.Coins}", Words(34))).At(Anchor.Middle, 0, -16);
    }

    private void Claim()
    {
        var day = Prizes.Next;
        if (Prizes.Claim() is not { } prize)
            return;
        menu.Play(CommonSounds.Coin, 0.5f);
        menu.Say(Texts.Gained(prize.Weapon is { } kind ? Weapon.Find((int)kind)!.Title : Texts.SomeCoins(prize.Coins)));
        var card = Fill()[day];
        card.LocalScale = new(1.2f);
        card.ScaleTo(1, 0.5f).Ease(Ease.OutBack);
    }
}
