using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>Stabs along the aim: the spear slides out through the hand and back, again and again, while its owner steps in.</summary>
public sealed class SpearStabs : Ability
{
    /// <summary>How fast its owner steps in, in units a second.</summary>
    private const float AdvanceSpeed = 7;

    /// <summary>Steps of the whole run, of one stab, and of its way out.</summary>
    public const int Whole = 70;

    private const int Stab = 23,
        Out = 8;

    /// <summary>Steps in which it turns to the aim, also where somebody stands in the way.</summary>
    private const int Turns = 6;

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
        if (Elapsed == Turns)
            Changes.PutBack(Blade, Trait.On);
        var beat = Elapsed % Stab;
        if (beat == 1)
            Play(Spear.Stab);
        // Out at once, and slowly back.
        var share = beat < Out ? (float)beat / Out : 1 - (float)(beat - Out) / (Stab - Out);
        Changes.Set(Trait.Anchor, Weapon.GripJoint!, new Vector2(0, -MathHelper.Lerp(DrawnBy, StabsBy, share)));
        if (beat < Out)
            DriveOwner(AdvanceSpeed);
    }
}
