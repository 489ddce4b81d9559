using System.Text.Json;
using Brivo.Profile;
using Brivo.Tests.Game.Menus;

namespace Brivo.Tests.Game.Profile;

/// <summary>Coins and what was bought for them lie together: whatever goes wrong, both are there or neither.</summary>
public sealed class PurchaseTests : IDisposable
{
    private const int Purse = 500,
        Bought = 12;

    private readonly string folder = Directory.CreateTempSubdirectory("brivo").FullName;

    /// <summary>What stands in the way of the write, from its beginning to its end.</summary>
    [Theory]
    [InlineData("progress.json.turn", false)]
    [InlineData("progress.json.new", false)]
    [InlineData("progress.json.new", true)]
    [InlineData("progress.json", false)]
    public void A_refused_write_costs_nothing_and_says_so(string file, bool full)
    {
        var (blocked, aside) = (Path.Combine(folder, file), Path.Combine(folder, "aside"));
        using (var visitor = new MenuUser(folder, static own => own.Gain(Purse)))
        {
            visitor.World.Save();
            if (File.Exists(blocked))
                File.Move(blocked, aside);
            if (full)
                File.CreateSymbolicLink(blocked, "/dev/full");
            else
                Directory.CreateDirectory(blocked);

            Assert.False(visitor.Menu.Acquire(visitor.Menu.Unlocks.Looks, Bought, new(80)));
            visitor.World.Play(0.1f);

            Assert.Equal((Purse, false), (visitor.Game.Coins, visitor.Menu.Unlocks.Looks[Bought]));
            Assert.Contains(Texts.NotBought, visitor.Words);
            if (full)
                File.Delete(blocked);
            else
                Directory.Delete(blocked);
            if (File.Exists(aside))
                File.Move(aside, blocked);

            // With room on the disk again, the same press buys it.
            AssertKept(Purse, false);
            Assert.True(visitor.Menu.Acquire(visitor.Menu.Unlocks.Looks, Bought, new(80)));
            AssertKept(Purse - 80, true);
        }
        AssertKept(Purse - 80, true);
    }

    [Fact]
    public void Whoever_looks_into_the_file_at_any_moment_finds_coins_and_things_that_match()
    {
        var file = Path.Combine(folder, "progress.json");
        using var visitor = new MenuUser(folder, static own => own.Gain(Purse));
        var skins = visitor.Menu.Unlocks.Looks;
        Assert.True(visitor.Game.Pay(10, skins, Unlockables.FirstLooks));
        List<(int Coins, int Looks)> seen = [];
        var (bought, looked) = (false, 0);
        var onlooker = new Thread(() =>
        {
            while (!Volatile.Read(ref bought))
            {
                using var now = JsonDocument.Parse(File.ReadAllBytes(file));
                var (coins, looks) = (now.RootElement.GetProperty(StoreKey.Coins), now.RootElement.GetProperty(StoreKey.LookUnlocks));
                seen.Add((coins.GetInt32(), looks.EnumerateArray().Count(static one => one.GetBoolean())));
                Volatile.Write(ref looked, seen.Count);
            }
        });
        onlooker.Start();
        for (var look = Unlockables.FirstLooks + 1; look < 45; look++)
        {
            Assert.True(visitor.Game.Pay(10, skins, look));
            // Where the machine is busy, he would see only the end.
            var before = Volatile.Read(ref looked);
            SpinWait.SpinUntil(() => Volatile.Read(ref looked) > before, 1000);
        }
        Volatile.Write(ref bought, true);
        onlooker.Join();
        Assert.All(seen, static one => Assert.Equal(Purse, one.Coins + 10 * (one.Looks - Unlockables.FirstLooks)));
        Assert.True(seen.Distinct().Count() > 5);
    }

    /// <summary>Also when the move to the new place was cut off in the middle.</summary>
    [Theory, InlineData(false), InlineData(true)]
    public void Whoever_has_played_before_keeps_what_he_has(bool halfway)
    {
        using (var old = new World(folder: folder))
        {
            foreach (
                var (key, value) in new[]
                {
                    (StoreKey.Coins, 230),
                    (StoreKey.Experience, 450),
                    (StoreKey.BossProgress, 7),
                    (StoreKey.PrizeDay, 3),
                    (StoreKey.RewardsUsed("5x50"), 2),
                    (StoreKey.BestSurvival, 9),
                }
            )
                old.Preferences.Set(key, value);
            old.Saves.SetList(StoreKey.LookUnlocks, Enumerable.Range(0, 51).Select(static look => look is 0 or Bought));
            if (halfway)
                old.Saves.Set(StoreKey.Coins, 230);
        }
        for (var start = 0; start < 2; start++)
            using (var visitor = new MenuUser(folder))
            {
                Assert.Equal(
                    (230 - start, 450, 7, 3),
                    (
                        visitor.Game.Coins,
                        visitor.Game.Experience,
                        visitor.World.Saves.Get(StoreKey.BossProgress, 0),
                        visitor.Menu.Prizes.Next
                    )
                );
                Assert.Equal((true, false), (visitor.Menu.Unlocks.Looks[Bought], visitor.World.Preferences.Has(StoreKey.Coins)));
                Assert.Equal(3, TimedReward.All(visitor.Game)[^1].Left);
                visitor.Game.Pay(1);
            }
    }

    public void Dispose() => Directory.Delete(folder, recursive: true);

    /// <summary>What somebody finds who starts the game anew, after it was killed just now.</summary>
    private void AssertKept(int coins, bool owned)
    {
        var copy = Directory.CreateTempSubdirectory("brivo").FullName;
        foreach (var file in Directory.GetFiles(folder))
            File.Copy(file, Path.Combine(copy, Path.GetFileName(file)));
        using (var visitor = new MenuUser(copy))
            Assert.Equal((coins, owned), (visitor.Game.Coins, visitor.Menu.Unlocks.Looks[Bought]));
        Directory.Delete(copy, recursive: true);
    }
}
