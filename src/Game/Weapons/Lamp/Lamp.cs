using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>A lantern on a staff, whose light has the colour of what it sends out next: fireflies that hunt, a glare that keeps everybody away, or a blade of moonlight. It is dark while it rests.</summary>
public sealed class Lamp() : Weapon(WeaponKind.Lamp, "lamp", "FIREFLY LANTERN", "ĐÈN ĐOM ĐÓM")
{
    public static readonly Clip Swarm = new(
        "lamp fireflies",
        s =>
            s.Triangle(0.9f, 900, 1100)
                .Vibrato(27, 2)
                .Tremble(33, 0.8f)
                .Rise(0.05f)
                .And.Metal(0.6f, 3100)
                .Volume(0.4f)
                .And.Triangle(0.3f, 1500, 2100)
                .At(0.1f)
                .Volume(0.5f)
    );

    public static readonly Clip Shine = new(
        "lamp glare",
        s =>
            s.Sine(1.2f, 440, 660)
                .Rise(0.05f)
                .Hold(0.5f)
                .Vibrato(6, 0.2f)
                .And.Sine(1.2f, 554, 831)
                .Rise(0.1f)
                .Hold(0.5f)
                .And.Noise(0.7f)
                .High(4000)
                .Rise(0.05f)
                .Volume(0.4f)
                .Room(0.3f)
    );

    public static readonly Clip Moon = new(
        "lamp moonlight",
        s => s.Metal(0.9f, 1900).Room(0.4f).And.Noise(0.4f).Band(5000, 1500, 3).And.Sine(0.5f, 1200, 300).Volume(0.7f)
    );

    private static readonly HitSounds Chimes = new()
    {
        Clash = [new("lamp clash", s => s.Metal(0.7f, 1450).Room(0.2f).And.Triangle(0.12f, 700, 420).Drive(2))],
        Hit =
        [
            new("lamp knock", s => s.Sine(0.2f, 220, 55).Drive(4).And.Metal(0.5f, 2050).Volume(0.4f).And.Noise(0.05f).Band(1900)),
            new(
                "lamp rattle",
                s =>
                    s.Sine(0.2f, 200, 50)
                        .Drive(4)
                        .And.Metal(0.4f, 1700)
                        .Volume(0.4f)
                        .And.Noise(0.14f)
                        .High(3200)
                        .Tremble(30, 1)
                        .Volume(0.5f)
            ),
        ],
    };

    // By number: the fireflies, the glare, the moonlight.
    private static readonly WeaponData Numbers = new()
    {
        RunSteps = [10, LampAbilities.GlareSteps, 10],
        CooldownSteps = [210, 200, 170],
        ReadyColours = [new(0xb8, 0xff, 0x5a), new(0xff, 0xd8, 0x5a), new(0xa8, 0xd0, 0xff)],
        RestColour = Color.Black,
        FiringHints = [new(3, 15), FiringHint.Shield, new(2, 14)],
    };

    public override string Trick =>
        Texts.In("fireflies hunt, a glare repels, or moonlight cuts", "đom đóm săn địch, ánh chói đẩy lùi, hoặc trăng chém");

    public override SceneObject Build()
    {
        var (light, glow, flame) = (
            new Sprite("lamp-light") { Order = 1 },
            new Sprite("lamp-glow") { SortLayer = 10 },
            new SceneObject("Light", at: new(0, 1.76f))
        );
        flame.Add(light);
        flame.Add(glow);
        flame.Add(new Sprite("lamp-bars") { Order = 2 });
        return new("Lamp", Layer.Weapon0)
        {
            new Body { Mass = 0.13f, Continuous = true },
            new Polygon(new(-0.45f, 1.05f), new(0.45f, 1.05f), new(0.75f, 2.2f), new(0.15f, 2.7f), new(-0.15f, 2.7f), new(-0.75f, 2.2f)),
            new Box(0.25f, 1.5f) { At = new(0, 0.4f) },
            Wrist.Within(30),
            new Sprite("lamp") { At = new(0, 1.05f) },
            new Trail
            {
                At = new(0, 2.6f),
                Edge = new(0, 1.2f),
                Life = 0.14f,
                Colours = Trails.Air,
            },
            new WeaponDamage
            {
                Damage = 0.088f,
                Recovery = 6,
                LimbPush = 36,
                SmallLimbPush = 16,
                HeadPush = 24,
                WeaponPush = 9,
                HitSounds = Chimes,
            },
            new HeldLamp
            {
                Data = Numbers,
                SteeringForce = 520,
                ReadySprite = light,
                Glow = glow,
            },
            new LampAbilities { Kinds = 3, Light = flame },
            flame,
        };
    }

    public static SceneObject Fly()
    {
        var fly = Shot.Build("lamp-firefly", radius: 0.26f, damage: 0.062f, push: 14, life: 150);
        fly.Add(new Firefly());
        return fly;
    }

    /// <summary>Keeps everybody out of its light, and burns who stays.</summary>
    public static SceneObject Glare() =>
        new SceneObject("Glare", Layer.Ability0)
        {
            new Circle(3.4f) { IsTrigger = true },
            new PointEffector
            {
                Force = 55,
                Drag = 2,
                ByMass = true,
                Mask = Layer.Movable0,
            },
            new AreaDamage { Damage = 0.036f, Pause = 16 },
            new Particles("ray")
            {
                Rate = 60,
                Radius = 0.6f,
                Speed = (8, 14),
                Drag = 3,
                Life = (0.2f, 0.35f),
                Size = (0.4f, 0.8f),
                Aligned = true,
                SortLayer = 10,
                Tint = new(0xff, 0xe8, 0x9a),
            },
            new SceneObject("Dome")
            {
                new Sprite("lamp-glow")
                {
                    Size = new(7.4f),
                    SortLayer = 10,
                    Tint = new(0xff, 0xe8, 0x9a),
                },
                new Hum(),
            },
            new SceneObject("Edge")
            {
                new Sprite("blast-ring") { Size = new(6.8f), SortLayer = 10 },
                new TeamTint(),
                new Hum(),
            },
        }.Hidden();

    /// <summary>Flies through everybody and everything.</summary>
    public static SceneObject Moonlight() =>
        new("Moonlight", Layer.Ability0)
        {
            new Body { Mass = 0.2f, Gravity = 0 },
            new Box(2.3f, 0.8f) { IsTrigger = true },
            new Sprite("lamp-crescent") { SortLayer = 10 },
            new Trail
            {
                At = new(-1, 0),
                Edge = new(1, 0),
                Life = 0.2f,
                Colours = Trails.Fading(0.5f),
                Order = -1,
            },
            new TeamTint(),
            new AreaDamage
            {
                Damage = 0.116f,
                Pause = 60,
                IsHeard = true,
            },
            new AreaEffector
            {
                Force = 60,
                Angle = 90,
                Own = true,
                ByMass = true,
                Mask = Layer.Movable0,
            },
            new Lifetime { Steps = 42 },
        };
}
