using Brivo.Fighter;
using Brivo.Sound;

namespace Brivo.Weapons;

/// <summary>Blows up whatever limbs it passes. They weigh so much that their owner can't keep his balance, until they are as they were.</summary>
public sealed class atomBigSize : Component
{
    /// <summary>Steps from the first touch to the growth.</summary>
    private const int Delay = 5;

    /// <summary>Seconds.</summary>
    private const float Lasts = 4;

    private readonly Changes changes = new();
    private readonly List<Body> rbGrow = [];
    private int timeBeforeDestruction;

    /// <summary>A hidden part that is shown at a touch, and hides itself when it is done.</summary>
    public required SceneObject EffectExplose { get; init; }

    public float ratioSizeGrow { get; init; } = 1.45f;

    public float ratioGravityGrow { get; init; } = 1.5f;

    public float ratioMassGrow { get; init; } = 1.8f;

    protected override void OnStart() => EffectExplose.SetParent(null);

    /// <summary>Used anew, it first gives back what it has changed before.</summary>
    protected override void OnEnable()
    {
        unshrinkPlatform();
        timeBeforeDestruction = 0;
    }

    protected override void OnStep()
    {
        if (rbGrow.Count > 0 && ++timeBeforeDestruction == Delay)
            Object.Active = false;
    }

    protected override void OnTriggerBegin(Collider other)
    {
        if (!Running || CharHP.Of(other.Object) == null || other.Body is not { } part || rbGrow.Contains(part))
            return;
        rbGrow.Add(part);
        EffectExplose.Show(Object.Position);
    }

    protected override void OnDisable()
    {
        if (rbGrow.Count == 0)
            return;
        soundEffectManag.Play(Atom.Swells);
        foreach (var part in rbGrow)
            if (part.IsAlive() && CharHP.Of(part.Object) is { } fighter)
            {
                changes.Rest(fighter.Fighter, fighter.Fighter.Balance);
                changes.Set(Trait.Size, part.Object, part.Object.LocalScale * ratioSizeGrow);
                changes.Scale(Trait.Mass, part, ratioMassGrow);
                changes.Set(Trait.Gravity, part, part.Gravity * ratioGravityGrow);
            }
        rbGrow.Clear();
        Later(unshrinkPlatform, Lasts);
    }

    protected override void OnDestroy() => changes.End();

    private void unshrinkPlatform()
    {
        Cancel(unshrinkPlatform);
        changes.End();
    }
}
