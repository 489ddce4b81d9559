/*
 * Assembles a world for this game: applies the layers to its physics, registers four scenes by
 * number and name, and spawns one object with the services that belong to the game as a whole.
 * Drawings are registered separately, when the assembly's module is initialised.
 */
using System.Diagnostics.CodeAnalysis;
using System.Runtime.CompilerServices;

namespace Brivo;

/// <summary>Makes a world know this game: its layers, its scenes and what outlives them.</summary>
public static class BrivoGame
{
    public static World Create(ulong seed = 1, string? folder = null)
    {
        var world = new World(seed, folder);
        Layer.Apply(world.Physics.Layers);
        world.Scenes.Add(Menus.SplashPage.Number, "splash", Menus.SplashPage.Build);
        // The menu scene joins two lists of objects into one, the menu's own and the device
        // choice.
        world.Scenes.Add(Menus.MenuScene.Number, "menu", static () => [.. Menus.MenuScene.Build(), Net.DeviceChoice.Build()]);
        world.Scenes.Add(Match.MatchScene.Number, "match", Match.MatchScene.Build);
        world.Scenes.Add(Editor.EditorScene.Number, "editor", Editor.EditorScene.Build);
        var services = new Services.GameServices { Adverts = { Provider = new Menus.HouseAdvert() } };
        world.Spawn(
            new SceneObject("Game") { services, new Arena.OwnArenas(), new Profile.LocalProfile(), new Net.Session(), new Net.Rounds() }
        );
        // Figures need both a folder to write to and the setting switched on. Consent is passed as
        // a function, so it can be asked anew; an answer not yet given counts as no.
        if (folder != null && services.Settings.Figures)
            services.TellFigures(
                new Match.GameAnalytics(new(Path.Combine(folder, "figures.jsonl"), world.Log, () => services.Agreed == true))
            );
        return world;
    }

    // A template may be used before anything else of the game is.
    [ModuleInitializer, SuppressMessage("Usage", "CA2255")]
    internal static void BringDrawings() => Drawings.AddFrom(typeof(BrivoGame).Assembly);
}
