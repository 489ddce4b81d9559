namespace Brivo.Net;

/// <summary>Shows what lives on the other device as soon as it can go on evenly. One time serves all of it, counted in real seconds by the clock there.</summary>
public sealed class Playback
{
    /// <summary>How many bodies a device can tell of.</summary>
    public const int MostBodies = 2000;

    /// <summary>Moments that are kept at most.</summary>
    private const int Most = 32;

    /// <summary>Moments that stay although they are over: what was lost of one is taken from those around it.</summary>
    private const int Past = 4;

    /// <summary>Seconds that it stays behind the newest moment, beside the jitter.</summary>
    private const double Behind = 0.01;

    /// <summary>Seconds by which it may miss that before it hurries or waits.</summary>
    private const double Slack = 0.005;

    /// <summary>Seconds for which all goes on as before when nothing new comes: so neither a lost message nor a short stall is seen.</summary>
    private const double Beyond = 0.08;

    /// <summary>What comes so much later or sooner than usual is no jitter: a clock has stood still.</summary>
    private const double Break = 0.25;

    /// <summary>Units beyond what its speed explains: whatever gets on by more was put elsewhere at once.</summary>
    private const float Leap = 1.5f;

    /// <summary>How fast the average of <see cref="usual"/> forgets.</summary>
    private const double Slow = 2.0 / 121;

    /// <summary>How fast that of <see cref="lead"/> does.</summary>
    private const double Quick = 2.0 / 61;

    private readonly Sight[] sights = [.. Enumerable.Range(0, Most).Select(static _ => new Sight())];
    private int count;

    /// <summary>The time on this device.</summary>
    private double here;

    /// <summary>The moment by which the pace was set.</summary>
    private double newest = double.NegativeInfinity;

    /// <summary>From one clock to the other, with the way.</summary>
    private double? usual;

    /// <summary>How much that varies.</summary>
    private double spread;

    private double? lead;
    private double pace = 1;

    /// <summary>Seconds by which the newest moment has been ahead of late.</summary>
    public double Lead => lead ?? 0;

    /// <summary>The moment that is seen here.</summary>
    public double Now { get; private set; } = double.NegativeInfinity;

    /// <summary>Until when it is known, and not only guessed, what is seen here.</summary>
    public double Sure => count == 0 ? Now : Math.Min(Now, sights[count - 1].Time);

    /// <summary>Something has come from there.</summary>
    public bool HasBegun => count > 0;

    public StickPush Stick
    {
        get
        {
            var at = 0;
            while (at < count - 1 && sights[at + 1].Time <= Now)
                at++;
            return sights[at].Stick;
        }
    }

    public void Take(in BodyNews news)
    {
        var (time, at) = (news.Moment.Time, count);
        while (at > 0 && sights[at - 1].Time > time)
            at--;
        if (at > 0 && sights[at - 1].Time == time)
            sights[at - 1].Add(news);
        else if (at > 0 || count == 0)
            Insert(at, news);
    }

    /// <summary>Somebody took it elsewhere, as a portal does: it didn't go there.</summary>
    public static bool IsLeap(in BodyState from, in BodyState to, float seconds) =>
        Vector2.Distance(from.Position, to.Position) > Leap + Math.Max(from.Velocity.Length(), to.Velocity.Length()) * seconds;

    /// <summary>Goes on to a moment by the clock of this device.</summary>
    public void Advance(double clock)
    {
        var seconds = double.IsFinite(Now) ? clock - here : 0;
        here = clock;
        if (count == 0)
            return;
        if (sights[count - 1].Time > newest)
            Follow();
        Now = Math.Min(Now + seconds * pace, sights[count - 1].Time + Beyond);
        while (count > Past && sights[Past].Time <= Now)
            DropFirst();
    }

    /// <summary>How a body goes at the moment that is seen here; none if it is out of play.</summary>
    /// <returns>Whether anything is known of it.</returns>
    public bool See(int body, out BodyState? state)
    {
        var (from, to) = Around(body);
        state = to?.Body(body);
        if (state is { } there && from != null)
        {
            var seconds = to!.Time - from.Time;
            state = Between(from.Body(body), there, (float)seconds, (float)Math.Max(0, (Now - from.Time) / seconds));
        }
        return to != null;
    }

    /// <summary>It was out of play before the moment that is seen here, and is so after it.</summary>
    public bool IsGone(int body)
    {
        var (from, to) = Around(body);
        return to != null && to.Body(body) == null && from?.Body(body) == null;
    }

    /// <summary>What is known of a body just before and after this moment; beyond the newest, the last two times that it was told of.</summary>
    private (Sight? From, Sight? To) Around(int body)
    {
        Sight? from = null,
            to = null;
        for (var i = 0; i < count && (from == null || to!.Time < Now); i++)
            if (sights[i].Knows(body))
                (from, to) = (to, sights[i]);
        return (from, to);
    }

    /// <param name="share">How far it is on the way; over 1, it goes on as it went there.</param>
    private static BodyState Between(BodyState? before, BodyState to, float seconds, float share)
    {
        // Nobody sees it on a way that it never went, nor beyond.
        if (before is { } left && left.On == to.On && IsLeap(left, to, seconds))
            return share < 1 ? left : to;
        // What has just been sent out flew to where it is first seen.
        var from =
            before is { } here && here.On == to.On ? here : to with { Position = to.Position - to.Velocity * Math.Min(seconds, 0.1f) };
        return to with
        {
            Position = Vector2.Lerp(from.Position, to.Position, share),
            Rotation = from.Rotation + MathF.IEEERemainder(to.Rotation - from.Rotation, 360) * share,
            Velocity = Vector2.Lerp(from.Velocity, to.Velocity, Math.Min(share, 1)),
            Spin = MathHelper.Lerp(from.Spin, to.Spin, Math.Min(share, 1)),
        };
    }

    /// <summary>Where there is no room, the oldest goes: whoever has been away for a while sees what is new.</summary>
    private void Insert(int at, in BodyNews news)
    {
        if (count == Most)
        {
            DropFirst();
            at--;
        }
        var fresh = sights[count];
        Array.Copy(sights, at, sights, at + 1, count - at);
        sights[at] = fresh;
        count++;
        fresh.Begin(news);
        fresh.Add(news);
    }

    private void DropFirst()
    {
        var first = sights[0];
        Array.Copy(sights, 1, sights, 0, --count);
        sights[count] = first;
    }

    /// <summary>Keeps as far behind the newest moment as the line needs. Of what has been held up and comes at once, only the last counts.</summary>
    private void Follow()
    {
        newest = sights[count - 1].Time;
        var way = here - newest;
        if (usual is { } mean && Math.Abs(way - mean) < Break)
        {
            usual = mean + Slow * (way - mean);
            spread = (1 - Slow) * (spread + Slow * (way - mean) * (way - mean));
        }
        else
            usual = way;
        var wait = Behind + Math.Sqrt(spread);
        Now = Math.Max(Now, newest - (lead == null ? wait : 2 * wait));
        lead = lead is { } late ? late + Quick * (newest - Now - late) : wait;
        pace = (lead - wait) switch
        {
            > Slack => 1.02,
            < -Slack => 0.96,
            _ => 1,
        };
    }
}
