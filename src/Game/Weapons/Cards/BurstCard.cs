using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>Slows down and ripens on its way: the longer it has flown, the larger its burst.</summary>
public sealed class BurstCard : FlyingCard
{
    private const int StepsUntilBurst = 150;

    private SceneObject face = null!;
    private int age;

    public required SceneObject Explosion { get; init; }

    protected override void OnCreate()
    {
        base.OnCreate();
        face = Object.Find("Face")!;
        Object.Weapon().Make(Explosion, Body);
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        age = 0;
    }

    protected override void OnStep()
    {
        if (++age == StepsUntilBurst)
            Burst();
        // It swells, and throbs faster and faster.
        var ripeness = (float)age / StepsUntilBurst;
        face.LocalScale = new Vector2(1 + 0.8f * ripeness + 0.15f * ripeness * MathF.Sin(age * ripeness * 0.9f));
    }

    protected override void OnContactBegin(in Contact contact)
    {
        if (Object.Active && (Layer.IsBody(contact.OtherObject.Layer) || contact.OtherObject.Tag == Tags.WeaponPart))
            Burst();
    }

    private void Burst()
    {
        var ripeness = (float)age / StepsUntilBurst;
        Explosion.LocalScale = new Vector2(1.3f + 2.3f * ripeness);
        Explosion.GetBelow<AreaDamage>(withInactive: true)!.Damage = 0.094f + 0.4f * ripeness;
        Explosion.Need<SoundOnShow>().Volume = 0.3f + 0.7f * ripeness;
        Object.Weapon().Send(Explosion, Object.Position);
        Object.Active = false;
    }
}
