using Brivo.Sound;

namespace Brivo.Weapons;

/// <summary>Fires the shots of its pool all around, a moment after it was shown, and is gone with that.</summary>
public sealed class projAutour : Component
{
    /// <summary>Seconds until they fly.</summary>
    private const float Fuse = 0.8f;

    /// <summary>The shots, drawn pointing up; as many as fly at once.</summary>
    public required Pool proj { get; init; }

    /// <summary>In units a second.</summary>
    public float SpeedBullet { get; init; } = 24;

    public Clip? explose { get; init; }

    protected override void OnEnable()
    {
        Cancel(expl);
        Later(expl, Fuse);
    }

    protected override void OnDisable() => Cancel(expl);

    private void expl()
    {
        var shots = proj.All;
        for (var i = 0; i < shots.Length; i++)
            shots[i].Launch(Object.Position, Object.Up.Turned(360f * i / shots.Length) * SpeedBullet);
        soundEffectManag.Play(explose);
        Object.Active = false;
    }
}
