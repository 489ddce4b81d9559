using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>A seed that becomes a mountain where it touches the arena, a fighter or a weapon. It grows away from there; into a fighter it grows like a thorn.</summary>
public sealed class MountainSeed : Component
{
    private Body body = null!;
    private int steps;

    /// <summary>The mountain, which hides itself when it is done.</summary>
    public required GrowingMountain Mountain { get; init; }

    /// <summary>The jolt with which it comes, which throws off whoever stands there.</summary>
    public required SceneObject Jolt { get; init; }

    /// <summary>A seed of ice with its mountain.</summary>
    /// <param name="height">Of the mountain, in units.</param>
    public static SceneObject Build(float height = 3.4f) =>
        new("Seed", Layer.Ability0)
        {
            new Body
            {
                Mass = 0.15f,
                Gravity = 0.8f,
                Continuous = true,
            },
            new Circle(0.35f),
            new Sprite("mountain-seed"),
            new Trail
            {
                Life = 0.2f,
                StartWidth = 0.6f,
                Colours = new((0, new(0xbf, 0xea, 0xff, 0xb0)), (1, new(0xbf, 0xea, 0xff, 0))),
                Order = -1,
            },
            new MountainSeed { Mountain = GrowingMountain.Build(height).Need<GrowingMountain>(), Jolt = GrowingMountain.Jolt(height) },
            new Lifetime { Steps = 150 },
        };

    protected override void OnCreate()
    {
        body = Object.Need<Body>();
        Object.Weapon().Make(Mountain.Object, body);
        Object.Weapon().Make(Jolt, body);
    }

    protected override void OnEnable() => steps = 0;

    protected override void OnStep() => steps++;

    protected override void OnContactBegin(in Contact contact)
    {
        var other = contact.OtherObject;
        var (weapon, ground) = (other.Tag == Tags.WeaponPart, other.Layer == Layer.Ground);
        if (!Object.Active || !weapon && !ground && !Layer.IsBody(other.Layer))
            return;
        float angle;
        // Fired into the ground it has had no way yet: it grows against the aim.
        if (ground && !weapon && steps == 0)
            angle = Object.Weapon().Owner.Aim.Angle() + 90;
        else if (weapon || ground)
            angle = contact.Normal.Angle() - 90;
        else
            angle = contact.Normal.Angle() + 90;
        Object.Weapon().Send(Mountain.Object, body.Position, turn: angle);
        if (weapon || ground)
        {
            Mountain.Object.Need<Body>().Velocity = body.Velocity;
            Mountain.Later(weapon ? Mountain.ThrowOffWeapon : Mountain.ThrowFromGround, 0.2f);
        }
        Object.Weapon().Send(Jolt, body.Position, turn: angle);
        Object.Active = false;
    }
}
