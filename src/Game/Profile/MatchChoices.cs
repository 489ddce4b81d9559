using Brivo.Arena;
using Brivo.Fighters;
using Brivo.Weapons;

namespace Brivo.Profile;

/// <summary>What is chosen for a match: who plays with what, where, and by which rules. The pages that set a match up are handed one; they show it, change it and hear of every change, whoever makes it.</summary>
/// <remarks>Here everything may be chosen, costs nothing, and is forgotten with the game. Whoever brings choices of his own derives from this and says what is different.</remarks>
public class MatchChoices
{
    /// <summary>The number of an arena that is drawn anew for each match.</summary>
    public const int RandomArena = -1;

    private readonly HashSet<int> outOfDraw = [];

    /// <summary>By the mode of its door, the game that was chosen there last.</summary>
    private readonly Dictionary<int, int> gameNumbers = [];

    public MatchChoices() => Players = [.. Enumerable.Range(0, 4).Select(slot => new PlayerChoices(Changed) { Team = slot })];

    /// <summary>Something else is chosen now.</summary>
    public Signal Changed { get; } = new();

    /// <summary>By slot.</summary>
    public IReadOnlyList<PlayerChoices> Players { get; }

    /// <summary>The door by which the players came in; see <see cref="Modes"/>.</summary>
    public int Mode
    {
        get;
        set => Put(ref field, value);
    }

    /// <summary>The game's place among those behind the same door.</summary>
    public int GameNumber
    {
        get => gameNumbers.GetValueOrDefault(Mode);
        set
        {
            if (GameNumber == value)
                return;
            gameNumbers[Mode] = value;
            Changed.Tell();
        }
    }

    /// <summary>Which of the game's own fights it is, where it has several; none: the one that comes next.</summary>
    public int? Stage
    {
        get;
        set => Put(ref field, value);
    }

    public FightRules Rules
    {
        get;
        set => Put(ref field, value);
    } = new();

    /// <summary><see cref="RandomArena"/>, then those built in, then the player's own: those are remembered by name, as their numbers shift.</summary>
    public int ArenaNumber
    {
        get => OwnArena == "" ? field : Arenas.FindOwn(OwnArena)?.Number ?? Arenas.Safe;
        set
        {
            var name = value < Arenas.FirstOwn ? "" : Arenas.Find(value)?.Name ?? "";
            if ((field, OwnArena) == (value, name))
                return;
            (field, OwnArena) = (value, name);
            Changed.Tell();
        }
    } = Arenas.Safe;

    /// <summary>The name of the chosen arena, if the player has built it.</summary>
    internal string OwnArena { get; set; } = "";

    /// <summary>Who plays in the fourth slot whenever there are more than two; see <see cref="PlayerChoices.Kind"/>.</summary>
    public int FourthKind { get; set; } = -1;

    /// <summary>The kind of each player; see <see cref="PlayerChoices.Kind"/>.</summary>
    public IReadOnlyList<int> SlotKinds
    {
        get => [.. Players.Select(static player => player.Kind)];
        set => ForEach(value, static (player, kind) => player.Kind = kind);
    }

    /// <summary>The team of each player, whether he is there or not.</summary>
    public IReadOnlyList<int> SlotTeams
    {
        get => [.. Players.Select(static player => player.Team)];
        set => ForEach(value, static (player, team) => player.Team = team);
    }

    /// <summary>The teams that players have chosen. Most doors say themselves who fights whom, and meanwhile these wait.</summary>
    public IReadOnlyList<int> ChosenTeams { get; set; } = [0, 1, 2, 3];

    /// <summary>The teams of all who play.</summary>
    public IEnumerable<int> Teams => Players.Where(static player => player.IsPresent).Select(static player => player.Team);

    /// <summary>How many people play on this device.</summary>
    public int People => Enumerable.Range(0, 4).Count(IsHere);

    /// <summary>What the player has of all this, and buys where it is chosen; none: everything is free.</summary>
    public virtual Unlockables? Unlocks => null;

    /// <summary>The rules that may be changed.</summary>
    public virtual IEnumerable<MatchRule> OpenRules => MatchRule.All;

    /// <summary>The weapons that may be chosen.</summary>
    public virtual IEnumerable<Weapon> Weapons => Weapon.All;

    /// <summary>The looks that may be chosen.</summary>
    public virtual IEnumerable<Look> Looks => Look.All;

    /// <summary>The colours that may be chosen, by their places in <see cref="ColourCode.All"/>.</summary>
    public virtual IEnumerable<int> Colours => Enumerable.Range(0, ColourCode.All.Length);

    /// <summary>Fighters have clothes to choose from; see <see cref="Wardrobe"/>.</summary>
    public virtual bool HasClothes => false;

    /// <summary>Each limb may have a colour of its own, and the fighter a rim; otherwise one colour goes over the whole body.</summary>
    public virtual bool PaintsLimbs => true;

    /// <summary>The arenas that may be chosen or drawn.</summary>
    public virtual IEnumerable<ArenaPlan> AllArenas => Arenas.All;

    /// <summary>The arena and its draw are chosen here, and not by somebody else.</summary>
    public virtual bool MayChooseArena => true;

    /// <summary>How many places there are to set up: two, or two pairs. The door says it.</summary>
    public int Places { get; set; } = 2;

    /// <summary>The rules that hold before anybody changes them.</summary>
    public virtual FightRules UsualRules => new();

    /// <summary>The players choose who fights together.</summary>
    public virtual bool HasTeams => Places > 2;

    /// <summary>A single person chooses here on which side the stick is. Where there are two pairs, their button needs the room.</summary>
    public bool HasStickSide => People == 1 && Places == 2;

    /// <summary>A single person may steer with a stick and buttons; for two there is no room.</summary>
    public virtual bool OffersButtons => People == 1;

    /// <summary>The weapons that a random choice may draw, by number.</summary>
    public virtual IReadOnlyList<int> RandomWeapons() => [.. Weapons.Select(static weapon => weapon.Number)];

    /// <summary>Whether a player's weapon, look and colours are chosen on this device.</summary>
    public virtual bool MayChange(int slot) => true;

    /// <summary>Who may play in a slot; see <see cref="PlayerChoices.Kind"/>. Only the first two can be people.</summary>
    public virtual IReadOnlyList<int> KindsFor(int slot) => slot < 2 ? [-1, 0, 1, 2, 3] : [-1, 1, 2, 3];

    /// <summary>Whether a random choice may draw an arena.</summary>
    public virtual bool IsInDraw(int arena) => !outOfDraw.Contains(arena);

    /// <summary>An arena can go into the draw, or out of it: the last one stays there.</summary>
    public virtual bool MaySwitchDraw(int arena) =>
        !IsInDraw(arena) || AllArenas.Any(other => other.Number != arena && IsInDraw(other.Number));

    /// <summary>Lets a random choice draw an arena, or not.</summary>
    public void PutInDraw(int arena, bool isIn)
    {
        if (IsInDraw(arena) == isIn)
            return;
        StoreDraw(arena, isIn);
        Changed.Tell();
    }

    /// <summary>Makes what is chosen outlive the program, where it does.</summary>
    public virtual void Save() { }

    /// <summary>Somebody wants to fight with what is chosen now.</summary>
    /// <param name="start">Opens the match, at once or when everybody else is ready, too.</param>
    public virtual void GetReady(Action start) => start();

    /// <summary>A person plays in that slot, on this device.</summary>
    public bool IsHere(int slot) => Players[slot].Kind == 0 && MayChange(slot);

    public bool IsPresent(int slot) => Players[slot].IsPresent;

    /// <summary>That place is empty until somebody joins the three others.</summary>
    public bool IsVacant(int slot) => slot == 3 && !IsPresent(slot);

    /// <summary>Chooses who plays in a slot.</summary>
    /// <param name="kind">See <see cref="PlayerChoices.Kind"/>.</param>
    public void Seat(int slot, int kind)
    {
        if (slot == 3)
            FourthKind = kind;
        Players[slot].Kind = kind;
    }

    /// <summary>Chooses the team of a slot.</summary>
    public void Join(int slot, int team)
    {
        Players[slot].Team = team;
        ChosenTeams = SlotTeams;
    }

    /// <summary>A game behind the door can be played: it is free, or the player's.</summary>
    /// <param name="number">Its place there.</param>
    public bool HasGame(int number) => Unlocks?.Has(Mode, number) != false;

    protected virtual void StoreDraw(int arena, bool isIn)
    {
        if (isIn)
            outOfDraw.Remove(arena);
        else if (MaySwitchDraw(arena))
            outOfDraw.Add(arena);
    }

    private void Put<T>(ref T place, T value)
    {
        if (EqualityComparer<T>.Default.Equals(place, value))
            return;
        place = value;
        Changed.Tell();
    }

    /// <summary>Gives the first players a value each; the others keep theirs.</summary>
    private void ForEach(IReadOnlyList<int> values, Action<PlayerChoices, int> set)
    {
        for (var slot = 0; slot < values.Count; slot++)
            set(Players[slot], values[slot]);
    }
}
