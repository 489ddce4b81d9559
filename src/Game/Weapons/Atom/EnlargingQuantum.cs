using Brivo.Fighters;
using Brivo.Sound;

namespace Brivo.Weapons;

/// <summary>Blows up whatever limbs it passes. They weigh so much that their owner can't keep his balance, until they are as they were.</summary>
public sealed class EnlargingQuantum : Component
{
    private const float SizeFactor = 1.45f,
        GravityFactor = 1.5f,
        MassFactor = 1.8f;

    private const int StepsUntilGrowth = 5;

    private const float SecondsLarge = 4;

    private readonly Changes changes = new();
    private readonly List<Body> touchedParts = [];
    private int stepsSinceTouch;

    /// <summary>A hidden part that is shown at a touch, and hides itself when it is done.</summary>
    public required SceneObject TouchEffect { get; init; }

    protected override void OnStart() => TouchEffect.SetParent(null);

    /// <summary>Used anew, it first gives back what it has changed before.</summary>
    protected override void OnEnable()
    {
        GiveBack();
        stepsSinceTouch = 0;
    }

    protected override void OnStep()
    {
        if (touchedParts.Count > 0 && ++stepsSinceTouch == StepsUntilGrowth)
            Object.Active = false;
    }

    protected override void OnTriggerBegin(Collider other)
    {
        if (!Running || Health.Of(other.Object) == null || other.Body is not { } part || touchedParts.Contains(part))
            return;
        touchedParts.Add(part);
        TouchEffect.Show(Object.Position);
    }

    protected override void OnDisable()
    {
        if (touchedParts.Count == 0)
            return;
        SoundEffects.Play(Atom.Swells);
        foreach (var part in touchedParts)
            if (part.IsAlive() && Health.Of(part.Object) is { } fighter)
            {
                changes.Rest(fighter.Fighter, fighter.Fighter.Balance);
                changes.Set(Trait.Size, part.Object, part.Object.LocalScale * SizeFactor);
                changes.Scale(Trait.Mass, part, MassFactor);
                changes.Set(Trait.Gravity, part, part.Gravity * GravityFactor);
            }
        touchedParts.Clear();
        Later(GiveBack, SecondsLarge);
    }

    protected override void OnDestroy() => changes.End();

    private void GiveBack()
    {
        Cancel(GiveBack);
        changes.End();
    }
}
