using Brivo.Fighters;

namespace Brivo.Arena;

/// <summary>A wall that throws back whoever touches it.</summary>
public sealed class RepellingWall : Component
{
    private Health? caught;
    private bool isResting;

    /// <summary>Units a second that the chest gets, away from the wall's own place.</summary>
    public float Speed { get; init; } = 200;

    protected override void OnStep()
    {
        if (!caught.IsAlive())
            return;
        var away = caught.Chest.Position - Object.Position;
        caught.Chest.Velocity = away.Unit() * Speed;
        caught = null;
    }

    protected override void OnContactBegin(in Contact contact)
    {
        if (isResting || Guests.Of(contact.Other.Object) is not { } fighter)
            return;
        (caught, isResting) = (fighter, true);
        Later(EndRest, 0.5f);
    }

    private void EndRest() => isResting = false;
}
