using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>A harp that sounds with every blow. Its strings have the colour of what they play next: a ring of notes, a lullaby, or a song that hides friends.</summary>
public sealed class Harp() : Weapon(WeaponKind.Harp, "harp", "HARP", "ĐÀN HẠC")
{
    public static readonly Clip Run = new(
        "harp run",
        s =>
            s.String(0.9f, 392)
                .Room(0.3f)
                .And.String(0.9f, 494)
                .At(0.05f)
                .And.String(0.9f, 587)
                .At(0.1f)
                .And.String(0.9f, 784)
                .At(0.15f)
                .And.String(1.1f, 988)
                .At(0.2f)
                .Room(0.3f)
    );

    public static readonly Clip Lullaby = new(
        "harp lullaby",
        s =>
            s.String(1.2f, 330)
                .Room(0.4f)
                .And.String(1.2f, 415)
                .At(0.12f)
                .And.String(1.4f, 494)
                .At(0.24f)
                .And.Sine(1.2f, 165)
                .Rise(0.3f)
                .Vibrato(5, 0.3f)
                .Volume(0.5f)
    );

    public static readonly Clip Hush = new(
        "harp hush",
        s =>
            s.String(1, 659)
                .Room(0.5f)
                .And.String(1, 587)
                .At(0.08f)
                .And.String(1.2f, 440)
                .At(0.16f)
                .Room(0.5f)
                .And.Noise(0.8f)
                .High(5000)
                .Rise(0.3f)
                .Volume(0.3f)
    );

    private static readonly Clip Shower = new(
        "harp shower",
        s =>
            s.String(0.8f, 784)
                .Drive(2)
                .Room(0.3f)
                .And.String(0.8f, 988)
                .Drive(2)
                .And.String(0.8f, 1175)
                .Drive(2)
                .And.Noise(0.1f)
                .High(3000)
                .Volume(0.4f)
    );

    private static readonly Clip Sleep = new("harp sleep", s => s.Triangle(0.8f, 520, 200).Vibrato(6, 1).And.String(0.9f, 220).Room(0.3f));

    /// <summary>Blows play a tune, whatever their order.</summary>
    private static readonly HitSounds Twangs = new()
    {
        Clash = [new("harp clash", s => s.String(0.6f, 233).Drive(3).And.String(0.6f, 247).Drive(3).And.Triangle(0.1f, 480, 300))],
        Hit = [Blow("harp g", 196), Blow("harp a", 220), Blow("harp c", 262), Blow("harp d", 294), Blow("harp e", 330)],
    };

    // By number: the ring of notes, the lullaby, the hush.
    private static readonly WeaponData Numbers = new()
    {
        RunSteps = [10, 10, HarpAbilities.HidingSteps],
        CooldownSteps = [190, 210, 170],
        ReadyColours = [new(0xff, 0x6b, 0x5a), new(0x7a, 0xb8, 0xff), new(0xc8, 0xff, 0xd8)],
        RestColour = Color.White,
        FiringHints = [new(0, 9), new(2, 14), FiringHint.Shield],
    };

    public override string Trick =>
        Texts.In("notes all around, a lullaby, or a hiding song", "nốt nhạc quanh mình, bài ru, hoặc khúc tàng hình");

    public override SceneObject Build()
    {
        var strings = new Sprite("harp-strings") { At = new(0, 1.45f), Order = 1 };
        var look = new SceneObject("Look", Layer.Weapon0)
        {
            new Polygon(
                new(-0.3f, -0.2f),
                new(0.15f, -0.1f),
                new(0.9f, 1.2f),
                new(1.05f, 2.6f),
                new(0.6f, 2.7f),
                new(-0.5f, 3.1f),
                new(-0.95f, 2.9f),
                new(-0.85f, 0.4f)
            ),
            new Sprite("harp") { At = new(0.05f, 1.4f) },
            strings,
        };
        return new("Harp", Layer.Weapon0)
        {
            new Body { Mass = 0.13f, Continuous = true },
            Wrist.Within(20),
            new WeaponDamage
            {
                Damage = 0.081f,
                Recovery = 6,
                LimbPush = 34,
                SmallLimbPush = 16,
                HeadPush = 24,
                WeaponPush = 9,
                HitSounds = Twangs,
            },
            new HeldWeapon
            {
                Data = Numbers,
                SteeringForce = 480,
                ReadySprite = strings,
                Sides = [look],
            },
            new HarpAbilities { Kinds = 3 },
            look,
            new Trail
            {
                At = new(0, 3),
                Edge = new(0, 1.6f),
                Life = 0.13f,
                Colours = Trails.Air,
            },
        };
    }

    /// <summary>A song that hangs in the air, and bursts into notes all around.</summary>
    public static SceneObject Song() =>
        new("Song")
        {
            new Body
            {
                Mass = 0.2f,
                Gravity = 0,
                Drag = 3,
            },
            new RingOfShots
            {
                MakeShot = Note,
                ShotCount = 9,
                ShotSpeed = 19,
                Sound = Shower,
            },
            new SceneObject("Halo")
            {
                new Sprite("harp-note") { Size = new(1.5f), SortLayer = 10 },
                new Particles("guitar-note")
                {
                    Rate = 26,
                    Radius = 0.8f,
                    Speed = (0.5f, 2),
                    Orbit = 200,
                    Attached = true,
                    Size = (0.4f, 0.7f),
                    Life = (0.4f, 0.7f),
                    SortLayer = 10,
                },
                new TeamTint(),
            },
        };

    /// <summary>A wave of sound: the first enemy in its way falls asleep on his feet.</summary>
    public static SceneObject Wave()
    {
        var dream = new SceneObject("Dream")
        {
            new Particles("guitar-note")
            {
                Burst = 9,
                Radius = 0.9f,
                Speed = (0.5f, 2),
                Gravity = -0.6f,
                Size = (0.5f, 0.9f),
                Life = (0.7f, 1.4f),
                SortLayer = 10,
                HidesWhenDone = true,
            },
            new TeamTint(),
        }.Hidden();
        return new("Wave", Layer.Ability0)
        {
            new Body { Mass = 0.2f, Gravity = 0 },
            new Box(2.2f, 0.7f) { IsTrigger = true },
            new Sprite("harp-chord") { SortLayer = 10 },
            new TeamTint(),
            new ParalysingArea
            {
                ParalysisSeconds = 1.3f,
                HitEffect = dream,
                HitSound = Sleep,
            },
            new Growing { FirstSize = 0.6f, Growth = 0.025f },
            new Lifetime { Steps = 45 },
            dream,
        };
    }

    /// <summary>A ring of notes in which friends are hidden.</summary>
    public static SceneObject Veil(int steps)
    {
        var veil = FriendVeil.Build(steps);
        veil.Add(
            new SceneObject("Notes")
            {
                new Particles("guitar-note")
                {
                    Rate = 22,
                    Radius = 1.9f,
                    Speed = (0.2f, 0.8f),
                    Orbit = 110,
                    Attached = true,
                    Size = (0.5f, 0.8f),
                    Life = (0.6f, 1),
                    SortLayer = 10,
                },
                new TeamTint(),
            }
        );
        return veil;
    }

    private static SceneObject Note() => Shot.Build("harp-note", radius: 0.28f, damage: 0.053f, push: 22, life: 32, sounds: Twangs);

    private static Clip Blow(string name, float pitch) =>
        new(
            name,
            s =>
                s.String(0.6f, pitch)
                    .Drive(2)
                    .Room(0.15f)
                    .And.Sine(0.18f, 200, 60)
                    .Drive(3)
                    .Volume(0.9f)
                    .And.Noise(0.04f)
                    .Band(1600)
                    .Volume(0.6f)
        );
}
