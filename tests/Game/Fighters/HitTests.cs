using Brivo.Fighters;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Fighters;

public class HitTests
{
    [Theory]
    [InlineData(0, 0)]
    [InlineData(10, 30)]
    [InlineData(16, 49)]
    [InlineData(238, 160)]
    [InlineData(239, 151.7f)]
    [InlineData(1000, 200)]
    public void A_hit_is_as_strong_as_its_weapon_is_fast(float speedSquared, float strength) =>
        Assert.Equal(strength, HitRules.Strength(speedSquared), 2);

    [Theory]
    [InlineData("Head", 0.083f)]
    [InlineData("Chest", 0.05f)]
    [InlineData("Front foot", 0.066f)]
    public void A_weapon_hurts_by_the_part_that_it_meets_and_then_pauses(string part, float hurt)
    {
        using var fight = new Fight(0, 1);
        var victim = fight.Fighters[1];
        var place = victim.Object.Find(part)!.Position;
        var weapon = Blade(fight, place + new Vector2(-3, 0));

        weapon.Need<Body>().Velocity = new Vector2(40, 0);
        fight.World.Play(0.1f);

        Assert.Equal(1 - hurt, victim.Amount, 4);
    }

    [Fact]
    public void A_piece_that_is_jammed_into_somebody_rests_after_each_blow()
    {
        using var fight = new Fight(0, 1);
        var (victim, blows) = (fight.Fighters[1], new List<int>());
        var weapon = Blade(fight, new(-20, 5), recovery: 4);
        Brawl.Here.Struck.Add(_ => blows.Add((int)fight.World.Time.Frame));
        for (var step = 0; step < 60; step++)
        {
            // In every other step it meets another part of him.
            weapon.Need<Body>().Position = step % 2 == 0 ? victim.Parts[step / 2 % victim.Parts.Length].Position : new(-20, 5);
            fight.World.Frame(0.02f);
        }
        Assert.InRange(blows.Count, 4, 6);
        Assert.All(blows.Zip(blows.Skip(1)), static pair => Assert.True(pair.Second - pair.First >= 10));
    }

    [Theory]
    [InlineData(1.5f, 0, false)]
    [InlineData(6, 0, false)]
    [InlineData(1.5f, 0.1f, true)]
    [InlineData(20, 0, true)]
    public void What_is_held_hurts_nobody_on_whom_it_only_leans(float speed, float stick, bool hurts)
    {
        using var fight = new Fight(0, 1);
        var (owner, victim) = (fight.Fighters[0].Fighter, fight.Fighters[1]);
        var weapon = Blade(fight, victim.Chest.Position - new Vector2(1, 0));
        (weapon.Need<WeaponDamage>().Owner, weapon.Need<WeaponDamage>().Held) = (owner, true);
        owner.Nudge(new(stick, 0));

        weapon.Need<Body>().Velocity = new Vector2(speed, 0);
        fight.World.Play(1);

        Assert.Equal(hurts, victim.Amount < 1);
    }

    [Fact]
    public void What_leans_on_somebody_strikes_him_as_soon_as_it_is_moved()
    {
        using var fight = new Fight(0, 1);
        var (owner, victim) = (fight.Fighters[0].Fighter, fight.Fighters[1]);
        var weapon = Blade(fight, victim.Chest.Position);
        (weapon.Need<WeaponDamage>().Owner, weapon.Need<WeaponDamage>().Held) = (owner, true);
        foreach (var body in (Body[])[weapon.Need<Body>(), .. victim.Parts])
            body.Hold(this, Holds.All);
        fight.World.Play(0.2f);
        Assert.Equal(1, victim.Amount);

        owner.Nudge(Vector2.UnitX);
        fight.World.Play(0.1f);
        Assert.True(victim.Amount < 1);
    }

    [Fact]
    public void The_last_blow_sends_the_loser_flying()
    {
        using var fight = new Fight(0, 1);
        var victim = fight.Fighters[1];
        victim.Amount = 0.01f;
        var weapon = Blade(fight, victim.Fighter.Head.Position + new Vector2(-3, 0));
        weapon.Need<WeaponDamage>().Owner = fight.Fighters[0].Fighter;

        weapon.Need<Body>().Velocity = new Vector2(40, 0);
        fight.World.Play(0.3f);

        Assert.True(victim.IsDead);
        Assert.InRange(victim.Chest.Velocity.X, 6, 20);
        Assert.InRange(victim.Chest.Velocity.Y, 0.5f, 20);
    }

    [Fact]
    public void A_clash_numbs_the_arm_and_hurts_nobody()
    {
        using var fight = new Fight(0, 1);
        var (one, other) = (Blade(fight, new(-20, 5)), Blade(fight, new(-17, 5), team: 1));
        (one.Need<WeaponDamage>().Owner, one.Need<WeaponDamage>().Held) = (fight.Fighters[0].Fighter, true);

        one.Need<Body>().Velocity = new Vector2(60, 0);
        fight.World.Play(0.1f);

        Assert.InRange(fight.Fighters[0].Fighter.HandNumbness, 20, 100);
        Assert.All(fight.Fighters, fighter => Assert.Equal(1, fighter.Amount));
        Assert.True(other.Need<Body>().Velocity.X > 1);
    }

    [Fact]
    public void A_parried_shot_goes_no_further_than_others()
    {
        using var fight = new Fight(0, 1);
        var (axe, shot) = (Blade(fight, new(-20, 5)), Blade(fight, new(-18, 5), team: 1).Need<Body>());
        axe.Need<WeaponDamage>().WeaponPush = 40;
        shot.Mass = 0.05f;

        axe.Need<Body>().Velocity = new Vector2(20, 0);
        fight.World.Play(0.1f);

        Assert.InRange(shot.Velocity.X, 10, 60);
    }

    [Fact]
    public void The_burst_of_a_hit_spares_its_own_team_however_often_it_is_readied()
    {
        using var fight = new Fight(2, 1);
        var blade = Blade(fight, new(-20, 5), team: 2).Need<WeaponDamage>();

        for (var times = 0; times < 3; times++)
            blade.PrepareBurst(fight.Fighters[0].Fighter);

        Assert.Equal(Layer.Mask(Layer.Body(0), Layer.Body(1), Layer.Body(3)), blade.CurrentBurst!.Push.Mask & Layer.Mask(8, 11, 22, 23));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void An_area_spares_the_team_of_its_owner_but_nobody_without_one_and_rests(bool owned)
    {
        using var fight = new Fight(0, 1);
        var box = new Box(40, 10) { IsTrigger = true };
        var area = new AreaDamage
        {
            Damage = 0.2f,
            Owner = owned ? fight.Fighters[0].Fighter : null,
            Pause = 20,
            Collider = box,
        };
        fight.World.Spawn(new SceneObject("Danger", at: new(4, 3)) { box, area });

        fight.World.Play(0.1f);
        var (own, first) = (fight.Fighters[0].Amount, fight.Fighters[1].Amount);
        fight.World.Play(0.5f);

        Assert.Equal(owned, own == 1);
        Assert.InRange(first, 0.83f, 0.9f);
        Assert.InRange(fight.Fighters[1].Amount, first - 0.17f, first - 0.1f);
    }

    [Fact]
    public void A_blast_hurts_everybody_near_it_each_time_it_goes_off()
    {
        using var fight = new Fight(0, 1, 1);
        var (one, other) = (fight.Fighters[1], fight.Fighters[2]);
        foreach (var part in other.Parts)
            part.Position -= new Vector2(8, 0);
        var blast = fight.World.Spawn(Blast.Build(2, 0.1f, 0).Hidden());
        for (var times = 1; times <= 3; times++)
        {
            blast.Restart(one.Chest.Position);
            fight.World.Play(1.5f);
            Assert.All([one, other], enemy => Assert.InRange(1 - enemy.Amount, times * 0.049f, times * 0.084f));
        }
    }

    private static SceneObject Blade(Fight fight, Vector2 at, int team = 0, int recovery = 0)
    {
        var hit = new WeaponDamage { Damage = 0.1f, Recovery = recovery };
        var blade = fight.World.Spawn(
            new SceneObject("Blade", Layer.Weapon(team), tag: Tags.WeaponPart)
            {
                new Body { Gravity = 0, Continuous = true },
                new Box(0.5f, 0.5f),
                hit,
            },
            at
        );
        hit.PrepareBurst(fight.Fighters[Math.Min(team, 1)].Fighter);
        return blade;
    }
}
