using Brivo.Fighters;
using Brivo.Tests.Game.Fighters;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Weapons;

public sealed class BowTests : IDisposable
{
    private readonly Fight fight = new(0, 1, 2);
    private readonly Health archer;
    private readonly HeldWeapon bow;

    public BowTests()
    {
        archer = fight.Fighters[2];
        bow = Weapon.Find("bow")!.GiveTo(archer.Fighter);
        fight.World.Play(2);
    }

    public void Dispose() => fight.Dispose();

    [Fact]
    public void While_the_stick_is_pushed_an_arrow_leaves_at_once_and_then_every_second()
    {
        archer.Fighter.Push(Vector2.UnitX);
        Assert.Equal([1, 0, 1, 0, 1], Enumerable.Range(0, 5).Select(_ => Loosed(25)));
        archer.Fighter.Push(Vector2.Zero, touched: true);
        Assert.Equal(0, Loosed(100));
    }

    /// <summary>As on the first page, where one tries one weapon after the other.</summary>
    [Fact]
    public void Whoever_gets_another_weapon_bends_his_arm_again()
    {
        var (elbow, usual) = (Elbow(archer), Elbow(fight.Fighters[0]));
        Assert.True(elbow.Max < usual.Max);
        bow.Object.Destroy();
        fight.World.Play(0.1f);
        Assert.Equal((usual.Limited, usual.Min, usual.Max), (elbow.Limited, elbow.Min, elbow.Max));

        static Hinge Elbow(Health fighter) => fighter.Fighter.Hands[0].Object.Need<Hinge>();
    }

    [Fact]
    public void The_first_arrow_leaves_when_the_bow_has_come_up()
    {
        archer.Fighter.Push(new Vector2(-0.8f, 0.6f));
        for (var step = 0; step < 25 && Flying().Count == 0; step++)
            fight.World.Frame(0.02f);
        Assert.Single(Flying());
        Assert.InRange(Vector2.Dot(bow.Object.Up, archer.Fighter.Direction), 0.75f, 1);
    }

    [Fact]
    public void Whoever_draws_runs_slower_until_the_arrow_leaves()
    {
        archer.Fighter.Push(Vector2.UnitX);
        fight.World.Play(1);
        var (before, drawn) = (new List<float>(), new List<float>());
        for (var step = 0; step < 300; step++)
        {
            fight.World.Frame(0.02f);
            if (bow.StepsSinceShot is > 15 and < 25 or > 40)
                (bow.StepsSinceShot > 40 ? drawn : before).Add(archer.Chest.Velocity.X);
        }
        Assert.InRange(drawn.Average() / before.Average(), 0.4f, 0.8f);
    }

    /// <summary>The hand that draws pulls at the string, and not at him.</summary>
    [Fact]
    public void An_archer_jumps_as_high_as_others()
    {
        var ground = archer.Chest.Position.Y;
        archer.Fighter.Push(Vector2.UnitY);
        var top = archer.Chest.HighestIn(2) - ground;
        Assert.InRange(top, 6, 8.5f);
    }

    /// <summary>He leaps as far as others.</summary>
    [Fact]
    public void Whoever_draws_is_slow_on_foot_and_not_in_a_leap()
    {
        Assert.InRange(Slowest(new(1, 0), 1), 0.3f, 0.5f);
        Assert.Equal(1, Slowest(new(0.65f, 0.76f), 1.5f));

        float Slowest(Vector2 stick, float seconds)
        {
            archer.Fighter.Push(stick);
            fight.World.Frame(0.02f);
            fight.World.Frame(0.02f);
            var slowest = 1f;
            for (var step = 0; step < 50 * seconds; step++)
            {
                fight.World.Frame(0.02f);
                slowest = Math.Min(slowest, archer.Fighter.PaceShare);
            }
            return slowest;
        }
    }

    [Theory]
    [InlineData(false, 5)]
    [InlineData(true, 3)]
    public void A_volley_takes_the_archers_legs_until_it_ends_and_ends_with_its_archer(bool dies, int arrows)
    {
        archer.Fighter.Aim = new Vector2(0.6f, 0.8f);
        bow.Abilities[0].StartRun(bow.Data.RunSteps[0]);
        var loosed = Flying().Count + Loosed(40);
        Assert.DoesNotContain(archer.Fighter.Footings, foot => foot.Enabled);
        if (dies)
            archer.Lose(5);
        loosed += Loosed(60);
        Assert.Equal(arrows, loosed);
        Assert.All(archer.Fighter.Footings, foot => Assert.Equal(!dies, foot.Enabled));
        Assert.Equal(Holds.None, archer.Chest.Held);
        Assert.Equal(!dies, bow.Object.Find("String")!.Active);
    }

    /// <summary>He may stand at an edge.</summary>
    [Fact]
    public void A_volley_leaves_its_archer_standing_where_he_is()
    {
        archer.Fighter.Aim = Vector2.UnitX;
        var start = archer.Chest.Position;
        bow.Abilities[0].StartRun(bow.Data.RunSteps[0]);
        fight.World.Play(1.3f);
        Assert.InRange(Vector2.Distance(start, archer.Chest.Position), 0, 0.4f);
    }

    [Theory]
    [InlineData(1, -0.1f, 0, 0)]
    [InlineData(0, -1, 0, 6)]
    public void Only_a_shot_downwards_throws_the_archer_up(float x, float y, float away, float up)
    {
        archer.Fighter.Aim = new Vector2(x, y).Unit();
        var before = archer.Chest.Velocity;
        ((HeldBow)bow).Loose();
        var thrown = archer.Chest.Velocity - before;
        Assert.InRange(thrown.X, away - 1, away + 1);
        Assert.InRange(thrown.Y, up - 1, up + 4);
    }

    /// <summary>Arrows that leave within some steps.</summary>
    private int Loosed(int steps)
    {
        var count = 0;
        for (; steps > 0; steps--)
        {
            var flying = Flying();
            fight.World.Frame(0.02f);
            count += Flying().Except(flying).Count();
        }
        return count;
    }

    private HashSet<SceneObject> Flying() => [.. fight.World.FindAll<Arrow>().Select(arrow => arrow.Object)];
}
