using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>Flies after the candy. What that meets first decides the rest: a fighter is slammed to and fro, a weapon throws its owner back, who then spits gum.</summary>
public sealed class LollipopGrab : Ability
{
    private const int PullSteps = 5,
        DashSteps = 40;

    private const int StepsPerSlam = 30,
        Slams = 2;

    public const int ChewingSteps = 40;

    /// <summary>Below the level.</summary>
    private const float SlamDegrees = 32;

    /// <summary>Of whoever is held.</summary>
    private const float HighestSpeed = 34;

    private const float DashSpeed = 21;

    private SceneObject sugar = null!,
        chewed = null!,
        thud = null!,
        gum = null!;
    private Phase phase;
    private Health? caught;
    private Pose flat = new();
    private int steps;

    private enum Phase
    {
        Dash,
        Slam,
        Recoil,
    }

    /// <summary>The candy.</summary>
    public required SceneObject Head { get; init; }

    /// <summary>The share of a slam's way that the candy has behind it. It rests below for a moment: whoever is held comes after it.</summary>
    private float Swung => Math.Min(1, 1.35f * (steps % StepsPerSlam) / StepsPerSlam);

    /// <summary>Where the candy is at some moment of the slams, seen from the shoulder.</summary>
    private Vector2 Way
    {
        get
        {
            var turn = MathHelper.Lerp(-SlamDegrees, 180 + SlamDegrees, steps / StepsPerSlam % 2 == 0 ? Swung : 1 - Swung);
            return new Vector2(Side, 1) * Vector2.UnitX.Turned(turn);
        }
    }

    protected override void Make()
    {
        sugar = Make(Lollipop.Sugar(), Weapon.Body!, Weapon.Object);
        chewed = Make(Lollipop.Chewed(), Weapon.Body!, Weapon.Object);
        (thud, gum) = (Make(Lollipop.Thud(), Weapon.Body!), Make(Lollipop.Gum(), Weapon.Body!));
    }

    protected override void Begin()
    {
        Play(Lollipop.Dash, 0.8f);
        sugar.Stream(true);
        (phase, steps, caught) = (Phase.Dash, 0, null);
        var aim = Pose.Towards(Aim);
        flat = new()
        {
            Lean = 0.7f * aim,
            Arm = (aim, aim),
            OtherArm = (aim - 200, aim - 180),
            Leg = (aim - 160, aim - 190),
            OtherLeg = (aim - 190, aim - 200),
            Weapon = aim,
        };
    }

    protected override void Step()
    {
        steps++;
        switch (phase)
        {
            case Phase.Dash:
                Strike(flat, 25);
                // Whoever stands near is past the candy before it has come round.
                var solid = Layer.EnemiesAndArms(Team) | Layer.Mask(Layer.Ground);
                if (World.Physics.Ray(Owner.Chest.Position, Aim, Weapon.Range, solid) is { } near)
                    Meet(near.Collider.Object);
                if (phase != Phase.Dash)
                    break;
                if (steps <= PullSteps)
                    Fly(new(Aim.X * DashSpeed, Aim.Y * DashSpeed + (Owner.Flying ? 0 : 4)));
                if (steps == DashSteps)
                    Finish();
                break;
            case Phase.Slam:
                Slam();
                break;
            case Phase.Recoil when steps == ChewingSteps:
                Play(Lollipop.Spit);
                Shoot(gum, Head.Position, Owner.Aim * 30);
                Finish();
                break;
        }
    }

    protected override void End()
    {
        sugar.Stream(false);
        chewed.Active = false;
        if (caught != null)
            PassThrough(caught, false);
    }

    protected override void OnContactBegin(in Contact contact) => Meet(contact.OtherObject);

    private void Meet(SceneObject other)
    {
        // Two who held each other would climb into the sky.
        if (!Enabled || phase != Phase.Dash || !Owner.Enabled)
            return;
        if (Health.Of(other) is { } fighter)
            Grab(fighter);
        else if (other.Tag == Tags.WeaponPart)
            Recoil();
        if (phase != Phase.Dash)
            sugar.Stream(false);
    }

    private void Recoil()
    {
        Play(Lollipop.Charge);
        (phase, steps) = (Phase.Recoil, 0);
        chewed.Active = true;
        // He lands on his feet.
        Changes.End();
        Owner.Health.Throw(new(-Aim.X * 9, 5));
    }

    private void Grab(Health fighter)
    {
        Play(Lollipop.Stick);
        (phase, steps, caught) = (Phase.Slam, 0, fighter);
        Changes.End();
        Changes.Set(Trait.On, Head.Need<Circle>(), false);
        Changes.Scale(Trait.DamageTaken, Owner.Health, 0.85f);
        Changes.Rest(fighter.Fighter, fighter.AllControls);
        PassThrough(fighter, true);
    }

    /// <summary>On his way from one side to the other, whoever is held would push his captor along, and out of the arena.</summary>
    private void PassThrough(Health fighter, bool through)
    {
        foreach (var part in fighter.Parts)
        foreach (var shape in part.Object.GetAll<Collider>())
        foreach (var own in Owner.Health.Parts)
        foreach (var ownShape in own.Object.GetAll<Collider>())
            World.Physics.Ignore(shape, ownShape, through);
    }

    private void Slam()
    {
        if (!caught!.Fighter.Fights() || steps > StepsPerSlam * Slams)
        {
            Finish();
            return;
        }
        // Whoever has caught somebody across a gap flies on until he is there himself, but not past the last edge.
        if (Owner.CrossesGap(MathF.Sign(Aim.X)))
            Float(new(Aim.X * DashSpeed, 2), 0.2f);
        Owner.NumbHand();
        Weapon.Point(Way);
        // Heavier than the arm, it would swing on, and under its owner's feet.
        if (Swung == 1)
            Weapon.Body!.Velocity = Owner.Chest.Velocity;
        var way = (Head.Position - caught.Chest.Position) / World.Time.Step;
        caught.Throw(way.Unit() * Math.Min(way.Length(), HighestSpeed));
        if (steps % StepsPerSlam == StepsPerSlam - 1)
            Send(thud, caught.Chest.Position);
    }
}
