using Brivo.Fighters;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Fighters;

public class HealthTests
{
    [Theory]
    [InlineData(1, 0.3f, 0.7f)]
    [InlineData(0.5f, 0.3f, 0.85f)]
    [InlineData(0, 30, 1)]
    [InlineData(1, 30, -29)]
    public void Damage_counts_by_the_fighters_factor(float factor, float damage, float left)
    {
        using var fight = new Fight(0, 1);
        var fighter = fight.Fighters[0];
        fighter.DamageTaken = factor;

        fighter.Hurt(damage, null, fighter.Object);
        Assert.Equal(left, fighter.Amount, 3);
        Assert.Equal((left <= 0, false), (fighter.IsDead, fighter.FellOut));
    }

    [Fact]
    public void Healing_undoes_as_much_damage_as_it_says_or_all()
    {
        using var fight = new Fight(0, 1);
        var fighter = fight.Fighters[0];
        fighter.DamageTaken = 0.5f;
        fighter.Hurt(0.8f, null, fighter.Object);

        fighter.Heal(0.2f);
        Assert.Equal(0.7f, fighter.Amount, 3);
        fighter.Heal();
        Assert.Equal(1, fighter.Amount);
    }

    [Theory, InlineData(true), InlineData(false)]
    public void Whoever_falls_out_or_is_crushed_dies_at_once_however_tough_he_is(bool falls)
    {
        using var fight = new Fight(0, 1);
        fight.Fighters[0].DamageTaken = 0;

        if (falls)
            fight.Fighters[0].FallOut();
        else
            fight.Fighters[0].BeCrushed();

        Assert.Equal((true, falls), (fight.Fighters[0].IsDead, fight.Fighters[0].FellOut));
    }

    [Fact]
    public void The_dead_stay_down_and_leave_the_arena_in_two_steps()
    {
        using var fight = new Fight(0, 1, 2);
        var dead = fight.Fighters[2];
        dead.Stun(1);
        dead.Freeze(60);

        dead.Lose(1);
        fight.World.Play(2);

        Assert.Equal([0, 1], fight.Match.Living.Select(fighter => fighter.Team));
        Assert.All(dead.AllControls, part => Assert.False(part.Enabled));
        Assert.Contains(dead.Object.GetAllBelow<Collider>(), collider => collider.Enabled);

        fight.World.Play(1.1f);
        Assert.DoesNotContain(dead.Object.GetAllBelow<Collider>(), collider => collider.Enabled);

        fight.World.Play(3);
        Assert.False(dead.Object.ActiveInTree);
    }

    [Fact]
    public void Controls_come_back_when_the_last_effect_that_took_them_ends()
    {
        using var fight = new Fight(0, 1);
        var fighter = fight.Fighters[0];
        var controls = fighter.Fighter;

        fighter.Stun(0.5f);
        fighter.Stun(1);
        fighter.Freeze(75);
        fight.World.Play(0.7f);
        Assert.True(fighter.IsStunned);
        fight.World.Play(0.5f);
        Assert.False(fighter.IsStunned);
        Assert.False(controls.Enabled);
        fight.World.Play(0.5f);
        Assert.True(controls.Enabled);
    }

    [Fact]
    public void A_frozen_fighter_is_one_stiff_piece()
    {
        using var fight = new Fight(0, 1);
        var parts = fight.Fighters[0].Parts;
        fight.Fighters[0].Fighter.Push(-Vector2.UnitX);
        fight.World.Play(0.5f);
        var pose = parts.Select(part => part.Rotation - parts[0].Rotation).ToArray();

        fight.Fighters[0].Freeze(40);
        parts[0].Kick(new Vector2(20, 40));
        fight.World.Play(0.6f);

        Assert.All(
            parts.Zip(pose),
            pair => Assert.Equal(0, MathHelper.WrapAngle(MathHelper.ToRadians(pair.First.Rotation - parts[0].Rotation - pair.Second)), 0.3f)
        );
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void Its_bars_are_seen_over_the_head_of_a_fighter_of_any_size(float size)
    {
        using var fight = new Fight(0, 1);
        var fighter = fight.Fighters[0];
        fighter.Object.LocalScale = new(size);
        fight.World.Play(0.5f);

        var top = fighter.Fighter.Head.Position.Y + 0.6f * size;
        var charge = fighter.Object.Need<JumpAndShield>().Bar.Object.Position.Y;
        Assert.InRange(charge, top, top + size);
        Assert.InRange(fighter.Bar.Object.Position.Y, charge, top + size);
    }

    [Fact]
    public void A_blow_shows_everybodys_health_for_a_moment()
    {
        using var fight = new Fight(0, 1);
        bool[] Shown() => [.. fight.Fighters[..2].Select(fighter => fighter.Bar.Object.GetAll<Sprite>().All(sprite => sprite.Enabled))];
        fight.World.Play(1);
        Assert.Equal([false, false], Shown());

        fight.Fighters[0].Lose(0.2f);
        fight.World.Play(2.9f);
        Assert.Equal([true, true], Shown());
        fight.World.Play(0.2f);
        Assert.Equal([false, false], Shown());
    }

    [Fact]
    public void Names_over_two_who_stand_in_one_place_are_both_read()
    {
        using var fight = new Fight(0, 0);
        var (first, second) = (fight.Fighters[0], fight.Fighters[1]);
        second.Object.Carry(first.Chest.Position + new Vector2(0.1f, 0) - second.Chest.Position);
        first.Bar.Caption(Texts.Player(0));
        second.Bar.Caption(Texts.Player(1));
        fight.World.Play(1);
        var names = fight.Fighters.Select(static one => one.Bar.Object.GetBelow<WorldText>()!).ToArray();
        Assert.True(MathF.Abs(names[0].Object.Position.X - names[1].Object.Position.X) > names[0].Size.X);
    }

    [Fact]
    public void Nobody_lives_on_with_an_empty_health_bar()
    {
        using var fight = new Fight(0, 1);
        var (nearlyDead, hurt) = (fight.Fighters[0], fight.Fighters[1]);
        nearlyDead.Lose(0.999f);
        for (var blow = 0; blow < 5; blow++)
        {
            Assert.False(hurt.IsDead);
            hurt.Lose(0.2f);
        }
        Assert.True(hurt.IsDead);

        fight.World.Play(1);
        Assert.False(nearlyDead.IsDead);
        Assert.InRange(nearlyDead.Bar.Object.GetAll<Sprite>().Last().Size!.Value.X, 0.1f, 0.3f);
    }

    /// <summary>Whatever he came with, and whichever of them ends first.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(0.72f)]
    public void Growing_and_shrinking_give_back_what_he_was(float tough)
    {
        using var fight = new Fight(0, 1);
        var fighter = fight.Fighters[0];
        var speed = fighter.Fighter.HandSpeed;
        fighter.DamageTaken = tough;
        var growth = new Changes();

        fighter.Grow(growth);
        Assert.Equal((1.5f, speed * 0.75f), (fighter.Chest.Object.LocalScale.X, fighter.Fighter.HandSpeed));
        Assert.Equal(0.8f * tough, fighter.DamageTaken, 3);
        fighter.Shrink(0.1f);
        growth.End();
        Assert.Equal(0.75f, fighter.Chest.Object.LocalScale.X, 3);
        Assert.Equal(3, fighter.Chest.Mass, 3);
        fight.World.Play(0.2f);

        Assert.Equal(1, fighter.Chest.Object.LocalScale.X, 3);
        Assert.Equal(4, fighter.Chest.Mass, 3);
        Assert.Equal((tough, speed), (fighter.DamageTaken, fighter.Fighter.HandSpeed));
    }

    [Fact]
    public void Mutated_both_of_a_pair_get_a_size_of_their_own()
    {
        using var fight = new Fight([.. Enumerable.Repeat(0, 10)]);
        Assert.All(
            fight.Fighters,
            static fighter =>
            {
                Weapon.Find("boxing")!.GiveTo(fighter.Fighter);
                fighter.Mutate();
                Assert.All(fighter.Object.GetAllBelow<Body>(), static part => Assert.InRange(part.Object.Scale.Y, 0.8f, 2));
            }
        );
    }
}
