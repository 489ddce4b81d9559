using Brivo.Profile;
using Brivo.Tests.Game.Menus;

namespace Brivo.Tests.Game.Profile;

public class UnlockTests
{
    [Fact]
    public void A_stored_set_grows_with_the_game_and_shrinks_never()
    {
        var saves = BrivoGame.Create().Saves;
        saves.Set("old", new[] { false, true });
        saves.Set("newer", new[] { false, false, false, true });

        var owned = new Flags(saves, "old", [0, 1, 2]);
        Assert.Equal((false, true, false), (owned[0], owned[1], owned[2]));

        var drawn = new Flags(saves, "old", [0, 1, 2]) { TakesNew = true };
        Assert.True(drawn[2]);

        owned[4] = true;
        Assert.Equal([false, true, false, false, true], saves.Get<bool[]>("old", []));

        var kept = new Flags(saves, "newer", [0, 1, 2]);
        kept[1] = true;
        Assert.Equal([false, true, false, true], saves.Get<bool[]>("newer", []));
    }

    [Fact]
    public void Two_copies_of_the_game_keep_the_first_weapon_that_each_of_them_buys()
    {
        var folder = Directory.CreateTempSubdirectory("brivo").FullName;
        using (var one = BrivoGame.Create(folder: folder))
        using (var other = BrivoGame.Create(folder: folder))
            foreach (var (world, weapon) in new[] { (one, 30), (other, 40) })
            {
                using var visit = world.Enter();
                LocalProfile.Instance.Pay(0, LocalProfile.Instance.Unlocks.Weapons, weapon);
            }
        using (var next = BrivoGame.Create(folder: folder))
        {
            using var visit = next.Enter();
            var weapons = LocalProfile.Instance.Unlocks.Weapons;
            Assert.Equal((true, true, true, false), (weapons[0], weapons[30], weapons[40], weapons[41]));
        }
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void The_first_twenty_weapons_belong_to_a_new_player()
    {
        using var visitor = new MenuUser();
        var weapons = visitor.Menu.Unlocks.Weapons;
        Assert.Equal((true, true, false), (weapons[0], weapons[19], weapons[20]));
    }
}
