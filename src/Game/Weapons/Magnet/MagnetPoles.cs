using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>Draws in whoever is before the poles, and hurls him away once he or his weapon has touched the magnet. Its owner sinks slowly meanwhile.</summary>
public sealed class MagnetPoles : Ability
{
    private const int RaisingSteps = 8,
        TurningSteps = 10,
        PushingSteps = 16;

    /// <summary>How hard it draws; it pushes twice as hard.</summary>
    private const float Force = 48;

    private static readonly Color[] PoleColours = [new(0x6c, 0xb4, 0xff), new(0xff, 0x62, 0x50)];

    private SceneObject field = null!,
        attract = null!,
        repel = null!;
    private AreaEffector effector = null!;
    private bool hasTouched;

    protected override void Make()
    {
        field = Make(Magnet.PoleField(), Weapon.Body!, Weapon.Object);
        (effector, attract, repel) = (field.Need<AreaEffector>(), field.Find("Attract")!, field.Find("Repel")!);
    }

    protected override void Begin()
    {
        Play(Magnet.Attract, 0.8f);
        hasTouched = false;
        Pole(draws: true);
        field.Active = true;
        // It turns to the aim also where somebody stands in the way.
        Changes.Set(Trait.On, Weapon.Object.Need<Polygon>(), false);
    }

    protected override void Step()
    {
        if (Elapsed == RaisingSteps)
            Changes.PutBack(Weapon.Object.Need<Polygon>(), Trait.On);
        if (hasTouched && StepsLeft == PushingSteps)
            Pole(draws: false);
        Weapon.PointSparingLeg(Owner.Aim);
        var body = Owner.Belly;
        if (body.Velocity.Y < 0)
            body.Velocity *= new Vector2(1, 0.5f);
    }

    protected override void End() => field.Active = false;

    protected override void OnContactBegin(in Contact contact)
    {
        if (!Enabled || hasTouched)
            return;
        Play(Magnet.Repel);
        (hasTouched, StepsLeft) = (true, PushingSteps + TurningSteps);
    }

    private void Pole(bool draws)
    {
        (attract.Active, repel.Active) = (draws, !draws);
        effector.Force = draws ? -Force : Force * 2;
        field.Need<Sprite>().Tint = PoleColours[draws ? 0 : 1];
    }
}
