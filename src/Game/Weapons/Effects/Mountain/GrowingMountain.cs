using Brivo.Fighters;
using Brivo.Sound;

namespace Brivo.Weapons;

/// <summary>A mountain that grows out of nothing whenever it is shown, fast at first.</summary>
public sealed class GrowingMountain : Component
{
    /// <summary>Of what is missing, in a step.</summary>
    private const float GrowingShare = 0.18f;

    private const float DrawnHeight = 3.4f;

    private static readonly Clip Rumble = new(
        "mountain",
        s =>
            s.Noise(0.7f)
                .Low(900, 200)
                .Drive(3)
                .Tremble(19, 0.5f)
                .And.Sine(0.6f, 60, 130)
                .Drive(3)
                .And.Metal(0.5f, 2300)
                .At(0.06f)
                .Volume(0.3f)
                .Room(0.2f)
    );

    private Body body = null!;
    private float size;

    /// <summary>Its size in the end, against its drawing.</summary>
    public float Full { get; init; } = 1;

    public static SceneObject Build(float height)
    {
        var shards = new SceneObject("Shards")
        {
            new Particles("mountain-seed")
            {
                Burst = 14,
                Speed = (4, 12),
                Gravity = 2,
                Radius = 0.8f,
                Size = (0.3f, 0.7f),
                Life = (0.4f, 0.8f),
                HidesWhenDone = true,
            },
        };
        return new("Mountain", Layer.Weapon0)
        {
            new Body
            {
                Mass = 60,
                Gravity = 0,
                Drag = 14,
            },
            new Polygon(new(-1.8f, -0.8f), new(-0.6f, 1.3f), new(0.08f, 2.5f), new(0.6f, 1.3f), new(1.8f, -0.8f)),
            new Sprite("mountain") { At = new(0, 0.95f), Order = -2 },
            new WeaponDamage
            {
                Damage = 0.14f,
                Recovery = 20,
                LimbPush = 60,
                SmallLimbPush = 30,
                HeadPush = 40,
                HitSounds = Materials.Heavy,
            },
            new GrowingMountain { Full = height / DrawnHeight },
            new GoesWithGround(),
            new GivesWay { MostHeldSteps = 50 },
            new Lifetime { Steps = 170 },
            new LeavesBehind { Remains = shards, KeepsRotation = false },
        };
    }

    /// <summary>The jolt with which it comes.</summary>
    public static SceneObject Jolt(float height) =>
        new("Throw", Layer.Ability0)
        {
            new Box(height, height) { At = new(0, height / 2), IsTrigger = true },
            new AreaEffector
            {
                Force = 90,
                Angle = 90,
                Own = true,
                Mask = Layer.Movable0,
            },
            new Lifetime { Steps = 8 },
        };

    public void ThrowFromGround() => body.KickOwn(new Vector2(0, 500));

    public void ThrowOffWeapon() => body.KickOwn(new Vector2(0, 125));

    protected override void OnCreate()
    {
        body = Object.Need<Body>();
        body.Hold(this, Holds.Rotation);
    }

    protected override void OnEnable()
    {
        size = 0;
        Grow();
        SoundEffects.Play(Rumble);
    }

    protected override void OnStep() => Grow();

    protected override void OnDisable()
    {
        Cancel(ThrowFromGround);
        Cancel(ThrowOffWeapon);
    }

    private void Grow()
    {
        size += (Full - size) * GrowingShare;
        Object.LocalScale = new Vector2(size);
    }
}
