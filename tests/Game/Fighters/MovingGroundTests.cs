using Brivo.Arena;
using Brivo.Fighters;

namespace Brivo.Tests.Game.Fighters;

/// <summary>On a vehicle all goes as on still ground.</summary>
public sealed class MovingGroundTests : IDisposable
{
    private readonly Ride ride = new();

    public MovingGroundTests() => ride.World.Play(2);

    private Fighter Fighter => ride.Rider;

    public void Dispose() => ride.Dispose();

    /// <summary>With the vehicle, and against it.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(-1)]
    public void It_runs_as_fast(int side)
    {
        Fighter.Push(new(side, 0));
        Assert.InRange(side * Way(1), 5.5f, 8);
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

    /// <summary>Also while the blow that did it holds him in the air.</summary>
    [Fact]
    public void Spun_around_it_rides_on()
    {
        Fighter.Health.Shove(new(0, 6));
        Fighter.Health.SpinAround(1);
        Assert.InRange(Way(2), -2, 2);
    }

    [Fact]
    public void Spun_around_beside_it_it_stays_there()
    {
        Fighter.Object.Carry(new(60, 0));
        var place = Fighter.Chest.Position.X;
        Fighter.Health.SpinAround(1);
        ride.World.Play(0.8f);
        Assert.Equal(place, Fighter.Chest.Position.X, 1f);
    }

    /// <summary>Each step in which something else moved it made it faster.</summary>
    [Fact]
    public void Spun_around_in_the_middle_of_a_trick_it_is_not_flung_away()
    {
        Fighter.Health.SpinAround(1);
        for (var step = 0; step < 45; step++)
        {
            Fighter.Chest.MoveTo(Fighter.Chest.Position);
            ride.World.Play(WorldTime.UsualStep);
        }
        Assert.InRange(Fighter.Chest.Velocity.Length(), 0, 25);
    }

    [Fact]
    public void Its_shield_stays_around_it()
    {
        Fighter.Push(-Vector2.UnitY);
        ride.World.Play(1);
        Fighter.Push(Vector2.Zero);
        ride.World.Play(1);
        Assert.True(Fighter.JumpAndShield.Shield.Active);
        Assert.InRange(Vector2.Distance(Fighter.JumpAndShield.Shield.Position, Fighter.Chest.Position), 0, 0.5f);
    }

    /// <summary>Not each time: he may slip off, as from any other edge. But he doesn't hang there for good.</summary>
    [Theory]
    [InlineData(-5, 0)]
    [InlineData(0, 2)]
    public void From_its_edge_it_pulls_itself_up(float aside, float up)
    {
        var speed = ride.Vehicle.Need<Shuttle>().FirstVelocity = new(aside, up);
        var times = 0;
        for (var height = 0f; height < 1; height += 0.2f)
        {
            Fighter.Object.Carry(ride.Vehicle.Position + new Vector2(-41.1f, height) - Fighter.Chest.Position);
            Fighter.Health.Throw(speed);
            Fighter.Push(new(0.9f, 0.4f));
            ride.World.Play(2.5f);
            times += ride.Vehicle.ToLocal(Fighter.Chest.Position).Y > 3 ? 1 : 0;
        }
        Assert.InRange(times, 3, 5);
    }

    /// <summary>As that of a winner, who may stand on a podium by then.</summary>
    [Fact]
    public void It_stands_still_once_the_vehicle_does_though_nobody_has_its_controls()
    {
        Fighter.Controls.Take(this, Fighter);
        ride.Vehicle.Need<Shuttle>().Enabled = false;
        Assert.InRange(Way(2), -3, 3);
    }

    /// <summary>How far it gets on the vehicle in some seconds.</summary>
    private float Way(float seconds)
    {
        var start = ride.Place(Fighter.Chest.Object);
        ride.World.Play(seconds);
        return ride.Place(Fighter.Chest.Object) - start;
    }
}
