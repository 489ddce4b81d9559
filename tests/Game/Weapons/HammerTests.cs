using Brivo.Fighters;
using Brivo.Tests.Game.Fighters;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Weapons;

public sealed class HammerTests : IDisposable
{
    private readonly World world = BrivoGame.Create();
    private readonly IDisposable visit;
    private readonly Fighter owner,
        enemy;
    private readonly HeldWeapon hammer;

    public HammerTests()
    {
        visit = world.Enter();
        (owner, enemy) = (world.Fighter(Vector2.Zero).Fighter, world.Fighter(new(3.5f, 0), 1).Fighter);
        hammer = Weapon.Find("hammer")!.GiveTo(owner);
    }

    public void Dispose()
    {
        visit.Dispose();
        world.Dispose();
    }

    [Fact]
    public void Whirling_it_throws_away_whoever_it_meets()
    {
        owner.Aim = Vector2.UnitX;
        hammer.Abilities[0].StartRun(45);
        var fastest = 0f;
        for (var step = 0; step < 45; step++)
        {
            world.Frame(0.02f);
            fastest = Math.Max(fastest, enemy.Chest.Velocity.X);
        }
        Assert.True(fastest > 7, $"At most {fastest}.");
        Assert.True(enemy.Health.Amount < 1);
    }

    [Fact]
    public void After_a_blow_at_the_end_of_a_whirl_it_hits_again()
    {
        owner.Aim = Vector2.UnitX;
        hammer.Abilities[0].StartRun(45);
        for (var step = 0; step < 45 && enemy.Health.Amount == 1; step++)
            world.Frame(0.02f);
        hammer.Abilities[0].Enabled = false;
        world.Play(0.2f);
        Assert.All(
            hammer.Object.GetAllBelow<Collider>(withInactive: true).Where(static piece => !piece.IsTrigger),
            piece => Assert.True(piece.Enabled)
        );
    }

    [Theory]
    [InlineData(-1, 0)]
    [InlineData(0, 1)]
    [InlineData(0, -1)]
    public void It_whirls_wherever_it_is_aimed(float x, float y)
    {
        world.Play(1);
        owner.Aim = new Vector2(x, y);
        var before = hammer.Body!.Rotation;
        hammer.Abilities[0].StartRun(45);
        world.Play(0.9f);
        Assert.InRange(MathF.Abs(hammer.Body.Rotation - before), 360, 3600);
    }

    [Fact]
    public void A_crate_in_its_way_does_not_hold_it_up()
    {
        using var fight = new Fight(0);
        var hammer = Weapon.Find("hammer")!.GiveTo(fight.Fighters[0].Fighter);
        fight.World.Spawn(
            new SceneObject("crate", Layer.Loose, new(3, 0.9f))
            {
                new Body { Mass = 1.2f },
                new Box(1.7f, 1.7f),
            }
        );
        fight.World.Play(1);
        hammer.Do(new(DeedKind.Fire, 0, Way: Vector2.UnitX, Seed: 1));
        var (turned, before) = (0f, hammer.Body!.Rotation);
        for (var step = 0; step < 45; step++)
        {
            fight.World.Frame(0.02f);
            turned += MathF.Abs(MathF.IEEERemainder(hammer.Body.Rotation - before, 360));
            before = hammer.Body.Rotation;
        }
        Assert.InRange(turned, 700, 3600);
    }

    [Fact]
    public void With_one_in_each_hand_he_dashes_no_faster()
    {
        using var fight = new Fight(0);
        var owner = fight.Fighters[0].Fighter;
        HeldWeapon[] pair = [Weapon.Find("hammer")!.GiveTo(owner), Weapon.Find("hammer")!.GiveTo(owner, limb: 1)];
        fight.World.Play(0.5f);
        foreach (var one in pair)
            one.Do(new(DeedKind.Fire, 0, Way: Vector2.UnitX, Seed: 1));
        Assert.InRange(owner.Belly.Velocity.X, 20, 30);
    }

    [Fact]
    public void Cut_short_it_lets_its_owner_turn_again()
    {
        hammer.Abilities[0].StartRun(45);
        world.Play(0.2f);
        Assert.Equal(Holds.Rotation, owner.Belly.Held);
        hammer.Object.Destroy();
        world.Frame(0.02f);
        Assert.Equal((Holds.None, Holds.None), (owner.Belly.Held, owner.Chest.Held));
    }
}
