using Brivo.Fighter;

namespace Brivo.Arena;

/// <summary>A wall that throws back whoever touches it.</summary>
public sealed class wallBounce : Component
{
    private CharHP? perso;
    private bool cooldown;

    /// <summary>Units a second that the chest gets, away from the wall's own place.</summary>
    public float Speed { get; init; } = 200;

    protected override void OnStep()
    {
        if (!perso.IsAlive())
            return;
        var away = perso.Chest.Position - Object.Position;
        perso.Chest.Velocity = away.Unit() * Speed;
        perso = null;
    }

    protected override void OnContactBegin(in Contact contact)
    {
        if (cooldown || CharHP.Of(contact.Other.Object) is not { } fighter)
            return;
        (perso, cooldown) = (fighter, true);
        Later(knockReturn, 0.5f);
    }

    private void knockReturn() => cooldown = false;
}
