namespace Brivo.Editor;

/// <summary>Keys for those who know them: what drawing programs have in common.</summary>
public sealed class Shortcuts(EditorManag editor) : Component
{
    private readonly (Key Key, bool Control, Action Work)[] keys =
    [
        (Key.Z, true, editor.Draft.Undo), (Key.Y, true, editor.Draft.Redo), (Key.S, true, () => editor.Levels.SaveMap()),
        (Key.A, true, editor.SelectAll), (Key.C, true, editor.copy), (Key.D, true, editor.copy),
        (Key.Delete, false, editor.Erase), (Key.Back, false, editor.Erase), (Key.Q, false, editor.rotate45), (Key.E, false, editor.rotateM45),
        (Key.F5, false, () => editor.Test.testing(true)),
    ];

    protected override void OnFrame()
    {
        if (editor.Test.test || editor.Page.Levels.IsOpen || editor.Surface.IsBusy)
            return;
        var control = World.Input.Held(Key.LeftControl) || World.Input.Held(Key.RightControl);
        foreach (var (key, withControl, work) in keys)
            if (control == withControl && World.Input.Pressed(key))
                work();
    }
}
