using System.Globalization;
using Brivo.Arena;
using Brivo.Fighters;
using Brivo.Match;
using Brivo.Weapons;

namespace Brivo.Rehearse;

/// <summary>A line of a script that makes no sense.</summary>
public sealed class ScriptException(int line, string problem) : Exception($"line {line}: {problem}");

/// <summary>Reads a script: a line for the match, then one for each input.</summary>
public sealed class ScriptReader
{
    private const float LongestTime = 3600;

    /// <summary>Who plays where the script names nobody.</summary>
    private static readonly int[] Usual = [0, 1, -1, -1];

    /// <summary>What the first sets of clothes are also called in scripts, by number.</summary>
    private static readonly string[] FormerSets = (
        "none random anubis knight wasp countryman kitty pirat pumpkinhead viking whalehunter frankenstein frenchrobber testsubject "
        + "dwarfgolem toxicworker guardianspirit lightmonk redpirate romeknight astronaut wintergift japanese"
    ).Split(' ');

    private readonly Script script = new();
    private int line;

    private Connection Wire => script.Connection ?? throw Wrong("only 'devices' have a lag or a loss, and come before them");

    private ScriptReader() { }

    public static Script Read(IEnumerable<string> lines)
    {
        var reader = new ScriptReader();
        foreach (var text in lines)
        {
            reader.line++;
            if (text.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries) is { Length: > 0 } words)
                reader.Read(words);
        }
        return reader.script;
    }

    private void Read(string[] words)
    {
        if (words[0] != "match")
            ReadInput(Number(words[0], 0, LongestTime), words[1..]);
        else if (script.Cues.Count > 0)
            throw Wrong("the match comes before the inputs");
        else
            foreach (var word in words[1..])
                ReadSetting(word);
    }

    private void ReadSetting(string word)
    {
        var (name, value) = word.IndexOf('=') is >= 0 and var at ? (word[..at], word[(at + 1)..]) : (word, "");
        switch (name)
        {
            case "game":
                script.Game = GamePlan.Find(value) ?? throw Wrong($"there is no game '{value}'");
                break;
            case "boss":
                script.Boss = (int)Number(value, 0, 1000);
                break;
            case "mode":
                script.Mode = (int)Number(value, -1, 1000);
                break;
            case "arena":
                script.Arena = (int)Number(value, -1, 1000);
                break;
            case "level":
                script.Level = LevelIn(value);
                break;
            case "players":
                script.Players = Each(value, -1, Kind);
                break;
            case "teams":
                script.Teams = Each(value, 0, text => (int)Number(text, 0, 3));
                break;
            case "weapons":
                script.Weapons = Each(value, -1, WeaponNumber);
                break;
            case "clothes":
                script.Clothes = Each(value, default, ClothesOf);
                break;
            case "newcomer":
                script.Newcomers =
                    script.Players?[0] == 0
                        ? [0]
                        : throw Wrong("a newcomer takes the place of a person in the first slot, named before him");
                break;
            case "newcomers":
                script.Newcomers = [.. Enumerable.Range(0, 4).Where(slot => (script.Players ?? Usual)[slot] == 0)];
                break;
            case "rusher":
                script.Rushes =
                    script.Players?[0] == 0
                        ? true
                        : throw Wrong("a rusher takes the place of a person in the first slot, named before him");
                break;
            case "seed":
                script.Seed = ulong.TryParse(value, CultureInfo.InvariantCulture, out var seed)
                    ? seed
                    : throw Wrong($"'{value}' is no seed");
                break;
            case "networked":
                script.Networked = true;
                break;
            case "devices":
                script.Connection ??= new();
                break;
            case "lag":
                script.Connection = Connection.Away(Number(value, 0, 1000) / 1000, Wire.Loss);
                break;
            case "loss":
                script.Connection = Wire with { Loss = Number(value, 0, 90) / 100 };
                break;
            case "late":
                script.Connection = Wire with { Late = Number(value, 0, 10_000) / 1000 };
                break;
            case "stutter":
                script.Connection = Wire with { Stutter = Number(value, 0, 10_000) / 1000 };
                break;
            default:
                throw Unknown(word);
        }
    }

    private void ReadInput(float time, string[] words)
    {
        switch (words)
        {
            case ["stick", var slot, var x, var y]:
                var (person, push) = (Person(slot), new Vector2(Number(x, -1, 1), Number(y, -1, 1)));
                script.At(time, play => play.Push(person, push));
                break;
            case ["release", var slot]:
                var released = Person(slot);
                script.At(time, play => play.Push(released, Vector2.Zero));
                break;
            case ["button", var slot, var name, var way]:
                var (owner, button, down) = (Slot(slot), ButtonOf(name), way == "down" || (way == "up" ? false : throw Unknown(way)));
                script.At(time, play => play.Press(owner, button, down));
                break;
            case ["health", var slot, var value]:
                var (fighter, health) = (Slot(slot), Number(value, 0, 1));
                script.At(time, play => play.SetHealth(fighter, health));
                break;
            case ["end"]:
                script.End = time;
                break;
            default:
                throw Unknown(string.Join(' ', words));
        }
    }

    /// <summary>A value for each slot; slots that are not named get the one given.</summary>
    private static T[] Each<T>(string values, T rest, Func<string, T> read)
    {
        var given = values.Split(',');
        return [.. Enumerable.Range(0, Math.Max(4, given.Length)).Select(slot => slot < given.Length ? read(given[slot]) : rest)];
    }

    private Level LevelIn(string file)
    {
        try
        {
            return new(Arenas.FirstOwn, Path.GetFileNameWithoutExtension(file), LevelFile.Load(file));
        }
        catch (Exception problem) when (problem is IOException or UnauthorizedAccessException or FormatException)
        {
            throw Wrong($"'{file}' is no level: {problem.Message}");
        }
    }

    private int Kind(string text) =>
        text switch
        {
            "none" => -1,
            "human" => 0,
            "cpu1" => 1,
            "cpu2" => 2,
            "cpu3" => 3,
            _ => throw Unknown(text),
        };

    private int WeaponNumber(string text)
    {
        if (text == "none")
            return -1;
        var weapon = int.TryParse(text, CultureInfo.InvariantCulture, out var number) ? Weapon.Find(number) : Weapon.Find(text);
        return weapon?.Number ?? throw Wrong($"there is no weapon '{text}'");
    }

    /// <summary>One set from head to foot, or three with a + between them, by name or number.</summary>
    private Clothes ClothesOf(string text) =>
        Array.ConvertAll(text.Split('+'), SetOf) switch
        {
            [var all] => new(all),
            [var head, var upperBody, var lowerBody] => new(head, upperBody, lowerBody),
            _ => throw Unknown(text),
        };

    private SkinSet SetOf(string text) =>
        Array.IndexOf(FormerSets, text.ToLowerInvariant()) is >= 0 and var former ? (SkinSet)former
        : Enum.TryParse<SkinSet>(text, ignoreCase: true, out var set) && Enum.IsDefined(set) ? set
        : throw Wrong($"there are no clothes '{text}'");

    private FighterButton ButtonOf(string text) =>
        text switch
        {
            "attack" => FighterButton.Attack,
            "jump" => FighterButton.Jump,
            "shield" => FighterButton.Shield,
            _ => throw Unknown(text),
        };

    private int Slot(string text)
    {
        var slot = (int)Number(text, 0, 3);
        return (script.Players ?? Usual)[slot] >= 0 ? slot : throw Wrong($"nobody plays in slot {slot}");
    }

    private int Person(string text)
    {
        var slot = Slot(text);
        return (script.Players ?? Usual)[slot] == 0 ? slot : throw Wrong($"a bot plays in slot {slot}");
    }

    private float Number(string text, float low, float high) =>
        float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var number) && number >= low && number <= high
            ? number
            : throw Wrong($"'{text}' is no number from {low} to {high}");

    private ScriptException Unknown(string words) => Wrong($"I don't know '{words}'");

    private ScriptException Wrong(string problem) => new(line, problem);
}
