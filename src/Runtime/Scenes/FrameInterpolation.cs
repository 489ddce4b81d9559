namespace Brivo.Runtime;

/// <summary>Shows a world as it is between two of its frames, so that it moves smoothly on a screen with more pictures a second.</summary>
internal sealed class FrameInterpolation(Scenes scenes, Stage stage)
{
    /// <summary>The number under which all places were noted last. What has appeared since then has another one, or 0.</summary>
    private long note = 1;

    /// <summary>How far what is shown has come from the frame before to the last one: 0 to 1, which it is while nothing is painted.</summary>
    public float Share { get; private set; } = 1;

    /// <summary>Notes where everything is before a frame moves it.</summary>
    public void Remember()
    {
        note++;
        foreach (var scene in scenes.All)
        foreach (var root in scene.RootList)
            root.Remember(note);
        foreach (var visual in stage.Visuals)
            (visual as Line)?.Remember(note);
        stage.Camera?.Remember();
    }

    /// <summary>Puts everything between its places before and after the last frame, for painting only: <see cref="ShowNow"/> must follow.</summary>
    public void Show(float share)
    {
        Share = share;
        foreach (var scene in scenes.All)
        foreach (var root in scene.RootList)
            root.ShowBetween(note, share);
        foreach (var visual in stage.Visuals)
            (visual as Line)?.ShowBetween(note, share);
        stage.Camera?.ShowBetween(share);
    }

    public void ShowNow()
    {
        Share = 1;
        foreach (var scene in scenes.All)
        foreach (var root in scene.RootList)
            root.ShowNow();
        foreach (var visual in stage.Visuals)
            (visual as Line)?.ShowNow();
        stage.Camera?.ShowNow();
    }
}
