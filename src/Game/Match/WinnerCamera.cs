using Brivo.Fighters;

namespace Brivo.Match;

/// <summary>Ends a round: slows the last blow down and glides onto the winner.</summary>
public sealed class WinnerCamera : Component
{
    private const float SlowMotion = 0.5f,
        Impact = 0.15f;

    /// <summary>Half the height of the close-up.</summary>
    private const float Close = 7.5f;

    /// <summary>How far the winner stands above the middle: what comes next covers the lower part of the picture.</summary>
    private const float Raised = 0.8f;

    /// <summary>Counts the steps; the slow motion ends at 0.</summary>
    private int steps = -35;

    private float speed;

    public WinnerCamera() => Enabled = false;

    /// <summary>What it glides to.</summary>
    private SceneObject target = null!;

    private Camera Lens => Object.Need<Camera>();

    /// <summary>Lets time almost stand still on the last blow, until the winner is certain.</summary>
    public void Dwell() => Slow(Impact);

    /// <summary>Takes the picture over and glides to a winner.</summary>
    public void Show(SceneObject winner)
    {
        if (Enabled)
            return;
        target = winner;
        foreach (var leader in Object.Components)
            if (leader is not (Camera or CameraShake))
                leader.Enabled = leader == this;
    }

    /// <summary>Nobody has won: time goes on.</summary>
    public void Skip() => Slow(1);

    protected override void OnEnable() => Slow(SlowMotion);

    protected override void OnStep()
    {
        if (++steps == 0)
        {
            Slow(1);
            Spawn(Confetti.Build(TeamColour.Bright[Math.Max(0, Layer.TeamOf(target.Layer))]), target.Position);
        }
        speed = Math.Clamp(speed + 0.15f, 0, 7);
        Object.Position += (target.Position - new Vector2(0, Raised) - Object.Position) * (speed * World.Time.Step);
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
