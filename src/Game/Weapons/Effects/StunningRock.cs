using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>What falls from the sky.</summary>
public static class StunningRock
{
    /// <summary>From the middle of its prey to where it is sent off; past all that lies between.</summary>
    public const float Height = 11;

    /// <summary>A rock that falls faster and faster, and stuns whom it hits; sent off upright from above.</summary>
    public static SceneObject Build()
    {
        var burst = Blast.Build(1.6f, 0, 120);
        return new("Rock", Layer.Ability0)
        {
            new Body { Kind = BodyKind.Kinematic },
            new Circle(1) { IsTrigger = true },
            new Sprite("falling-rock"),
            new Trail
            {
                Life = 0.3f,
                StartWidth = 1.7f,
                Colours = Trails.Fading(0.6f),
                Order = -1,
            },
            new SelfMoving
            {
                Movement = SelfMovement.Falling,
                Acceleration = 0.7f,
                Explosion = burst,
                FreeFall = Height,
            },
            new Lifetime { Steps = 75 },
        };
    }
}
