using Brivo.Arena;
using Brivo.Fighters;
using Brivo.Match;

namespace Brivo.Rehearse;

/// <summary>A written match: who plays with what, and what happens when. Times are in seconds from the moment the match opens.</summary>
public sealed class Script
{
    private readonly List<(float Time, Action<Rehearsal> Act)> cues = [];

    /// <summary>None: the one that the mode says.</summary>
    public GamePlan? Game { get; set; }

    /// <summary>Which of the boss fights it is, from 0.</summary>
    public int Boss { get; set; }

    /// <summary>None: as many as there are players.</summary>
    public int? Mode { get; set; }

    /// <summary>None: the one that the game has chosen.</summary>
    public int? Arena { get; set; }

    /// <summary>A level from a file, in place of the arena.</summary>
    public Level? Level { get; set; }

    /// <summary>Of each slot: −1 absent, 0 a person, 1 to 3 a bot. None: the line-up with which the game starts.</summary>
    public int[]? Players { get; set; }

    public int[]? Teams { get; set; }

    /// <summary>Weapon numbers; 0 is drawn, −1 is none. Where the script names none, a game that it names hands out its own.</summary>
    public int[]? Weapons { get; set; }

    /// <summary>None: those that the game gives.</summary>
    public Clothes[]? Clothes { get; set; }

    /// <summary>The slots whose people play by themselves, as somebody does who has never played before.</summary>
    public int[] Newcomers { get; set; } = [];

    /// <summary>The person of the first slot only runs and strikes.</summary>
    public bool Rushes { get; set; }

    public ulong Seed { get; set; } = 1;

    /// <summary>Both players have devices of their own, between which this lies.</summary>
    public Connection? Connection { get; set; }

    /// <summary>Weapons and arenas are those of the duel on two devices, also on a single one.</summary>
    public bool Networked
    {
        get => field || Connection != null;
        set;
    }

    /// <summary>The only slot that plays on this device; none: all do.</summary>
    public int? Here { get; set; }

    /// <summary>When it stops; none plays until the match is decided.</summary>
    public float? End { get; set; }

    /// <summary>By time; what was written first is done first.</summary>
    public IReadOnlyList<(float Time, Action<Rehearsal> Act)> Cues => cues;

    /// <summary>The same on the device of one slot.</summary>
    public Script On(int slot)
    {
        var same = (Script)MemberwiseClone();
        same.Here = slot;
        return same;
    }

    public Script At(float time, Action<Rehearsal> act)
    {
        cues.Insert(cues.FindLastIndex(cue => cue.Time <= time) + 1, (time, act));
        return this;
    }
}
