using Brivo.Arena;
using Brivo.Match;
using Brivo.Profile;
using Brivo.Weapons;

namespace Brivo.Gallery;

/// <summary>Two of the machine's fighters at it on the meadow.</summary>
internal static class MatchLeaf
{
    private const int GoodPlayer = 2,
        Nobody = -1;

    public static IEnumerable<SceneObject> Build()
    {
        var choices = LocalProfile.Instance.Choices;
        (choices.Mode, choices.ArenaNumber) = (2, new Meadow().Number);
        choices.SlotKinds = [GoodPlayer, GoodPlayer, Nobody, Nobody];
        choices.SlotTeams = [0, 1, 2, 3];
        (choices.Players[0].Weapon, choices.Players[1].Weapon) = ((int)WeaponKind.Sword, (int)WeaponKind.Hammer);
        return MatchScene.Build();
    }
}
