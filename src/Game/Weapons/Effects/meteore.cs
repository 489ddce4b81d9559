using Brivo.Fighter;

namespace Brivo.Weapons;

/// <summary>Marks what falls from the sky.</summary>
public sealed class meteore : Component
{
    /// <summary>A rock that falls faster and faster, and stuns whom it hits; sent off upright from above.</summary>
    public static SceneObject Build()
    {
        var burst = Blast.Build(1.6f, 0, 120);
        return new("Rock", Layer.Ability0)
        {
            new Body { Kind = BodyKind.Kinematic },
            new Circle(1) { IsTrigger = true },
            new Sprite("falling-rock"),
            new Trail { Life = 0.3f, StartWidth = 1.7f, Colours = Trails.Fading(0.6f), Order = -1 },
            new meteore(),
            new moveObj { Type = Moves.OnItsWay, acc = 0.7f, expl = burst },
            new DestroyInTime { timeToDesactive = 75 },
        };
    }
}
