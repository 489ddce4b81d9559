namespace Brivo.Duel;

/// <summary>Ends a round: slows the last blow down and glides onto the winner.</summary>
public sealed class WinCam : Component
{
    private const float SlowMotion = 0.5f;

    /// <summary>Half the height of the close-up.</summary>
    private const float Close = 6.5f;

    /// <summary>Counts the steps; the slow motion ends at 0.</summary>
    private int time = -35;

    private float speed;

    public WinCam() => Enabled = false;

    /// <summary>What it glides to.</summary>
    public SceneObject player = null!;

    private Camera Lens => Object.Need<Camera>();

    protected override void OnEnable() => Slow(SlowMotion);

    protected override void OnDisable() => Slow(1);

    protected override void OnStep()
    {
        if (++time == 0)
            Slow(1);
        speed = Math.Clamp(speed + 0.15f, 0, 7);
        Object.Position += (player.Position + new Vector2(0, 1) - Object.Position) * (speed * World.Time.Step);
        if (Lens.Size > Close)
            Lens.Size = Math.Max(Close, Lens.Size - Lens.Size / 50 - 0.005f);
    }

    /// <summary>The physics steps shrink with the time, so that slow motion stays smooth.</summary>
    private void Slow(float scale)
    {
        World.Time.Scale = scale;
        World.Time.Step = 0.02f * scale;
    }
}
