using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>Opens the umbrella into a parasol that whirls around it and grows. Each blow that it takes shortens it.</summary>
public sealed class UmbrellaWhirl : Ability
{
    private const float WhirlSpeed = 700;

    private const float FirstSize = 0.5f,
        GrowthPerStep = 1.05f,
        FullSize = 1;

    private SceneObject parasol = null!;

    protected override void Make() => parasol = Make(Umbrella.Parasol(), Weapon.Body!, Weapon.Object);

    protected override void Begin()
    {
        Play(Umbrella.Whirl, 0.8f);
        foreach (var part in Weapon.Object.GetAll<Component>())
            if (part is Sprite or Collider)
                Changes.Set(Trait.On, part, false);
        parasol.LocalScale = new Vector2(FirstSize);
        parasol.Active = true;
        // Whoever has buttons may push to the right meanwhile.
        parasol.GetBelow<Turning>()!.Speed = Owner.Direction.X > 0 ? WhirlSpeed : -WhirlSpeed;
    }

    protected override void Step() => parasol.LocalScale = new Vector2(Math.Min(FullSize, parasol.LocalScale.X * GrowthPerStep));

    protected override void End() => parasol.Active = false;

    protected override void OnContactBegin(in Contact contact)
    {
        if (Enabled)
            StepsLeft--;
    }
}
