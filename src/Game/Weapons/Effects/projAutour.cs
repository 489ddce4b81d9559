using Brivo.Sound;

namespace Brivo.Weapons;

/// <summary>Fires shots all around, a moment after it was shown, and is gone with that.</summary>
public sealed class projAutour : Component
{
    /// <summary>Seconds until they fly.</summary>
    private const float Fuse = 0.8f;

    private SceneObject[] shots = [];

    /// <summary>Makes one shot, drawn pointing up.</summary>
    public required Func<SceneObject> proj { get; init; }

    public int Shots { get; init; } = 7;

    /// <summary>In units a second.</summary>
    public float SpeedBullet { get; init; } = 24;

    public Clip? explose { get; init; }

    protected override void OnCreate() => shots = Object.Weapon().Make(proj, Shots);

    protected override void OnEnable()
    {
        Cancel(expl);
        Later(expl, Fuse);
    }

    protected override void OnDisable() => Cancel(expl);

    private void expl()
    {
        for (var i = 0; i < shots.Length; i++)
            Object.Weapon().Send(shots[i], Object.Position, Object.Up.Turned(360f * i / shots.Length) * SpeedBullet);
        soundEffectManag.Play(explose);
        Object.Active = false;
    }
}
