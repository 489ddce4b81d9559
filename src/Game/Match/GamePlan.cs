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
        Order(
            typeof(GamePlan)
                .Assembly.GetTypes()
                .Where(static type => type.IsSubclassOf(typeof(GamePlan)) && !type.IsAbstract)
                .Select(static type => (GamePlan)Activator.CreateInstance(type)!)
        );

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

    /// <summary>What players read of the stick where it only steers: nobody strikes, jumps or raises a shield there, nor has buttons for that. None: they fight as anywhere.</summary>
    public virtual string? HowToSteer => null;

    public virtual bool PlayersChooseArena => true;

    /// <summary>The rules that players may set for it; the others are its own.</summary>
    public virtual IEnumerable<MatchRule> OpenRules => MatchRule.All;

    /// <summary>What it gives to everybody, whatever he has chosen; random where it draws. None: players bring their own.</summary>
    public virtual WeaponKind? Gives => null;

    /// <summary>Over each fighter stand the rounds that he has won.</summary>
    public virtual bool ShowsWins => true;

    /// <summary>They stand at the sides of the picture instead: the game has other points to count.</summary>
    public virtual bool WinsStandAside => false;

    /// <summary>Where some fight together, all of a team look the same.</summary>
    public virtual bool TeamsLookAlike => false;

    /// <summary>What the pause calls it to give up and begin anew; empty where one can't.</summary>
    public virtual string Restart => Texts.Restart;

    /// <summary>It teaches how to steer. Anywhere else, whoever plays alone may choose in a pause whether he wants buttons beside his stick.</summary>
    public virtual bool TeachesControls => false;

    /// <summary>Seconds from the beginning until the fighters hear their players.</summary>
    public virtual float SecondsToGo => 0.8f;

    /// <summary>It rests while its window isn't in front.</summary>
    public virtual bool PausesWhenAway => true;

    /// <summary>It pays coins and experience. Otherwise nothing that the player owns changes, and its closing picture neither tells of that nor offers any.</summary>
    public virtual bool Pays => true;

    /// <summary>Whoever goes on losing in it is offered a weapon.</summary>
    public virtual bool ComfortsLosers => Pays && Gives == null;

    /// <summary>Matches from one advert that nobody has asked for to the next; 0: there are none.</summary>
    public virtual int MatchesPerAdvert => 5;

    /// <summary>What players read under a bot's feet, where it is set up.</summary>
    public virtual string AboutBots => "";

    /// <summary>By its name, or a part of it: the first that has it.</summary>
    public static GamePlan? Find(string name) =>
        All.FirstOrDefault(game => game.Name == name) ?? All.FirstOrDefault(game => game.Name.Contains(name));

    public static T The<T>()
        where T : GamePlan => All.OfType<T>().Single();

    /// <summary>The game that a player has chosen: by its door, and by its number behind that. Where there is no such number, the first behind the door.</summary>
    public static GamePlan Of(int mode, int number) =>
        All.FirstOrDefault(game => game.Number == number && game.IsBehind(mode))
        ?? All.FirstOrDefault(game => game.IsBehind(mode))
        ?? All[0];

    /// <summary>The game that is chosen.</summary>
    public static GamePlan Of(MatchChoices choices) => Of(choices.Mode, choices.GameNumber);

    public bool IsBehind(int mode) => Doors.Any(door => door.Mode == mode);

    /// <summary>What its menu page shows in the middle; none: the arena, and where several games share a door, the game.</summary>
    public virtual SceneObject? Chooser(MatchChoices choices) => null;

    /// <summary>Why this line-up can't play; none if it can.</summary>
    public virtual string? Objection(MatchChoices choices) => choices.Teams.Distinct().Count() > 1 ? null : Texts.OneTeamOnly;

    /// <summary>The match that comes of what was chosen.</summary>
    public virtual MatchRecord Prepare(MatchChoices choices) =>
        new()
        {
            Game = this,
            Choices = choices,
            Mode = choices.Mode,
            LineUp = [.. Enumerable.Range(0, 4).Select(slot => choices.IsPresent(slot) ? Chosen(choices, slot) : null)],
            Rules = RulesOf(choices),
            Arena = choices.ArenaNumber == MatchChoices.RandomArena ? null : Arenas.Find(choices.ArenaNumber),
            RandomArenas = Match.RandomArenas.Of(choices),
            RandomWeapons = RandomWeapons(choices),
            SameWeapon = HasSameWeapon(choices),
        };

    /// <summary>The weapons that a random choice may mean, by number.</summary>
    public virtual IReadOnlyList<int> RandomWeapons(MatchChoices choices) => choices.RandomWeapons();

    /// <summary>Who watches over the match, decides it and settles it.</summary>
    public virtual Referee AppointReferee(MatchRecord match) => new() { Record = match };

    /// <summary>What else there is in its scene. It comes last, and lies over everything.</summary>
    public virtual IEnumerable<SceneObject> Extras(MatchRecord match) => [];

    /// <summary>What leads the camera.</summary>
    public virtual Component Camera() => new MatchCamera();

    /// <summary>What plays where the arena has no music of its own.</summary>
    public virtual Clip Music(MatchRecord match) =>
        match.LineUp.Count(static entrant => entrant != null) > 2 ? Sound.Music.Brawl : Sound.Music.Duel;

    /// <summary>It goes on from a match to the next, and doesn't begin anew with each.</summary>
    public virtual bool MusicGoesOn => false;

    /// <summary>Who steers a fighter for whom nobody does.</summary>
    /// <param name="level">From 0, and growing.</param>
    public virtual Driver Bot(int level) => new Bot { Level = level };

    /// <summary>Changes a fighter who has just got his weapons, before he is let go.</summary>
    public virtual void Arm(Fighter fighter) { }

    /// <summary>The words with which it begins.</summary>
    public virtual IEnumerator Announce(Banners banners, MatchRecord match)
    {
        var opening = MatchOpening.Instance!;
        yield return Wait.For(() => !opening.Waits);
        yield return Wait.Seconds(0.1f);
        banners.Say(Texts.Ready, 96, Color.White, 0.15f, opening.Arena.WordsHeight);
        var scored = ShowsWins && match.Wins.Any(static wins => wins > 0);
        if (!ShowsWins || match.WinStreak.Rounds == 0)
        {
            var lines = OpeningLines(38);
            banners.Say(lines, 38, Color.White, Widgets.ReadingTime(lines), scored || World.Current.Pages.Tall ? -195 : -250);
        }
        if (scored)
            banners.Show(new Standings().Build(), 1.4f, -285);
        SoundEffects.Play(CommonSounds.Ready, 0.7f);
        yield return Wait.For(() => opening.HasBegun);
        banners.Say(Texts.Go, 150, Hue.Amber.Light, 0.1f, opening.Arena.WordsHeight);
        SoundEffects.Play(CommonSounds.Go, 0.7f);
    }

    /// <summary>What a decided match is worth, before it is settled.</summary>
    /// <param name="winner">The winning team; −1 for a draw.</param>
    public virtual MatchGains Worth(MatchRecord match, int winner, Random random) => Payment.Of(match, winner, random);

    /// <summary>Gives the player what a decided match has brought him; nothing else touches what he owns.</summary>
    /// <returns>What was paid indeed.</returns>
    public virtual MatchGains Settle(MatchResult result, LocalProfile own) =>
        Pays ? own.Earn(result.Gains) : result.Gains with { Coins = 0, Experience = 0 };

    /// <summary>The players have nothing to be glad about.</summary>
    public virtual bool IsLost(MatchResult result) => result.Gains is { HumanPresent: true, HumanWon: false };

    /// <summary>The ribbon over a decided match.</summary>
    public virtual SceneObject Verdict(MatchResult result) => Match.Verdict.Build(result);

    /// <summary>The ways on from a decided match, beside the one home.</summary>
    public virtual IEnumerable<SceneObject> WaysOn(MatchResult result, MatchButtons buttons) =>
        UsualWaysOn.WithArenas(result.Record, buttons);

    /// <summary>The same match once more, with the rounds won so far.</summary>
    public virtual MatchRecord Again(MatchRecord last, LocalProfile own) => last;

    /// <summary>What it costs to give this match up, told where one can; none: nothing.</summary>
    public virtual string? LostByLeaving(MatchRecord match) => null;

    /// <summary>The player gives a match up that isn't decided.</summary>
    public virtual void GiveUp(MatchRecord match, LocalProfile own) { }

    /// <summary>By which it is played, before the game itself bends them.</summary>
    public FightRules RulesOf(MatchChoices choices) => OpenRules.Any() ? choices.Rules : new();

    /// <summary>Whoever plays in a slot steers with a stick and buttons.</summary>
    public bool HasButtons(MatchChoices choices, int slot) => HowToSteer == null && LocalProfile.Instance.HasButtons(choices, slot);

    /// <summary>The number of the weapon with which a slot will fight; 0 is drawn.</summary>
    public int WeaponOf(MatchChoices choices, int slot) => (int?)Gives ?? WhoseWeapon(choices, slot).Weapon;

    /// <summary>The player whose weapon a slot gets: where all have the same, it is the first one's, and whoever takes another changes that.</summary>
    public PlayerChoices WhoseWeapon(MatchChoices choices, int slot) => choices.Players[HasSameWeapon(choices) ? 0 : slot];

    /// <summary>Two games with one number behind a door are refused: nobody could choose the second.</summary>
    internal static GamePlan[] Order(IEnumerable<GamePlan> games)
    {
        GamePlan[] ordered =
        [
            .. games
                .OrderBy(static game => game.Doors is [{ Place: >= 0 and var place }, ..] ? place : int.MaxValue)
                .ThenBy(static game => game.Number),
        ];
        var found = new Dictionary<(int Mode, int Number), GamePlan>();
        foreach (var game in ordered)
        foreach (var door in game.Doors)
            if (!found.TryAdd((door.Mode, game.Number), game))
                throw new InvalidOperationException(
                    $"'{found[(door.Mode, game.Number)].Name}' and '{game.Name}' are both game {game.Number} behind one door."
                );
        return ordered;
    }

    private bool HasSameWeapon(MatchChoices choices) => choices.Rules.SameWeapon && OpenRules.Contains(MatchRule.SameWeapon);

    /// <summary>What it is about, between the buttons: there a line has room for one sentence, and for half of a long one.</summary>
    private string OpeningLines(float size)
    {
        var (lines, letters) = (About.Replace(". ", ".\n").Replace("? ", "?\n"), Widgets.Words(size));
        var width = letters.Measure(lines).X;
        return width > (World.Current.Pages.Tall ? 540 : 670) ? letters.Wrap(lines, 0.6f * width) : lines;
    }

    private Entrant Chosen(MatchChoices choices, int slot) =>
        new()
        {
            Kind = choices.Players[slot].Kind,
            HasButtons = HasButtons(choices, slot),
            LeftHanded = LocalProfile.Instance.LeftHanded.Value,
            Team = choices.Players[slot].Team,
            Outfit = choices.Players[slot].Outfit,
            Weapons = [WeaponOf(choices, slot)],
        };
}

/// <summary>A way into games from the menu.</summary>
/// <param name="Place">Among the doors, from 0; −1 is on no page, and somebody else opens it.</param>
/// <param name="Mode">What is stored when a player has gone through; see <see cref="Modes"/>.</param>
/// <param name="LineUp">Who plays behind it, as far as what was chosen before doesn't fit.</param>
public sealed record Door(
    int Place,
    int Mode,
    Hue Hue,
    Func<string> Name,
    string Icon,
    AnalyticsGameMode CountedAs,
    Action<MatchChoices> LineUp
)
{
    /// <summary>Those on the first page, by their places.</summary>
    public static IEnumerable<Door> All =>
        GamePlan
            .All.SelectMany(static game => game.Doors)
            .Where(static door => door.Place >= 0)
            .DistinctBy(static door => door.Mode)
            .OrderBy(static door => door.Place);

    /// <summary>Any door, also one that is on no page.</summary>
    public static Door? Find(int mode) => GamePlan.All.SelectMany(static game => game.Doors).FirstOrDefault(door => door.Mode == mode);

    public string Title => Name();

    /// <summary>What plays while a match is set up behind it.</summary>
    public Clip Tune { get; init; } = Music.Menu;

    /// <summary>How many places there are to set up behind it: two, or two pairs.</summary>
    public int Places { get; init; } = 2;

    /// <summary>Of the games behind it, it shows the first each time, and not the one that was chosen last.</summary>
    public bool BeginsWithFirst { get; init; }

    /// <summary>The player's level from which it is open.</summary>
    public int Level { get; init; }

    /// <summary>What is chosen behind it: usually what the player has chosen for the local game.</summary>
    public Func<MatchChoices> Choices { get; init; } = static () => LocalProfile.Instance.Choices;

    /// <summary>Players are asked first whether the second of them has a device of his own.</summary>
    public bool LeadsToNetwork { get; init; }

    /// <summary>The two who were set up behind a door the last time stay, unless one of them was sent away.</summary>
    public static bool KeepsTwo(MatchChoices choices, int mode) => choices.Mode == mode && choices.Teams.Count() == 2;

    /// <summary>The slot's bot stays; anybody else gives way.</summary>
    public static int BotOr(MatchChoices choices, int slot, int other) => choices.Players[slot].Kind is > 0 and var bot ? bot : other;

    /// <summary>Who plays against the first: a person where several have played before, and a bot for whoever is alone.</summary>
    public static int Rival(MatchChoices choices) => choices.SlotKinds.Count(static kind => kind == 0) > 1 ? 0 : BotOr(choices, 1, 1);
}
