using Brivo.Match;
using Brivo.Profile;
using Brivo.Services;

namespace Brivo.Net;

/// <summary>What both devices of a session agree on: who fights with what, where, and when the next round begins.</summary>
public sealed class Rounds : Component
{
    /// <summary>Matches on two devices before which no advert comes.</summary>
    private const int Spared = 3;

    /// <summary>Rounds from one advert to the next.</summary>
    private const int RoundsPerAdvert = 2;

    private readonly bool[] ready = new bool[2];
    private Action? start;

    /// <summary>What whoever plays here has chosen as a host; as a guest he only hears of his host's.</summary>
    private ArenaMessage hosted;

    /// <summary>What the other device has last heard; none after a new beginning.</summary>
    private ArenaMessage? toldArena;
    private FighterChoice? toldChoice;
    private long standing;
    private int roundsSinceAdvert;

    public static Rounds Instance => World.Current.Shared<Rounds>() ?? throw new InvalidOperationException("This world has no rounds.");

    /// <summary>What both have chosen.</summary>
    public NetworkChoices Choices { get; private set; } = null!;

    /// <summary>The round that is fought, or comes next; none before the first.</summary>
    public MatchRecord? Current { get; private set; }

    /// <summary>The round is decided, and another one is offered.</summary>
    public bool IsDecided { get; private set; }

    /// <summary>The arena and the fighters of the current round stand on the other device.</summary>
    public bool StandsThere => Current is { } round && standing == (long)round.Seed;

    /// <summary>Somebody is ready now, or no longer.</summary>
    public Signal Changed { get; } = new();

    /// <summary>What the other player has said last about pauses in this round.</summary>
    public PauseMessage LastPause { get; private set; }

    /// <summary>How often he has said something about them.</summary>
    public int PauseWords { get; private set; }

    /// <summary>He has just said so.</summary>
    public Signal PauseChanged { get; } = new();

    private static Session Session => Session.Instance;

    private int Here => Session.Here;

    /// <summary>Whether the player of a slot wants to fight.</summary>
    public bool IsReady(int slot) => ready[slot];

    /// <summary>Whoever plays here wants to fight.</summary>
    /// <param name="begin">Called when both do, and <see cref="Current"/> is what they have agreed on.</param>
    public void GetReady(Action begin)
    {
        // The other one may have left during an advert.
        if (!Session.IsConnected)
            return;
        start = begin;
        if (ready[Here])
            return;
        ready[Here] = true;
        Session.Office.Send(new ReadyMessage());
        Changed.Tell();
        TryBegin();
    }

    /// <summary>Goes on to another round, after an advert if one is due. All that the other player notices of it is that he waits.</summary>
    public void AfterAdvert(Action on)
    {
        var adverts = GameServices.Instance.Adverts;
        if (adverts.Available && ++roundsSinceAdvert == RoundsPerAdvert)
        {
            roundsSinceAdvert = 0;
            adverts.ShowUnasked(on);
        }
        else
            on();
    }

    /// <summary>The player is at home again. If he has fought, that is one match more.</summary>
    public void Close()
    {
        Session.Leave(IsDecided ? Parting.Declined : Parting.Left);
        if (Current == null)
            return;
        (Current, IsDecided) = (null, false);
        World.Preferences.Set(StoreKey.NetworkMatches, World.Preferences.GetInt(StoreKey.NetworkMatches) + 1);
        GameServices.Instance.Adverts.ShowUnasked(static () => { });
    }

    /// <summary>The round is decided; who has won it counts for the next.</summary>
    public void Decide(MatchResult result) => (Current, IsDecided) = (result.Record, true);

    protected override void OnCreate()
    {
        World.Share(this);
        Choices = new(0, GetReadyForFirst);
        Session.Joined.Add(Meet);
        Session.Office.Read<ChoiceMessage>(message => Choices[1 - Here] = message.Choice);
        Session.Office.Read<ArenaMessage>(message =>
        {
            if (Here != 0)
                Choices.Arena = message;
        });
        Session.Office.Read<ReadyMessage>(_ =>
        {
            ready[1 - Here] = true;
            Changed.Tell();
            TryBegin();
        });
        Session.Office.Read<StandsMessage>(message => standing = message.Seed);
        Session.Office.Read<PauseMessage>(message =>
        {
            (LastPause, PauseWords) = (message, PauseWords + 1);
            PauseChanged.Tell();
        });
        Session.Office.Read<RoundMessage>(message =>
        {
            if (Here != 0)
                Begin(message);
        });
    }

    /// <summary>Two who haven't met before begin with what each has chosen the last time.</summary>
    private void Meet()
    {
        var last = Choices[Choices.MayChange(0) ? 0 : 1];
        if (Choices.MayChooseArena)
            hosted = Choices.Arena;
        Choices = new(Here, GetReadyForFirst)
        {
            [Here] = last,
            Arena = hosted,
            ShowsHealth = Choices.ShowsHealth,
        };
        (Current, start, ready[0], ready[1], IsDecided, roundsSinceAdvert) = (null, null, false, false, false, 0);
        (toldChoice, toldArena) = (null, null);
        Choices.Changed.Add(Tell);
        Tell();
    }

    /// <summary>Whoever plays here wants to fight the first round. If he has played on two devices some times before, an advert comes first.</summary>
    private void GetReadyForFirst(Action begin)
    {
        if (World.Preferences.GetInt(StoreKey.NetworkMatches) >= Spared)
            GameServices.Instance.Adverts.ShowUnasked(() => GetReady(begin));
        else
            GetReady(begin);
    }

    /// <summary>Tells the other device what has been chosen on this one.</summary>
    private void Tell()
    {
        var (choice, arena) = (Choices[Here], Choices.Arena);
        if (choice != toldChoice)
            Session.Office.Send(new ChoiceMessage(choice));
        if (Here == 0 && arena != toldArena)
            Session.Office.Send(arena);
        (toldChoice, toldArena) = (choice, arena);
    }

    /// <summary>The host begins once both are ready.</summary>
    private void TryBegin()
    {
        if (Here != 0 || !ready[0] || !ready[1])
            return;
        var chance = World.Random;
        var arena = Choices.Arena;
        var drawn = Enumerable.Range(0, DuelArenas.All.Count).Where(place => (arena.Draw >> place & 1) != 0).DefaultIfEmpty(0).ToArray();
        var round = new RoundMessage(
            (long)chance.Seed(),
            arena.Arena < 0 ? chance.Pick(drawn) : arena.Arena,
            Choices[0].Drawn(chance),
            Choices[1].Drawn(chance)
        );
        Session.Office.Send(round);
        Begin(round);
    }

    private void Begin(RoundMessage round)
    {
        Current = (Current ?? new() { Game = GamePlan.The<NetworkDuel>(), Mode = Modes.Network }) with
        {
            LineUp = [Fighter(round.Host, 0), Fighter(round.Guest, 1), null, null],
            Rules = Choices.Rules with { ShowsHealth = Choices.ShowsHealth },
            Arena = DuelArenas.All[round.Arena],
            Seed = (ulong)round.Seed,
            Choices = Choices,
            Here = Here,
        };
        (ready[0], ready[1], IsDecided, PauseWords) = (false, false, false, 0);
        Changed.Tell();
        start?.Invoke();
        start = null;
    }

    private static Entrant Fighter(FighterChoice choice, int slot) =>
        new()
        {
            LeftHanded = LocalProfile.Instance.LeftHanded.Value,
            Team = slot,
            Outfit = choice.Outfit,
            Weapons = [choice.WeaponNumber],
        };
}
