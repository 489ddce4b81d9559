using Brivo.Fighters;
using Brivo.Sound;

namespace Brivo.Weapons;

/// <summary>Makes the first fighter small whom it meets, or halves the first ledge for a while. The floor of an arena stays as it is.</summary>
public sealed class ShrinkingQuantum : Component
{
    /// <summary>Ground that is no wider and no higher than this is a ledge.</summary>
    private static readonly Vector2 Ledge = new(11, 3);

    private const float SecondsSmall = 4;

    /// <summary>Who stands on a ledge touches it by less than this.</summary>
    private const float Touch = 0.2f;

    private readonly Changes changes = new();

    /// <summary>The ledge that is halved just now.</summary>
    private Collider? halvedLedge;

    private Health? touchedFighter;
    private Collider? touchedLedge;

    /// <summary>A hidden part that is shown where it ends, and hides itself when it is done.</summary>
    public required SceneObject EndEffect { get; init; }

    protected override void OnStart() => EndEffect.SetParent(null);

    protected override void OnEnable() => (touchedFighter, touchedLedge) = (null, null);

    protected override void OnStep()
    {
        if (touchedFighter == null && touchedLedge == null)
            return;
        SoundEffects.Play(Atom.Shrinks);
        EndEffect.Show(Object.Position);
        if (touchedFighter != null)
            ShrinkingField.Shrink(touchedFighter, Object);
        else
            Halve(touchedLedge!);
        Object.Active = false;
    }

    protected override void OnTriggerBegin(Collider other)
    {
        if (!Running)
            return;
        if (Health.Of(other.Object) is { } fighter)
            touchedFighter = fighter;
        else if (other.Object.Layer == Layer.Ground && IsLedge(other))
            touchedLedge = other;
    }

    protected override void OnDestroy() => changes.End();

    private static bool IsLedge(Collider ground)
    {
        var (low, high) = ground.Bounds;
        return high.X - low.X <= Ledge.X && high.Y - low.Y <= Ledge.Y;
    }

    private void Halve(Collider ledge)
    {
        RestoreLedge();
        halvedLedge = ledge;
        changes.Set(Trait.LedgeSize, ledge.Object, ledge.Object.LocalScale * 0.5f);
        Later(RestoreLedge, SecondsSmall);
    }

    /// <summary>Whoever the growing ledge would swallow is lifted out of it.</summary>
    private void RestoreLedge()
    {
        Cancel(RestoreLedge);
        changes.End();
        if (!halvedLedge.IsAlive())
            return;
        var (low, high) = halvedLedge.Bounds;
        foreach (
            var fighter in World
                .Physics.InBox((low + high) / 2, high - low - new Vector2(Touch), 0, Layer.Everybody)
                .Select(part => Health.Of(part.Object))
                .Distinct()
                .ToArray()
        )
            Teleport.Move(fighter!.Fighter, fighter.Chest.Position);
        halvedLedge = null;
    }
}
