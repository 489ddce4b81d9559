using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>Two ray guns that shoot in turn while the stick is pushed. Let go, they shoot to both sides at once, or all one way, with a recoil that one can fly by.</summary>
public sealed class PlasmaGuns() : Weapon(WeaponKind.PlasmaGuns, "plasma-guns", "PLASMA GUNS", "SONG SÚNG PLASMA")
{
    public static readonly Clip Hot = new(
        "plasma volley shot",
        s =>
            s.Saw(0.24f, 1100, 110)
                .Low(4200, 500)
                .Drive(3)
                .And.Noise(0.1f)
                .Band(2600, 800)
                .Drive(2)
                .And.Sine(0.16f, 220, 60)
                .Drive(3)
                .Room(0.15f)
    );

    public static readonly Clip Hum = new(
        "plasma volley",
        s => s.Saw(0.3f, 120, 900).Low(3000).Rise(0.2f).Volume(0.7f).And.Sine(0.3f, 240, 1400).Vibrato(30, 0.8f).Volume(0.5f)
    );

    public static readonly Clip Pew = new(
        "plasma shot",
        s => s.Sine(0.16f, 1900, 320).Drive(2).And.Square(0.1f, 950, 240).Low(3600).Volume(0.5f)
    );

    private static readonly HitSounds Splashes = new()
    {
        Clash = [new("plasma fizzles", s => s.Noise(0.2f).Band(4200, 1800, 3).Tremble(40, 0.7f).And.Sine(0.12f, 1500, 500))],
        Hit = [new("plasma burns", s => s.Noise(0.13f).Band(3000, 800).Drive(3).And.Sine(0.15f, 480, 90).Drive(3))],
    };

    // By number: both ways, one way.
    private static readonly WeaponData Numbers = new()
    {
        RunSteps = [PlasmaVolley.Shots * PlasmaVolley.StepsPerShot],
        CooldownSteps = [190, 200],
        ReadyColours = [new(0x6c, 0xff, 0xd0), new(0xff, 0x74, 0xd4)],
        RestColour = new(0.2f, 0.2f, 0.2f),
        FiringHints = [new(0, 11), new(2, 13)],
    };

    public override string Trick => Texts.In("shots to both sides, or all one way", "bắn cả hai bên, hoặc dồn một hướng");

    public override string Picture => "plasma-guns-whole";

    public override SceneObject Build()
    {
        var (first, second) = (Gun("Plasma guns"), Gun("Second gun"));
        SceneObject[] sides = [first.Find("Side")!, second.Find("Side")!];
        var muzzles = sides.Select(side => side.Find("Muzzle")!).ToArray();
        var shots = new PlasmaShots();
        first.Add(
            new HeldPlasmaGuns
            {
                Takes = Limbs.Hands,
                SecondGripJoint = second.Need<Hinge>(),
                Sides = sides,
                Data = Numbers,
                SteeringForce = 250,
                Aims = true,
                RepeatedShot = shots,
                ShotInterval = 20,
                Muzzles = muzzles,
                Bulbs = [.. sides.Select(side => side.Find("Bulb")!.Need<Sprite>())],
            }
        );
        first.Add(shots);
        first.Add(new PlasmaVolleyBothWays());
        first.Add(new PlasmaVolleyOneWay());
        first.Add(second);
        return first;
    }

    /// <summary>What they shoot by themselves.</summary>
    public static SceneObject Bolt() => Shot.Build("plasma-bolt", radius: 0.2f, damage: 0.049f, push: 1, life: 42, sounds: Splashes);

    /// <summary>What they shoot in a volley.</summary>
    public static SceneObject Charge() => Shot.Build("plasma-charge", radius: 0.34f, damage: 0.071f, push: 14, life: 42, sounds: Splashes);

    private static SceneObject Gun(string name) =>
        new(name, Layer.Weapon0)
        {
            new Body
            {
                Mass = 0.05f,
                Continuous = true,
                AngularDrag = 20,
            },
            new Hinge(),
            new WeaponDamage
            {
                Damage = 0.0225f,
                Recovery = 20,
                HitSounds = Materials.Steel,
            },
            new SceneObject("Side", Layer.Weapon0)
            {
                new Box(0.7f, 1.9f) { At = new(-0.36f, 0.75f) },
                new Sprite("plasma-gun") { At = new(-0.2f, 0.75f) },
                new SceneObject("Fins")
                {
                    new Sprite("plasma-fins") { At = new(-0.36f, -0.05f), Order = -1 },
                    new TeamTint(),
                },
                new SceneObject("Bulb", at: new(-0.38f, 0.5f)) { new Sprite("plasma-bulb") { Order = 1 } },
                new SceneObject("Muzzle", at: new(-0.38f, 1.95f))
                {
                    new Sprite("flash") { SortLayer = 10 },
                    new Swell
                    {
                        From = 0.25f,
                        To = 0.7f,
                        Seconds = 0.09f,
                    },
                }.Hidden(),
            },
        };
}
