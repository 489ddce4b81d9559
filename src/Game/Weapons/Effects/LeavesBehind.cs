using Brivo.Sound;

namespace Brivo.Weapons;

/// <summary>Leaves something behind whenever its object is hidden: a fire, a cloud, another blast.</summary>
public class LeavesBehind : Component
{
    /// <summary>It hides itself when it is done.</summary>
    public required SceneObject Remains { get; init; }

    /// <summary>What is left lies as its object did, and not upright.</summary>
    public bool KeepsRotation { get; init; } = true;

    public Clip? EndSound { get; init; }

    protected override void OnCreate() => Object.Weapon().Make(Remains, Object.GetAbove<Body>()!);

    protected override void OnDisable()
    {
        SoundEffects.Play(EndSound, 0.3f);
        if (Remains.IsAlive())
            Object.Weapon().Send(Remains, Object.Position, turn: KeepsRotation ? Object.Rotation : 0);
    }
}
