using Brivo.Fighter;

namespace Brivo.Weapons;

/// <summary>Slows down and ripens on its way: the longer it has flown, the larger its burst.</summary>
public sealed class BurstCard : carteTrow
{
    /// <summary>Steps until it bursts by itself.</summary>
    private const int Ripe = 150;

    private SceneObject face = null!;
    private int TimeExplose;

    public required SceneObject explose { get; init; }

    protected override void OnCreate()
    {
        base.OnCreate();
        face = Object.Find("Face")!;
        Object.Weapon().Make(explose, card);
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        TimeExplose = 0;
    }

    protected override void OnStep()
    {
        if (++TimeExplose == Ripe)
            Burst();
        // It swells, and throbs faster and faster.
        var ripeness = (float)TimeExplose / Ripe;
        face.LocalScale = new Vector2(1 + 0.8f * ripeness + 0.15f * ripeness * MathF.Sin(TimeExplose * ripeness * 0.9f));
    }

    protected override void OnContactBegin(in Contact contact)
    {
        if (Object.Active && (Layer.IsBody(contact.OtherObject.Layer) || contact.OtherObject.Tag == Tags.WeaponPart))
            Burst();
    }

    private void Burst()
    {
        var ripeness = (float)TimeExplose / Ripe;
        explose.LocalScale = new Vector2(1.3f + 2.3f * ripeness);
        explose.GetBelow<ColisionAera>(withInactive: true)!.DAMAGE = 0.1f + 0.4f * ripeness;
        Object.Weapon().Send(explose, Object.Position);
        Object.Active = false;
    }
}
