using Brivo.Sound;

namespace Brivo.Weapons;

/// <summary>Leaves something behind whenever its object is hidden: a fire, a cloud, another blast.</summary>
public class activeWhenDesactivate : Component
{
    /// <summary>It hides itself when it is done.</summary>
    public required SceneObject ObjectActivable { get; init; }

    /// <summary>What is left lies as its object did, and not upright.</summary>
    public bool RotAdapt { get; init; } = true;

    public Clip? SoundEnd { get; init; }

    protected override void OnCreate() => Object.Weapon().Make(ObjectActivable, Object.GetAbove<Body>()!);

    protected override void OnDisable()
    {
        soundEffectManag.Play(SoundEnd, 0.3f);
        if (ObjectActivable.IsAlive())
            Object.Weapon().Send(ObjectActivable, Object.Position, turn: RotAdapt ? Object.Rotation : 0);
    }
}
