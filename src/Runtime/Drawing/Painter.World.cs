namespace Brivo.Runtime;

public sealed partial class Painter
{
    private float share;

    /// <summary>Seconds of play by which the picture is behind the world's last frame.</summary>
    public float Behind { get; private set; }

    /// <summary>What the camera of another world sees, in an area. Nothing has to wait for it: drawings that aren't ready are left out.</summary>
    /// <returns>Whether none was.</returns>
    public bool Scene(World world, Area area)
    {
        if (world.Stage.Camera is not { } camera)
            return true;
        var patience = atlas.Patience.Most;
        (atlas.Patience.Most, atlas.LeftOut) = (atlas.Patience.IsEndless ? patience : TimeSpan.Zero, false);
        var (outerView, outerLens, outerPlace, outerBehind) = (View, lens, Within, Behind);
        using (Clip(area))
        using (Visit(world))
        {
            Box(area, camera.Background);
            var (view, unit) = (camera.ViewOn(area.Size), area.Height / (2 * camera.Size));
            lens = new Placement(
                ToPixels(new Vector2(area.Left - view.Left * unit, area.Bottom - view.Bottom * unit)),
                axisX * unit,
                axisY * unit,
                Vector2.Zero
            );
            (View, Within) = (view, null);
            Paint(world.Stage.Sorted());
        }
        (View, lens, Within, Behind) = (outerView, outerLens, outerPlace, outerBehind);
        atlas.Patience.Most = patience;
        return !atlas.LeftOut;
    }

    /// <summary>Fills the list with all that there is to see of a world.</summary>
    /// <param name="share">1 shows it after its last frame, 0 before it.</param>
    internal void Paint(World world, int width, int height, float share)
    {
        this.share = share;
        using var visit = Visit(world);
        var stage = world.Stage;
        stage.Pictures++;
        var page = Pages.ScaleIn(new(width, height));
        atlas.Begin(page, world.Time.Real);
        list.Clear(width, height, stage.Camera?.Background ?? Color.Black);
        if (stage.Camera is { } camera)
        {
            Look(camera.ViewOn(new Vector2(width, height)), width, height);
            Paint(stage.Sorted());
        }
        foreach (var overlay in stage.Overlays)
        {
            Look(new Area(0, 0, width / page, height / page), width, height);
            try
            {
                overlay.Paint(this);
            }
            catch (Exception fault) when (world.Forgives(fault)) { }
        }
        atlas.End(list.Batches);
    }

    /// <summary>Shows a world as it is between two of its frames, until the result is disposed of.</summary>
    private Moment Visit(World world)
    {
        Behind = (1 - share) * world.Time.Delta;
        return new Moment(world, share);
    }

    private void Paint(ReadOnlySpan<Visual> visuals)
    {
        var (alpha, area) = (Alpha, clip);
        foreach (var visual in visuals)
            try
            {
                if (View.Touches(visual.Bounds))
                    visual.Paint(this);
            }
            catch (Exception fault) when (visual.World.Forgives(fault))
            {
                (Alpha, clip, Within) = (alpha, area, null);
            }
    }

    /// <summary>From now on measures are those of an area that fills the target.</summary>
    private void Look(Area view, int width, int height)
    {
        var scale = height / view.Height;
        lens = new Placement(new Vector2(-view.Left, view.Top) * scale, new Vector2(scale, 0), new Vector2(0, -scale), Vector2.Zero);
        (View, Alpha, Within) = (view, 1, null);
        clip = new Rectangle(0, 0, width, height);
    }

    private readonly struct Moment : IDisposable
    {
        private readonly World.Visit visit;
        private readonly FrameInterpolation? interpolation;

        public Moment(World world, float share)
        {
            visit = world.Enter();
            if (share >= 1)
                return;
            interpolation = world.Interpolation;
            interpolation.Show(share);
        }

        public void Dispose()
        {
            interpolation?.ShowNow();
            visit.Dispose();
        }
    }
}
