using Brivo.Kit;
using Brivo.Profile;
using static Brivo.Kit.Widgets;

namespace Brivo.Menus;

/// <summary>The landscapes that can lie behind the menu, small and alive. The chosen one is seen there at once.</summary>
public sealed class Backgrounds : Component
{
    private readonly Menu menu;
    private readonly Card[] cards;
    private bool seen;

    public Backgrounds(Menu menu)
    {
        this.menu = menu;
        cards = [.. Landscape.All.Select((_, number) => new Card(number, Choose))];
        _ = new SceneObject("Backgrounds") { this, new Place(), new CardGrid(560, 234), cards.Select(static card => card.Object) };
    }

    private static LocalProfile Own => LocalProfile.Instance;

    protected override void OnEnable()
    {
        Refresh();
        if (seen)
            return;
        seen = true;
        foreach (var card in cards)
            card.Play();
    }

    private void Choose(int number)
    {
        if (!menu.Acquire(menu.Unlocks.Backgrounds, number, Price.Background))
            return;
        Own.Background.Value = number;
        Refresh();
    }

    private void Refresh()
    {
        for (var number = 0; number < cards.Length; number++)
            cards[number].Show(menu.Unlocks.Backgrounds[number], number == Own.Background.Value);
    }

    /// <summary>One of them, with its price or the mark of the chosen one.</summary>
    private sealed class Card
    {
        private readonly int number;
        private readonly Slab slab = new(Hue.Purple);
        private readonly WorldView picture = new();
        private readonly SceneObject price,
            chosen;
        private readonly Label coins;

        public Card(int number, Action<int> choose)
        {
            this.number = number;
            var (english, vietnamese, _) = Landscape.All[number];
            var title = Texts.In(english, vietnamese);
            Object = new(title)
            {
                new Place(),
                Click(() => choose(number)),
                slab,
                slab.Content(
                    new SceneObject("Picture") { new Place(), picture }.Within(4, 44, 4, 4),
                    Text(title, Words(28)).At(Anchor.Bottom, 0, 4)
                ),
                new SceneObject("Price")
                {
                    Place.Fixed(Anchor.TopRight, 10, 10, 132, 54),
                    new Plate(Hue.Ink, 27),
                    Across(6, Picture("coin", 38, 38), Text($"{Price.Background.Coins}", Words(28)).As(out coins)).At(Anchor.Middle),
                }.As(out price),
                Badge.Build().As(out chosen),
            };
        }

        public SceneObject Object { get; }

        public void Play() => picture.Show(() => HomeScenery.Picture(number));

        public void Show(bool isOwned, bool isChosen)
        {
            (slab.Hue, price.Active, chosen.Active) = (isChosen ? Hue.Green : Hue.Purple, !isOwned, isChosen);
            coins.Lettering = Words(28) with { Colour = Own.Coins < Price.Background.Coins ? Hue.Red.Light : Color.White };
        }
    }
}
