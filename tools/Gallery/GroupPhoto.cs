using Brivo.Fighters;
using Brivo.Weapons;
using Random = Brivo.Runtime.Random;

namespace Brivo.Gallery;

/// <summary>A hundred fighters, each dressed, painted and armed at random, side by side on one sheet: whoever changes a look sees at a glance whether it is still told from the others.</summary>
internal static class GroupPhoto
{
    private const int Count = 100,
        Columns = 10,
        Picture = 240;

    /// <summary>Units from one to the next, and half the height that is seen of each.</summary>
    private const float Apart = 30,
        Size = 4;

    /// <summary>Seconds until they stand on guard, and until a blow is forgotten.</summary>
    private const float Ready = 0.8f;

    public static void Print(string path, ulong seed)
    {
        using var world = BrivoGame.Create(seed);
        using var visit = world.Enter();
        using var film = new Film(world, Picture, Picture);
        var lens = world.Spawn(
            new SceneObject("Camera")
            {
                new Camera { Size = Size, Background = Colours.Hex(0x4c46a4) },
            }
        );
        world.Spawn(
            new SceneObject("Ground", Layer.Ground, new(Count * Apart / 2, -1), tag: Tags.Ground)
            {
                new Box((Count + 2) * Apart, 2),
                new Sprite("white") { Size = new((Count + 2) * Apart, 2), Tint = Colours.Hex(0x241c44) },
            }
        );
        var chance = world.Random;
        var looks = Mixed(Look.All.Select(static look => look.Number), chance);
        var weapons = Mixed(Weapon.All, chance);
        for (var one = 0; one < Count; one++)
            Stand(world, new(one * Apart, FighterTemplate.HipHeight), one % 4, Painted(looks[one], chance), weapons[one]);
        world.Play(Ready);
        foreach (var fighter in Brawl.Here.Living)
            fighter.Health.ApplyDamage(chance.Range(0.1f, 0.7f));
        world.Play(Ready);
        for (var one = 0; one < Count; one++)
        {
            lens.Position = new(one * Apart + 1, 3.3f);
            world.Play(0.02f);
            film.Keep(Look.Find(looks[one])!.Title);
        }
        film.SaveStrip(path, Columns);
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

    private static void Stand(World world, Vector2 at, int team, Outfit outfit, Weapon weapon)
    {
        var fighter = world.Spawn(FighterTemplate.Build(team), at).Need<Fighter>();
        fighter.Health.JoinTeam(team, type: 1);
        Dresser.Dress(fighter, outfit, byTeam: false);
        weapon.GiveTo(fighter);
        fighter.Nudge(Fighter.OnGuard(1));
    }
}
