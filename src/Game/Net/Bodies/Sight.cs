namespace Brivo.Net;

/// <summary>All that is known of one moment on the other device, as its messages arrive.</summary>
internal sealed class Sight
{
    private BodyState?[] bodies = [];
    private bool[] known = [];

    /// <summary>By the clock of that device.</summary>
    public double Time { get; private set; }

    public StickPush Stick { get; private set; }

    /// <summary>Forgets the moment for which it stood before.</summary>
    public void Begin(in BodyNews news)
    {
        (Time, Stick) = (news.Moment.Time, news.Stick);
        Array.Clear(known);
    }

    public void Add(in BodyNews news)
    {
        if (known.Length < news.End)
        {
            Array.Resize(ref known, news.End);
            Array.Resize(ref bodies, news.End);
        }
        known.AsSpan(news.First, news.End - news.First).Fill(true);
        bodies.AsSpan(news.First, news.End - news.First).Clear();
        for (var i = 0; i < news.Count; i++)
            bodies[news.Bodies[i].Number] = news.Bodies[i].State;
    }

    /// <summary>Whether what tells of this body has arrived.</summary>
    public bool Knows(int body) => body < known.Length && known[body];

    /// <summary>None: it is out of play.</summary>
    public BodyState? Body(int number) => bodies[number];
}
