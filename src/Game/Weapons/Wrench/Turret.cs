using Brivo.Fighters;
using Brivo.Sound;

namespace Brivo.Weapons;

/// <summary>Turns to the nearest enemy, rolls towards him and shoots, until enemy weapons have broken it. Its eye shows how it is.</summary>
public sealed class Turret : Component
{
    private const float RollForce = 5;

    private const int FirstShotStep = 5,
        StepsPerShot = 75,
        LandingSteps = 10;

    private const float DegreesPerStep = 5;

    private const float CostOfBlow = 0.25f,
        CostOfArea = 0.2f;

    private const float LeastDistance = 5,
        LookAhead = 1.5f;

    private const float ShotSpeed = 26,
        RecoilSpeed = 1.5f;

    /// <summary>Whoever is higher above it stands where it has fallen from.</summary>
    private const float HighestTarget = 14;

    private static readonly Gradient HealthColours = new(
        (0, new(0xff, 0x3a, 0x3a)),
        (0.5f, new(0xff, 0xc2, 0x1a)),
        (1, new(0x8c, 0xff, 0x9e))
    );

    private Body body = null!;
    private SceneObject picture = null!;
    private Fighter? target;
    private int age;

    /// <summary>1 is whole.</summary>
    public float Health { get; private set; } = 1;

    public required Sprite Eye { get; init; }

    /// <summary>Where its shot leaves, with the barrel to the right. What it shows flashes up at every shot.</summary>
    public required SceneObject SpawnPoint { get; init; }

    /// <summary>Its only shot: the next one calls it back.</summary>
    public required SceneObject Bolt { get; init; }

    /// <summary>Goes off in its place when it is broken.</summary>
    public required SceneObject Broken { get; init; }

    public Clip? Sound { get; init; }

    protected override void OnCreate()
    {
        body = Object.Need<Body>();
        picture = Object.Find("Picture")!;
        Object.Weapon().Make(Bolt, body);
        Object.Weapon().Make(Broken, body);
    }

    protected override void OnEnable()
    {
        (age, target) = (0, null);
        if (Health <= 0)
            Health = 1;
        Object.Layer = Layer.Ability(Object.Weapon().Team);
        ShowHealth();
    }

    protected override void OnStep()
    {
        // Thrown it passes its owner; standing it is in everybody's way.
        if (++age == LandingSteps)
            Object.Layer = Layer.Loose;
        if (age % StepsPerShot == FirstShotStep)
            Attack();
        if (!target.Fights())
            return;
        var way = target.Chest.Position - body.Position;
        body.TurnTo(way.Angle(), DegreesPerStep);
        picture.LocalScale = new Vector2(1, way.X < 0 ? -1 : 1);
        var side = MathF.Sign(way.X);
        if (MathF.Abs(way.X) > LeastDistance && Footing.IsBelow(World.Physics, body.Position + new Vector2(side * LookAhead, 0)))
            body.Push(new Vector2(side * RollForce, 0));
    }

    protected override void OnContactBegin(in Contact contact) => Suffer(contact.OtherObject, CostOfBlow);

    protected override void OnTriggerBegin(Collider other) => Suffer(other.Object, CostOfArea);

    /// <summary>Looks for a target and shoots.</summary>
    private void Attack()
    {
        // Once the fight is over, it rests like everybody.
        target = Brawl.Here.Decided ? null : Enemies.Nearest(Object.Weapon().Team, body.Position);
        if (target == null)
            return;
        // It comes flying with its eye on him.
        if (age == FirstShotStep)
            body.Rotation = (target.Chest.Position - body.Position).Angle();
        // Out of the sea or the abyss it would shoot for the rest of the match.
        if (target.Chest.Position.Y - body.Position.Y > HighestTarget)
            return;
        Object.Weapon().Send(Bolt, SpawnPoint.Position, Object.Right * ShotSpeed);
        SoundEffects.Play(Sound, 0.5f);
        SpawnPoint.Flash();
        body.Velocity -= Object.Right * RecoilSpeed;
    }

    private void Suffer(SceneObject by, float damage)
    {
        if (!Object.Active || by.Tag != Tags.WeaponPart)
            return;
        var team = Layer.TeamOf(by.Layer);
        if (team < 0 || team == Object.Weapon().Team)
            return;
        Health -= damage;
        ShowHealth();
        SoundEffects.Play(Wrench.Dent, 0.6f);
        if (Health > 0)
            return;
        Object.Weapon().Send(Broken, body.Position);
        Object.Active = false;
    }

    private void ShowHealth() => Eye.Tint = HealthColours.At(Health);
}
