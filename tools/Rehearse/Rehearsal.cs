using Brivo.Arena;
using Brivo.Fighters;
using Brivo.Match;
using Brivo.Profile;

namespace Brivo.Rehearse;

/// <summary>Plays a script in the game's own match scene, at full speed and without a window.</summary>
public sealed class Rehearsal : IDisposable
{
    private const float MostSeconds = 180,
        SecondsAfterEnd = 2;

    private readonly Script script;
    private readonly double start;
    private int next;

    /// <param name="prepare">Changes the rules before the match begins.</param>
    public Rehearsal(Script script, Action<MatchChoices>? prepare = null)
    {
        this.script = script;
        World = BrivoGame.Create(script.Seed);
        using var visit = World.Enter();
        MatchScene.Open(Record(script.Game is { Doors: [var door, ..] } ? door.Choices() : LocalProfile.Instance.Choices, prepare));
        World.Frame(0);
        start = World.Time.Now;
    }

    public World World { get; }

    /// <summary>Seconds since the match opened.</summary>
    public float Time => (float)(World.Time.Now - start);

    /// <summary>When the round was decided, if it was.</summary>
    public float? Decided { get; private set; }

    /// <summary>The script has come to its end.</summary>
    public bool Over => Time >= (script.End ?? Math.Min(MostSeconds, (Decided ?? MostSeconds) + SecondsAfterEnd)) - 1e-4f;

    public Referee Match => World.Find<Referee>()!;

    /// <summary>"ready" until the fighters are let go, then "fight", then "over".</summary>
    public string Phase =>
        Match.IsOver ? "over"
        : World.Find<MatchOpening>() is { Enabled: true } ? "ready"
        : "fight";

    /// <summary>The fighter of a slot; none where nobody plays.</summary>
    public Fighter? Fighter(int slot) => World.Find<MatchOpening>()?.Players[slot].OrNone()?.Get<Fighter>();

    /// <summary>One step of play.</summary>
    public void Step()
    {
        using var visit = World.Enter();
        for (; next < script.Cues.Count && script.Cues[next].Time <= Time + 1e-4f; next++)
            script.Cues[next].Act(this);
        World.Frame(0.02f);
        if (Match.IsOver)
            Decided ??= Time;
    }

    /// <summary>Plays some seconds, and looks at every step.</summary>
    public void Play(float seconds, Action? look = null)
    {
        for (var end = Time + seconds; Time < end - 1e-4f; )
        {
            Step();
            look?.Invoke();
        }
    }

    /// <summary>Plays until the match is decided, but no longer than some seconds.</summary>
    /// <param name="act">What whoever is at the sticks does before each step.</param>
    /// <param name="look">What is noted after it.</param>
    public void PlayOut(float longest, Action? act = null, Action? look = null)
    {
        while (Decided == null && Time < longest)
        {
            act?.Invoke();
            Step();
            look?.Invoke();
        }
    }

    /// <summary>Pushes a person's stick and keeps it there; zero lets go.</summary>
    public void Push(int slot, Vector2 direction)
    {
        if (PlaysHere(slot))
            World.Input.Pads[slot].Set(direction, Vector2.Zero, default);
    }

    /// <summary>Holds or lets go a button of the two-hand layout.</summary>
    public void Press(int slot, FighterButton button, bool down)
    {
        using var visit = World.Enter();
        if (PlaysHere(slot))
            Fighter(slot)!.Press(button, down);
    }

    /// <summary>Sets a fighter's health; at 0 it dies as by a deadly hit. Of two devices only the host's can.</summary>
    public void SetHealth(int slot, float health)
    {
        if (!PlaysHere(0))
            return;
        using var visit = World.Enter();
        var fighter = Fighter(slot)!.Health;
        if (health > 0)
            fighter.Amount = health;
        fighter.Lose(health > 0 ? 0 : null);
    }

    public void Dispose() => World.Dispose();

    private bool PlaysHere(int slot) => script.Here is not { } own || own == slot;

    private MatchRecord Record(MatchChoices choices, Action<MatchChoices>? prepare)
    {
        choices.Mode = script.Mode ?? Math.Min(script.Players?.Count(kind => kind >= 0) ?? Modes.TwoPlayers, Modes.MorePlayers);
        choices.ArenaNumber = script.Arena ?? choices.ArenaNumber;
        choices.Stage = script.Boss;
        if (script.Game is { Doors: [var door, ..] } game)
        {
            door.LineUp(choices);
            (choices.Mode, choices.GameNumber) = (door.Mode, game.Number);
        }
        choices.SlotKinds = script.Players ?? choices.SlotKinds;
        choices.SlotTeams = script.Teams ?? choices.SlotTeams;
        for (var slot = 0; slot < 4; slot++)
            choices.Players[slot].Weapon = script.Weapons?[slot] ?? (script.Game == null ? -1 : 0);
        prepare?.Invoke(choices);
        var match = (script.Game ?? GamePlan.Of(choices)).Prepare(choices) with { Seed = script.Seed };
        // What the game leaves to chance, the script may say.
        return match with
        {
            Here = script.Here,
            Rules = match.Rules with { HasOtherTricks = script.Networked },
            Arena = script.Level ?? match.Arena ?? Arenas.Find(script.Arena ?? -1),
            LineUp =
            [
                .. match
                    .LineUp.Select(
                        (entrant, slot) =>
                            entrant is { Weapons: [0] } && script.Weapons is { } given ? entrant with { Weapons = [given[slot]] } : entrant
                    )
                    .Select(Dressed),
            ],
        };
    }

    private Entrant? Dressed(Entrant? entrant, int slot) =>
        entrant != null && script.Clothes is { } clothes
            ? entrant with
            {
                Outfit = entrant.Outfit with { Clothes = clothes[slot] },
            }
            : entrant;
}
