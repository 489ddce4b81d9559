using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>Lets the staff grow where its owner points, and hit harder the longer it is. Against the ground it takes him up.</summary>
public sealed class StaffGrowth : Ability
{
    private const float LiftSpeed = 10;

    public const int AllSteps = 80;

    private const int GrowingSteps = 69;

    private const float LengthPerStep = 0.02f,
        DamagePerStep = 0.0003f,
        PushPerStep = 0.1f;

    /// <summary>At whoever it meets.</summary>
    private const int PauseSteps = 8;

    /// <summary>From one sound on the ground to the next.</summary>
    private const int QuietSteps = 10;

    private const int RaisingSteps = 9;

    private const float RaisingDegreesPerStep = 25,
        DegreesPerStep = 9;

    private SceneObject leaves = null!;
    private WeaponDamage piece = null!;
    private Vector2 size;
    private float damage;
    private (float Weapon, float Head, float Limb, float SmallLimb) knock;
    private int grown,
        pauseStepsLeft,
        quietStepsLeft;

    /// <summary>It is pressed on the arena, where it has no room to grow.</summary>
    private bool pressed;

    protected override void Make() => leaves = Make(Staff.Leaves(), Weapon.Body!, Weapon.Object);

    protected override void Begin()
    {
        Play(Staff.Grow);
        leaves.Stream(true);
        piece = Weapon.HurtingPieces[0];
        (grown, pauseStepsLeft, quietStepsLeft) = (0, 0, 0);
        (size, damage, knock) = (Weapon.Object.LocalScale, piece.Damage, Trait.KnockBack.Of(piece));
        PutInAction(Weapon.Object);
    }

    protected override void Step()
    {
        Point(Owner.Aim, Elapsed < RaisingSteps ? RaisingDegreesPerStep : DegreesPerStep);
        pauseStepsLeft--;
        quietStepsLeft--;
        if (Elapsed > GrowingSteps)
            grown -= grown / 4;
        else if (pauseStepsLeft <= 0 && !pressed)
            grown++;
        pressed = false;
        Changes.Set(Trait.Size, Weapon.Object, size * new Vector2(1, 1 + grown * LengthPerStep));
        Changes.Set(Trait.Damage, piece, damage + grown * DamagePerStep);
        var more = grown * PushPerStep;
        Changes.Set(Trait.KnockBack, piece, (knock.Weapon + more, knock.Head + more, knock.Limb + more, knock.SmallLimb + more));
    }

    protected override void End() => leaves.Stream(false);

    protected override void OnContactStay(in Contact contact)
    {
        if (!Enabled)
            return;
        if (Tags.IsArena(contact.OtherObject))
        {
            pressed = true;
            Lift(contact.Point);
        }
        else if (pauseStepsLeft <= 0)
            pauseStepsLeft = PauseSteps;
    }

    private void Lift(Vector2 from)
    {
        if (Elapsed is < RaisingSteps or > GrowingSteps)
            return;
        Fly((Owner.Chest.Position - from).Unit() * LiftSpeed);
        if (quietStepsLeft > 0)
            return;
        quietStepsLeft = QuietSteps;
        Play(World.EffectRandom.Pick(Staff.Plants), 0.4f);
    }
}
