using Brivo.Arena;
using Brivo.Menus;

namespace Brivo.Editor;

/// <summary>Everything that is there when the map editor opens.</summary>
public static class EditorScene
{
    public const int Number = 3;

    public static IEnumerable<SceneObject> Build()
    {
        var editor = new MapEditor();
        return
        [
            .. MenuScene.Sounds(),
            new("Camera", at: new(0, 3)) { editor.View.Lens, editor.View },
            Backdrop.Build(),
            new("Drawing board") { editor.Board },
            editor.Object,
        ];
    }
}
