using Brivo.Fighter;

namespace Brivo.Arena;

/// <summary>Bouncing water: throws a fighter off its surface and does no harm.</summary>
public sealed class waterCollChange : Component
{
    private const int Drops = 22;

    private CharHP? perso;
    private Vector2 dirKnockBack;
    private bool knockback;

    /// <summary>Units a second that head and torso get.</summary>
    public float Speed { get; init; } = 150;

    public ArmeObject? Arme_Data { get; init; }

    /// <summary>Drops where a fighter falls in.</summary>
    public Particles? Splash { get; init; }

    protected override void OnContactBegin(in Contact contact)
    {
        var part = contact.Other.Object;
        if (knockback || CharHP.Of(part) is not { } fighter)
            return;
        (perso, dirKnockBack, knockback) = (fighter, -contact.Normal, true);
        if (Splash != null)
        {
            Splash.Object.Position = contact.Point;
            Splash.Emit(Drops);
        }
        if (Arme_Data is { soundHit.Length: > 0 })
            part.Say(World.EffectRandom.Pick(Arme_Data.soundHit), 0.3f);
    }

    protected override void OnStep()
    {
        if (!knockback)
            return;
        knockback = false;
        if (perso.IsAlive())
            perso.Chest.Velocity = perso.Fighter.Head.Velocity = Speed * dirKnockBack;
    }
}
