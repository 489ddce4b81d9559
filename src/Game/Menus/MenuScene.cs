using Brivo.Sound;

namespace Brivo.Menus;

/// <summary>Everything that is there when the menu opens: the hills with the fighters on them, and the pages over them.</summary>
public static class MenuScene
{
    public const int Number = 1;

    public static IEnumerable<SceneObject> Build()
    {
        var menu = new Menu();
        return [.. Sounds(), menu.Scenery.Build(), menu.Object];
    }

    /// <summary>The menu's music, and what its sounds come from.</summary>
    public static IEnumerable<SceneObject> Sounds() =>
        [
            new("Music")
            {
                new SoundSource
                {
                    Clip = Music.Menu,
                    IsMusic = true,
                    Loop = true,
                    PlayOnEnable = true,
                },
            },
            new("Sounds") { new SoundSource(), new SoundEffects() },
        ];
}
