namespace Brivo.Menus;

/// <summary>Everything that is there when the menu opens: the hills with the fighters on them, and the pages over them.</summary>
public static class MenuScene
{
    public const int Number = 1;

    public static IEnumerable<SceneObject> Build()
    {
        var menu = new MenuManager();
        return [menu.Scenery.Build(), menu.Build()];
    }
}
