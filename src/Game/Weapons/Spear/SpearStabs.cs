using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>Stabs along the aim: the spear slides out through the hand and back, again and again, while its owner steps in.</summary>
public sealed class SpearStabs : Ability
{
    private const float AdvanceSpeed = 7;

    public const int AllSteps = 70;

    private const int StepsPerStab = 24,
        OutwardSteps = 8;

    /// <summary>Also where somebody stands in the way.</summary>
    private const int TurningSteps = 6;

    private const float DrawnBy = -0.8f,
        StabsBy = 1.5f;

    private Collider Blade => Weapon.Object.Need<Polygon>();

    protected override void Begin()
    {
        Changes.Scale(Trait.Damage, Weapon.HurtingPieces[0], 1.2f);
        Changes.Set(Trait.On, Blade, false);
    }

    protected override void Step()
    {
        Point(Aim, 30);
        if (Elapsed == TurningSteps)
            Changes.PutBack(Blade, Trait.On);
        var beat = Elapsed % StepsPerStab;
        if (beat == 1)
            Play(Spear.Stab);
        // Out at once, and slowly back.
        var share = beat < OutwardSteps ? (float)beat / OutwardSteps : 1 - (float)(beat - OutwardSteps) / (StepsPerStab - OutwardSteps);
        Changes.Set(Trait.Anchor, Weapon.GripJoint!, new Vector2(0, -MathHelper.Lerp(DrawnBy, StabsBy, share)));
        if (beat < OutwardSteps)
            Slide(AdvanceSpeed);
    }
}
