using Brivo.Arena;
using Brivo.Tests.Game.Fighters;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Weapons;

public sealed class YoyoTests : IDisposable
{
    private const int Guard = 0,
        Kick = 1;

    private readonly Fight fight = new(0, 1);
    private readonly HeldYoyo yoyo;

    public YoyoTests()
    {
        yoyo = (HeldYoyo)Weapon.Find("yoyo")!.GiveTo(fight.Fighters[0].Fighter);
        fight.World.Play(2.2f);
    }

    public void Dispose() => fight.Dispose();

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Letting_go_while_it_rests_flings_it_and_it_comes_back(bool hasButtons)
    {
        var owner = fight.Fighters[0].Fighter;
        owner.HasButtons = hasButtons;
        Fire(Guard, Vector2.UnitX);
        Fling();
        Assert.True(yoyo.AtHand, "It is flung while the guard still runs.");
        fight.World.Play(3.2f);
        Fling();
        Assert.False(yoyo.AtHand);
        fight.World.Play(0.15f);
        Assert.True(Vector2.Distance(yoyo.Object.Position, owner.Hands[0].Position) > HeldYoyo.SwingLength);
        fight.World.Play(0.6f);
        Assert.True(yoyo.AtHand);

        void Fling()
        {
            owner.Push(Vector2.UnitX);
            fight.World.Play(0.04f);
            owner.Push(Vector2.Zero);
            fight.World.Play(0.04f);
        }
    }

    [Fact]
    public void A_kick_takes_its_owner_to_whom_the_yoyo_has_caught()
    {
        var (owner, prey) = (fight.Fighters[0], fight.Fighters[1]);
        var way = prey.Chest.Position - owner.Chest.Position;
        Fire(Kick, way.Unit());
        fight.World.Play(1.5f);
        Assert.True(prey.Amount < 0.95f, $"{prey.Amount}");
        Assert.True(Vector2.Distance(owner.Chest.Position, prey.Chest.Position) < way.Length() - 1);
    }

    /// <summary>Two shots that come together, and a weapon that was thrown.</summary>
    [Theory]
    [InlineData("plasma-guns", 1)]
    [InlineData("boomerang", 0)]
    public void The_guard_strikes_back_whatever_flies_and_nothing_that_lies_there(string weapon, int trick)
    {
        var stone = fight.World.Spawn(
            new SceneObject("Stone", Layer.Loose, new(-2.5f, 0.5f))
            {
                new Body { Mass = 5 },
                new Box(1, 1),
            }
        );
        var looseBlock = fight.World.Spawn(LooseTile.Build(new(24, new(-2.5f, 1.5f), 0, Vector2.One)));
        var other = Weapon.Find(weapon)!.GiveTo(fight.Fighters[1].Fighter);
        fight.World.Play(0.5f);
        Fire(Guard, Vector2.UnitX);
        other.Do(new(DeedKind.Fire, trick, Way: -Vector2.UnitX, Seed: 1));
        fight.World.Play(1.8f);
        Assert.Equal(1, fight.Fighters[0].Amount);
        Assert.Equal(-2.5f, stone.Position.X, 0.3f);
        // It is light, and the yo-yo knocks at it.
        Assert.InRange(looseBlock.Position.X, -6, 0);
    }

    [Fact]
    public void The_guard_strikes_back_a_cage_as_well()
    {
        var crossbow = Weapon.Find("crossbow")!.GiveTo(fight.Fighters[1].Fighter);
        fight.World.Play(0.5f);
        Fire(Guard, Vector2.UnitX);
        crossbow.Do(new(DeedKind.Fire, 1, Way: -Vector2.UnitX, Seed: 1));
        fight.World.Play(1.5f);
        var cage = Assert.Single(crossbow.Things, static thing => thing.Name == "Cage");
        Assert.True(Vector2.Distance(cage.Position, fight.Fighters[0].Chest.Position) > 10, "He is caught in it.");
        var shadow = crossbow.Things.SelectMany(static thing => thing.GetAll<CageMarker>()).Single().Shadow;
        Assert.Equal(cage.Position.X, shadow.Position.X, 1f);
    }

    [Fact]
    public void The_guard_stays_for_a_moment_where_it_has_struck_back_a_shot()
    {
        var owner = fight.Fighters[0];
        var bow = Weapon.Find("bow")!.GiveTo(fight.Fighters[1].Fighter);
        fight.World.Play(0.5f);
        Fire(Guard, Vector2.UnitX);
        bow.Do(new(DeedKind.Fire, 0, Way: -Vector2.UnitX, Seed: 1));
        for (var step = 0; step < 20 && yoyo.AtHand; step++)
            fight.World.Frame(0.02f);
        var place = yoyo.Body!.Position - owner.Chest.Position;
        Assert.InRange(place.X, 2, 4);
        fight.World.Play(0.14f);
        Assert.Equal(0, Vector2.Distance(place, yoyo.Body.Position - owner.Chest.Position), 0.2f);
        fight.World.Play(0.06f);
        Assert.True(yoyo.FreeLength == 0, "It stays there.");
    }

    /// <summary>A fast screen shows more pictures than the play has steps.</summary>
    [Fact]
    public void Its_string_hangs_on_the_hand_between_two_steps_too()
    {
        var owner = fight.Fighters[0].Fighter;
        var cord = owner.World.Find<Cord>()!.Object.Get<Line>()!;
        owner.Push(Vector2.UnitX);
        for (var picture = 0; picture < 40; picture++)
        {
            fight.World.Interpolation.Show(fight.World.Run(0.013));
            Assert.Equal(0, Vector2.Distance(yoyo.HoldingLimb.Object.ToWorld(HeldWeapon.Palm), cord.Points[0]), 0.02f);
            fight.World.Interpolation.ShowNow();
        }
    }

    private void Fire(int number, Vector2 aim) => yoyo.Do(new(DeedKind.Fire, number, Way: aim, Seed: 1));
}
