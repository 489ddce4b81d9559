using Brivo.Weapons;

namespace Brivo.Arena;

/// <summary>Comes down with a burning fuse and goes off.</summary>
public sealed class JackpotBomb : Component
{
    private const float Fuse = 2.6f,
        Radius = 4.5f;

    private static readonly Color Hot = new(255, 120, 110);

    private SceneObject fire = null!;

    /// <summary>Glows more and more.</summary>
    public required Sprite Shell { get; init; }

    public static PrizeRain Rain() =>
        new()
        {
            Thing = Build,
            Amount = 5,
            Every = 0.5f,
        };

    protected override void OnCreate() => fire = Spawn(Blast.Wild(Radius, damage: 0.4f, force: 500).Hidden(), Vector2.Zero);

    protected override void OnEnable()
    {
        Shell.Tint = Color.White;
        Shell.ColourTo(Hot, Fuse);
        Later(GoOff, Fuse);
    }

    private void GoOff()
    {
        fire.Restart(Object.Position);
        Object.PlaySound(Blast.Boom, 0.6f);
        Shell.Jolt(0.6f);
        Object.Active = false;
    }

    private static SceneObject Build()
    {
        var shell = new Sprite("jackpot-bomb") { Order = 2 };
        return new("Bomb", Layer.Loose)
        {
            new Body { Mass = 1.5f, Gravity = 1.5f },
            new Circle(0.85f) { Bounce = 0.25f, Friction = 0.6f },
            shell,
            new JackpotBomb { Shell = shell },
            new SceneObject("Around", Layer.Lava) { new Circle(Radius) { IsTrigger = true } },
            new SceneObject("Fuse", at: new(0.5f, 1.2f))
            {
                new Particles("ember")
                {
                    Rate = 30,
                    Speed = (1, 4),
                    Size = (0.25f, 0.5f),
                },
            },
        };
    }
}
