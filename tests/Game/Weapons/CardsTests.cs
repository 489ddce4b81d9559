using Brivo.Fighters;
using Brivo.Tests.Game.Fighters;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Weapons;

public sealed class CardsTests : IDisposable
{
    private const int Burst = 0,
        Bond = 1,
        Swap = 2;

    private readonly Fight fight = new(0, 1);
    private readonly HeldWeapon cards;
    private readonly Health owner,
        enemy;

    public CardsTests()
    {
        (owner, enemy) = (fight.Fighters[0], fight.Fighters[1]);
        cards = Weapon.Find("cards")!.GiveTo(owner.Fighter);
        fight.World.Play(0.5f);
    }

    public void Dispose() => fight.Dispose();

    [Fact]
    public void The_longer_a_burst_has_flown_the_more_it_hurts_and_then_it_is_spent()
    {
        var near = Harm(3);
        var far = Harm(15);
        Assert.True(near > 0.05f && far > near * 1.3f, $"{near} near, {far} far");
    }

    [Fact]
    public void A_bond_pulls_back_whom_it_has_struck_and_lets_him_go_after_two_seconds()
    {
        Throw(Bond);
        fight.World.Play(0.5f);
        var card = Card(Bond);
        var place = card.Position;
        enemy.Throw(new(14, 0));
        fight.World.Play(1);
        Assert.InRange(enemy.Chest.Position.X - place.X, -3, 3);
        fight.World.Play(1.2f);
        Assert.False(card.Active);
        enemy.Throw(new(14, 0));
        fight.World.Play(0.6f);
        Assert.True(enemy.Chest.Position.X > place.X + 3.5f);
    }

    [Fact]
    public void A_bond_that_strikes_a_thrown_weapon_leaves_whoever_threw_it_where_he_is()
    {
        var sword = Weapon.Find("sword")!.GiveTo(enemy.Fighter);
        enemy.Object.Carry(new(12, 0));
        fight.World.Play(0.5f);
        var place = enemy.Chest.Position.X;
        sword.LetFly(Vector2.Zero, spin: 0);
        (sword.Body!.Position, sword.Body.Rotation, sword.Body.Gravity) = (owner.Chest.Position + new Vector2(6, -1.5f), 0, 0);
        Throw(Bond);
        fight.World.Play(1);
        Assert.InRange(Card(Bond).Position.X, owner.Chest.Position.X, owner.Chest.Position.X + 7);
        Assert.Equal(place, enemy.Chest.Position.X, 1f);
    }

    [Fact]
    public void A_swap_takes_each_of_the_two_whole_to_where_the_other_was()
    {
        var (here, there) = (owner.Chest.Position.X, enemy.Chest.Position.X);
        Throw(Swap);
        fight.World.Play(0.5f);
        Assert.Equal(
            (there, here),
            (owner.Chest.Position.X, enemy.Chest.Position.X),
            (one, other) => Vector2.Distance(new(one.Item1, one.Item2), new(other.Item1, other.Item2)) < 2
        );
        Assert.All(
            [.. owner.Parts, .. enemy.Parts],
            part => Assert.InRange(Vector2.Distance(part.Position, part.Object.GetAbove<Health>()!.Chest.Position), 0, 4)
        );
        Assert.False(Card(Swap).Active);
    }

    private float Harm(float distance)
    {
        enemy.Object.Carry(new(owner.Chest.Position.X + distance - enemy.Chest.Position.X, 0));
        var before = enemy.Amount;
        Throw(Burst);
        fight.World.Play(3.2f);
        Assert.False(Card(Burst).Active);
        return before - enemy.Amount;
    }

    private void Throw(int kind) => cards.Do(new(DeedKind.Fire, kind, Way: Vector2.UnitX, Seed: 7));

    private SceneObject Card(int kind) => cards.Things.Where(thing => thing.Name == "Card").ElementAt(kind);
}
