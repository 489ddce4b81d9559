using Brivo.Fighters;

namespace Brivo.Arena;

/// <summary>A heavy pearl that lay in the sand. It falls from end to end with every turn, and hurts whom it hits in flight.</summary>
public sealed class Pearl : Component
{
    private const float Dangerous = 8;

    private Body body = null!;

    public required AreaDamage Danger { get; init; }

    public static SceneObject Build(Vector2 at)
    {
        var danger = new AreaDamage { Damage = 0.15f, IsHeard = true };
        return new("Pearl", Layer.Loose, at, tag: Tags.Ground)
        {
            new Body { Mass = 4, Continuous = true },
            new Circle(1) { Bounce = 0.3f },
            new Sprite("pearl") { Order = 3 },
            danger,
            new Pearl { Danger = danger },
        };
    }

    protected override void OnCreate() => body = Object.Need<Body>();

    protected override void OnStep() => Danger.Enabled = body.Velocity.LengthSquared() > Dangerous * Dangerous;
}
