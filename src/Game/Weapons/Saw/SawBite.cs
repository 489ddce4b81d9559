using Brivo.Fighter;

namespace Brivo.Weapons;

/// <summary>Shows its teeth for a while. Each time they bite the arena the saw runs off with its owner, to where his stick points, but not through what it bites.</summary>
public sealed class SawBite : ABILITY_CLASS
{
    /// <summary>Steps of the longest run, and for which the teeth wait for a bite.</summary>
    public const int Longest = 150;

    private const int Charged = 85;

    /// <summary>Steps of the first thrust, of a run along the arena, and how many of those pull.</summary>
    private const int Thrust = 21, Rolls = 35, Pulls = 19;

    /// <summary>Steps for which they don't bite after they have met a weapon.</summary>
    private const int Blunt = 10;

    /// <summary>How fast it runs, presses itself to what it bites, and is thrust ahead, in units a second.</summary>
    private const float Speed = 19, Press = 2, Ahead = 9;

    private static readonly Vector2 Bared = new(1, 3);

    private SceneObject crumbs = null!;

    /// <summary>Into what it bit.</summary>
    private Vector2 aderance;

    /// <summary>Steps that are left of that, and until the teeth bite again.</summary>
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
        var along = secondControl > 0 ? (PowerHit - aderance * Math.Max(Vector2.Dot(PowerHit, aderance), 0)).Unit() : PowerHit;
        Point(along);
        if (secondControl > 0)
        {
            if (secondControl-- > Rolls - Pulls)
                Fly(along * Speed + aderance * Press);
        }
        else if (Elapsed > Charged)
            Finish();
        else if (Elapsed <= Thrust)
            Drive(weapon.Rb!, Ahead);
        crumbs.Stream(secondControl > Rolls - Pulls);
    }

    protected override void End() => crumbs.Stream(false);

    protected override void OnContactBegin(in Contact contact)
    {
        if (!Enabled || Elapsed > Charged)
            return;
        var other = contact.OtherObject.Tag;
        if (other == Tags.WeaponPart)
            (secondControl, unable) = (0, Blunt);
        else if (unable <= 0 && other is Tags.Ground or Tags.SpringGround or Tags.Wall)
        {
            Play(Saw.Bite, 0.8f);
            (secondControl, aderance) = (Rolls, -contact.Normal);
        }
    }
}
