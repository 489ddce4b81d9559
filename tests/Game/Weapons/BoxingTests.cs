using Brivo.Fighters;
using Brivo.Tests.Game.Fighters;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Weapons;

public sealed class BoxingTests : IDisposable
{
    private readonly Fight fight = new(0, 1, 2);
    private readonly Health boxer;
    private readonly HeldGloves gloves;

    public BoxingTests()
    {
        boxer = fight.Fighters[2];
        gloves = (HeldGloves)Weapon.Find("boxing")!.GiveTo(boxer.Fighter, 1);
        fight.World.Play(2.2f);
    }

    public void Dispose() => fight.Dispose();

    [Fact]
    public void Each_hand_has_a_glove_and_is_taken()
    {
        Assert.Equal(boxer.Fighter.Hands, gloves.Object.GetAllBelow<Hinge>().Select(hinge => hinge.Other));
        Assert.All([0, 1], hand => Assert.False(boxer.Fighter.Occupy(hand)));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_fists_leave_their_gloves_one_after_the_other_and_return(bool dies)
    {
        var flying = new List<int>();
        fight.Fire(boxer, Vector2.UnitX);
        for (var step = 0; step < 14; step++)
        {
            flying.Add(fight.World.FindAll<BoxingSpring>().Count);
            fight.World.Frame(0.02f);
        }
        Assert.Equal([0, 1, 2], flying.Distinct());
        if (dies)
            boxer.Lose(5);
        fight.World.Play(dies ? 0.02f : 0.9f);
        Assert.Empty(fight.World.FindAll<BoxingSpring>());
        Assert.All(gloves.Object.Tree().Where(part => part.Name == "Look"), look => Assert.True(look.Active));
    }

    [Fact]
    public void Both_fists_hit_whoever_stands_close_every_time()
    {
        var enemy = fight.Fighters[1];
        foreach (var glove in gloves.HurtingPieces)
            glove.Damage = 0;
        var places = fight.Fighters.SelectMany(fighter => fighter.Parts).Select(part => (part, part.Position, part.Rotation)).ToArray();
        for (var times = 0; times < 3; times++)
        {
            foreach (var (part, place, turn) in places)
                (part.Position, part.Rotation, part.Velocity) = (
                    place + new Vector2(part.Object.Parent == enemy.Object ? 4.5f : 0, 0),
                    turn,
                    Vector2.Zero
                );
            enemy.Amount = 1;
            fight.Fire(boxer, -Vector2.UnitX);
            fight.World.Play(0.5f);
            Assert.InRange(enemy.Amount, 0.8f, 0.93f);
            fight.World.Play(gloves.CooldownStepsLeft * 0.02f);
        }
    }

    [Fact]
    public void Whoever_waits_gets_the_big_fist_and_then_the_small_ones_again()
    {
        fight.World.Play(1);
        Assert.Equal(1, gloves.AbilityNumber);
        fight.Fire(boxer, Vector2.UnitX);
        Assert.Equal([false, true], gloves.Abilities.Select(ability => ability.Enabled));
        fight.World.Play(gloves.CooldownSteps * 0.02f);
        Assert.Equal(0, gloves.AbilityNumber);
    }
}
