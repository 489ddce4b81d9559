namespace Brivo.Editor;

/// <summary>Lies behind all buttons and gives the fingers that miss them to the tool in use. One finger works at a time.</summary>
public sealed class Surface(EditorManag editor) : Component, ITouchable
{
    /// <summary>Pixels that a tap may stray.</summary>
    private const float Slack = 6;

    private int? finger;
    private Vector2 start, now;
    private bool moved, strayed;

    /// <summary>Where on the board the mouse is; none where a button is in between, or a finger at work.</summary>
    public Vector2? Pointer { get; private set; }

    /// <summary>A finger is at work.</summary>
    public bool IsBusy => finger != null;

    private Press Press => new(now, moved, strayed);

    public void PointerDown(in Pointer pointer)
    {
        if (!editor.PointerDown())
            return;
        (finger, start, now, moved, strayed) = (pointer.Finger, pointer.Position * World.Pages.Scale, pointer.Position * World.Pages.Scale, false, false);
        editor.Tool.Begin(editor.View.At(now));
    }

    public void PointerDrag(in Pointer pointer)
    {
        if (finger == null)
            return;
        (now, moved) = (pointer.Position * World.Pages.Scale, true);
        strayed |= Vector2.Distance(now, start) > Slack;
    }

    public void PointerUp(in Pointer pointer)
    {
        if (finger == null)
            return;
        finger = null;
        if (pointer.Cancelled)
            editor.Tool.Cancel();
        else
            editor.Tool.End(editor.View.At(now), Press);
    }

    protected override void OnFrame()
    {
        if (finger != null)
            editor.Tool.Drag(editor.View.At(now), Press);
        moved = false;
        editor.View.IsFree = World.Input.Pointer is { } mouse && World.Pages.Find(mouse / World.Pages.Scale) == Object;
        Pointer = editor.View.IsFree && finger == null ? editor.View.At(World.Input.Pointer!.Value) : null;
    }

    /// <summary>A finger that is down when the board is put away has meant nothing.</summary>
    protected override void OnDisable()
    {
        if (finger != null)
            editor.Tool.Cancel();
        (finger, Pointer) = (null, null);
    }
}
