using Brivo.Sound;

namespace Brivo.Weapons;

/// <summary>Leaves something behind whenever its object is hidden: a fire, a cloud, another blast.</summary>
public sealed class activeWhenDesactivate : Component
{
    /// <summary>A hidden part of its object; it hides itself when it is done.</summary>
    public required SceneObject ObjectActivable { get; init; }

    /// <summary>What is left lies as its object did, and not upright.</summary>
    public bool RotAdapt { get; init; } = true;

    public Clip? SoundEnd { get; init; }

    protected override void OnEnable() => ObjectActivable.SetParent(null);

    protected override void OnDisable()
    {
        soundEffectManag.Play(SoundEnd, 0.3f);
        ObjectActivable.Restart(Object.Position, RotAdapt ? Object.Rotation : 0);
    }
}
