using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>A brush as long as an arm. Its ink hardens into a springy floor where it meets the arena, into a crate where it meets nothing, and holds whomever it hits.</summary>
public sealed class Paintbrush() : Weapon(WeaponKind.Paintbrush, "paintbrush", "PAINTBRUSH", "CỌ VẼ")
{
    private const float TipAt = 3.5f;

    public static readonly Clip Splash = new(
        "paintbrush shot",
        s =>
            s.Noise(0.28f)
                .Band(700, 2600, 3)
                .Rise(0.03f)
                .Drive(2)
                .And.Sine(0.22f, 260, 720)
                .Vibrato(24, 1.2f)
                .Volume(0.7f)
                .And.Sine(0.1f, 900, 300)
                .At(0.12f)
                .Volume(0.4f)
    );

    public static readonly Clip Harden = new(
        "ink hardens",
        s =>
            s.Noise(0.12f)
                .Low(1500, 400)
                .Drive(2)
                .And.Sine(0.45f, 130, 310)
                .Vibrato(15, 2)
                .Drive(2)
                .And.Triangle(0.3f, 620, 640)
                .At(0.1f)
                .Vibrato(22, 1.5f)
                .Volume(0.35f)
    );

    public static readonly Clip Swell = new(
        "ink swells",
        s =>
            s.Sine(0.4f, 90, 420)
                .Vibrato(12, 1.5f)
                .Drive(3)
                .And.Noise(0.16f)
                .Band(500, 1900)
                .Volume(0.6f)
                .And.Sine(0.15f, 300, 90)
                .At(0.3f)
                .Drive(3)
    );

    public static readonly Clip Catch = new(
        "ink holds",
        s => s.Noise(0.16f).Band(1900, 400).Drive(3).And.Sine(0.3f, 520, 130).Vibrato(19, 1.6f).Drive(2)
    );

    private static readonly HitSounds Slaps = new()
    {
        Clash = [new("paintbrush clash", s => s.Triangle(0.1f, 520, 340).Drive(2).And.Noise(0.07f).Band(2400, 1100).Volume(0.7f))],
        Hit =
        [
            new(
                "paintbrush slap",
                s =>
                    s.Noise(0.09f)
                        .Band(2700, 600)
                        .Drive(3)
                        .And.Sine(0.15f, 260, 70)
                        .Drive(3)
                        .Volume(0.7f)
                        .And.Sine(0.05f, 520, 1150)
                        .At(0.07f)
                        .Volume(0.7f)
                        .And.Sine(0.05f, 700, 1500)
                        .At(0.13f)
                        .Volume(0.5f)
            ),
            new(
                "paintbrush slosh",
                s =>
                    s.Noise(0.16f)
                        .Band(1700, 500)
                        .Drive(3)
                        .And.Sine(0.16f, 210, 62)
                        .Drive(3)
                        .And.Sine(0.1f, 620, 380)
                        .At(0.05f)
                        .Volume(0.35f)
            ),
        ],
    };

    private static readonly WeaponData Numbers = new()
    {
        RunSteps = [InkDrop.FlightSteps],
        CooldownSteps = [170],
        RestColour = new(0xd8, 0xc8, 0xa8),
        FiringHints = [new(2, 9)],
    };

    public override string Trick => Texts.In("ink turns into ground, a crate, or a trap", "mực hóa thành sàn, thùng, hoặc bẫy");

    public override SceneObject Build()
    {
        var (bristles, tip) = (new Sprite("paintbrush-tip") { At = new(0, 0.45f), Order = 1 }, new SceneObject("Tip", at: new(0, TipAt)));
        var wet = new SceneObject("Wet", at: new(0, TipAt - 0.3f))
        {
            new Particles("ink-drop")
            {
                Rate = 9,
                Life = (0.4f, 0.7f),
                Speed = (0, 0.7f),
                Gravity = 1.6f,
                Radius = 0.2f,
                Size = (0.16f, 0.3f),
                Shrink = 0.6f,
                Order = 2,
                Colours = Solid,
            },
            new TeamTint(),
        };
        return new("Paintbrush", Layer.Weapon0)
        {
            new Body { Mass = 0.11f, Continuous = true },
            Wrist.Within(40),
            new Sprite("paintbrush") { At = new(0, 0.8f) },
            new HeldPaintbrush
            {
                Data = Numbers,
                SteeringForce = 500,
                ReadySprite = bristles,
                Drops = wet,
            },
            new PaintbrushInk { SpawnPoint = tip },
            new SceneObject("Handle", Layer.Weapon0)
            {
                new Box(0.26f, 2.2f) { At = new(0, 1) },
                new WeaponDamage { HitSounds = Materials.Wood },
            },
            new SceneObject("Head", Layer.Weapon0, new(0, 2.5f))
            {
                new Polygon(new(-0.24f, -0.5f), new(0.24f, -0.5f), new(0.42f, 0.1f), new(0.05f, 1), new(-0.42f, 0.1f)),
                bristles,
                new WeaponDamage
                {
                    Damage = 0.122f,
                    Recovery = 3,
                    LimbPush = 28,
                    SmallLimbPush = 14,
                    HeadPush = 20,
                    WeaponPush = 8,
                    HitSounds = Slaps,
                },
            },
            new SceneObject("Stroke", at: new(0, TipAt))
            {
                new Trail
                {
                    Edge = new(0, -0.8f),
                    Life = 0.3f,
                    Colours = new((0, Color.White.Fade(0.85f)), (0.6f, Color.White.Fade(0.5f)), (1, Color.Transparent)),
                    Order = -2,
                },
                new TeamTint(),
            },
            wet,
            tip,
        };
    }

    private static Gradient Solid => new((0, Color.White), (0.7f, Color.White), (1, Color.Transparent));

    /// <summary>What flies, on a thread from the brush.</summary>
    public static SceneObject Drop()
    {
        var thread = Cord.Build(0.2f, Color.White);
        thread.Add(new TeamTint());
        return new("Ink", Layer.Ability0)
        {
            new Body
            {
                Mass = 0.08f,
                Gravity = 0,
                Continuous = true,
            },
            new Circle(0.3f),
            new InkDrop { Thread = thread.Need<Cord>() },
            new Heading(),
            new WeaponDamage
            {
                Damage = 0.132f,
                LimbPush = 10,
                SmallLimbPush = 6,
                HeadPush = 8,
                WeaponPush = 4,
                HitSounds = Slaps,
            },
            new SceneObject("Look")
            {
                new Sprite("ink-shot"),
                new Particles("ink-drop")
                {
                    Rate = 40,
                    Life = (0.2f, 0.45f),
                    Speed = (0.5f, 3),
                    Gravity = 1.5f,
                    Radius = 0.2f,
                    Size = (0.14f, 0.34f),
                    Shrink = 0.4f,
                    Colours = Solid,
                },
                new TeamTint(),
            },
            thread,
        };
    }

    public static SceneObject Floor()
    {
        var shape = new Box(1, InkFloor.Thick) { Friction = 0.8f };
        return new("Ink floor", Layer.Ground, tag: Tags.SpringGround)
        {
            new Body { Kind = BodyKind.Kinematic },
            shape,
            new InkFloor(),
            new GivesWay(),
            new GoesWithGround { Shape = shape },
            Drips(),
        };
    }

    public static SceneObject Crate()
    {
        var hurts = new WeaponDamage
        {
            Damage = 0.22f,
            Recovery = 25,
            HitsOnlyBodies = true,
            LimbPush = 25,
            SmallLimbPush = 12,
            HeadPush = 20,
            HitSounds = Materials.Soft,
        };
        return new("Ink crate", Layer.Loose, tag: Tags.Ground)
        {
            new Body { Mass = 5, Continuous = true },
            new Box(1, 1) { Friction = 0.7f },
            new Sprite("ink-crate") { Size = new(1.04f), Order = -5 },
            new SceneObject("Wet")
            {
                new Sprite("ink-crate-wet") { Size = new(1.04f), Order = -6 },
                new TeamTint(),
            },
            hurts,
            new InkCrate { WeaponDamage = hurts },
            new Lifetime { Steps = 260 },
        };
    }

    private static SceneObject Drips() =>
        new("Drips")
        {
            new Particles("ink-drop")
            {
                Burst = 16,
                Life = (0.4f, 0.8f),
                Speed = (2, 8),
                Gravity = 2.2f,
                Radius = 0.5f,
                Size = (0.2f, 0.5f),
                Shrink = 0.5f,
                Order = -4,
                Colours = Solid,
            },
            new TeamTint(),
        };
}
