using Brivo.Arena;
using Brivo.Games;
using Brivo.Match;
using Brivo.Net;
using Brivo.Rehearse;
using Brivo.Weapons;

const string Usage = """
    Rehearse FILE [--film OUT.png] [--every 0.2] [--at SECONDS OUT.png] [--silent]
    Rehearse --weapon NAME [--game giants|dwarfs] --film OUT.png
    Rehearse --tournament [WEAPON,WEAPON…] [--against WEAPON,WEAPON…] [--matches 200] [--level 2] [--hits] [--networked]
    Rehearse --sparring idle|newcomer [WEAPON,WEAPON…] [--matches 200] [--level 2]
    Rehearse --rush [WEAPON,WEAPON…] [--against WEAPON,WEAPON…] [--matches 60] [--level 3] [--in ARENA,ARENA…]
    Rehearse --bosses [SERIES,SERIES…] [--matches 40]
    Rehearse --list weapons|arenas|games
    Rehearse --arenas [NUMBER,NUMBER…] [--matches 20] [--level 2] [--players 2] [--complaints]
    Rehearse --survival [newcomer] [--matches 20] [--level 3] [--players 1]
    Rehearse --games [NAME,NAME…] [--matches 50] [--players 2]
    Rehearse --devices [WEAPON,WEAPON…] [--against WEAPON] [--matches 8] [--level 2] [--home | --lag 50 --loss 5] [--in ARENA,ARENA…]
    Rehearse --shared-arenas [ARENA,ARENA…] [--matches 20] [--level 2] [--home | --lag 50 --loss 5] [--late 200] [--stutter 300]
    Rehearse --endings [--matches 20] [--pictures FOLDER]
    """;
var options = new Options(args);
try
{
    if (Tours().FirstOrDefault(tour => options.Has(tour.Name)) is { Plan: { } plan })
    {
        var tour = plan();
        options.End();
        tour.Play();
        foreach (var row in tour.Table())
            Console.WriteLine(row);
    }
    else if (options.After("--list") is { } what)
        foreach (var line in List(what))
            Console.WriteLine(line);
    else if (options.After("--weapon") is { } weapon)
        Portrait.Shoot(
            Weapon.Find(weapon) ?? throw new OptionException($"There is no weapon '{weapon}'."),
            options.After("--film") ?? throw new OptionException(),
            options.After("--game") is { } game ? GamePlan.Find(game) ?? throw new OptionException($"There is no game '{game}'.") : null
        );
    else
        new ScriptedMatch(options).Play();
    return 0;
}
catch (Exception error) when (error is OptionException or ScriptException or IOException or UnauthorizedAccessException)
{
    Console.Error.WriteLine(error.Message == "" ? Usage : error.Message);
    return 1;
}

(string Name, Func<Tour> Plan)[] Tours() =>
    [
        (
            "--tournament",
            () =>
                new Tournament(
                    Matches(200),
                    Level(2),
                    options.Has("--hits"),
                    options.Has("--networked"),
                    options.After("--against") is { } rivals ? Weapons(rivals) : null,
                    Weapons(options.Word())
                )
        ),
        (
            "--sparring",
            () =>
                new Sparring(
                    Matches(200),
                    Level(2),
                    idle: options.Word() switch
                    {
                        "idle" => true,
                        "newcomer" => false,
                        _ => throw new OptionException(),
                    },
                    Weapons(options.Word())
                )
        ),
        (
            "--rush",
            () =>
                new RushTour(
                    Matches(60),
                    Level(3),
                    Weapons(options.After("--against") ?? "sword,hammer,bow"),
                    Options.Each(options.After("--in") ?? "0,18,21", Arena, "arena", []),
                    Weapons(options.Word())
                )
        ),
        (
            "--bosses",
            () =>
                new BossTour(
                    Matches(40),
                    Options.Each(options.Word(), Series, "series", [BossFights.Series[0], BossFights.Series[9], BossFights.Series[^1]])
                )
        ),
        (
            "--arenas",
            () =>
                new ArenaTour(
                    Matches(20),
                    Level(2),
                    Players(2, most: 4),
                    options.Has("--complaints"),
                    Options.Each(options.Word(), Arena, "arena", Arenas.All)
                )
        ),
        (
            "--shared-arenas",
            () =>
                new SharedArenaTour(
                    Matches(20),
                    Level(2),
                    Between() with
                    {
                        Late = options.Number("--late", 200, least: 0) / 1000f,
                        Stutter = options.Number("--stutter", 300, least: 0) / 1000f,
                    },
                    Options.Each(options.Word(), Arena, "arena", DuelArenas.All)
                )
        ),
        ("--endings", () => new EndingTour(Matches(20), options.After("--pictures"))),
        ("--survival", () => new SurvivalTour(Matches(20), Players(1, most: 2), options.Has("newcomer") ? 0 : Level(3))),
        (
            "--devices",
            () =>
            {
                var rival = options.After("--against") is { } name ? Weapons(name)[0] : null;
                return new DeviceTour(
                    Matches(8),
                    Level(2),
                    Between(),
                    Weapons(options.Word(), FighterChoice.Weapons),
                    rival,
                    // Which weapon is better depends on the arena; and from the same places, bots begin each duel with the same clash.
                    Options.Each(options.After("--in"), Arena, "arena", DuelArenas.All)
                );
            }
        ),
        (
            "--games",
            () =>
                new GameTour(
                    Matches(50),
                    Players(2, most: 4),
                    Options.Each(options.Word(), GamePlan.Find, "game", GamePlan.All.Where(static game => game is MiniGame or BattleMode))
                )
        ),
    ];

int Matches(int usual) => options.Number("--matches", usual);

int Level(int usual) => options.Number("--level", usual, most: 3);

Connection Between() =>
    options.Has("--home")
        ? Connection.Home
        : Connection.Away(options.Number("--lag", 50, least: 0) / 1000f, options.Number("--loss", 5, least: 0, most: 90) / 100f);

int Players(int usual, int most) => options.Number("--players", usual, least: usual, most);

static IReadOnlyList<Weapon> Weapons(string? names, IEnumerable<Weapon>? usual = null) =>
    Options.Each(names, Weapon.Find, "weapon", usual ?? Weapon.All);

static ArenaPlan? Arena(string number) => int.TryParse(number, out var one) ? Arenas.Find(one) : null;

static BossSeries? Series(string number) => int.TryParse(number, out var one) ? BossFights.Series.ElementAtOrDefault(one - 1) : null;

static IEnumerable<string> List(string what) =>
    what switch
    {
        "weapons" => Weapon.All.Select(static weapon => $"{weapon.Name, -14}{weapon.Number}"),
        "arenas" => Arenas.All.Select(static arena => $"{arena.Number, -4}{arena.Name}"),
        "games" => GamePlan.All.Select(static game =>
            $"{game.Name, -20}{game.Doors.FirstOrDefault()?.Title, -16}{game.Number, -4}{game.Title}"
        ),
        _ => throw new OptionException(),
    };
