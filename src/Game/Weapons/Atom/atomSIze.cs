using Brivo.Fighter;
using Brivo.Sound;

namespace Brivo.Weapons;

/// <summary>Makes the first fighter small whom it meets, or halves the first ledge for a while. The floor of an arena stays as it is.</summary>
public sealed class atomSIze : Component
{
    /// <summary>Ground that is no wider and no higher than this is a ledge.</summary>
    private static readonly Vector2 Ledge = new(11, 3);

    /// <summary>Seconds.</summary>
    private const float Lasts = 4;

    /// <summary>Who stands on a ledge touches it by less than this.</summary>
    private const float Touch = 0.2f;

    private readonly Changes changes = new();

    /// <summary>The ledge that is halved just now.</summary>
    private Collider? small;

    private CharHP? EnnemyData;
    private Collider? plateformShrink;

    /// <summary>A hidden part that is shown where it ends, and hides itself when it is done.</summary>
    public required SceneObject EffectExplose { get; init; }

    protected override void OnStart() => EffectExplose.SetParent(null);

    protected override void OnEnable() => (EnnemyData, plateformShrink) = (null, null);

    protected override void OnStep()
    {
        if (EnnemyData == null && plateformShrink == null)
            return;
        soundEffectManag.Play(Atom.Shrinks);
        EffectExplose.Show(Object.Position);
        if (EnnemyData != null)
            atomLowerSize.Shrink(EnnemyData, Object);
        else
            Halve(plateformShrink!);
        Object.Active = false;
    }

    protected override void OnTriggerBegin(Collider other)
    {
        if (!Running)
            return;
        if (CharHP.Of(other.Object) is { } fighter)
            EnnemyData = fighter;
        else if (other.Object.Layer == Layer.Ground && IsLedge(other))
            plateformShrink = other;
    }

    protected override void OnDestroy() => changes.End();

    private static bool IsLedge(Collider ground)
    {
        var (low, high) = ground.Bounds;
        return high.X - low.X <= Ledge.X && high.Y - low.Y <= Ledge.Y;
    }

    private void Halve(Collider ledge)
    {
        unshrinkPlatform();
        small = ledge;
        changes.Set(Trait.Size, ledge.Object, ledge.Object.LocalScale * 0.5f);
        Later(unshrinkPlatform, Lasts);
    }

    /// <summary>Whoever the growing ledge would swallow is lifted out of it.</summary>
    private void unshrinkPlatform()
    {
        Cancel(unshrinkPlatform);
        changes.End();
        if (!small.IsAlive())
            return;
        var (low, high) = small.Bounds;
        foreach (var fighter in World.Physics.InBox((low + high) / 2, high - low - new Vector2(Touch), 0, Layer.Everybody).Select(part => CharHP.Of(part.Object)).Distinct().ToArray())
            Journey.Move(fighter!.Fighter, fighter.Chest.Position);
        small = null;
    }
}
