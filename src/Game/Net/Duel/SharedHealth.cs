using Brivo.Fighters;

namespace Brivo.Net;

/// <summary>Keeps the health of both fighters the same on both devices. Only the host's word counts; but one's own blows lower the other's bar at once.</summary>
internal sealed class SharedHealth
{
    /// <summary>What is left until the host's word comes: nobody dies before it.</summary>
    private const float Least = 0.01f;

    private const double SecondsUntilBlowIsGivenUp = 1;

    private readonly Fighter[] fighters;
    private readonly int here;
    private readonly float[] told;

    /// <summary>What blows of the fighter who lives here should cost the other one, and the host hasn't counted yet.</summary>
    private readonly List<(double Time, float Cost)> expected = [];

    public SharedHealth(Fighter[] fighters, int here)
    {
        (this.fighters, this.here) = (fighters, here);
        told = [.. fighters.Select(static fighter => fighter.Health.Amount)];
        if (here != 0)
            Brawl.Here.Struck.Add(Expect);
    }

    private Health Other => fighters[1 - here].Health;

    /// <summary>On the host's device: tells what has changed.</summary>
    /// <param name="counted">Until when, by the clock of the other device, its blows have been counted.</param>
    public void Tell(PostOffice office, Moment now, double counted)
    {
        for (var slot = 0; slot < 2; slot++)
        {
            var health = fighters[slot].Health;
            if (health.Amount == told[slot])
                continue;
            told[slot] = health.Amount;
            office.Send(new HealthMessage(now, (byte)slot, health.Amount, health.Killer != null, Math.Max(0, counted)));
        }
    }

    /// <summary>Takes the host's word.</summary>
    public void Take(HealthMessage message)
    {
        told[message.Slot] = message.Left;
        expected.RemoveAll(blow => blow.Time <= message.Counted);
        if (message.Slot == here || message.Left <= 0)
            fighters[message.Slot].Health.LeaveWith(message.Left, message.Killed ? fighters[1 - message.Slot] : null);
        else
            Show();
    }

    /// <summary>Gives up what the host doesn't count.</summary>
    public void Correct(double now)
    {
        if (expected.Count == 0 || expected[0].Time > now - SecondsUntilBlowIsGivenUp)
            return;
        expected.RemoveAt(0);
        Show();
    }

    /// <summary>The fight is over: no further word comes.</summary>
    public void Settle()
    {
        expected.Clear();
        Show();
    }

    private void Expect(Blow blow)
    {
        if (blow.By != fighters[here] || blow.Victim != Other || Other.IsDead || Brawl.Here.IsCalm)
            return;
        expected.Add((Other.World.Time.Real, blow.Damage * Other.DamageTaken));
        Show();
    }

    private void Show()
    {
        if (Other.IsDead)
            return;
        var left = told[1 - here];
        foreach (var (_, cost) in expected)
            left -= cost;
        Other.LeaveWith(Math.Max(left, Math.Min(Least, told[1 - here])), null);
    }
}
