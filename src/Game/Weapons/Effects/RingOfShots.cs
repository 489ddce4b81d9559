using Brivo.Sound;

namespace Brivo.Weapons;

/// <summary>Fires shots all around, a moment after it was shown, and is gone with that.</summary>
public sealed class RingOfShots : Component
{
    private const float SecondsUntilShots = 0.8f;

    private SceneObject[] shots = [];

    /// <summary>Makes one shot, drawn pointing up.</summary>
    public required Func<SceneObject> MakeShot { get; init; }

    public int ShotCount { get; init; } = 7;

    /// <summary>In units a second.</summary>
    public float ShotSpeed { get; init; } = 24;

    public Clip? Sound { get; init; }

    protected override void OnCreate() => shots = Object.Weapon().Make(MakeShot, ShotCount);

    protected override void OnEnable()
    {
        Cancel(FireAll);
        Later(FireAll, SecondsUntilShots);
    }

    protected override void OnDisable() => Cancel(FireAll);

    private void FireAll()
    {
        for (var i = 0; i < shots.Length; i++)
            Object.Weapon().Send(shots[i], Object.Position, Object.Up.Turned(360f * i / shots.Length) * ShotSpeed);
        SoundEffects.Play(Sound);
        Object.Active = false;
    }
}
