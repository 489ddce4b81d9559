using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>A watchman's torch, as heavy as a club. Its light is so strong that it pushes, or blinks so brightly that whoever looks into it stiffens.</summary>
public sealed class Flashlight() : Weapon(WeaponKind.Flashlight, "flashlight", "FLASHLIGHT", "ĐÈN PIN")
{
    public const float LensAt = 2.75f;

    public static readonly Clip Ready = new(
        "flashlight ready",
        s => s.Triangle(0.04f, 1900).And.Triangle(0.05f, 2600).At(0.05f).Volume(0.6f)
    );

    public static readonly Clip Glare = new(
        "flashlight beam",
        s =>
            s.Saw(1.2f, 110, 116)
                .Hold(0.8f)
                .Low(900, 2600)
                .Thick()
                .Drive(2)
                .And.Sine(1.2f, 880, 920)
                .Hold(0.8f)
                .Vibrato(11, 0.2f)
                .Volume(0.5f)
                .And.Noise(0.05f)
                .Band(2500)
    );

    public static readonly Clip Blink = new(
        "flashlight blinks",
        s =>
            s.Noise(0.04f)
                .Band(2800)
                .Drive(2)
                .And.Sine(0.5f, 2400, 1900)
                .Volume(0.5f)
                .And.Square(0.9f, 120)
                .Tremble(5, 1)
                .Low(1400)
                .Volume(0.4f)
    );

    private static readonly Clip Dazzle = new(
        "dazzled",
        s => s.Sine(0.7f, 3100, 2500).Vibrato(7, 0.4f).Room(0.3f).Volume(0.6f).And.Noise(0.1f).High(3500)
    );

    private static readonly HitSounds Clubs = new()
    {
        Clash =
        [
            new(
                "flashlight clonk",
                s => s.Metal(0.5f, 980).Drive(2).Room(0.15f).And.Triangle(0.1f, 500, 340).And.Noise(0.05f).At(0.05f).Band(3400).Volume(0.5f)
            ),
        ],
        Hit =
        [
            new("flashlight bonk", s => s.Sine(0.22f, 210, 50).Drive(4).And.Metal(0.3f, 820).Volume(0.4f)),
            new(
                "flashlight whack",
                s => s.Sine(0.2f, 240, 56).Drive(4).And.Noise(0.06f).Band(1900, 700).And.Metal(0.25f, 1040).Volume(0.35f)
            ),
        ],
    };

    // The beam, then the blinking.
    private static readonly WeaponData Numbers = new()
    {
        RunSteps = [65, 80],
        CooldownSteps = [230, 260],
        ReadyColours = [new(0x7c, 0xe4, 0xff), new(0xff, 0xec, 0x6a)],
        RestColour = new(0.22f, 0.22f, 0.3f),
        FiringHints = [new(0, 14), new(0, 8)],
    };

    public override string Trick => Texts.In("a beam that pushes, or blinks that stun", "luồng sáng đẩy lùi, hoặc nháy làm choáng");

    public override SceneObject Build()
    {
        var (lens, button) = (new Sprite("flashlight-lens") { Order = 1 }, new Sprite("flashlight-switch") { Order = 1 });
        var torch = new SceneObject("Flashlight", Layer.Weapon0)
        {
            new Body { Mass = 0.15f, Continuous = true },
            new Box(0.44f, 2.1f) { At = new(0, 0.6f) },
            new Box(1.1f, 0.9f) { At = new(0, 2.2f) },
            Wrist.Within(30),
            new Sprite("flashlight") { At = new(0, 1.15f) },
            new SceneObject("Lens", at: new(0, 2.72f)) { lens },
            new SceneObject("Switch", at: new(0.04f, 0.8f)) { button },
            new Trail
            {
                At = new(0, 2.6f),
                Edge = new(0, 1.5f),
                Life = 0.14f,
                Colours = Trails.Air,
            },
            new WeaponDamage
            {
                Damage = 0.088f,
                Recovery = 6,
                LimbPush = 40,
                SmallLimbPush = 18,
                HeadPush = 24,
                WeaponPush = 9,
                HitSounds = Clubs,
            },
            new HeldFlashlight
            {
                Data = Numbers,
                SteeringForce = 550,
                Lights = [lens, button],
            },
            new FlashlightBeam(),
            new FlashlightBlink(),
        };
        torch.LocalScale = new Vector2(0.82f);
        return torch;
    }

    /// <summary>A light that one can lean on.</summary>
    public static SceneObject Ray() =>
        Beam.Build(
            new Beam
            {
                Reach = 16,
                Width = 0.75f,
                Damage = 0.018f,
                Pace = 6,
                Shove = 2.4f,
            }
        );

    /// <summary>A cone of light that grows out of the lens.</summary>
    public static SceneObject Cone()
    {
        var stars = Shot.Flash("flash", 0.6f, 1.6f, 0.3f);
        var cone = new SceneObject("Cone", Layer.Ability0)
        {
            new Body { Kind = BodyKind.Kinematic },
            new Polygon(new(-0.4f, 0), new(0.4f, 0), new(2.2f, LightShaft.Longest), new(-2.2f, LightShaft.Longest)) { IsTrigger = true },
            new Sprite("flashlight-cone") { At = new(0, 4.5f), SortLayer = 9 },
            new LightShaft(),
            new ParalysingArea
            {
                ParalysisSeconds = 0.7f,
                HitEffect = stars,
                HitSound = Dazzle,
            },
        };
        return new("Light") { cone, stars };
    }
}
