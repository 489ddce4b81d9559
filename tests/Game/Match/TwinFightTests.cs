using Brivo.Fighters;
using Brivo.Tests.Game.Weapons;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Match;

public class TwinFightTests
{
    /// <summary>Only a torn or flung body exceeds them.</summary>
    private const float ArmsLength = 3.5f,
        Fastest = 60;

    [Theory]
    [MemberData(nameof(EveryWeaponTests.Names), MemberType = typeof(EveryWeaponTests))]
    public void Two_worlds_show_the_same_fight_and_the_same_end(string weapon)
    {
        var (late, leaps) = (0, 0);
        // Who drinks becomes a giant for a while.
        var reach = weapon == "potion" ? 1.5f * ArmsLength : ArmsLength;
        using var fight = new TwinFight(weapon);
        for (var step = 0; fight.Matches[1].Result == null; step++)
        {
            Assert.True(step < 6000, "Nobody has won.");
            if (step % 15 == 0)
            {
                fight.Attack(0);
                fight.Attack(1);
            }
            var before = new[] { Places(fight.Fighters[0, 0]), Places(fight.Fighters[1, 1]) };
            var sticks = new[] { Sticks(fight.Fighters[0, 0]), Sticks(fight.Fighters[1, 1]) };
            fight.Step();
            for (var slot = 0; slot < 2; slot++)
            {
                var (own, copy) = (fight.Fighters[slot, slot], fight.Fighters[1 - slot, slot]);
                late +=
                    !sticks[slot] && before[slot].Zip(Places(copy)).Any(static pair => Vector2.Distance(pair.First, pair.Second) > 0.01f)
                        ? 1
                        : 0;
                Assert.All(own.Parts, part => Assert.InRange(Vector2.Distance(part.Position, own.Chest.Position), 0, reach));
                leaps += !fight.Taken[slot] && Vector2.Distance(own.Chest.Position, before[slot][0]) / 0.02f > Fastest ? 1 : 0;
                Assert.Equal((own.Amount, own.IsDead), (copy.Amount, copy.IsDead));
            }
        }
        Assert.Equal(fight.Matches[0].WinningTeam, fight.Matches[1].WinningTeam);
        // What its owner had sent away comes back for a step when he dies; and a hard blow may throw somebody that far in one step.
        Assert.InRange(late, 0, 1);
        Assert.InRange(leaps, 0, 2);
    }

    [Theory]
    [InlineData(0, "hammer")]
    [InlineData(1, "hammer")]
    [InlineData(0, "gun")]
    [InlineData(1, "gun")]
    public void Whoever_is_struck_from_the_other_world_is_thrown_and_dies_in_his_own(int victim, string weapon)
    {
        using var fight = new TwinFight(weapon);
        var (own, copy) = (fight.Fighters[victim, victim], fight.Fighters[1 - victim, victim]);
        var fastest = 0f;
        for (var step = 0; step < 6000 && !own.IsDead; step++)
        {
            if (step % 15 == 0)
                fight.Attack(1 - victim);
            fight.Step();
            if (!own.IsDead)
                fastest = Math.Max(fastest, own.Chest.Velocity.Length());
        }
        Assert.InRange(fastest, 3, Fastest);
        Assert.Equal(9, own.Chest.Velocity.Y, 0.5f);
        Assert.True(copy.IsDead);
    }

    /// <summary>His weapon sticks in the other one, and is seen there on him.</summary>
    private static bool Sticks(Health fighter) => fighter.Fighter.Weapons.Cast<HeldWeapon>().Any(weapon => weapon.Body!.Seat != null);

    /// <summary>Of the body, the chest first, and of the weapon.</summary>
    private static Vector2[] Places(Health fighter) =>
        [
            .. fighter.Parts.Select(part => part.Position),
            .. fighter.Fighter.Weapons.Cast<HeldWeapon>().Select(weapon => weapon.Body!.Position),
        ];
}
