using Brivo.Match;
using Brivo.Profile;
using Brivo.Weapons;

namespace Brivo.Gallery;

/// <summary>Two of the machine's fighters at it on the meadow.</summary>
internal static class MatchLeaf
{
    private const int Meadow = 21,
        GoodPlayer = 2,
        Nobody = -1;

    public static IEnumerable<SceneObject> Build()
    {
        var game = LocalProfile.Instance;
        (game.Mode, game.ArenaNumber) = (2, Meadow);
        new[] { GoodPlayer, GoodPlayer, Nobody, Nobody }.CopyTo(game.SlotKinds, 0);
        new[] { 0, 1, 2, 3 }.CopyTo(game.SlotTeams, 0);
        (game.Weapons[0], game.Weapons[1]) = ((int)WeaponKind.Sword, (int)WeaponKind.Hammer);
        return MatchScene.Build();
    }
}
