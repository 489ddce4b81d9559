using System.Collections;
using Brivo.Arena;
using Brivo.Fighters;
using Brivo.Kit;
using Brivo.Profile;
using Brivo.Services;
using Brivo.Sound;
using Brivo.Weapons;

namespace Brivo.Match;

/// <summary>A way to play. Whatever derives from this is in the game, and in the menu if it has a door there.</summary>
/// <remarks>What most games do alike is done here; a game overrides what is its own.</remarks>
public abstract class GamePlan
{
    /// <summary>Every game, by the place of its door.</summary>
    public static IReadOnlyList<GamePlan> All { get; } =
        typeof(GamePlan)
            .Assembly.GetTypes()
            .Where(static type => type.IsSubclassOf(typeof(GamePlan)) && !type.IsAbstract)
            .Select(static type => (GamePlan)Activator.CreateInstance(type)!)
            .OrderBy(static game => game.Doors.Count > 0 ? game.Doors[0].Place : int.MaxValue)
            .ThenBy(static game => game.Number)
            .ToArray();

    /// <summary>By which scripts know it.</summary>
    public string Name => GetType().Name.ToLowerInvariant();

    /// <summary>Its ways in from the menu. Games that share a door are chosen behind it.</summary>
    public virtual IReadOnlyList<Door> Doors => [];

    /// <summary>Its place among the games behind the same door, from 0; stored with what the player owns.</summary>
    public virtual int Number => 0;

    /// <summary>What players read where it is chosen.</summary>
    public virtual string Title => Doors.Count > 0 ? Doors[0].Title : "";

    /// <summary>A line that says what it is about, where it is chosen.</summary>
    public virtual string About => "";

    /// <summary>Where the arenas are chosen by the players.</summary>
    public virtual bool PlayersChooseArena => true;

    /// <summary>The rules that the players have set hold in it; otherwise it has its own.</summary>
    public virtual bool TakesRules => true;

    /// <summary>What it gives to everybody, whatever he has chosen; random where it draws. None: players bring their own.</summary>
    public virtual WeaponKind? Gives => null;

    /// <summary>Over each fighter stand the rounds that he has won.</summary>
    public virtual bool ShowsWins => true;

    /// <summary>Where some fight together, all of a team look the same.</summary>
    public virtual bool TeamsLookAlike => false;

    /// <summary>What the pause calls it to give up and begin anew.</summary>
    public virtual string Restart => Texts.Restart;

    /// <summary>By its name, or a part of it: the first that has it.</summary>
    public static GamePlan? Find(string name) =>
        All.FirstOrDefault(game => game.Name == name) ?? All.FirstOrDefault(game => game.Name.Contains(name));

    public static T The<T>()
        where T : GamePlan => All.OfType<T>().Single();

    /// <summary>The game that a player has chosen: by its door, and by its number behind that.</summary>
    public static GamePlan Of(int mode, int number) =>
        All.Where(game => game.Doors.Any(door => door.Mode == mode)).OrderBy(game => game.Number == number ? 0 : 1).FirstOrDefault()
        ?? All[0];

    /// <summary>What its menu page shows in the middle; none: the arena, and where several games share a door, the game.</summary>
    public virtual SceneObject? Chooser() => null;

    /// <summary>Why this line-up can't play; none if it can.</summary>
    public virtual string? Objection(LocalProfile own) => own.Teams.Distinct().Count() > 1 ? null : Texts.OneTeamOnly;

    /// <summary>The match that comes of what the player has chosen.</summary>
    public virtual MatchRecord Prepare(LocalProfile own) =>
        new()
        {
            Game = this,
            Mode = own.Mode,
            LineUp = [.. Enumerable.Range(0, 4).Select(slot => own.IsPresent(slot) ? Chosen(own, slot) : null)],
            Rules = TakesRules ? own.Rules : new(),
            Arena = own.ArenaNumber < 0 ? null : Arenas.Find(own.ArenaNumber),
            RandomArenas = Match.RandomArenas.Of(own),
            RandomWeapons = own.RandomWeapons(),
            SameWeapon = own.SameWeapon,
        };

    /// <summary>Who watches over the match, decides it and settles it.</summary>
    public virtual Referee AppointReferee(MatchRecord match) => new() { Record = match };

    /// <summary>What leads the camera.</summary>
    public virtual Component Camera() => new MatchCamera();

    /// <summary>The track of <see cref="MatchMusic"/> that plays where the arena has none of its own.</summary>
    public virtual int Music(MatchRecord match) => match.LineUp.Count(static entrant => entrant != null) > 2 ? 1 : 0;

    /// <summary>Who steers a fighter for whom nobody does.</summary>
    /// <param name="level">From 0, and growing.</param>
    public virtual Driver Bot(int level) => new Bot { Level = level };

    /// <summary>Changes a fighter who has just got his weapons, before he is let go.</summary>
    public virtual void Arm(Fighter fighter) { }

    /// <summary>The words with which it begins.</summary>
    public virtual IEnumerator Announce(Banners banners, MatchRecord match)
    {
        yield return Wait.Seconds(0.1f);
        banners.Say(Texts.Ready, 96, Color.White, 0.15f, 190);
        var scored = ShowsWins && match.Wins.Any(static wins => wins > 0);
        if (!ShowsWins || match.WinStreak.Rounds == 0)
            banners.Say(About, 42, Color.White, 2, scored ? -195 : -250);
        if (scored)
            banners.Show(new Standings().Build(), 1.4f, -285);
        SoundEffects.Play(CommonSounds.Ready, 0.7f);
        yield return Wait.Seconds(0.7f);
        banners.Say(Texts.Go, 150, Hue.Amber.Light, 0.1f, 190);
        SoundEffects.Play(CommonSounds.Go, 0.7f);
    }

    /// <summary>Gives the player what a decided match has brought him; nothing else touches what he owns.</summary>
    /// <returns>What was paid indeed.</returns>
    public virtual MatchGains Settle(MatchResult result, LocalProfile own) => own.Earn(result.Gains);

    /// <summary>The ribbon over a decided match.</summary>
    public virtual SceneObject Verdict(MatchResult result) => Match.Verdict.Build(result);

    /// <summary>The ways on from a decided match, beside the one home.</summary>
    public virtual IEnumerable<SceneObject> WaysOn(MatchResult result, MatchButtons buttons) => Rematch.WithArenas(result.Record, buttons);

    /// <summary>The same match once more, with the rounds won so far.</summary>
    public virtual MatchRecord Again(MatchRecord last, LocalProfile own) => last;

    /// <summary>The player gives a match up that isn't decided.</summary>
    public virtual void GiveUp(MatchRecord match, LocalProfile own) { }

    /// <summary>The number of the weapon with which a slot will fight; 0 is drawn.</summary>
    public int WeaponOf(LocalProfile own, int slot) => (int?)Gives ?? own.WeaponOf(slot);

    private Entrant Chosen(LocalProfile own, int slot) =>
        new()
        {
            Kind = own.SlotKinds[slot],
            HasButtons = own.HasButtons(slot),
            LeftHanded = own.LeftHanded,
            Team = own.SlotTeams[slot],
            Outfit = own.OutfitOf(slot),
            Weapons = [WeaponOf(own, slot)],
        };
}

/// <summary>A way into games from the menu.</summary>
/// <param name="Place">Among the doors, from 0.</param>
/// <param name="Mode">What is stored when a player has gone through; see <see cref="Modes"/>.</param>
/// <param name="LineUp">Who plays behind it, as far as what was chosen before doesn't fit.</param>
public sealed record Door(
    int Place,
    int Mode,
    Hue Hue,
    Func<string> Name,
    string Icon,
    AnalyticsGameMode CountedAs,
    Action<LocalProfile> LineUp
)
{
    /// <summary>All there are, by their places.</summary>
    public static IEnumerable<Door> All =>
        GamePlan.All.SelectMany(static game => game.Doors).DistinctBy(static door => door.Place).OrderBy(static door => door.Place);

    public string Title => Name();

    /// <summary>The player's level from which it is open.</summary>
    public int Level { get; init; }

    /// <summary>The slot's bot stays; anybody else gives way.</summary>
    public static int BotOr(LocalProfile own, int slot, int other) => own.SlotKinds[slot] is > 0 and var bot ? bot : other;

    /// <summary>Who plays against the first: a person where several have played before, and a bot for whoever is alone.</summary>
    public static int Rival(LocalProfile own) => own.SlotKinds.Count(static kind => kind == 0) > 1 ? 0 : BotOr(own, 1, 1);
}
