using System.Text.RegularExpressions;

namespace Brivo.Tests.Game;

public partial class RoomTests
{
    /// <summary>A room uses only what stands before it.</summary>
    private static readonly string[] Rooms =
    [
        "Services",
        "Sound",
        "Kit",
        "Fighters",
        "Weapons",
        "Arena",
        "Profile",
        "Match",
        "Games",
        "Menus",
        "Editor",
        "Net",
    ];

    [Fact]
    public void Use_runs_one_way()
    {
        var game = Path.Combine(Root(), "src", "Game");
        var wrong =
            from room in Directory.GetDirectories(game).Select(folder => new DirectoryInfo(folder).Name)
            where room is not ("bin" or "obj")
            from file in Directory.GetFiles(Path.Combine(game, room), "*.cs", SearchOption.AllDirectories)
            from used in UsedRoom().Matches(File.ReadAllText(file)).Select(match => match.Groups[1].Value)
            where Array.IndexOf(Rooms, room) < 0 || Array.IndexOf(Rooms, used) > Array.IndexOf(Rooms, room)
            select $"{Path.GetRelativePath(game, file)} uses {used}";
        Assert.Empty(wrong.Distinct());
    }

    private static string Root()
    {
        var folder = new DirectoryInfo(AppContext.BaseDirectory);
        while (!File.Exists(Path.Combine(folder.FullName, "Brivo.slnx")))
            folder = folder.Parent!;
        return folder.FullName;
    }

    [GeneratedRegex(@"^using (?:static )?Brivo\.(?!Runtime)(\w+)", RegexOptions.Multiline)]
    private static partial Regex UsedRoom();
}
