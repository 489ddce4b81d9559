using Brivo.Fighter;
using Brivo.Sound;

namespace Brivo.Weapons;

/// <summary>Turns to the nearest enemy, rolls towards him and shoots, until enemy weapons have broken it. Its eye shows how it is.</summary>
public sealed class turretBehavior : Component
{
    /// <summary>Steps from one shot to the next, and until it stands by itself.</summary>
    private const int Pace = 75, Landed = 10;

    /// <summary>Degrees by which it turns in a step.</summary>
    private const float Turning = 5;

    /// <summary>What a blow and a touch of an area cost.</summary>
    private const float Blow = 0.25f, Touch = 0.2f;

    /// <summary>It comes no nearer than this, and looks so far ahead for ground.</summary>
    private const float Near = 5, Ahead = 1.5f;

    private static readonly Gradient colHp = new((0, new(0xff, 0x3a, 0x3a)), (0.5f, new(0xff, 0xc2, 0x1a)), (1, new(0x8c, 0xff, 0x9e)));

    private Body rb = null!;
    private SceneObject picture = null!;
    private PlayerDirection? target;
    private int age;

    /// <summary>1 is whole.</summary>
    public float Hp { get; private set; } = 1;

    /// <summary>Its eye.</summary>
    public required Sprite AppBlock { get; init; }

    /// <summary>Where its shot leaves, with the barrel to the right. What it shows flashes up at every shot.</summary>
    public required SceneObject SpawnPoint { get; init; }

    /// <summary>Its only shot: the next one calls it back.</summary>
    public required SceneObject bullets { get; init; }

    /// <summary>Goes off in its place when it is broken.</summary>
    public required SceneObject Broken { get; init; }

    public Clip? shot { get; init; }

    /// <summary>In units a second.</summary>
    public float SpeedBullet { get; init; } = 26;

    /// <summary>How fast a shot pushes it back, in units a second.</summary>
    public float recoilForce { get; init; } = 1.5f;

    /// <summary>With which it rolls towards its target.</summary>
    public float speedMove { get; init; } = 5;

    protected override void OnCreate()
    {
        rb = Object.Need<Body>();
        picture = Object.Find("Picture")!;
        Object.Weapon().Make(bullets, rb);
        Object.Weapon().Make(Broken, rb);
    }

    protected override void OnEnable()
    {
        (age, Hp, target) = (0, 1, null);
        Object.Layer = Layer.Ability(Object.Weapon().Team);
        ShowHealth();
    }

    protected override void OnStep()
    {
        // Thrown it passes its owner; standing it is in everybody's way.
        if (++age == Landed)
            Object.Layer = Layer.Loose;
        if (age % Pace == Landed)
            activated();
        if (!target.Fights())
            return;
        var way = target.Chest.Position - rb.Position;
        rb.TurnTo(way.Angle(), Turning);
        picture.LocalScale = new Vector2(1, way.X < 0 ? -1 : 1);
        var side = MathF.Sign(way.X);
        if (MathF.Abs(way.X) > Near && BotSenses.HasGround(World.Physics, rb.Position + new Vector2(side * Ahead, 0)))
            rb.Push(new Vector2(side * speedMove, 0));
    }

    protected override void OnContactBegin(in Contact contact) => Suffer(contact.OtherObject, Blow);

    protected override void OnTriggerBegin(Collider other) => Suffer(other.Object, Touch);

    /// <summary>Looks for a target and shoots.</summary>
    private void activated()
    {
        target = Prey.Nearest(Object.Weapon().Team, rb.Position);
        // At first it only turns to him.
        if (target == null || age < Pace)
            return;
        Object.Weapon().Send(bullets, SpawnPoint.Position, Object.Right * SpeedBullet);
        soundEffectManag.Play(shot, 0.5f);
        SpawnPoint.Flash();
        rb.Velocity -= Object.Right * recoilForce;
    }

    private void Suffer(SceneObject by, float damage)
    {
        if (!Object.Active || by.Tag != Tags.WeaponPart || Layer.TeamOf(by.Layer) is var team && (team < 0 || team == Object.Weapon().Team))
            return;
        Hp -= damage;
        ShowHealth();
        soundEffectManag.Play(Wrench.Dent, 0.6f);
        if (Hp > 0)
            return;
        Object.Weapon().Send(Broken, rb.Position);
        Object.Active = false;
    }

    private void ShowHealth() => AppBlock.Tint = colHp.At(Hp);
}
