using Brivo.Fighters;
using Brivo.Tests.Game.Fighters;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Weapons;

/// <summary>What weapons do where the rules give them other tricks.</summary>
public sealed class OtherTrickTests : IDisposable
{
    private readonly Fight fight = new(0, 1);

    public OtherTrickTests() => Brawl.Here.Rules = new() { HasOtherTricks = true };

    private Health Owner => fight.Fighters[0];

    private Health Enemy => fight.Fighters[1];

    public void Dispose() => fight.Dispose();

    [Fact]
    public void Fists_strike_in_turn_where_they_were_aimed_and_whoever_waits_lunges()
    {
        var gloves = Give("boxing");
        fight.World.Play(2.2f);
        fight.Fire(Owner, Vector2.UnitX);
        fight.World.Play(0.2f);
        Owner.Fighter.Push(-Vector2.UnitX);
        fight.World.Play(0.3f);
        Assert.IsType<ClawsFlurry>(gloves.Abilities.Single(static ability => ability.Enabled));
        Assert.All(gloves.HurtingPieces, piece => Assert.True(piece.Object.Position.X > Owner.Chest.Position.X));
        Owner.Fighter.Push(Vector2.Zero);
        fight.World.Play(gloves.CooldownStepsLeft * 0.02f + 2.9f);
        Assert.Equal(0, gloves.AbilityNumber);
        fight.World.Play(0.3f);
        fight.Fire(Owner, Vector2.UnitX);
        Assert.IsType<BoxingDash>(gloves.Abilities.Single(static ability => ability.Enabled));
    }

    [Fact]
    public void A_scoop_flies_through_an_enemy_and_grows_where_it_lands()
    {
        var cone = Give("ice-cream");
        Fire(cone, 0, new(1, 0.1f));
        var (scoop, mountain) = (Thing(cone, "Seed"), Thing(cone, "Mountain"));
        for (var step = 0; scoop.Position.X < Enemy.Chest.Position.X + 3 && step < 50; step++)
            fight.World.Frame(0.02f);
        Assert.True(scoop.Active && !mountain.Active);
        Assert.InRange(Enemy.Amount, 0.8f, 0.99f);
        fight.World.Play(1.5f);
        Assert.False(scoop.Active);
        Assert.True(mountain.Active);
    }

    [Fact]
    public void A_scoop_pushes_all_that_enemies_hold_and_what_lies_loose()
    {
        var scoop = Thing(Give("ice-cream"), "Seed");
        Assert.All([Layer.Weapon(1), Layer.Ability(1), Layer.Loose], layer => Assert.InRange(PushOn(layer), 1, 100));
        Assert.Equal(0, PushOn(Layer.Weapon(0)));

        float PushOn(int layer)
        {
            var thing = fight.World.Spawn(
                new SceneObject("thing", layer)
                {
                    new Body { Gravity = 0 },
                    new Circle(0.3f),
                },
                new Vector2(3, 40.6f)
            );
            scoop.Launch(new(0, 40), new(21, 0));
            fight.World.Play(0.3f);
            var speed = thing.Need<Body>().Velocity.Length();
            thing.Destroy();
            return speed;
        }
    }

    [Theory]
    [InlineData(1, 0, 40)]
    [InlineData(-1, 1, 150)]
    public void A_dragon_ends_at_its_second_touch_of_a_fighter_or_when_it_is_old(float x, float y, int steps)
    {
        var katana = Give("katana");
        Assert.Equal(1, katana.PowerCount);
        Owner.Fighter.Aim = new Vector2(x, y).Unit();
        Fire(katana, 0, Owner.Fighter.Aim);
        var (dragon, flown) = (Thing(katana, "Dragon"), 0);
        for (; dragon.Active && flown < 200; flown++)
            fight.World.Frame(0.02f);
        Assert.InRange(flown, y == 0 ? 5 : steps - 2, steps + 2);
        Assert.Equal(y == 0, Enemy.Amount < 1);
    }

    [Fact]
    public void A_guitar_stays_in_the_hand_and_a_chord_keeps_it_at_its_angle()
    {
        var guitar = Give("guitar");
        Fire(guitar, GuitarAbilities.HeldNote, Vector2.UnitX);
        fight.World.Play(0.8f);
        Assert.False(guitar.Away);
        Assert.InRange(Vector2.Distance(Thing(guitar, "Spell").Position, guitar.Object.Position), 0, 3);
        fight.World.Play(2);
        Fire(guitar, GuitarAbilities.Chord, Vector2.UnitX);
        var angle = guitar.Body!.Rotation;
        Owner.Fighter.Push(-guitar.Object.Up);
        fight.World.Play(1.5f);
        Assert.Equal(angle, guitar.Body.Rotation, 1f);
        fight.World.Play(0.5f);
        Assert.NotEqual(angle, guitar.Body.Rotation, 20f);
    }

    [Fact]
    public void Whoever_changes_his_place_hurts_who_stands_there()
    {
        var scepter = Give("scepter");
        Thing(scepter, "Rift").Restart(Enemy.Chest.Position - new Vector2(1, 0));
        fight.World.Play(1);
        Assert.InRange(Enemy.Amount, 0.5f, 0.99f);
        Assert.Equal(1, Owner.Amount);
    }

    [Fact]
    public void An_arrow_that_has_hit_pushes_without_hurting()
    {
        var bow = Give("bow");
        var (arrow, gusts) = (Thing(bow, "Arrow"), bow.Things.Where(static thing => thing.Name == "Gust").ToArray());
        Assert.False(Blows(new(0, 60)));
        Assert.True(Blows(Enemy.Fighter.Head.Position + new Vector2(0, 4)));

        var (left, pushed) = (Enemy.Amount, 0f);
        gusts[0].Restart(Enemy.Chest.Position - new Vector2(1, 0));
        for (var step = 0; step < 10; step++)
        {
            fight.World.Frame(0.02f);
            pushed = Math.Max(pushed, Enemy.Chest.Velocity.X);
        }
        Assert.InRange(pushed, 1, 10);
        Assert.Equal(left, Enemy.Amount);

        bool Blows(Vector2 from)
        {
            var blew = false;
            arrow.Launch(from, new(0, -40));
            for (var step = 0; step < 130; step++)
            {
                fight.World.Frame(0.02f);
                blew |= gusts.Any(static gust => gust.Active);
            }
            return blew;
        }
    }

    [Fact]
    public void A_boomerang_never_grows_and_a_dagger_rests_longer()
    {
        var boomerang = (HeldBoomerang)Give("boomerang");
        for (var throws = 0; throws < 25; throws++)
        {
            boomerang.Catch();
            fight.World.Frame(0.02f);
            Assert.False(boomerang.IsMega);
        }
        var dagger = (HeldDagger)Weapon.Find("dagger")!.GiveTo(Enemy.Fighter);
        Fire(dagger, 1, Vector2.UnitX);
        Assert.Equal(215, dagger.CooldownSteps);
    }

    private static SceneObject Thing(HeldWeapon weapon, string name) => weapon.Things.First(thing => thing.Name == name);

    private static void Fire(HeldWeapon weapon, int number, Vector2 aim) => weapon.Do(new(DeedKind.Fire, number, Way: aim, Seed: 1));

    /// <summary>He holds it before him.</summary>
    private HeldWeapon Give(string name)
    {
        var weapon = Weapon.Find(name)!.GiveTo(Owner.Fighter);
        for (var step = 0; step < 25; step++)
        {
            weapon.Point(Vector2.UnitX);
            fight.World.Frame(0.02f);
        }
        return weapon;
    }
}
