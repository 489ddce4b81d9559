using Brivo.Fighter;

namespace Brivo.Weapons;

/// <summary>A seed that becomes a mountain where it touches the arena, a fighter or a weapon. It grows away from there; into a fighter it grows like a thorn.</summary>
public sealed class MontagneApp : Component
{
    private Body rb = null!;
    private int time;

    /// <summary>The mountain, which hides itself when it is done.</summary>
    public required Montagne montScript { get; init; }

    /// <summary>The jolt with which it comes, which throws off whoever stands there.</summary>
    public required SceneObject MontagneCollision { get; init; }

    /// <summary>A seed of ice with its mountain.</summary>
    /// <param name="height">Of the mountain, in units.</param>
    public static SceneObject Build(float height = 3.4f) => new("Seed", Layer.Ability0)
    {
        new Body { Mass = 0.15f, Gravity = 0.8f, Continuous = true },
        new Circle(0.35f),
        new Sprite("mountain-seed"),
        new Trail { Life = 0.2f, StartWidth = 0.6f, Colours = new((0, new(0xbf, 0xea, 0xff, 0xb0)), (1, new(0xbf, 0xea, 0xff, 0))), Order = -1 },
        new MontagneApp { montScript = Montagne.Build(height).Need<Montagne>(), MontagneCollision = Montagne.Throw(height) },
        new DestroyInTime { timeToDesactive = 150 },
    };

    protected override void OnCreate()
    {
        rb = Object.Need<Body>();
        Object.Weapon().Make(montScript.Object, rb);
        Object.Weapon().Make(MontagneCollision, rb);
    }

    protected override void OnEnable() => time = 0;

    protected override void OnStep() => time++;

    protected override void OnContactBegin(in Contact contact)
    {
        var other = contact.OtherObject;
        var (weapon, ground) = (other.Tag == Tags.WeaponPart, other.Layer == Layer.Ground);
        if (!Object.Active || !weapon && !ground && !Layer.IsBody(other.Layer))
            return;
        var away = contact.Normal.Angle();
        var angle = weapon ? away - 90
            // Fired into the ground it has had no way yet: it grows against the aim.
            : ground ? time == 0 ? Object.Weapon().Owner.dirPower.Angle() + 90 : away - 90
            : away + 90;
        Object.Weapon().Send(montScript.Object, rb.Position, turn: angle);
        if (weapon || ground)
        {
            montScript.Object.Need<Body>().Velocity = rb.Velocity;
            montScript.Later(weapon ? montScript.lowPush : montScript.push, 0.2f);
        }
        Object.Weapon().Send(MontagneCollision, rb.Position, turn: angle);
        Object.Active = false;
    }
}
