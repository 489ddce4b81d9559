using Brivo.Duel;

namespace Brivo.Arena;

/// <summary>A wall that throws back whoever touches it.</summary>
public sealed class wallBounce : Component
{
    private const float Speed = 200;

    private CharHP? perso;
    private bool cooldown;

    protected override void OnStep()
    {
        if (!perso.IsAlive())
            return;
        var away = perso.corps.Position - Object.Position;
        perso.corps.Velocity = away.Unit() * Speed;
        perso = null;
    }

    protected override void OnContactBegin(in Contact contact)
    {
        if (cooldown || !Layer.IsBody(contact.Other.Object.Layer))
            return;
        cooldown = true;
        perso = contact.Other.Object.GetAbove<CharHP>();
        Later(knockReturn, 0.5f);
    }

    private void knockReturn() => cooldown = false;
}
