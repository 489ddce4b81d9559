using Brivo.Match;
using Brivo.Net;

namespace Brivo.Rehearse;

/// <summary>One duel on two devices, both played here. The first is the host.</summary>
public sealed class DevicePair : IDisposable
{
    /// <summary>Seconds from one stutter to the next.</summary>
    private const double Smooth = 15;

    private const double Frame = 0.02;

    private readonly Line[] lines;
    private readonly Connection connection;
    private double missed;

    /// <param name="script">What is played on the device of a slot.</param>
    public DevicePair(Func<int, Script> script, Connection connection)
    {
        this.connection = connection;
        lines = [new(connection, 1), new(connection, 2)];
        for (var slot = 0; slot < 2; slot++)
        {
            var own = slot;
            Offices[slot] = new((message, arrives) => lines[own].Send(Clock(own), message, arrives));
            Plays[slot] = new Rehearsal(script(slot));
            Links[slot] = new DuelLink { Here = slot, Office = Offices[slot] };
            using var visit = Plays[slot].World.Enter();
            Plays[slot].World.Spawn(new SceneObject("Link") { Links[slot], new Remains() });
        }
        // Or the bots of both would do the same things at the same moments.
        Plays[1].World.Random.Restart(Plays[1].World.Random.Seed());
    }

    /// <summary>Plays a script that was written for one device: each does what its own player does.</summary>
    public DevicePair(Script script, Connection? connection = null)
        : this(script.On, connection ?? script.Connection ?? new()) { }

    public Rehearsal[] Plays { get; } = new Rehearsal[2];

    public PostOffice[] Offices { get; } = new PostOffice[2];

    public DuelLink[] Links { get; } = new DuelLink[2];

    public double Time { get; private set; }

    public bool Over => Array.TrueForAll(Plays, static play => play.Over);

    /// <summary>What both have sent.</summary>
    public (int Messages, int Bytes) Sent => (lines.Sum(static line => line.Sent.Messages), lines.Sum(static line => line.Sent.Bytes));

    /// <summary>The devices don't agree on who has won, or on what health is left.</summary>
    public bool EndsOtherwise =>
        Plays[0].Match.WinningTeam != Plays[1].Match.WinningTeam
        || Enumerable.Range(0, 2).Any(slot => Plays[0].Fighter(slot)?.Health.Amount != Plays[1].Fighter(slot)?.Health.Amount);

    /// <summary>Each piece of the arena, as it is on both devices.</summary>
    public IEnumerable<(Collider One, Collider Other)> Pieces => PiecesOf(Plays[0]).Zip(PiecesOf(Plays[1]));

    /// <summary>The second device makes its steps between those of the first.</summary>
    public double Clock(int slot) => Time + 0.01 * slot;

    /// <summary>The second device stands still.</summary>
    public bool Rests => Time < connection.Late || Stutters;

    private bool Stutters => Time > Smooth && Time % Smooth < connection.Stutter;

    public void Step()
    {
        for (var slot = 0; slot < 2; slot++)
        {
            if (slot == 1 && Rests)
            {
                missed += Stutters ? Frame : 0;
                continue;
            }
            using (Plays[slot].World.Enter())
                lines[1 - slot].Deliver(Clock(slot), Offices[slot]);
            Plays[slot].Step();
            Offices[slot].Repeat();
            // As the game does it.
            for (missed = Math.Min(missed, Plays[slot].World.Time.MaxFrame - Frame); slot == 1 && missed > Frame / 2; missed -= Frame)
                Plays[slot].Step();
        }
        Time += Frame;
    }

    public void Dispose()
    {
        foreach (var play in Plays)
            play.Dispose();
    }

    private static IEnumerable<Collider> PiecesOf(Rehearsal play) =>
        play.World.Find<MatchOpening>(withInactive: true)!.Ground!.GetAllBelow<Collider>(withInactive: true);
}
