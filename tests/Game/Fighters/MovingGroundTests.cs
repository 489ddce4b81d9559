using Brivo.Arena;
using Brivo.Fighters;

namespace Brivo.Tests.Game.Fighters;

/// <summary>On a vehicle all goes as on still ground.</summary>
public sealed class MovingGroundTests : IDisposable
{
    private readonly Fight fight = new(0);
    private readonly SceneObject vehicle = Ground
        .Block(GroundMaterial.Grass, 300, 0, 80)
        .Moved(new Shuttle { FirstVelocity = new(9, 0), FirstSteps = 1000 });

    public MovingGroundTests()
    {
        fight.World.Spawn(vehicle);
        Fighter.Object.Carry(new Vector2(300, 0));
        fight.World.Play(2);
    }

    private Fighter Fighter => fight.Fighters[0].Fighter;

    public void Dispose() => fight.Dispose();

    /// <summary>With the vehicle, and against it.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(-1)]
    public void It_runs_as_fast(int side)
    {
        Fighter.Push(new(side, 0));
        Assert.InRange(side * Way(1), 5.5f, 8);
    }

    /// <summary>So it gets off the roof in time.</summary>
    [Fact]
    public void An_express_slips_away_below_it_as_it_runs()
    {
        vehicle.Need<Shuttle>().FirstVelocity = new(12, 0);
        fight.World.Play(1);
        var start = Fighter.Chest.Position.X;
        Fighter.Push(-Vector2.UnitX);
        fight.World.Play(1.5f);
        Assert.InRange(Fighter.Chest.Position.X - start, -12, 0);
    }

    [Theory]
    [InlineData(6)]
    [InlineData(-6)]
    public void A_blow_takes_it_as_far(float speed)
    {
        Fighter.Object.Need<Brace>().Feel();
        Fighter.Health.Shove(new(speed, 1));
        Assert.InRange(MathF.Sign(speed) * Way(1.5f), 0.5f, 3);
    }

    [Fact]
    public void Its_shield_stays_around_it()
    {
        Fighter.Push(-Vector2.UnitY);
        fight.World.Play(1);
        Fighter.Push(Vector2.Zero);
        fight.World.Play(1);
        Assert.True(Fighter.JumpAndShield.Shield.Active);
        Assert.InRange(Vector2.Distance(Fighter.JumpAndShield.Shield.Position, Fighter.Chest.Position), 0, 0.5f);
    }

    /// <summary>Not each time: he may slip off, as from any other edge. But he doesn't hang there for good.</summary>
    [Theory]
    [InlineData(-5, 0)]
    [InlineData(0, 2)]
    public void From_its_edge_it_pulls_itself_up(float aside, float up)
    {
        var speed = vehicle.Need<Shuttle>().FirstVelocity = new(aside, up);
        var times = 0;
        for (var height = 0f; height < 1; height += 0.2f)
        {
            Fighter.Object.Carry(vehicle.Position + new Vector2(-41.1f, height) - Fighter.Chest.Position);
            Fighter.Health.Throw(speed);
            Fighter.Push(new(0.9f, 0.4f));
            fight.World.Play(2.5f);
            times += vehicle.ToLocal(Fighter.Chest.Position).Y > 3 ? 1 : 0;
        }
        Assert.InRange(times, 3, 5);
    }

    /// <summary>As that of a winner, who may stand on a podium by then.</summary>
    [Fact]
    public void It_stands_still_once_the_vehicle_does_though_nobody_has_its_controls()
    {
        Fighter.Controls.Take(this, Fighter);
        vehicle.Need<Shuttle>().Enabled = false;
        Assert.InRange(Way(2), -3, 3);
    }

    /// <summary>How far it gets on the vehicle in some seconds.</summary>
    private float Way(float seconds)
    {
        var start = Place();
        fight.World.Play(seconds);
        return Place() - start;
    }

    private float Place() => vehicle.ToLocal(Fighter.Chest.Position).X;
}
