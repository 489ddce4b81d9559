namespace Brivo.Runtime;

public sealed partial class Painter
{
    private Stage? stage;

    /// <summary>Seconds of play by which the picture is behind the world's last frame.</summary>
    public float Behind { get; private set; }

    /// <summary>Fills the list with all that there is to see of a world.</summary>
    /// <param name="share">1 shows it after its last frame, 0 before it.</param>
    internal void Paint(World world, int width, int height, float share)
    {
        using var visit = world.Enter();
        Behind = (1 - share) * world.Time.Delta;
        if (share >= 1)
        {
            Paint(world, width, height);
            return;
        }
        world.Between.Show(share);
        try
        {
            Paint(world, width, height);
        }
        finally
        {
            world.Between.ShowNow();
        }
    }

    private void Paint(World world, int width, int height)
    {
        stage = world.Stage;
        stage.Pictures++;
        var page = Math.Max(1e-3f, Math.Min(width / 1280f, height / 720f));
        atlas.Begin(page);
        list.Clear(width, height);
        var visuals = stage.Sorted();
        var cameras = stage.Cameras;
        foreach (var camera in cameras)
            if (camera.Target != null)
            {
                list.BeginPass(camera.Mirror, camera.Background);
                Look(camera.ViewOn(camera.TargetSize.ToVector2()), camera.TargetSize.X, camera.TargetSize.Y);
                Paint(visuals, camera);
            }
        var first = stage.Camera;
        list.BeginPass(null, first?.Background ?? Color.Black);
        foreach (var camera in cameras)
            if (camera.Target == null)
            {
                Look(camera.ViewOn(new Vector2(width, height)), width, height);
                if (camera != first && camera.Background.A > 0)
                    Box(View.Grow(1), camera.Background);
                Paint(visuals, camera);
            }
        foreach (var overlay in stage.Overlays)
        {
            Look(new Area(0, 0, width / page, height / page), width, height);
            overlay.Paint(this);
        }
    }

    private void Paint(ReadOnlySpan<Visual> visuals, Camera camera)
    {
        foreach (var visual in visuals)
            if (camera.Sees(visual.Object) && View.Touches(visual.Bounds))
                visual.Paint(this);
    }

    /// <summary>From now on measures are those of an area that fills the target.</summary>
    private void Look(Area view, int width, int height)
    {
        (View, scale, Alpha) = (view, height / view.Height, 1);
        clip = new Rectangle(0, 0, width, height);
        Within = null;
    }
}
