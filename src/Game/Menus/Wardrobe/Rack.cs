using Brivo.Fighters;
using Brivo.Profile;
using Brivo.Weapons;

namespace Brivo.Menus;

/// <summary>What a fighter has on while he tries things on.</summary>
public sealed record Fitting(Outfit Outfit, int Weapon)
{
    public Fitting(PlayerChoices player)
        : this(player.Outfit, player.Weapon) { }

    internal Clothes Clothes => Outfit.Clothes;

    internal Fitting With(Clothes clothes) => this with { Outfit = Outfit with { Clothes = clothes } };
}

/// <summary>One list of the wardrobe.</summary>
/// <param name="On">The number of what somebody has on of it.</param>
/// <param name="Put">Puts something of it on.</param>
internal sealed record Rack(IReadOnlyList<RackItem> Items, Func<Fitting, int> On, Func<Fitting, int, Fitting> Put)
{
    /// <summary>Their titles, in the order of the racks.</summary>
    public static string[] Titles => [WardrobeTexts.Head, WardrobeTexts.UpperBody, WardrobeTexts.LowerBody, Texts.Colours, Texts.Weapon];

    /// <param name="team">Whose colour the weapons have.</param>
    public static Rack[] All(MatchChoices choices, int team) =>
        [
            Of(Wardrobe.Heads, static clothes => clothes.Head, static (clothes, set) => clothes with { Head = set }),
            Of(Wardrobe.UpperBodies, static clothes => clothes.UpperBody, static (clothes, set) => clothes with { UpperBody = set }),
            Of(Wardrobe.LowerBodies, static clothes => clothes.LowerBody, static (clothes, set) => clothes with { LowerBody = set }),
            new(
                [
                    .. choices.Colours.Select(static place => new RackItem(
                        place,
                        $"Colour {place}",
                        () => new PartFace { Colour = ColourCode.Of(ColourCode.All[place])!.Value }
                    )
                    {
                        IsColour = true,
                    }),
                ],
                static fitting => ColourCode.All.IndexOf(fitting.Outfit.Colours[0]),
                static (fitting, place) =>
                    fitting with
                    {
                        Outfit = fitting.Outfit with { Colours = new(ColourCode.All[place], Outfit.Ink.Length) },
                    }
            ),
            new(
                [
                    new(0, Texts.RandomWeapon, static () => new Image("icon-dice") { KeepsShape = true }),
                    .. choices.Weapons.Select(weapon => new RackItem(weapon.Number, weapon.Title, () => new WeaponPicture(weapon, team))),
                ],
                static fitting => fitting.Weapon,
                static (fitting, number) => fitting with { Weapon = number }
            ),
        ];

    private static Rack Of(IReadOnlyList<Garment> garments, Func<Clothes, SkinSet> on, Func<Clothes, SkinSet, Clothes> put) =>
        new(
            [
                .. garments.Select(static garment => new RackItem(
                    (int)garment.Set,
                    garment.Title,
                    () => new Image(garment.Picture) { KeepsShape = true }
                )
                {
                    Rarity = garment.Rarity,
                }),
            ],
            fitting => (int)on(fitting.Clothes),
            (fitting, set) => fitting.With(put(fitting.Clothes, (SkinSet)set))
        );
}

/// <summary>Something to put on, by the number that choices have for it.</summary>
internal sealed record RackItem(int Number, string Title, Func<Graphic> Picture)
{
    public Rarity Rarity { get; init; }

    /// <summary>It is a colour, and nothing else.</summary>
    public bool IsColour { get; init; }
}
