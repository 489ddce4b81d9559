using Brivo.Fighters;
using Brivo.Weapons;
using Random = Brivo.Runtime.Random;

namespace Brivo.Gallery;

/// <summary>Dressed and armed fighters side by side on one sheet: whoever changes a look sees at a glance whether it is still told from the others.</summary>
internal static class GroupPhoto
{
    private const int Count = 100,
        Columns = 10,
        Picture = 240;

    private const float UnitsApart = 30,
        SecondsToSettle = 0.8f;

    /// <summary>A hundred in random looks and colours.</summary>
    public static void Crowd(string path, ulong seed) =>
        Print(
            path,
            seed,
            chance => [.. Mixed(Look.All.Select(static look => look.Number), chance).Select(look => Painted(look, chance))],
            static outfit => Look.Find(outfit.LookNumber)!.Title
        );

    /// <summary>A hundred whose clothes are drawn piece by piece.</summary>
    public static void Mixes(string path, ulong seed)
    {
        var random = new Clothes(SkinSet.Random);
        Print(
            path,
            seed,
            chance => [.. Enumerable.Range(0, Count).Select(_ => new Outfit(Outfit.Ink) { Clothes = random.Drawn(chance) })],
            static outfit => $"{(int)outfit.Clothes.Head} {(int)outfit.Clothes.UpperBody} {(int)outfit.Clothes.LowerBody}"
        );
    }

    /// <summary>Every set of clothes from head to foot.</summary>
    public static void Sets(string path) =>
        Print(
            path,
            1,
            static _ =>
                [
                    .. Wardrobe
                        .Heads.Where(static head => head.Set > SkinSet.Random)
                        .Select(static head => new Outfit(Outfit.Ink) { Clothes = new(head.Set) }),
                ],
            static outfit => Wardrobe.Find(Wardrobe.Heads, outfit.Clothes.Head).Title,
            columns: 7,
            armed: false
        );

    private static void Print(
        string path,
        ulong seed,
        Func<Random, Outfit[]> dress,
        Func<Outfit, string> title,
        int columns = Columns,
        bool armed = true
    )
    {
        using var world = BrivoGame.Create(seed);
        using var visit = world.Enter();
        var chance = world.Random;
        var outfits = dress(chance);
        using var film = new Film(world, Picture * Columns / columns, Picture * Columns / columns);
        var lens = world.Spawn(
            new SceneObject("Camera")
            {
                new Camera { Size = 4, Background = Colours.Hex(0x4c46a4) },
            }
        );
        world.Spawn(
            new SceneObject("Ground", Layer.Ground, new(outfits.Length * UnitsApart / 2, -1), tag: Tags.Ground)
            {
                new Box((outfits.Length + 2) * UnitsApart, 2),
                new Sprite("white") { Size = new((outfits.Length + 2) * UnitsApart, 2), Tint = Colours.Hex(0x241c44) },
            }
        );
        var weapons = Mixed(Weapon.All, chance);
        for (var one = 0; one < outfits.Length; one++)
            Stand(world, new(one * UnitsApart, FighterTemplate.HipHeight), one % 4, outfits[one], armed ? weapons[one] : null);
        world.Play(SecondsToSettle);
        foreach (var fighter in Brawl.Here.Living)
            fighter.Health.Hurt(chance.Range(0.1f, 0.7f), null, fighter.Object);
        world.Play(SecondsToSettle);
        for (var one = 0; one < outfits.Length; one++)
        {
            lens.Position = new(one * UnitsApart + 1, 3.3f);
            world.Play(0.02f);
            film.Keep(title(outfits[one]));
        }
        film.SaveStrip(path, columns);
    }

    /// <summary>All of them in a random order, then all again in another.</summary>
    private static T[] Mixed<T>(IEnumerable<T> things, Random chance)
    {
        var all = things.ToArray();
        return
        [
            .. Enumerable.Range(0, Count / all.Length + 1).SelectMany(_ => all.OrderBy(_ => chance.Range(0f, 1f)).ToArray()).Take(Count),
        ];
    }

    /// <summary>Half stay in ink; the others have a colour for the body and one for some of the limbs.</summary>
    private static Outfit Painted(int look, Random chance)
    {
        var colours = new string(chance.Chance(0.5f) ? 'F' : chance.Pick(ColourCode.All.ToCharArray()), Outfit.Ink.Length).ToCharArray();
        var trim = chance.Pick(ColourCode.All.ToCharArray());
        for (var part = 0; part < colours.Length; part++)
            if (colours[0] != 'F' && part > 0 && chance.Chance(0.4f))
                colours[part] = trim;
        return new(new string(colours), LookNumber: look);
    }

    private static void Stand(World world, Vector2 at, int team, Outfit outfit, Weapon? weapon)
    {
        var fighter = world.Spawn(FighterTemplate.Build(team), at).Need<Fighter>();
        fighter.JoinTeam(team, kind: 1);
        Dresser.Dress(fighter, outfit, byTeam: false);
        weapon?.GiveTo(fighter);
        fighter.Nudge(Fighter.OnGuard(1));
    }
}
