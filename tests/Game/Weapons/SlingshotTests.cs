using Brivo.Tests.Game.Fighters;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Weapons;

public sealed class SlingshotTests : IDisposable
{
    private const int Star = 0,
        Snow = 1,
        Rocket = 2;

    private readonly Fight fight = new(0, 1);
    private readonly HeldSlingshot sling;

    public SlingshotTests()
    {
        sling = (HeldSlingshot)Weapon.Find("slingshot")!.GiveTo(fight.Fighters[0].Fighter);
        fight.World.Play(2.5f);
    }

    public void Dispose() => fight.Dispose();

    [Theory]
    [InlineData(1)]
    [InlineData(0.3f)]
    public void A_star_flies_where_its_way_was_shown(float gravity)
    {
        fight.World.Physics.Gravity *= gravity;
        var aim = new Vector2(-1, 1).Unit();
        for (uint seed = 1; sling.AbilityNumber != Star || !sling.Ready; seed++)
        {
            sling.Do(new(DeedKind.Fire, Star, Way: aim, Seed: seed));
            fight.World.Play(4);
        }
        sling.Owner.Nudge(aim * 0.19f);
        fight.World.Frame(0.02f);
        fight.World.Frame(0.02f);
        var way = sling.Object.GetBelow<SlingshotBand>()!.Trajectories.First().ToArray();
        Fire(Star, aim);
        var star = Thing("Star");
        while (!star.Active)
            fight.World.Frame(0.02f);
        for (var step = 0; step < 50; step++, fight.World.Frame(0.02f))
            Assert.True(
                way.Zip(way.Skip(1)).Min(piece => Distance(star.Position, piece.First, piece.Second)) < 0.5f,
                $"step {step} at {star.Position}"
            );
    }

    [Fact]
    public void Held_up_by_a_thumb_that_trembles_it_stays_on_its_side()
    {
        foreach (var aside in (float[])[1, 0.1f, -0.1f, 0.1f, -1])
        {
            sling.Owner.Push(new(aside, 1));
            fight.World.Frame(0.02f);
            Assert.Equal(aside == -1 ? -90 : 90, ((Hinge)sling.GripJoint!).Reference);
        }
    }

    [Fact]
    public void The_other_hand_holds_the_band_but_for_a_moment_after_a_shot()
    {
        var band = sling.Object.GetBelow<SlingshotBand>()!.Object.Need<Line>().Points;
        Assert.Equal(sling.DrawingHand.Object.ToWorld(HeldWeapon.Palm), band[1]);
        Fire(Star, new(-1, 0));
        fight.World.Play(0.4f);
        Assert.True(Vector2.Distance((band[0] + band[2]) / 2, band[1]) < 0.5f);
        fight.World.Play(0.4f);
        Assert.Equal(sling.DrawingHand.Object.ToWorld(HeldWeapon.Palm), band[1]);
    }

    [Fact]
    public void A_snowball_that_is_gone_is_small_again_and_meets_only_enemies()
    {
        var snow = Thing("Snowball");
        var (size, layer) = (snow.LocalScale, snow.Layer);
        Fire(Snow, new(-1, 0));
        fight.World.Play(1.2f);
        Assert.True(snow.LocalScale.X > 2 * size.X && snow.Layer == Layer.Loose);
        snow.Active = false;
        Assert.Equal((size, layer), (snow.LocalScale, snow.Layer));
        Fire(Snow, new(-1, 0));
        fight.World.Play(0.4f);
        snow.Active = false;
        fight.World.Play(0.5f);
        Assert.Equal(layer, snow.Layer);
    }

    [Fact]
    public void A_rocket_hauls_whom_it_meets_where_its_owner_points()
    {
        var prey = fight.Fighters[1];
        Fire(Rocket, Vector2.UnitX);
        fight.World.Play(0.45f);
        sling.Owner.Nudge(new(0, 1));
        var low = prey.Chest.Position.Y;
        fight.World.Play(0.6f);
        Assert.True(prey.Chest.Position.Y > low + 1, $"{low} to {prey.Chest.Position.Y}");
    }

    [Fact]
    public void The_band_between_two_balls_catches_who_runs_into_it_but_not_who_stands_there()
    {
        var prey = fight.Fighters[1];
        var (one, other) = (
            sling.Things.First(thing => thing.Name == "Ball" && thing.Get<RubberBand>() != null),
            sling.Things.First(thing => thing.Name == "Ball")
        );
        Assert.NotSame(one, other);
        var chest = prey.Chest.Position;
        other.Launch(chest + new Vector2(1.8f, 0), new(0, 0.001f));
        one.Launch(chest - new Vector2(1.8f, 0), new(0, 0.001f));
        fight.World.Play(0.6f);
        Assert.Equal(1, prey.Amount);
        prey.Throw(new(0, 4));
        fight.World.Play(0.1f);
        Assert.InRange(prey.Amount, 0.9f, 0.99f);
        // One sees that it holds him.
        var band = one.GetBelow<Cord>()!.Object.Need<Line>().Points;
        Assert.Equal([one.Position, prey.Chest.Position, other.Position], band);
        // Whoever gets away by a portal isn't torn back.
        Teleport.Move(prey.Fighter, new(50, 10));
        fight.World.Play(0.2f);
        Assert.Equal(2, band.Count);
        Assert.InRange(prey.Chest.Velocity.Length(), 0, 10);
    }

    private SceneObject Thing(string name) => sling.Things.Single(thing => thing.Name == name);

    private void Fire(int number, Vector2 aim) => sling.Do(new(DeedKind.Fire, number, Way: aim, Seed: 1));

    private static float Distance(Vector2 point, Vector2 from, Vector2 to)
    {
        var way = to - from;
        return Vector2.Distance(point, from + way * Math.Clamp(Vector2.Dot(point - from, way) / way.LengthSquared(), 0, 1));
    }
}
