using Brivo.Fighter;

namespace Brivo.Weapons;

/// <summary>Shows its teeth for a while. Dug into the arena, the saw runs off along it with its owner, and away from it where his stick says so.</summary>
public sealed class SawBite : ABILITY_CLASS
{
    /// <summary>Steps that it takes at most.</summary>
    public const int Longest = Charged + Rolls;

    /// <summary>Steps for which the teeth wait for a bite, of the thrust at first, and of the run after a bite.</summary>
    private const int Charged = 85, Thrust = 21, Rolls = 30;

    /// <summary>Steps for which they don't bite after they have met a weapon.</summary>
    private const int Blunt = 10;

    /// <summary>How fast it runs, presses itself to what it bites, and is thrust ahead, in units a second.</summary>
    private const float Speed = 16, Press = 2, Ahead = 9;

    /// <summary>From how steep an aim on it is dug in.</summary>
    private const float Steep = 0.25f;

    private static readonly Vector2 Bared = new(1, 3);

    private SceneObject crumbs = null!;

    /// <summary>Into what it has bitten.</summary>
    private Vector2 aderance;

    /// <summary>Steps that are left of the run after a bite, and until the teeth bite again.</summary>
    private int secondControl, unable;

    public required SceneObject[] DentDeScie { get; init; }

    /// <summary>What the bared teeth reach.</summary>
    public required Collider Fangs { get; init; }

    protected override void Make() => crumbs = Make(Saw.Crumbs(), weapon.Rb!, Object);

    protected override void Begin()
    {
        Play(Saw.Grow);
        (secondControl, unable) = (0, 0);
        foreach (var tooth in DentDeScie)
            Changes.Set(Trait.Size, tooth, tooth.LocalScale * Bared);
        Changes.Set(Trait.On, Fangs, true);
        PutInAction(Object);
    }

    protected override void Step()
    {
        unable--;
        AimAnew();
        if (secondControl > 0)
            Roll();
        else
            Point(PowerHit);
        if (secondControl == 0 && Elapsed <= Thrust)
            Drive(weapon.Rb!, Ahead);
        if (secondControl == 0 && Elapsed > Charged)
            Finish();
    }

    protected override void End() => crumbs.Stream(false);

    protected override void OnContactBegin(in Contact contact)
    {
        if (!Enabled)
            return;
        var other = contact.OtherObject.Tag;
        if (other == Tags.WeaponPart)
        {
            (secondControl, unable) = (0, Blunt);
            crumbs.Stream(false);
        }
        else if (unable <= 0 && other is Tags.Ground or Tags.SpringGround or Tags.Wall && Vector2.Dot(PowerHit, -contact.Normal) > Steep)
            Bite(-contact.Normal);
    }

    private void Bite(Vector2 into)
    {
        aderance = into;
        if (secondControl > 0)
            return;
        secondControl = Rolls;
        Play(Saw.Bite, 0.8f);
        crumbs.Stream(true);
    }

    /// <summary>Runs to where the stick points, but not through what it has bitten.</summary>
    private void Roll()
    {
        var along = (PowerHit - aderance * Math.Max(Vector2.Dot(PowerHit, aderance), 0)).Unit();
        Point(along == Vector2.Zero ? PowerHit : along);
        Fly(along * Speed + aderance * Press);
        if (--secondControl == 0)
            Finish();
    }
}
