using Brivo.Fighters;
using Brivo.Tests.Game.Fighters;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Weapons;

public sealed class FlailTests : IDisposable
{
    private readonly World world = BrivoGame.Create();
    private readonly IDisposable visit;
    private readonly Fighter owner;
    private readonly HeldFlail flail;

    public FlailTests()
    {
        visit = world.Enter();
        owner = world.Spawn(FighterTemplate.Build(0)).Need<Fighter>();
        flail = (HeldFlail)Weapon.Find("flail")!.GiveTo(owner);
        world.Play(0.5f);
    }

    private Body Head => flail.Body!;

    public void Dispose()
    {
        visit.Dispose();
        world.Dispose();
    }

    [Fact]
    public void Thrown_it_flies_out_hangs_in_the_air_and_comes_back()
    {
        owner.Aim = Vector2.UnitX;
        var start = Head.Position;
        flail.Abilities[0].StartRun(50);
        world.Play(0.1f);
        var place = Head.Position;
        Assert.True(place.X - start.X > 3, $"It flew {place.X - start.X}.");
        world.Play(0.88f);
        Assert.Equal(place.X, Head.Position.X, 0.01f);
        Assert.Equal(place.Y, Head.Position.Y, 0.01f);
        world.Play(1);
        Assert.Equal((Holds.None, HeldFlail.RestLength), (Head.Held, flail.ChainRod.Length));
    }

    [Fact]
    public void Thrown_at_the_ground_it_blows_up_on_it()
    {
        const float ground = -3;
        world.Spawn(new SceneObject("Ground", Layer.Ground, new(0, ground - 5), tag: Tags.Ground) { new Box(50, 10) });
        Head.Position = new Vector2(1, 0);
        owner.Aim = new Vector2(0.6f, -0.8f);
        flail.Abilities[0].StartRun(50);
        world.Play(0.2f);
        Assert.Equal(Holds.All, Head.Held);
        Assert.InRange(Head.Position.Y, ground, ground + 2);
    }

    [Fact]
    public void Swung_ahead_it_hits_who_stands_nearer()
    {
        using var fight = new Fight(0, 1);
        var (thrower, enemy) = (fight.Fighters[0].Fighter, fight.Fighters[1]);
        var thrown = Weapon.Find("flail")!.GiveTo(thrower);
        enemy.Object.Carry(new(-5.5f, 0));
        thrown.Body!.Position = thrower.Chest.Position + new Vector2(4.5f, 0);
        thrown.Do(new(DeedKind.Fire, 0, Way: Vector2.UnitX, Seed: 1));
        fight.World.Play(0.08f);
        Assert.True(enemy.Amount < 1);
    }

    [Fact]
    public void Its_blast_also_throws_what_an_enemy_has_thrown_and_spares_what_a_friend_has()
    {
        using var fight = new Fight(0, 0, 1);
        foreach (var fighter in fight.Fighters)
            fighter.Object.Carry(new(0, 30));
        var swords = fight.Fighters.Skip(1).Select(fighter => Weapon.Find("sword")!.GiveTo(fighter.Fighter)).ToArray();
        for (var i = 0; i < swords.Length; i++)
        {
            swords[i].LetGo();
            (swords[i].Body!.Position, swords[i].Body!.Velocity, swords[i].Body!.Gravity) = (new(4 * i - 2, 5), Vector2.Zero, 0);
        }
        fight.Send(Flail.Nova(), fight.Fighters[0].Fighter, new(0, 5), Vector2.Zero);
        fight.World.Play(0.04f);
        Assert.Equal([false, true], swords.Select(sword => sword.Body!.Velocity.Length() > 5));
    }

    [Fact]
    public void Who_dies_lets_go_of_it()
    {
        var tether = world.Find<Chain>()!.Object.Parent!;
        owner.Health.Amount = 0.5f;
        flail.Enabled = false;
        Assert.True(tether.Active);
        flail.Enabled = true;
        owner.Health.Amount = 0;
        flail.Enabled = false;
        Assert.False(tether.Active);
        Assert.False(flail.ChainRod.Enabled);
    }
}
