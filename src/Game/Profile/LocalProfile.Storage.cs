using Brivo.Fighters;

namespace Brivo.Profile;

/// <summary>How choices and progress are stored and read.</summary>
public sealed partial class LocalProfile
{
    /// <summary>Nobody has more of anything.</summary>
    internal const int Most = 1_000_000_000;

    /// <summary>Stores what players have chosen, whether a match comes of it or not.</summary>
    public void SaveChoices()
    {
        var store = World.Preferences;
        foreach (var rule in MatchRule.All)
            rule.Store(store, Choices.Rules);
        for (var slot = 0; slot < 4; slot++)
        {
            var player = Choices.Players[slot];
            store.Set(StoreKey.Colour(slot), player.Outfit.Colours);
            store.Set(StoreKey.Weapon(slot), player.Weapon);
            store.Set(StoreKey.Look(slot), player.Outfit.LookNumber);
            store.Set(StoreKey.Outline(slot), player.Outfit.Outline);
        }
        store.Set(StoreKey.Mode, Choices.Mode == Modes.MorePlayers && Choices.IsPresent(3) ? Modes.FourPlayers : Choices.Mode);
        store.Set(StoreKey.FourthKind, Choices.FourthKind);
        store.Set(StoreKey.Arena, Choices.ArenaNumber);
        store.Set(StoreKey.OwnArena, Choices.OwnArena);
        World.Saves.SetList(StoreKey.PlayerKinds, Choices.SlotKinds);
        World.Saves.SetList(StoreKey.PlayerTeams, Choices.ChosenTeams);
        CostumeChoices.Save();
        World.Saves.FlushAside();
    }

    /// <summary>Stored values may be old or edited: whatever is out of range becomes the nearest that is not, or the default.</summary>
    private void LoadChoices()
    {
        var store = World.Preferences;
        foreach (var rule in MatchRule.All)
            Choices.Rules = rule.Load(store, Choices.Rules);
        for (var slot = 0; slot < 4; slot++)
        {
            var colours = store.GetText(StoreKey.Colour(slot), Outfit.Ink);
            Choices.Players[slot].Weapon = Whole(StoreKey.Weapon(slot), 0, 0);
            Choices.Players[slot].Outfit = new(
                colours.Length == Outfit.Ink.Length ? colours : Outfit.Ink,
                Whole(StoreKey.Outline(slot), 1, 0, 2),
                Whole(StoreKey.Look(slot), 1, 0)
            );
        }
        Choices.FourthKind = Whole(StoreKey.FourthKind, -1, -1, 3);
        Choices.Mode = Whole(StoreKey.Mode, 0, Modes.MapEditor) is var mode and not Modes.FourPlayers ? mode : Modes.MorePlayers;
        Choices.ArenaNumber = Whole(StoreKey.Arena, Choices.ArenaNumber, MatchChoices.RandomArena);
        Choices.OwnArena = store.GetText(StoreKey.OwnArena, Choices.OwnArena);
        Choices.SlotKinds = Slots(StoreKey.PlayerKinds, Choices.SlotKinds, -1);
        Choices.ChosenTeams = Slots(StoreKey.PlayerTeams, Choices.ChosenTeams, 0);
        if (Choices.Mode == Modes.MorePlayers)
            Choices.SlotTeams = Choices.ChosenTeams;
    }

    private void LoadProgress() => World.Saves.TakeFrom(World.Preferences, StoreKey.Progress);

    private int Counted(string key, int least = 0) => Math.Clamp(World.Saves.Get(key, least), least, Most);

    private int Whole(string key, int fallback, int low, int high = Most) => Math.Clamp(World.Preferences.GetInt(key, fallback), low, high);

    private IReadOnlyList<int> Slots(string key, IReadOnlyList<int> fallback, int low) =>
        World.Saves.GetList<int>(key, []) is { Length: 4 } stored ? [.. stored.Select(value => Math.Clamp(value, low, 3))] : fallback;
}
