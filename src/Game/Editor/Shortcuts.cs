namespace Brivo.Editor;

/// <summary>Keys for those who know them: what drawing programs have in common.</summary>
public sealed class Shortcuts(MapEditor editor) : Component
{
    private readonly (Key Key, bool Control, Action Work)[] keys =
    [
        (Key.Z, true, editor.Draft.Undo),
        (Key.Y, true, editor.Draft.Redo),
        (Key.S, true, () => editor.LevelDesk.Save()),
        (Key.A, true, editor.SelectAll),
        (Key.C, true, editor.CopySelection),
        (Key.D, true, editor.CopySelection),
        (Key.Delete, false, editor.Erase),
        (Key.Back, false, editor.Erase),
        (Key.Q, false, editor.TurnLeft),
        (Key.E, false, editor.TurnRight),
        (Key.F5, false, () => editor.TestPlay.SetRunning(true)),
    ];

    protected override void OnFrame()
    {
        // While an advert covers the board, time stands still.
        if (editor.TestPlay.IsRunning || editor.Page.LevelPages.IsOpen || editor.Surface.IsBusy || World.Time.Scale == 0)
            return;
        var control =
            World.Input.Held(Key.LeftControl)
            || World.Input.Held(Key.RightControl)
            // On macOS this is the key with the apple or the clover leaf, which serves there.
            || OperatingSystem.IsMacOS() && (World.Input.Held(Key.LeftWindows) || World.Input.Held(Key.RightWindows));
        foreach (var (key, withControl, work) in keys)
            if (control == withControl && World.Input.PressedLetter(key))
                work();
    }
}
