using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>A bar of soap on a cord. Its colour tells what slips out next: the bar itself, its owner, a few bubbles, or one that is large enough for somebody.</summary>
public sealed class Soap() : Weapon(WeaponKind.Soap, "soap", "BAR OF SOAP", "BÁNH XÀ PHÒNG")
{
    private static readonly Vector2 BarAt = new(0, 1.67f);

    public static readonly Clip Slip = new(
        "soap slips",
        s => s.Sine(0.22f, 520, 1500).Drive(2).And.Noise(0.4f).Band(900, 3200, 3).Rise(0.05f).Tremble(14, 0.8f).Volume(0.7f)
    );

    public static readonly Clip Slide = new(
        "soap slide",
        s =>
            s.Noise(0.7f)
                .Band(1200, 3800, 3)
                .Rise(0.04f)
                .Hold(0.3f)
                .Tremble(26, 0.5f)
                .And.Sine(0.5f, 700, 1700)
                .Vibrato(21, 1)
                .Volume(0.35f)
    );

    public static readonly Clip Blow = new(
        "bubble blown",
        s =>
            s.Sine(0.16f, 260, 720).Drive(2).And.Sine(0.1f, 620, 980).At(0.1f).Volume(0.6f).And.Noise(0.14f).Band(700, 1800, 2).Volume(0.3f)
    );

    public static readonly Clip Swallow = new(
        "bubble swells",
        s => s.Sine(0.8f, 110, 430).Vibrato(9, 1.5f).Rise(0.1f).Drive(2).And.Noise(0.7f).Band(500, 1500, 3).Tremble(13, 0.8f).Volume(0.4f)
    );

    public static readonly Clip Caught = new(
        "bubble catches",
        s => s.Sine(0.35f, 640, 180).Vibrato(14, 3).Drive(3).And.Sine(0.16f, 260, 760).At(0.12f)
    );

    private static readonly Clip Plop = new(
        "bubble pops",
        s =>
            s.Sine(0.07f, 420, 1500)
                .Drive(3)
                .And.Noise(0.05f)
                .High(2800)
                .Drive(2)
                .And.Noise(0.22f)
                .Band(2600, 900, 2)
                .At(0.03f)
                .Volume(0.3f)
    );

    private static readonly HitSounds Slaps = new()
    {
        Clash = [new("soap off", s => s.Sine(0.12f, 900, 1700).Drive(2).And.Triangle(0.08f, 380, 260).Drive(2))],
        Hit =
        [
            new(
                "soap slap",
                s =>
                    s.Noise(0.08f)
                        .Band(2100, 700)
                        .Drive(3)
                        .And.Sine(0.2f, 230, 55)
                        .Drive(4)
                        .And.Sine(0.1f, 700, 1300)
                        .At(0.06f)
                        .Volume(0.35f)
            ),
            new("soap squelch", s => s.Noise(0.16f).Band(900, 2400, 2).Drive(2).And.Sine(0.22f, 190, 50).Drive(4)),
        ],
    };

    private static readonly HitSounds Drops = new() { Clash = [Plop], Hit = [Plop] };

    // The bar, its owner, the bubbles, the large one.
    private static readonly WeaponData Numbers = new()
    {
        RunSteps = [60, 24, 90, 170],
        CooldownSteps = [180, 170, 200, 260],
        ReadyColours = [new(0xff, 0xd8, 0x4a), new(0xb4, 0x8c, 0xff), new(0x5c, 0xd8, 0xff), new(0xff, 0x86, 0xc0)],
        RestColour = new(1, 0.87f, 0.725f),
        FiringHints = [new(2, 13), new(0, 10), new(1, 12), new(0, 12)],
    };

    private static readonly Gradient Lather = new(
        (0, new(0xff, 0xff, 0xff, 0xe0)),
        (0.5f, new(0xd6, 0xf2, 0xff, 0x90)),
        (1, new(0xd6, 0xf2, 0xff, 0))
    );

    public override string Trick => Texts.In("the bar, some bubbles, or you slip away", "xà phòng, bong bóng, hoặc chính bạn trượt đi");

    public override SceneObject Build()
    {
        var bar = new Sprite("soap") { At = new(0, 1.35f) };
        var tip = new SceneObject("Tip", at: BarAt)
        {
            new Particles("soap-ball")
            {
                Rate = 45,
                Radius = 0.7f,
                Life = (0.5f, 1.1f),
                Speed = (1, 5),
                Size = (0.15f, 0.5f),
                Gravity = -0.3f,
                SortLayer = 10,
                Enabled = false,
            },
        };
        return new("Soap", Layer.Weapon0)
        {
            new Body { Mass = 0.16f, Continuous = true },
            new Box(1.5f, 1.85f) { At = BarAt },
            Wrist.Within(35),
            bar,
            new SceneObject("Foam", at: new(0, 2.5f))
            {
                new Sprite("soap-foam") { Order = 1 },
                new TeamTint(),
            },
            new Trail
            {
                At = new(0, 2.5f),
                Edge = new(0, 1),
                Life = 0.16f,
                Colours = Lather,
                Order = -2,
            },
            new WeaponDamage
            {
                Damage = 0.099f,
                Recovery = 7,
                LimbPush = 34,
                SmallLimbPush = 16,
                HeadPush = 22,
                WeaponPush = 10,
                HitSounds = Slaps,
            },
            new HeldWeapon
            {
                Data = Numbers,
                SteeringForce = 420,
                ReadySprite = bar,
            },
            new SoapThrow(),
            new SoapSlide(),
            new SoapBubbleShots { SpawnPoint = tip },
            new SoapBigBubble(),
            tip,
        };
    }

    /// <summary>Hangs in the air until somebody touches it.</summary>
    public static SceneObject Bubble() =>
        new("Bubble", Layer.Weapon0)
        {
            new Body
            {
                Mass = 0.1f,
                Gravity = -0.03f,
                Drag = 1.7f,
                Continuous = true,
            },
            new Circle(0.65f),
            new Sprite("soap-ball") { Size = new(1.45f), SortLayer = 10 },
            new WeaponDamage
            {
                Damage = 0.08f,
                LimbPush = 14,
                SmallLimbPush = 7,
                HeadPush = 9,
                WeaponPush = 8,
                HitSounds = Drops,
            },
            new MeetsWalls(),
            new TossingBubble(),
            new EndsOnHit { EndsAtOnce = true },
            new Lifetime { Steps = 130 },
            new LeavesBehind { Remains = Pop(1.3f), KeepsRotation = false },
        };

    /// <summary>Has room for a fighter.</summary>
    public static SceneObject BigBubble()
    {
        var skin = new Circle(1) { IsTrigger = true };
        return new("Big bubble", Layer.Ability0)
        {
            new Body { Gravity = 0 },
            skin,
            new Sprite("soap-ball") { Size = new(2.2f), SortLayer = 10 },
            new CarryingBubble { Skin = skin },
            new LeavesBehind { Remains = Pop(2.6f), KeepsRotation = false },
        };
    }

    /// <summary>The suds in which its owner slides.</summary>
    public static SceneObject Suds() =>
        new("Suds", Layer.Ability0)
        {
            new Circle(1.6f) { IsTrigger = true },
            new AreaDamage
            {
                Damage = 0.12f,
                Pause = 30,
                IsHeard = true,
            },
            new Particles("soap-ball")
            {
                Rate = 110,
                Radius = 1.2f,
                Life = (0.4f, 0.9f),
                Speed = (0.5f, 3),
                Size = (0.25f, 0.8f),
                Gravity = -0.4f,
                SortLayer = 10,
            },
            new Particles("puff")
            {
                Rate = 110,
                Radius = 1,
                Life = (0.3f, 0.8f),
                Speed = (0, 2.5f),
                Size = (0.6f, 1.4f),
                Shrink = 0.2f,
                Colours = Lather,
                Order = FighterTemplate.Behind,
            },
        };

    private static SceneObject Pop(float size) =>
        new("Pop")
        {
            new SoundOnShow(Plop),
            new Particles("soap-ball")
            {
                Burst = (int)(8 * size),
                Radius = size * 0.4f,
                Speed = (2 * size, 6 * size),
                Drag = 4,
                Life = (0.2f, 0.55f),
                Size = (0.12f, 0.4f),
                SortLayer = 10,
            },
            new Particles("ray")
            {
                Burst = (int)(7 * size),
                Radius = size * 0.45f,
                Speed = (4 * size, 8 * size),
                Drag = 6,
                Life = (0.12f, 0.25f),
                Size = (0.3f, 0.6f),
                Aligned = true,
                SortLayer = 10,
                Order = 1,
            },
            new Lifetime { Steps = 35 },
        };
}
