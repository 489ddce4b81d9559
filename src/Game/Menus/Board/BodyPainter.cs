using Brivo.Fighters;
using Brivo.Kit;
using Brivo.Profile;
using static Brivo.Kit.Widgets;

namespace Brivo.Menus;

/// <summary>A figure whose limbs can be chosen one by one, and the paints for them. With none chosen, a colour goes over the whole body.</summary>
public sealed class BodyPainter : Component
{
    private const int Whole = -1;

    private const float Width = 652;

    /// <summary>Beyond that, its paints would be too long.</summary>
    private const float MostHeight = 760;

    /// <summary>From there on, the figure is larger and has fewer paints beside it.</summary>
    private const float Roomy = 600;

    /// <summary>How far the rim reaches around a limb.</summary>
    private const float Edge = 8;

    /// <summary>In the order of the colours' text: where each limb is on the figure, how large, and how far it is turned.</summary>
    private static readonly (float X, float Y, float Width, float Height, float Turn)[] Limbs =
    [
        (0, 138, 82, 82, 0),
        (0, 68, 42, 72, 0),
        (0, 18, 42, 70, 0),
        (36, 74, 30, 70, 48),
        (-36, 74, 30, 70, -48),
        (63, 28, 28, 70, 12),
        (-63, 28, 28, 70, -12),
        (19, -40, 34, 84, 14),
        (-19, -40, 34, 84, -14),
        (31, -106, 34, 84, 5),
        (-31, -106, 34, 84, -5),
    ];

    private readonly Action changed;
    private readonly PartFace[] parts = [.. Limbs.Select(static _ => new PartFace { IsLimb = true })];
    private readonly Plate[] edges = [.. Limbs.Select(static limb => new Plate(Hue.Ink, limb.Width / 2 + Edge))];
    private readonly SceneObject figure,
        paints,
        rims;
    private MatchChoices choices = new();
    private int slot,
        part = Whole;

    public BodyPainter(Action changed)
    {
        this.changed = changed;
        _ = new SceneObject("Painter")
        {
            this,
            new Place(),
            new SceneObject("Figure")
            {
                Place.Fixed(Anchor.Left, 4, 26, 190, 360),
                edges.Select((edge, number) => Limb(number, Edge, edge)),
                parts.Select((part, number) => Part(number, part)),
            }.As(out figure),
            Cells(8).At(Anchor.TopRight, 0, -2).As(out paints),
            Across(10, Rim(0, Texts.NoRim), Rim(1, Texts.TeamRim), Rim(2, Texts.WhiteRim)).At(Anchor.Bottom, 0, 0).As(out rims),
        };
    }

    private PlayerChoices Player => choices.Players[slot];

    /// <summary>Takes what there is of this height. With more room, the paints are larger.</summary>
    public void Fit(float height)
    {
        height = Math.Min(height, MostHeight);
        Object.Sized(Width, height);
        var columns = height < Roomy ? 5 : 4;
        figure.LocalScale = new(height < Roomy ? 1 : 1.45f);
        var grid = paints.Need<Grid>();
        var rows = MathF.Ceiling((float)ColourCode.All.Length / columns);
        (grid.Columns, grid.Cell) = (columns, new(80, (height - 70) / rows - 8));
    }

    public void Show(MatchChoices shown, int player) => (choices, slot, part) = (shown, player, Whole);

    /// <param name="take">Chooses or buys a colour.</param>
    public void Refresh(Action<int> take)
    {
        for (var number = 0; number < parts.Length; number++)
            (parts[number].Colour, parts[number].Chosen) = (ColourCode.Of(Player.Outfit.Colours[number]) ?? Hue.Ink, number == part);
        foreach (var edge in edges)
            edge.Colour = Player.Outfit.Outline switch
            {
                0 => Hue.Night.Face,
                1 => TeamColour.Bright[Player.Team],
                _ => Color.White,
            };
        paints.Refill(choices.Colours.Select(place => ColourCard(place, take)));
        rims.Active = choices.PaintsLimbs;
        for (var rim = 0; rim < 3; rim++)
            rims.Children[rim].Need<Slab>().Hue = Player.Outfit.Outline == rim ? Hue.Green : Hue.Purple;
    }

    /// <summary>Puts a colour on what is chosen.</summary>
    public void Paint(int place) =>
        Player.Outfit = Player.Outfit with
        {
            Colours = new([.. Player.Outfit.Colours.Select((code, number) => IsPainted(number) ? ColourCode.All[place] : code)]),
        };

    /// <summary>A limb takes the next colour.</summary>
    private bool IsPainted(int limb) => part is Whole || part == limb;

    /// <summary>All that takes the next colour has this one.</summary>
    private bool IsOn(int place) => Player.Outfit.Colours.Where((_, limb) => IsPainted(limb)).All(code => code == ColourCode.All[place]);

    private SceneObject Part(int number, PartFace face)
    {
        var limb = Limb(number, 0, face);
        limb.Add(
            Click(() =>
            {
                part = part == number || !choices.PaintsLimbs ? Whole : number;
                changed();
            })
        );
        return limb;
    }

    private static SceneObject Limb(int number, float more, Graphic look)
    {
        var (x, y, width, height, turn) = Limbs[number];
        return new($"Part {number}", turn: turn) { Place.Fixed(Anchor.Middle, x, y, width + 2 * more, height + 2 * more), look };
    }

    private SceneObject ColourCard(int place, Action<int> take)
    {
        var price = Price.OfColour(place).Coins;
        var paint = new SceneObject($"Colour {place}")
        {
            new Place(),
            Click(() => take(place)),
            new PartFace
            {
                Colour = ColourCode.Of(ColourCode.All[place])!.Value,
                Chosen = IsOn(place),
                RingColour = Hue.Green.Face,
            },
        };
        if (choices.Unlocks?.Colours[place] == false)
            paint.Add(
                new SceneObject("Price")
                {
                    Place.Fixed(Anchor.Bottom, 0, 8, 62, 26),
                    new Plate(Hue.Ink.Fade(0.75f), 13),
                    Across(
                            2,
                            Picture("coin", 20, 20),
                            Text($"{price}", Words(18) with { Colour = LocalProfile.Instance.Coins < price ? Hue.Red.Light : Color.White })
                        )
                        .At(Anchor.Middle),
                }
            );
        return paint;
    }

    private SceneObject Rim(int rim, string text) =>
        SmallButton(
                Hue.Purple,
                text,
                () =>
                {
                    Player.Outfit = Player.Outfit with { Outline = rim };
                    changed();
                }
            )
            .Sized(206, 58);
}
