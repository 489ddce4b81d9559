using Brivo.Net;

namespace Brivo.Tests.Game.Net;

public class PlaybackTests
{
    private const double Step = 0.02;

    private readonly Playback playback = new();
    private double clock = 100;

    /// <summary>Over a line that loses messages, and holds all of them up now and then.</summary>
    /// <param name="delay">Steps that a message takes at least; one more or less often.</param>
    [Theory]
    [InlineData(0, 0, 4)]
    [InlineData(3, 0.05, 0)]
    [InlineData(3, 0.01, 3)]
    public void What_flies_evenly_there_does_so_here_and_is_no_later_than_the_line_makes_it(int delay, double loss, int stall)
    {
        var (dice, way) = (new System.Random(1), new Queue<(int At, BodyNews News)>());
        var (place, late, busy) = (0f, 0.0, 0);
        for (var step = 0; step < 2000; step++)
        {
            busy = step % 200 == 199 ? step + stall : busy;
            if (dice.NextDouble() >= loss)
                way.Enqueue((Math.Max(busy, step + delay + dice.Next(2)), Flying(step)));
            while (way.TryPeek(out var next) && next.At <= step)
                playback.Take(way.Dequeue().News);
            var now = See() ?? 0;
            if (step > 300)
            {
                Assert.InRange(now - place, 0.9f, 1.1f);
                late += (step - now) / 1699;
            }
            place = now;
        }
        Assert.InRange(late, delay, delay + 1);
    }

    /// <summary>Nothing came for a while, on whichever side the reason lay; or all that was held up comes at once.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void After_a_gap_it_is_no_later_than_before(bool heldUp)
    {
        var late = new float[2];
        for (var step = 0; step < 500; step++)
        {
            for (var missed = 250; heldUp && step == 400 && missed < 400; missed++)
                playback.Take(Flying(missed));
            if (step is < 250 or >= 400)
                playback.Take(Flying(step));
            late[step < 250 ? 0 : 1] = step - See()!.Value;
        }
        Assert.Equal(late[0], late[1], 0.5f);
    }

    /// <summary>The bodies of one moment come in several messages.</summary>
    [Fact]
    public void Where_a_part_of_a_moment_is_lost_the_rest_goes_on_and_what_is_out_of_play_leaves()
    {
        for (var step = 0; step < 10; step++)
        {
            playback.Take(Flying(step));
            if (step != 5)
                playback.Take(Flying(step) with { First = 1, End = 3, Count = 0 });
            var place = See();
            if (step > 2)
                Assert.InRange(place!.Value - step, -0.1f, 0.6f);
            Assert.Equal((true, null), (playback.See(2, out var gone), gone));
        }
        playback.Take(Flying(10) with { Count = 0 });
        See();
        playback.Take(Flying(11) with { Count = 0 });
        See();
        Assert.True(playback.IsGone(0));
        Assert.False(playback.See(3, out _));
    }

    /// <summary>A portal takes it away, and then nothing comes for a moment.</summary>
    [Fact]
    public void What_is_put_elsewhere_is_seen_neither_on_the_way_nor_beyond()
    {
        for (var step = 0; step < 14; step++)
        {
            if (step <= 10)
                playback.Take(Flying(step, place: step < 10 ? step : 30));
            Assert.True(See() is < 11 or 30);
        }
        Assert.Equal(30, See());
    }

    /// <summary>A step in which it flies one unit.</summary>
    private static BodyNews Flying(int step) => Flying(step, place: step);

    private static BodyNews Flying(int step, float place)
    {
        var news = new BodyNews
        {
            Moment = new(1, step * Step),
            End = 1,
            Count = 1,
        };
        news.Bodies[0] = new()
        {
            Snapshot = new() { Position = new(place, 0), Velocity = new(50, 0) },
        };
        return news;
    }

    private float? See()
    {
        playback.Advance(clock += Step);
        return playback.See(0, out var state) ? state?.Position.X : null;
    }
}
