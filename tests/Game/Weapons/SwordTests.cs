using Brivo.Arena;
using Brivo.Fighters;
using Brivo.Games;
using Brivo.Match;
using Brivo.Profile;
using Brivo.Rehearse;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Weapons;

public class SwordTests
{
    [Fact]
    public void In_the_tutorial_the_sword_charges_only_in_the_last_step()
    {
        using var world = BrivoGame.Create();
        using var visit = world.Enter();
        var tutorial = new TutorialReferee { Record = GamePlan.The<Tutorial>().Prepare(LocalProfile.Instance.Choices) };
        var owner = world.Spawn(FighterTemplate.Build(0)).Need<Fighter>();
        world.Frame(0);
        world.Spawn(new SceneObject("tutorial") { tutorial });
        world.Frame(0);
        var sword = Weapon.Find("sword")!.GiveTo(owner);

        world.Play(4);
        Assert.False(sword.Ready);
        for (var step = 0; step < 4; step++)
            tutorial.PassLesson();
        world.Play(1.1f);
        Assert.False(sword.Ready);
        world.Play(0.2f);
        Assert.True(sword.Ready);
    }

    [Fact]
    public void The_dash_takes_its_owner_along_the_aim_blade_first_and_lets_go()
    {
        using var world = BrivoGame.Create();
        using var visit = world.Enter();
        var owner = world.Spawn(FighterTemplate.Build(0)).Need<Fighter>();
        var sword = Weapon.Find("sword")!.GiveTo(owner);
        var start = owner.Chest.Position;

        owner.Aim = new Vector2(0.8f, 0.6f);
        sword.Abilities[0].StartRun(14);
        world.Play(0.28f);

        var way = owner.Chest.Position - start;
        Assert.InRange(way.Length(), 6, 10);
        Assert.InRange(Vector2.Dot(Vector2.Normalize(way), owner.Aim), 0.95f, 1);
        Assert.InRange(Vector2.Dot(sword.Object.Up, owner.Aim), 0.95f, 1);
        world.Play(0.1f);
        Assert.InRange(owner.Chest.Velocity.Length(), 0, 9);
    }

    /// <summary>They are no ground to stand on, and yet they stop him: pressed into them, he was flung into the sky.</summary>
    [Fact]
    public void Whoever_dashes_down_into_spikes_is_only_thrown_off_them()
    {
        var level = new Level(Arenas.FirstOwn, "spikes", new([new(0, new(0, -1), 0, new(60, 2)), new(11, new(0, 0.5f), 0, new(40, 1))]));
        using var play = new Rehearsal(
            new Script
            {
                Players = [0, 0, -1, -1],
                Weapons = [(int)WeaponKind.Sword, -1, -1, -1],
                Level = level,
            }
        );
        var highest = 0f;
        for (var time = 0; time < 6; time++)
        {
            play.Play(1.7f);
            play.Push(0, new(0.03f, -1));
            play.Play(0.1f);
            play.Push(0, Vector2.Zero);
            play.Play(0.8f, () => highest = Math.Max(highest, play.Fighter(0)!.Chest.Position.Y));
        }
        Assert.InRange(highest, 5, 16);
    }

    [Theory]
    [InlineData("flail")]
    [InlineData("bow")]
    [InlineData("axe")]
    public void Caught_in_somebody_it_is_back_in_the_hand_at_once(string enemy)
    {
        for (var seed = 1ul; seed <= 4; seed++)
        {
            using var play = new Rehearsal(
                new Script
                {
                    Players = [3, 3, -1, -1],
                    Weapons = [Weapon.Find("sword")!.Number, Weapon.Find(enemy)!.Number, -1, -1],
                    Seed = seed,
                }
            );
            var away = 0;
            play.Play(
                12,
                () =>
                {
                    var sword = play.Fighter(0)?.Object.GetBelow<HeldWeapon>();
                    var gap =
                        sword == null ? 0 : Vector2.Distance(sword.Object.Position, sword.HoldingLimb.Object.ToWorld(HeldWeapon.Palm));
                    away = gap > 1.8f ? away + 1 : 0;
                    Assert.InRange(away, 0, 2);
                }
            );
        }
    }
}
