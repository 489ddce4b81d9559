using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>A horned lantern that throws holes into the air, a light and a dark one. Whoever steps into the one comes out of the other.</summary>
public sealed class PortalGun() : Weapon(WeaponKind.PortalGun, "portal-gun", "PORTAL GUN", "SÚNG CỔNG")
{
    public static readonly Vector2 HalfSize = new(1.1f, 2.1f);

    public static readonly Clip Travel = new(
        "portal travel",
        s =>
            s.Sine(0.45f, 190, 1150)
                .Vibrato(17, 1.5f)
                .Drive(2)
                .Room(0.35f)
                .And.Noise(0.4f)
                .Band(700, 4800, 3)
                .Rise(0.12f)
                .And.Sine(0.3f, 95, 45)
                .Drive(3)
                .Volume(0.6f)
    );

    public static readonly Clip Paired = new(
        "portals open",
        s =>
            s.Sine(1, 220)
                .Vibrato(5, 0.4f)
                .Rise(0.08f)
                .Room(0.4f)
                .And.Sine(0.9f, 330)
                .At(0.07f)
                .Rise(0.05f)
                .And.Sine(0.8f, 495)
                .At(0.14f)
                .Volume(0.8f)
                .And.Noise(0.6f)
                .Band(300, 2600, 4)
                .Rise(0.2f)
                .Volume(0.6f)
    );

    private static readonly Clip Spit = new(
        "portal shot",
        s =>
            s.Sine(0.22f, 820, 150).Drive(2).Room(0.2f).And.Triangle(0.3f, 140, 520).Vibrato(21, 2).Volume(0.6f).And.Noise(0.05f).Band(1600)
    );

    private static readonly HitSounds Glass = new()
    {
        Clash =
        [
            new(
                "lantern clash",
                s =>
                    s.Metal(0.7f, 1180)
                        .Room(0.2f)
                        .And.Sine(0.5f, 1770)
                        .Vibrato(9, 0.5f)
                        .Volume(0.4f)
                        .And.Noise(0.03f)
                        .High(2600)
                        .Volume(0.6f)
            ),
        ],
        Hit =
        [
            new(
                "lantern blow",
                s => s.Sine(0.22f, 180, 48).Drive(4).And.Sine(0.35f, 880, 640).Vibrato(12, 1).Volume(0.25f).And.Noise(0.06f).Low(1900)
            ),
            new(
                "lantern knock",
                s => s.Sine(0.2f, 210, 52).Drive(4).And.Sine(0.35f, 660, 480).Vibrato(12, 1).Volume(0.25f).And.Noise(0.08f).Band(1500, 500)
            ),
        ],
    };

    // The light one and the dark one.
    private static readonly WeaponData Numbers = new()
    {
        RunSteps = [10],
        CooldownSteps = [90],
        FiringHints = [new(2, 15)],
    };

    public override bool IsForTwoDevices => true;

    public override string Trick =>
        Texts.In("it throws two holes: in at one, out at the other", "ném hai cánh cổng: vào cổng này, ra cổng kia");

    public override SceneObject Build()
    {
        var next = new SceneObject("Next", at: new(0, 2.42f))
        {
            new Sprite("portal-seed-light") { Order = 1 },
            new TeamTint(),
        };
        return new("PortalGun", Layer.Weapon0)
        {
            new Body { Mass = 0.13f, Continuous = true },
            new Circle(0.78f) { At = new(0, 2.4f) },
            new Box(0.5f, 1.8f) { At = new(0, 0.8f) },
            Wrist.Within(20),
            new Sprite("portal-gun") { At = new(0, 1.35f) },
            next,
            new Trail
            {
                At = new(0, 3.2f),
                Edge = new(0, 1.7f),
                Life = 0.13f,
                Colours = Trails.Air,
            },
            new WeaponDamage
            {
                Damage = 0.079f,
                Recovery = 5,
                LimbPush = 30,
                SmallLimbPush = 14,
                HeadPush = 20,
                WeaponPush = 9,
                HitSounds = Glass,
            },
            new HeldPortalGun
            {
                Data = Numbers,
                SteeringForce = 400,
                Next = next,
                Looks = ["portal-seed-light", "portal-seed-dark"],
            },
            new Thrower
            {
                Kinds = 2,
                MakeShots = [() => Seed("light"), () => Seed("dark")],
                SpawnPoint = next,
                ShotSpeed = 26,
                Sound = Spit,
            },
        };
    }

    /// <summary>Flies until a portal opens out of it.</summary>
    /// <param name="kind">Light or dark.</param>
    private static SceneObject Seed(string kind) =>
        new("Seed", Layer.Ability0)
        {
            new Body
            {
                Mass = 0.05f,
                Gravity = 0,
                Continuous = true,
            },
            new Circle(0.35f),
            new Sprite($"portal-seed-{kind}"),
            new Trail
            {
                Life = 0.25f,
                StartWidth = 0.7f,
                Colours = Trails.Fading(0.8f),
                Order = -1,
            },
            new Particles("ray")
            {
                Rate = 50,
                Life = (0.15f, 0.35f),
                Speed = (1, 4),
                Size = (0.2f, 0.45f),
                Aligned = true,
                Order = -1,
            },
            new TeamTint(),
            new PortalSeed { Portal = Hole(kind) },
        };

    /// <summary>Everybody meets it: friends walk through it, enemies too, and are hurt by it.</summary>
    private static SceneObject Hole(string kind)
    {
        var (field, closed) = (Pull(), new SceneObject("Closed") { new Sprite("portal-closed") { Order = -93 } });
        var (harm, burst) = (new AreaDamage { IsHeard = true }, Passage());
        var gulp = Shot.Flash("portal-gulp", 1.6f, 0, seconds: 0.45f);
        var look = new SceneObject("Look")
        {
            new Sprite($"portal-{kind}") { Order = -95 },
            new SceneObject("Rim")
            {
                new Sprite("portal-rim") { Order = -92 },
                new TeamTint(),
            },
            closed,
        };
        return new("Portal")
        {
            new Body { Kind = BodyKind.Kinematic },
            new Capsule(HalfSize.X, HalfSize.Y * 1.8f) { IsTrigger = true },
            harm,
            new Portal
            {
                AreaDamage = harm,
                OpenLook = field,
                ClosedLook = closed,
                Look = look,
                Burst = burst,
                Gulp = gulp,
            },
            new GoesWithGround
            {
                Depth = HalfSize.Y + 0.3f,
                StaysOnTop = true,
                ComesBack = true,
            },
            look,
            field,
            burst,
            gulp,
        };
    }

    /// <summary>Rings that run into the depth of an open portal.</summary>
    private static SceneObject Pull()
    {
        var field = new SceneObject("Pull") { new Depths() };
        for (var i = 0; i < 3; i++)
            field.Add(
                new SceneObject("Ring")
                {
                    new Sprite("portal-ring") { Order = -94 },
                    new TeamTint(),
                }
            );
        return field;
    }

    /// <summary>What flies out of both when somebody has gone through.</summary>
    private static SceneObject Passage() =>
        new SceneObject("Passage")
        {
            new Particles("ray")
            {
                Burst = 30,
                Speed = (9, 26),
                Drag = 5,
                Radius = 0.8f,
                Size = (0.4f, 1),
                Life = (0.25f, 0.5f),
                Aligned = true,
                SortLayer = 10,
            },
            new TeamTint(),
            new Lifetime { Steps = 30 },
        }.Hidden();
}
