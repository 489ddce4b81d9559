using Brivo.Arena;
using Brivo.Fighters;

namespace Brivo.Games;

/// <summary>A heart that hangs high over a booster: whoever lets that throw him catches it, and is as good as new.</summary>
public sealed class HealingHeart : Component
{
    /// <summary>No jump goes there.</summary>
    private const float HeightOverBooster = 10;

    /// <summary>Players who are farther from it have gone on without it.</summary>
    private const float LostDistance = 34;

    private const float Bob = 0.3f,
        Beat = 1.6f;

    private static readonly Clip Taken = new(
        "heart caught",
        s => s.Sine(0.4f, 660).Room(0.3f).And.Sine(0.5f, 990).At(0.07f).Room(0.3f).And.Sine(0.7f, 1320).At(0.14f).Room(0.3f)
    );

    private readonly Sprite heart = new("jackpot-heart") { Size = new(2.2f), Order = 6 };

    /// <summary>Not there yet.</summary>
    public HealingHeart() =>
        new SceneObject("Healing heart")
        {
            new Circle(1.6f) { IsTrigger = true },
            heart,
            this,
        }.Hidden();

    /// <summary>Hangs over the booster that is nearest to a player, unless it still waits near him.</summary>
    public void Come(Vector2 player)
    {
        if (Object.Active && Vector2.Distance(Object.Position, player) < LostDistance)
            return;
        // One that he can step on from where he is.
        if (
            World
                .FindAll<Springy>()
                .MinBy(booster => Vector2.Distance(booster.Object.Position, player) + (booster.Object.Position.Y > player.Y ? 100 : 0)) is
            { } nearest
        )
            Object.Restart(nearest.Object.Position + new Vector2(0, HeightOverBooster));
    }

    protected override void OnFrame() => heart.At = new(0, Bob * MathF.Sin((float)World.Time.Now * MathF.Tau / Beat));

    protected override void OnTriggerBegin(Collider other)
    {
        if (Guests.Of(other.Object) is not { IsDead: false, Team: not ReturningEnemy.Team } hero)
            return;
        hero.Heal();
        Object.PlaySound(Taken, 0.5f);
        Object.Active = false;
    }
}
