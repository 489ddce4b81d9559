using Brivo.Rehearse;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Weapons;

/// <summary>Shots at somebody who stands right before the shooter.</summary>
public class CloseShotTests
{
    /// <summary>A cage that falls on an enemy leaves out whoever has shot it, of whatever size he is.</summary>
    [Theory]
    [InlineData("duel")]
    [InlineData("dwarfs")]
    public void Nobody_locks_himself_up_with_his_enemy(string game)
    {
        using var play = Play("crossbow", game, apart: 3.3f);
        Fire(play, 1);
        var owner = play.Fighter(0)!;
        var cage = owner.Object.GetBelow<HeldWeapon>()!.Things.Single(thing => thing.Name == "Cage");
        while (cage.Layer != Layer.Ability(0) || !cage.Active)
            play.Step();
        Assert.InRange(cage.Position.X - owner.Chest.Position.X, 2.3f, 5);
    }

    /// <summary>Even where he still runs after it.</summary>
    [Theory]
    [InlineData("Snowball", 1, 2.5f, 0.2f)]
    [InlineData("Snowball", 1, 8, 0.6f)]
    [InlineData("Ball", 3, 2.5f, 0.2f)]
    [InlineData("Ball", 3, 8, 0.6f)]
    public void What_the_slingshot_shoots_stays_before_the_shooter(string shot, int number, float apart, float run)
    {
        using var play = Play("slingshot", "duel", apart, run);
        Fire(play, number);
        var owner = play.Fighter(0)!;
        var things = owner.Object.GetBelow<HeldWeapon>()!.Things.Where(thing => thing.Name == shot).ToArray();
        for (var i = 0; i < 60; i++)
        {
            play.Step();
            Assert.All(things, thing => Assert.True(!thing.Active || thing.Position.X > owner.Chest.Position.X));
        }
    }

    /// <summary>Out of the hand it would begin behind him.</summary>
    [Theory]
    [InlineData("battle-axe", 1)]
    [InlineData("blades", 0)]
    [InlineData("boomerang", 0)]
    [InlineData("buckler", 1)]
    [InlineData("guitar", 2)]
    [InlineData("lasersword", 2)]
    [InlineData("soap", 0)]
    [InlineData("spear", 1)]
    public void What_is_thrown_hits_who_stands_at_arms_length(string weapon, int number)
    {
        foreach (var apart in (float[])[2, 3])
        {
            using var play = Play(weapon, "duel", apart);
            var enemy = play.Fighter(1)!.Health;
            enemy.Amount = 1;
            Fire(play, number);
            play.Play(0.5f);
            Assert.True(enemy.Amount < 1, $"Missed from {apart}.");
        }
    }

    private static Rehearsal Play(string weapon, string game, float apart, float run = 0.2f)
    {
        var play = new Rehearsal(
            new Script
            {
                Game = Brivo.Match.GamePlan.Find(game),
                Players = [0, 0, -1, -1],
                Weapons = [Weapon.Find(weapon)!.Number, -1, -1, -1],
                End = 1000,
            }
        );
        play.Fighter(0)!.HoldsFire = true;
        play.Play(2);
        var (owner, enemy) = (play.Fighter(0)!, play.Fighter(1)!);
        enemy.Object.Carry(new(owner.Chest.Position.X + apart - enemy.Chest.Position.X, 0));
        // He runs at him.
        play.Push(0, new(0.99f, 0.14f));
        play.Play(run);
        play.Push(0, Vector2.Zero);
        return play;
    }

    private static void Fire(Rehearsal play, int number)
    {
        using (play.World.Enter())
            play.Fighter(0)!.Object.GetBelow<HeldWeapon>()!.Do(new(DeedKind.Fire, number, Way: new(0.99f, 0.14f), Seed: 1));
    }
}
