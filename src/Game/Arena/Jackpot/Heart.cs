using Brivo.Fighters;

namespace Brivo.Arena;

/// <summary>Gives health to the first who touches it.</summary>
public sealed class Heart : Component
{
    private const float Healing = 0.2f;

    /// <summary>It has rolled off the counter, and falls anew with the next ones.</summary>
    private const float Lost = -12;

    private static readonly Clip Chime = new(
        "heart heals",
        s => s.Sine(0.5f, 880).Room(0.3f).And.Sine(0.6f, 1320).At(0.08f).Room(0.3f).And.Sine(0.7f, 1760).At(0.16f).Room(0.3f)
    );

    public static PrizeRain Rain() =>
        new()
        {
            Thing = Build,
            Amount = 5,
            Every = 0.3f,
        };

    protected override void OnTriggerBegin(Collider other)
    {
        if (!Object.Active || Guests.Of(other.Object) is not { IsDead: false } fighter)
            return;
        fighter.Heal(Healing);
        Object.PlaySound(Chime, 0.4f);
        Object.Active = false;
    }

    protected override void OnStep()
    {
        if (Object.Position.Y < Lost)
            Object.Active = false;
    }

    private static SceneObject Build() =>
        new("Heart", Layer.Loose)
        {
            new Body
            {
                Mass = 0.4f,
                Gravity = 0.5f,
                Drag = 1.6f,
            },
            new Circle(0.7f) { Bounce = 0.3f },
            new Circle(1) { IsTrigger = true },
            new Sprite("jackpot-heart") { Order = 3 },
            new Heart(),
        };
}
