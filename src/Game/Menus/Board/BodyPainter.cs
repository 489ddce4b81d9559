using Brivo.Fighter;
using Brivo.Kit;
using Brivo.Profile;
using static Brivo.Kit.Widgets;

namespace Brivo.Menus;

/// <summary>A figure whose limbs can be chosen one by one, and the paints for them. With none chosen, a colour goes over the whole body.</summary>
public sealed class BodyPainter : Component
{
    private const int Whole = -1;

    /// <summary>In the order of the colours' text: where each limb is on the figure, and how large.</summary>
    private static readonly (float X, float Y, float Width, float Height)[] Limbs =
    [
        (0, 148, 62, 62), (0, 82, 44, 58), (0, 22, 44, 58), (44, 88, 28, 62), (-44, 88, 28, 62), (60, 24, 28, 62), (-60, 24, 28, 62),
        (20, -48, 32, 74), (-20, -48, 32, 74), (24, -128, 32, 74), (-24, -128, 32, 74),
    ];

    private readonly Action changed;
    private readonly PartFace[] parts = new PartFace[Limbs.Length];
    private readonly SceneObject paints, rims;
    private int slot, part = Whole;

    public BodyPainter(Action changed)
    {
        this.changed = changed;
        _ = new SceneObject("Painter")
        {
            this, new Place { Size = new(652, 470) },
            new SceneObject("Figure") { Place.Fixed(Anchor.Left, 0, 26, 190, 360), Limbs.Select((_, number) => Part(number)) },
            Cells(5, 80, 74, 8).At(Anchor.TopRight, 0, -2).As(out paints),
            Across(10, Rim(0, Texts.NoRim), Rim(1, Texts.TeamRim), Rim(2, Texts.WhiteRim)).At(Anchor.Bottom, 0, 0).As(out rims),
        };
    }

    private static GameManager Game => GameManager.instance;

    public void Show(int player) => (slot, part) = (player, Whole);

    /// <param name="take">Chooses or buys a colour.</param>
    public void Refresh(Flags owned, Action<int> take)
    {
        for (var number = 0; number < parts.Length; number++)
            (parts[number].Colour, parts[number].Chosen) = (ColourCode.Of(Game.Colours[slot][number]) ?? Hue.Ink, number == part);
        var kept = World.Pages.Selected is { } selected ? paints.Children.ToList().IndexOf(selected.Object) : -1;
        foreach (var old in paints.Children.ToArray())
            old.Destroy();
        for (var place = 0; place < ColourCode.All.Length; place++)
            paints.Add(Paint(place, owned[place], take));
        if (kept >= 0)
            World.Pages.Select(paints.Children[kept].Get<Control>());
        for (var rim = 0; rim < 3; rim++)
            rims.Children[rim].Need<Slab>().Hue = Game.Outlines[slot] == rim ? Hue.Green : Hue.Purple;
    }

    /// <summary>Puts a colour on what is chosen.</summary>
    public void Paint(int place)
    {
        var code = Game.Colours[slot].ToCharArray();
        for (var number = 0; number < code.Length; number++)
            if (part is Whole || part == number)
                code[number] = ColourCode.All[place];
        Game.Colours[slot] = new(code);
    }

    private SceneObject Part(int number)
    {
        var (x, y, width, height) = Limbs[number];
        return new($"Part {number}")
        {
            Place.Fixed(Anchor.Middle, x, y, width, height), (parts[number] = new()),
            Click(() =>
            {
                part = part == number ? Whole : number;
                changed();
            }),
        };
    }

    private static SceneObject Paint(int place, bool owned, Action<int> take)
    {
        var price = Price.OfColour(place).Coins;
        var paint = new SceneObject($"Colour {place}") { new Place { Size = new(80, 74) }, Click(() => take(place)), new PartFace { Colour = ColourCode.Of(ColourCode.All[place])!.Value } };
        if (!owned)
            paint.Add(new SceneObject("Price")
            {
                Place.Fixed(Anchor.Bottom, 0, 4, 66, 28), new Plate(Hue.Ink.Fade(0.75f), 12),
                Across(2, Picture("coin", 20, 20), Text($"{price}", Words(18) with { Colour = Game.coins < price ? Hue.Red.Light : Color.White })).At(Anchor.Middle),
            });
        return paint;
    }

    private SceneObject Rim(int rim, string text) => SmallButton(Hue.Purple, text, () =>
    {
        Game.Outlines[slot] = rim;
        changed();
    }).Sized(206, 58);
}
