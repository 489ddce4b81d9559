namespace Brivo.Fighter;

/// <summary>Pulls a stickman back when it drifts out of the picture of a match without gravity, or of a survival run for two.</summary>
public sealed class Regroup : Component
{
    private const float Pull = 40;

    /// <summary>The body that is pulled.</summary>
    public Body Chest = null!;

    /// <summary>Where it is pulled to; the camera's place if none is given.</summary>
    public SceneObject? dirAttir;

    private Camera? camera;

    protected override void OnStart()
    {
        if (Brawl.Here.Rules is { Gravity: true, DangersSpareRunners: false })
        {
            Enabled = false;
            return;
        }
        camera = World.Find<Camera>();
        dirAttir ??= camera?.Object;
    }

    protected override void OnStep()
    {
        if (!dirAttir.IsAlive() || !camera.IsAlive() || IsSeen(camera))
            return;
        Chest.Kick((dirAttir.Position - Object.Position).Unit() * Pull);
    }

    private bool IsSeen(Camera by)
    {
        var place = by.ToScreen(Object.Position);
        var screen = World.Input.Screen;
        return place.X >= 0 && place.Y >= 0 && place.X <= screen.X && place.Y <= screen.Y;
    }
}
