using Brivo.Kit;
using Brivo.Profile;
using Brivo.Services;

namespace Brivo.Match;

/// <summary>A way into games from the menu.</summary>
/// <param name="Place">Among the doors, from 0.</param>
/// <param name="Mode">What is stored when a player has gone through; see <see cref="Modes"/>.</param>
/// <param name="LineUp">Who plays behind it, as far as what was chosen before doesn't fit.</param>
public sealed record Door(int Place, int Mode, Hue Hue, Func<string> Name, string Icon, AnalyticsGameMode Told, Action<GameManager> LineUp)
{
    /// <summary>All there are, by their places.</summary>
    public static IEnumerable<Door> All => GamePlan.All.SelectMany(static game => game.Doors).DistinctBy(static door => door.Place).OrderBy(static door => door.Place);

    public string Title => Name();

    /// <summary>The player's level from which it is open.</summary>
    public int Level { get; init; }

    /// <summary>The slot's bot stays; anybody else gives way.</summary>
    public static int BotOr(GameManager own, int slot, int other) => own.TypePl[slot] is > 0 and var bot ? bot : other;

    /// <summary>Who plays against the first: a person where several have played before, and a bot for whoever is alone.</summary>
    public static int Rival(GameManager own) => own.TypePl.Count(static kind => kind == 0) > 1 ? 0 : BotOr(own, 1, 1);
}
