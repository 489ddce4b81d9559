using System.Globalization;
using Brivo.Arena;
using Brivo.Games;
using Brivo.Match;
using Brivo.Rehearse;
using Brivo.Weapons;

const string Usage = """
    Rehearse FILE [--film OUT.png] [--every 0.2] [--at SECONDS OUT.png] [--silent]
    Rehearse --weapon NAME [--game giants|dwarfs] --film OUT.png
    Rehearse --tournament [WEAPON,WEAPON…] [--against WEAPON,WEAPON…] [--matches 200] [--level 2] [--hits]
    Rehearse --sparring idle|newcomer [WEAPON,WEAPON…] [--matches 200] [--level 2]
    Rehearse --bosses [SERIES,SERIES…] [--matches 40]
    Rehearse --list weapons|arenas|games
    Rehearse --arenas [NUMBER,NUMBER…] [--matches 20] [--level 2] [--players 2] [--complaints]
    Rehearse --survival [newcomer] [--matches 20] [--level 3] [--players 1]
    Rehearse --games [NAME,NAME…] [--matches 50] [--players 2]
    """;
const float Told = 0.1f;

if (args is ["--tournament", ..])
    return Compete(args[1..]);
if (args is ["--sparring", "idle" or "newcomer", ..])
    return Compete(args[2..], person: args[1]);
if (args is ["--weapon", var name, .. [] or ["--game", _], "--film", var picture])
{
    if (Weapon.Find(name) is not { } shown)
        return Fail($"There is no weapon '{name}'.");
    var mode = args[2] == "--game" ? GamePlan.All.FirstOrDefault(game => game.Name == args[3]) : null;
    if (mode == null && args[2] == "--game")
        return Fail($"There is no game '{args[3]}'.");
    Portrait.Shoot(shown, picture, mode);
    return 0;
}
if (args is ["--bosses", ..])
    return Challenge(args[1..]);
if (args is ["--list", var what])
    return List(what);
if (args is ["--arenas", ..])
    return Tour(args[1..]);
if (args is ["--survival", ..])
    return Survive(args[1..]);
if (args is ["--games", ..])
    return PlayGames(args[1..]);

string? file = null, film = null, still = null;
var (every, at, silent) = (0.2f, 0f, false);
for (var i = 0; i < args.Length; i++)
    if (args[i] == "--film" && i + 1 < args.Length)
        film = args[++i];
    else if (args[i] == "--every" && i + 1 < args.Length && float.TryParse(args[i + 1], CultureInfo.InvariantCulture, out every) && every > 0)
        i++;
    else if (args[i] == "--at" && i + 2 < args.Length && float.TryParse(args[i + 1], CultureInfo.InvariantCulture, out at))
        still = args[i += 2];
    else if (args[i] == "--silent")
        silent = true;
    else if (file == null && !args[i].StartsWith("--", StringComparison.Ordinal))
        file = args[i];
    else
        return Fail(Usage);
if (file == null)
    return Fail(Usage);

Script script;
try
{
    script = ScriptReader.Read(File.ReadLines(file));
}
catch (Exception error) when (error is ScriptException or IOException or UnauthorizedAccessException)
{
    return Fail($"{file}: {error.Message}");
}

using var play = new Rehearsal(script);
var newcomer = script.Newcomer ? Beginner.Of(play, script.Seed) : null;
using var camera = film == null ? null : new Film(play.World, 640, 360);
for (var (tell, shoot) = (0f, 0f); ;)
{
    if (still != null && play.Time >= at - 1e-4f)
    {
        using var portrait = new Film(play.World, 1280, 720);
        portrait.Save(still);
        still = null;
    }
    if (!silent && play.Time >= tell - 1e-4f)
    {
        Console.WriteLine(Report.Moment(play));
        tell += Told;
    }
    if (play.Time >= shoot - 1e-4f)
    {
        camera?.Keep($"{play.Time:0.00}");
        shoot += every * (1 << (camera?.Thinned ?? 0));
    }
    if (play.Over)
        break;
    newcomer?.Invoke();
    play.Step();
}
Console.WriteLine(Report.Result(play));
camera?.SaveStrip(film!);
return 0;

static int Compete(string[] args, string? person = null)
{
    IReadOnlyList<Weapon> weapons = Weapon.All;
    IReadOnlyList<Weapon>? rivals = null;
    var (matches, level, hits) = (200, 2, false);
    for (var i = 0; i < args.Length; i++)
        if (args[i] == "--matches" && i + 1 < args.Length && int.TryParse(args[i + 1], out matches) && matches > 0
            || args[i] == "--level" && i + 1 < args.Length && int.TryParse(args[i + 1], out level) && level is >= 1 and <= 3)
            i++;
        else if (args[i] == "--hits" && person == null)
            hits = true;
        else if (args[i] == "--against" && i + 1 < args.Length && person == null)
        {
            if (!Named(args[++i], out rivals))
                return 1;
        }
        else if (i > 0 || args[0].StartsWith('-'))
            return Fail(Usage);
        else if (!Named(args[0], out weapons))
            return 1;
    if (person != null)
    {
        var sparring = new Sparring(weapons, matches, level, idle: person == "idle");
        sparring.Play();
        foreach (var row in sparring.Table())
            Console.WriteLine(row);
        return 0;
    }
    var tournament = new Tournament(weapons, rivals ?? (weapons.Count == 1 ? Weapon.All : weapons), matches, level);
    tournament.Play();
    foreach (var row in hits ? tournament.Table().Append("").Concat(tournament.Hits.Table()) : tournament.Table())
        Console.WriteLine(row);
    return 0;
}

static bool Named(string names, out IReadOnlyList<Weapon> weapons)
{
    weapons = [.. names.Split(',').Select(Weapon.Find).OfType<Weapon>()];
    return names.Split(',').FirstOrDefault(name => Weapon.Find(name) == null) is not { } unknown || Fail($"There is no weapon '{unknown}'.") == 0;
}

static int Challenge(string[] args)
{
    var (series, matches) = (new[] { 1, 10, BossFights.Series.Length }, 40);
    for (var i = 0; i < args.Length; i++)
        if (args[i] == "--matches" && i + 1 < args.Length && int.TryParse(args[i + 1], out matches) && matches > 0)
            i++;
        else if (i > 0 || !args[0].Split(',').All(number => int.TryParse(number, out var one) && one >= 1 && one <= BossFights.Series.Length))
            return Fail(Usage);
        else
            series = [.. args[0].Split(',').Select(int.Parse)];
    var tour = new BossTour([.. series.Select(number => number - 1)], matches);
    tour.Play();
    foreach (var row in tour.Table())
        Console.WriteLine(row);
    return 0;
}

static int List(string what)
{
    IEnumerable<string>? lines = what switch
    {
        "weapons" => Weapon.All.Select(weapon => $"{weapon.Name,-14}{weapon.Number}"),
        "arenas" => Arenas.All.Select(arena => $"{arena.Number,-4}{arena.Name}"),
        "games" => GamePlan.All.Select(game => $"{game.Name,-20}{game.Title}"),
        _ => null,
    };
    if (lines == null)
        return Fail(Usage);
    foreach (var line in lines)
        Console.WriteLine(line);
    return 0;
}

static int Tour(string[] args)
{
    IReadOnlyList<int> arenas = Arenas.Numbers;
    var (matches, level, players, complains) = (20, 2, 2, false);
    for (var i = 0; i < args.Length; i++)
        if (args[i] == "--matches" && i + 1 < args.Length && int.TryParse(args[i + 1], out matches) && matches > 0
            || args[i] == "--level" && i + 1 < args.Length && int.TryParse(args[i + 1], out level) && level is >= 1 and <= 3
            || args[i] == "--players" && i + 1 < args.Length && int.TryParse(args[i + 1], out players) && players is >= 2 and <= 4)
            i++;
        else if (args[i] == "--complaints")
            complains = true;
        else if (i > 0 || args[0].StartsWith('-'))
            return Fail(Usage);
        else if (args[0].Split(',') is var numbers && numbers.FirstOrDefault(number => !int.TryParse(number, out var one) || Arenas.Find(one) == null) is { } unknown)
            return Fail($"There is no arena '{unknown}'.");
        else
            arenas = [.. numbers.Select(int.Parse)];
    var tour = new ArenaTour(arenas, matches, players, level);
    tour.Play();
    foreach (var row in complains ? tour.Table().Append("").Concat(tour.Complaints()) : tour.Table())
        Console.WriteLine(row);
    return 0;
}

static int Survive(string[] args)
{
    var (matches, level, players) = (20, 3, 1);
    for (var i = 0; i < args.Length; i++)
        if (args[i] == "newcomer")
            level = 0;
        else if (args[i] == "--matches" && i + 1 < args.Length && int.TryParse(args[i + 1], out matches) && matches > 0
            || args[i] == "--level" && i + 1 < args.Length && int.TryParse(args[i + 1], out level) && level is >= 1 and <= 3
            || args[i] == "--players" && i + 1 < args.Length && int.TryParse(args[i + 1], out players) && players is 1 or 2)
            i++;
        else
            return Fail(Usage);
    var tour = new SurvivalTour(matches, players, level);
    tour.Play();
    foreach (var row in tour.Table().Append("").Concat(tour.Costs()))
        Console.WriteLine(row);
    return 0;
}

static int PlayGames(string[] args)
{
    IReadOnlyList<GamePlan> games = [.. GamePlan.All.Where(game => game is MiniGame or BattleMode)];
    var (matches, players) = (50, 2);
    for (var i = 0; i < args.Length; i++)
        if (args[i] == "--matches" && i + 1 < args.Length && int.TryParse(args[i + 1], out matches) && matches > 0
            || args[i] == "--players" && i + 1 < args.Length && int.TryParse(args[i + 1], out players) && players is >= 2 and <= 4)
            i++;
        else if (i > 0 || args[0].StartsWith('-'))
            return Fail(Usage);
        else if (args[0].Split(',') is var names && names.FirstOrDefault(name => GamePlan.All.All(game => game.Name != name)) is { } unknown)
            return Fail($"There is no game '{unknown}'.");
        else
            games = [.. names.Select(name => GamePlan.All.First(game => game.Name == name))];
    var tour = new GameTour(games, matches, players);
    tour.Play();
    foreach (var row in tour.Table())
        Console.WriteLine(row);
    return 0;
}

static int Fail(string message)
{
    Console.Error.WriteLine(message);
    return 1;
}
