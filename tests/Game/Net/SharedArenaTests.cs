using Brivo.Arena;
using Brivo.Fighters;
using Brivo.Rehearse;

namespace Brivo.Tests.Game.Net;

public class SharedArenaTests
{
    [Fact]
    public void A_device_that_begins_late_gets_into_the_step_of_the_host()
    {
        using var pair = Pair(new Station(), Connection.Away(0.05f, 0.05f) with { Late = 0.5f });
        while (pair.Time < 12)
            pair.Step();
        var trains = pair.Plays.Select(static play => play.World.Find<Train>()!.Object.Position.X).ToArray();
        Assert.InRange(trains[0], -100, 100);
        Assert.Equal(trains[0], trains[1], 0.5f);
    }

    [Fact]
    public void After_a_pause_both_arenas_are_in_the_same_step_as_before()
    {
        using var pair = Pair(new DriftingIslands(), Connection.Away(0.05f, 0.05f));
        Wait(5);
        var before = StepsAhead();
        Array.ForEach(pair.Plays, play => play.World.Time.Hold(this));
        Wait(3);
        Array.ForEach(pair.Plays, play => play.World.Time.LetGo(this));
        Wait(0.8f);
        Assert.Equal(before, StepsAhead(), 1.1);

        double StepsAhead() => (pair.Plays[0].World.Time.Now - pair.Plays[1].World.Time.Now) / WorldTime.UsualStep;

        void Wait(float seconds)
        {
            for (var end = pair.Time + seconds; pair.Time < end; )
                pair.Step();
        }
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void Whoever_leaves_the_world_on_his_own_screen_has_fallen_on_both(int slot)
    {
        using var pair = Pair(new DriftingIslands(), Connection.Away(0.05f, 0.05f));
        while (!pair.Over)
        {
            pair.Step();
            if (pair.Time is > 3 and < 4)
                pair.Plays[slot].Fighter(slot)!.Health.Throw(new(0, 80));
        }
        Assert.All(pair.Plays, play => Assert.Equal(1 - slot, play.Match.WinningTeam));
        Assert.All(pair.Plays, play => Assert.True(play.Fighter(slot)!.Health.IsDead));
    }

    /// <summary>The host's block breaks; the other's only looks worn, until it hears of that.</summary>
    [Fact]
    public void What_breaks_on_the_host_breaks_on_both()
    {
        using var pair = Pair(new Volcano(), Connection.Away(0.05f, 0.05f));
        while (pair.Time < 3)
            pair.Step();
        var blocks = pair.Plays.Select(static play => play.World.FindAll<BreakableBlock>()[1]).ToArray();
        Break(1);
        Assert.All(blocks, static block => Assert.True(block.Object.Active));
        Break(0);
        Assert.All(blocks, static block => Assert.False(block.Object.Active));

        void Break(int slot)
        {
            using (pair.Plays[slot].World.Enter())
                blocks[slot].Do();
            for (var i = 0; i < 20; i++)
                pair.Step();
        }
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void Whoever_wins_in_the_air_has_one_podium_on_both_screens(int slot)
    {
        using var pair = Pair(new DriftingIslands(), Connection.Away(0.05f, 0.05f));
        while (pair.Time < 3)
            pair.Step();
        pair.Plays[slot].Fighter(slot)!.Health.Throw(new(0, 25));
        while (pair.Time < 4.5)
            pair.Step();
        using (pair.Plays[1 - slot].World.Enter())
            pair.Plays[1 - slot].Fighter(1 - slot)!.Health.FallOut();
        while (!pair.Over)
            pair.Step();
        var places = pair.Plays.Select(static play => play.World.Find("Podium")!.Position).ToArray();
        Assert.InRange(Vector2.Distance(places[0], places[1]), 0, 0.01f);
        Assert.All(pair.Plays, play => Assert.InRange(play.Fighter(slot)!.AtFeet.Y - places[0].Y, 0.5f, 1.5f));
    }

    /// <summary>What that costs him only his own device decides.</summary>
    [Fact]
    public void Whom_a_danger_hurts_lights_up_on_the_other_screen_too()
    {
        using var pair = Pair(new Station(), Connection.Away(0.05f, 0.05f));
        while (pair.Time < 3)
            pair.Step();
        var seen = pair.Plays[1].Fighter(0)!;
        var rim = seen.Object.GetAllBelow<FighterRim>()[0].Object.Need<Sprite>();
        using (pair.Plays[1].World.Enter())
            seen.Health.Hurt(0.2f, null, pair.Plays[1].World.Find<Train>()!.Object);
        pair.Step();
        Assert.NotEqual(seen.MarkColour, rim.Tint);
        Assert.Equal(1, seen.Health.Amount);
    }

    /// <summary>It is coloured while somebody makes it strike. The other device feels that sooner or later than the host, or alone.</summary>
    [Fact]
    public void No_flipper_keeps_its_warning_colour()
    {
        using var pair = Pair(new Pinball(), Connection.Away(0.05f, 0.05f));
        while (pair.Time < 2)
            pair.Step();
        var flippers = pair.Plays.SelectMany(static play => play.World.FindAll<Flipper>()).ToArray();
        var warned = new int[4];
        while (pair.Time < 15)
        {
            for (var slot = 0; slot < 2; slot++)
                pair.Plays[slot].Push(slot, new(MathF.Sin(3 * (float)pair.Time + slot + 0.5f), 0));
            pair.Step();
            for (var i = 0; i < warned.Length; i++)
                Assert.InRange(warned[i] = flippers[i].Face.Tint == Color.White ? 0 : warned[i] + 1, 0, 100);
        }
    }

    private static DevicePair Pair(ArenaPlan arena, Connection line) =>
        new(
            slot => new Script
            {
                Players = [0, 0, -1, -1],
                Weapons = [1, 1, -1, -1],
                Arena = arena.Number,
                Networked = true,
                Here = slot,
            },
            line
        );
}
