using System.Reflection;
using System.Text.RegularExpressions;
using Brivo.Arena;
using Brivo.Editor;
using Brivo.Fighters;
using Brivo.Games;
using Brivo.Match;
using Brivo.Menus;
using Brivo.Profile;
using Brivo.Tests.Game.Menus;
using Brivo.Weapons;

namespace Brivo.Tests.Game;

public partial class LanguageTests
{
    /// <summary>Names, and words that both languages have in common.</summary>
    private static readonly string[] Shared = ["BRIVO", "Tiếng Việt", "English", "KARATE", "Price", LanguageOffer.Title];

    /// <summary>Whatever reads the same in both languages has no translation.</summary>
    [Fact]
    public void Nothing_is_left_in_English_for_a_Vietnamese_player()
    {
        var english = Read(language: 1);
        var vietnamese = Read(language: 0);

        Assert.True(vietnamese.Count > 500, $"Only {vietnamese.Count} texts were found.");
        Assert.Empty(vietnamese.Intersect(english).Except(Shared).Order());
    }

    [GeneratedRegex(@"\p{L}{3}")]
    private static partial Regex AnyWord { get; }

    /// <summary>Everything that can be read on a tour through the whole game.</summary>
    private static HashSet<string> Read(int language)
    {
        HashSet<string> words = [];
        using (var menu = Visit(language))
        {
            words.UnionWith(Names());
            foreach (var door in GamePlan.All.SelectMany(static game => game.Doors))
            {
                menu.Menu.SetUp.Open(door);
                Look(menu);
            }
            foreach (var weapons in (bool[])[true, false])
            {
                menu.Menu.EquipmentBoard.Show(0, weapons);
                Look(menu);
            }
            menu.World.Scenes.Load("editor");
            Look(menu);
        }
        foreach (var game in GamePlan.All)
            using (var match = Visit(language))
            {
                if (game.Doors is [var door, ..])
                    door.LineUp(match.Game.Choices);
                MatchScene.Open(game.Prepare(match.Game.Choices));
                Look(match);
                while (Referee.Instance is { Result: null } referee && referee.Living is [var first, ..])
                {
                    first.Health.FallOut();
                    match.World.Play(0.1f);
                }
                match.World.Play(2);
                Look(match);
            }
        return words;

        void Look(MenuUser visitor)
        {
            visitor.World.Play(0.7f);
            foreach (var root in visitor.World.Roots())
                words.UnionWith(
                    root.GetAllBelow<Label>(withInactive: true)
                        .Select(static label => label.Text)
                        .Concat(root.GetAllBelow<WorldText>(withInactive: true).Select(static sign => sign.Text))
                        .Where(static text => AnyWord.IsMatch(text))
                );
        }
    }

    /// <summary>What a page shows only now and then: the names of all things, and all texts.</summary>
    private static IEnumerable<string> Names() =>
        [
            .. Weapon.All.Select(static weapon => weapon.Title),
            .. Arenas.All.Select(static arena => arena.Title),
            .. Brivo.Fighters.Look.All.Select(static look => look.Title),
            .. Wardrobe.Heads.Concat(Wardrobe.UpperBodies).Concat(Wardrobe.LowerBodies).Select(static garment => garment.Title),
            .. GamePlan.All.Select(static game => game.About).Where(static text => AnyWord.IsMatch(text)),
            .. BossFights.Series.SelectMany(static series => series.Bosses.Select(static boss => boss.Name).Append(series.Theme)),
            .. typeof(Texts)
                .Assembly.GetTypes()
                .Where(static type => type.Name.EndsWith("Texts", StringComparison.Ordinal))
                .SelectMany(static texts => texts.GetMethods(BindingFlags.Public | BindingFlags.Static))
                .Where(static text => text.Name is not (nameof(Texts.In) or nameof(EditorTexts.Of)) && text.ReturnType == typeof(string))
                .Select(static text =>
                    (string)text.Invoke(null, [.. text.GetParameters().Select(static one => Anything(one.ParameterType))])!
                ),
        ];

    private static object Anything(Type type) =>
        type == typeof(string) ? ""
        : type == typeof(Version) ? new Version(1, 2, 3)
        : type == typeof(Uri) ? new Uri("https://a.b")
        : Activator.CreateInstance(type)!;

    /// <summary>Somebody to whom all doors are open.</summary>
    private static MenuUser Visit(int language) =>
        new(before: game =>
        {
            game.Experience = PlayerLevel.StartOf(40);
            game.World.Preferences.Set(StoreKey.Language, language);
        });
}
