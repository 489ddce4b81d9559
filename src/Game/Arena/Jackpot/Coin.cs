using Brivo.Fighters;

namespace Brivo.Arena;

/// <summary>Gold that bounces about and gets under everybody's feet.</summary>
public sealed class Coin : Component
{
    private const float Loud = 6;

    private static readonly Clip Clink = new("casino coin", s => s.Metal(0.35f, 2300).High(1200).And.Triangle(0.12f, 3100).Volume(0.5f));

    public static PrizeRain Rain() =>
        new()
        {
            Thing = Build,
            Amount = 26,
            Every = 0.07f,
        };

    protected override void OnContactBegin(in Contact contact)
    {
        if (contact.RelativeVelocity.LengthSquared() > Loud * Loud)
            Object.PlaySound(Clink, 0.15f);
    }

    private static SceneObject Build() =>
        new("Coin", Layer.Loose)
        {
            new Body { Mass = 0.25f, Gravity = 1.5f },
            new Circle(0.55f) { Bounce = 0.65f, Friction = 0.3f },
            new Sprite("jackpot-coin") { Order = 2 },
            new Coin(),
            new Lifetime { Steps = 240 },
        };
}
