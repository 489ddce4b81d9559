using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>An electric guitar whose colour tells what it plays next: a chord that blasts, a tone that lifts, or a held note that it carries out into the fight.</summary>
public sealed class Guitar() : Weapon(WeaponKind.Guitar, "guitar", "GUITAR", "ĐÀN GHI-TA")
{
    public static readonly Clip Chord = new(
        "guitar chord",
        s =>
            s.String(1.1f, 110)
                .Drive(7)
                .Room(0.25f)
                .And.String(1.1f, 165)
                .Drive(7)
                .And.String(0.9f, 220)
                .Drive(6)
                .Volume(0.7f)
                .And.Sine(0.4f, 120, 40)
                .Drive(3)
    );

    public static readonly Clip Riff = new(
        "guitar riff",
        s =>
            s.String(0.3f, 220)
                .Drive(5)
                .And.String(0.3f, 277)
                .At(0.1f)
                .Drive(5)
                .And.String(0.3f, 330)
                .At(0.2f)
                .Drive(5)
                .And.String(0.8f, 440)
                .At(0.3f)
                .Drive(5)
                .Vibrato(6, 0.4f)
                .Room(0.3f)
    );

    public static readonly Clip Wail = new(
        "guitar wail",
        s => s.String(1.5f, 330).Drive(6).Vibrato(6, 0.6f).Room(0.3f).And.Saw(1.3f, 330, 660).Rise(0.5f).Low(2600).Volume(0.35f)
    );

    private static readonly HitSounds Bonks = new()
    {
        Clash = [new("guitar clash", s => s.String(0.5f, 185).Drive(4).And.String(0.5f, 196).Drive(4).And.Triangle(0.1f, 420, 260))],
        Hit =
        [
            new(
                "guitar bonk",
                s => s.Triangle(0.16f, 260, 120).Drive(3).And.String(0.45f, 139).Drive(4).Volume(0.7f).And.Noise(0.05f).Band(1500)
            ),
            new(
                "guitar smash",
                s => s.Triangle(0.18f, 230, 100).Drive(3).And.String(0.45f, 117).Drive(4).Volume(0.7f).And.Noise(0.06f).Band(1100)
            ),
        ],
    };

    /// <summary>
    /// How long they sound. Their run ends them; but whoever fires as he dies is shown on another device by what it has sent out alone,
    /// which has to end there, too.
    /// </summary>
    private const int ToneSteps = 60,
        HeldNoteSteps = 90;

    // By number: the chord, the tone, the held note.
    private static WeaponData Numbers =>
        new()
        {
            RunSteps = [HasOtherTricks ? 79 : 30, ToneSteps, HeldNoteSteps],
            CooldownSteps = [170, 190, 210],
            ReadyColours = [new(0xff, 0x5a, 0x3c), new(0x9a, 0x78, 0xff), new(0xff, 0xd2, 0x3a)],
            RestColour = Color.White,
            FiringHints = [FiringHint.Shield, new(0, 5), HasOtherTricks ? new(0, 4) : new(3, 12)],
        };

    public override bool IsForTwoDevices => true;

    public override string Trick =>
        Texts.In("a chord blasts, a tone lifts, or a held note hurts", "hợp âm nổ, nốt cao nhấc bổng, hoặc nốt ngân gây đau");

    public override SceneObject Build()
    {
        var (body, sound) = (new Sprite("guitar-body") { At = new(0, 2.1f) }, new SceneObject("Sound", at: new(0, 2.3f)));
        return new("Guitar", Layer.Weapon0)
        {
            new Body { Mass = 0.14f, Continuous = true },
            new Circle(0.78f) { At = new(0, 2.45f) },
            new Box(0.3f, 1.8f) { At = new(0, 0.8f) },
            Wrist.Within(20),
            new Sprite("guitar") { At = new(0, 1.3f) },
            body,
            new Sprite("guitar-gear") { At = new(0, 1.45f), Order = 1 },
            new Trail
            {
                At = new(0, 3.1f),
                Edge = new(0, 1.9f),
                Life = 0.13f,
                Colours = Trails.Air,
            },
            new WeaponDamage
            {
                Damage = 0.096f,
                Recovery = 5,
                LimbPush = 30,
                SmallLimbPush = 14,
                HeadPush = 20,
                WeaponPush = 9,
                HitSounds = Bonks,
            },
            new HeldGuitar
            {
                Data = Numbers,
                SteeringForce = 400,
                ReadySprite = body,
            },
            new GuitarAbilities
            {
                Kinds = 3,
                SpawnPoint = sound,
                StaysInHand = HasOtherTricks,
            },
            sound,
        };
    }

    /// <summary>The chord: everybody near is blown away by it.</summary>
    public static SceneObject Blow()
    {
        var blast = Blast.Build(3, 0.14f, 380, Chord);
        blast.Add(Notes(burst: 12));
        return blast;
    }

    /// <summary>The tone: a column of notes that takes enemies up with it.</summary>
    public static SceneObject Lift() =>
        new("Lift", Layer.Ability0)
        {
            new Box(4.4f, 7) { IsTrigger = true, At = new(0, 2) },
            new AreaEffector
            {
                Angle = 90,
                Force = 44,
                Drag = 5,
                ByMass = true,
                Mask = Layer.Movable0,
            },
            new AreaDamage { Damage = 0.048f, Pause = 20 },
            new Lifetime { Steps = ToneSteps },
            Notes(rate: 34, spread: 2, rises: true),
            new SceneObject("Column")
            {
                new Sprite("guitar-lift")
                {
                    At = new(0, 2),
                    Size = new(4.4f, 7),
                    Order = -5,
                },
                new TeamTint(),
                new Hum(),
            },
        };

    /// <summary>The held note: whoever is near hangs in the air around it.</summary>
    public static SceneObject Spell() =>
        new("Spell", Layer.Ability0)
        {
            new Circle(3.2f) { IsTrigger = true },
            new PointEffector
            {
                Force = -45,
                Drag = 7,
                AngularDrag = 4,
                ByMass = true,
                Mask = Layer.Movable0,
            },
            new AreaDamage { Damage = 0.048f, Pause = 18 },
            new Lifetime { Steps = HeldNoteSteps },
            Notes(rate: 30, spread: 2.6f),
            new SceneObject("Ring")
            {
                new Sprite("blast-ring") { Size = new(6.4f), SortLayer = 10 },
                new TeamTint(),
                new Hum(),
            },
        };

    private static SceneObject Notes(int burst = 0, float rate = 0, float spread = 0.5f, bool rises = false) =>
        new("Notes")
        {
            new Particles("guitar-note")
            {
                Burst = burst,
                Rate = rate,
                Radius = spread,
                Life = (0.4f, 0.8f),
                Speed = burst > 0 ? (7, 15) : (0.5f, 2),
                Gravity = rises ? -2.5f : 0,
                Drag = burst > 0 ? 4 : 0,
                Size = (0.6f, 1),
                Shrink = 0.5f,
                SortLayer = 10,
                Order = 3,
            },
            new TeamTint(),
        };
}
