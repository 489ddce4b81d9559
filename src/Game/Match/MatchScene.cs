using Brivo.Arena;
using Brivo.Fighter;
using Brivo.Games;
using Brivo.Profile;
using Brivo.Sound;

namespace Brivo.Match;

/// <summary>Everything that is there when a match begins. The order counts: what comes first is ready for what follows.</summary>
public static class MatchScene
{
    public const int Number = 2;

    public static IEnumerable<SceneObject> Build()
    {
        var world = World.Current;
        var game = GameManager.instance;
        var script = new zert1();
        script.InitZert();
        var arena = ArenaDraw.Choose(game.map, world);
        var backdrop = Backdrop.Build();
        // In a brawl the first two starts lie between the others, which is a burden: everybody gets them half of the time.
        var turn = game.Mode is 3 or 4 && world.Random.Chance(0.5f) ? 2 : 0;
        SceneObject?[] players = [.. Enumerable.Range(0, 4).Select(slot => game.IsPresent(slot) ? Player(slot, (script.Place(slot) + turn) % 4, arena, script) : null)];

        yield return new("Sounds") { new SoundSource(), new soundEffectManag() };
        yield return Music();
        yield return new("Camera") { new Camera(), new cameraDualJoystick(), new WinCam() };
        yield return backdrop;
        yield return new("Match") { script, new StickmanManag() };
        foreach (var player in players)
            if (player != null)
                yield return player;
        if (game.TypePl.Contains(0))
            yield return Sticks.Build();
        yield return new("Set-up")
        {
            new weaponChoose { player = players, Script = script },
            new SetColour { Fighters = players },
            new GameBegin { Players = players, RandomMap = arena, Sky = backdrop.Need<Backdrop>() },
        };
        yield return MatchPage.Build();
    }

    private static SceneObject Music()
    {
        var player = new SoundSource { IsMusic = true, Loop = true, Clip = MatchMusic.Duel };
        return new("Music") { player, new musicManagAdress { music = MatchMusic.References, musicPlayer = player } };
    }

    private static SceneObject Player(int slot, int place, int arena, zert1 script)
    {
        var fighter = Stickman.Build(slot);
        script.Dress(fighter, slot);
        var starts = (Arenas.Find(arena) ?? Arenas.Find(GameBegin.SafeArena))?.Starts;
        if (starts != null)
            fighter.LocalPosition = starts[place] + new Vector2(0, Stickman.HipHeight * fighter.LocalScale.Y);
        return fighter;
    }
}
