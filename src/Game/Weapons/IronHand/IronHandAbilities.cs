using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>Lets the fist breathe fire, lift its owner, or shoot.</summary>
public sealed class IronHandAbilities : Ability
{
    private const float FireSpeed = 19,
        RivetSpeed = 34;

    /// <summary>The kinds.</summary>
    private const int Breath = 0,
        Jet = 1,
        Rivet = 2;

    private const int StepsPerFireball = 10;

    private const float JetSpeed = 11;

    /// <summary>Of what is missing to that speed, in a step.</summary>
    private const float JetShare = 0.12f;

    private const float DegreesPerStep = 9;

    /// <summary>For which the fist may point elsewhere than it should. Free, it is round by then, and strikes whoever it meets on its way.</summary>
    private const int PatienceSteps = 25;

    private SceneObject flame = null!;
    private SceneObject[] sparks = [];
    private SceneObject rivet = null!;
    private int strayedSteps;

    /// <summary>Where the fire comes out.</summary>
    public required SceneObject Mouth { get; init; }

    protected override void Make()
    {
        (flame, rivet) = (Make(IronHand.Flame(), Weapon.Body!, Mouth), Make(IronHand.HotRivet(), Weapon.Body!));
        sparks = Weapon.Make(IronHand.Spark, 4);
    }

    protected override void Begin()
    {
        if (Kind == Rivet)
        {
            Play(IronHand.Rivet);
            Shoot(rivet, Owner.Chest.Position + Aim * 1.6f, Aim * RivetSpeed);
            return;
        }
        Play(IronHand.Fire, 0.8f);
        strayedSteps = 0;
        flame.Active = true;
        if (Kind == Jet)
            TakeOff();
    }

    protected override void Step()
    {
        var stick = Owner.Direction;
        if (Kind == Breath)
        {
            Turn(stick == Vector2.Zero ? Aim : stick);
            if (StepsLeft % StepsPerFireball == 0 && sparks.Free() is { } spark)
                Send(spark, Mouth.Position, Weapon.Object.Up * FireSpeed);
        }
        else if (Kind == Jet)
            Rise(stick == Vector2.Zero ? -Vector2.UnitY : stick);
    }

    protected override void End() => flame.Active = false;

    /// <summary>
    /// Whoever stands before him holds down a fist that is as large as he is, as in some games, and it would breathe into the ground:
    /// so it comes up through him, and stays there while it breathes.
    /// </summary>
    private void Turn(Vector2 way)
    {
        Point(way, DegreesPerStep);
        strayedSteps = Vector2.Dot(Weapon.Object.Up, way.Unit()) < 0.85f ? strayedSteps + 1 : 0;
        if (strayedSteps == PatienceSteps)
            Changes.Set(Trait.Layer, Weapon.Object, Layer.Aloof);
    }

    /// <summary>The jet drives him away from where it points: down unless the stick says otherwise.</summary>
    private void Rise(Vector2 jet)
    {
        Point(jet, DegreesPerStep);
        Float(-jet * JetSpeed, JetShare);
    }
}
