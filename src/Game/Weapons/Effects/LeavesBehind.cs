using Brivo.Sound;

namespace Brivo.Weapons;

/// <summary>Leaves something behind whenever its object is hidden: a fire, a cloud, another blast.</summary>
public sealed class LeavesBehind : Component
{
    /// <summary>It hides itself when it is done.</summary>
    public required SceneObject Remains { get; init; }

    /// <summary>What is left lies as its object did, and not upright.</summary>
    public bool KeepsRotation { get; init; } = true;

    /// <summary>What has met nothing leaves nothing.</summary>
    public bool OnlyAfterTouch { get; init; }

    public Clip? EndSound { get; init; }

    private bool touched;

    protected override void OnCreate() => Object.Weapon().Make(Remains, Object.GetAbove<Body>()!);

    protected override void OnDisable()
    {
        SoundEffects.Play(EndSound, 0.3f);
        if (Remains.IsAlive() && (touched || !OnlyAfterTouch))
            Object.Weapon().Send(Remains, Object.Position, turn: KeepsRotation ? Object.Rotation : 0);
        touched = false;
    }

    protected override void OnContactBegin(in Contact contact) => touched = true;
}
