namespace Brivo.Runtime;

/// <summary>Another world on a page, as its camera sees it. It plays while the page does, silently and out of every hand's reach.</summary>
public sealed class WorldView : Graphic
{
    private const float Opening = 0.25f;

    private World? shown;

    /// <summary>Takes the place of the one that is shown as soon as nothing of it has to be waited for.</summary>
    private Task<World>? next;

    private bool ready;
    private float veil = 1;

    /// <summary>Some of it is in the last picture.</summary>
    private bool isSeen;

    /// <summary>It can be seen, and another world will be shown there in a moment.</summary>
    public bool IsChanging => isSeen && next != null;

    /// <summary>Builds a world aside once this is in a picture, or nearly, and shows it as soon as it is there. It ends when another takes its place.</summary>
    public void Show(Func<World> build)
    {
        next = new Task<World>(() =>
        {
            var world = build();
            world.Stage.Prepare();
            return world;
        });
        ready = false;
    }

    /// <summary>Ends the world that is shown. It is dark here until another comes.</summary>
    public void Clear()
    {
        shown?.Dispose();
        (shown, veil) = (null, 1);
    }

    protected internal override void OnFrame()
    {
        if (next is { IsFaulted: true })
        {
            World.Log.Error($"This world can't be shown: {next.Exception.InnerException}");
            next = null;
        }
        if (ready)
        {
            shown?.Dispose();
            (shown, next, ready, veil) = (next!.Result, null, false, 1);
        }
        if (next is { IsCompletedSuccessfully: true })
            Play(next.Result);
        if (shown == null || !isSeen)
            return;
        Play(shown);
        veil = Math.Max(0, veil - World.Time.RealDelta / Opening);
    }

    protected internal override void OnDestroy() => shown?.Dispose();

    protected internal override void Paint(Painter painter, Area area)
    {
        isSeen = painter.Sees(area);
        // Nobody sees the pages of a small world: if worlds were built for them, these would build others.
        // But whoever scrolls finds the next row there.
        if (next is { Status: TaskStatus.Created } && painter.Sees(area.Grow(area.Height)))
            next.Start(TaskScheduler.Default);
        if (!isSeen)
            return;
        if (shown != null)
            painter.Scene(shown, area);
        painter.Box(area, Lettering.Ink.Fade(veil));
        if (next is not { IsCompletedSuccessfully: true } coming)
            return;
        painter.Alpha = 0;
        ready = painter.Scene(coming.Result, area);
    }

    private void Play(World world)
    {
        world.Input.Screen = Place.On(Object).Size;
        world.Run(World.Time.RealDelta);
    }
}
