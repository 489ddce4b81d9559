using Brivo.Fighters;

namespace Brivo.Arena;

/// <summary>Bouncing water: throws a fighter off its surface and does no harm.</summary>
public sealed class BouncingWater : Component
{
    private const int Drops = 22;

    private Health? caught;
    private Vector2 throwDirection;
    private bool hasCaught;

    /// <summary>Units a second that head and torso get.</summary>
    public float Speed { get; init; } = 150;

    public HitSounds? HitSounds { get; init; }

    /// <summary>Drops where a fighter falls in.</summary>
    public Particles? Splash { get; init; }

    protected override void OnContactBegin(in Contact contact)
    {
        var part = contact.Other.Object;
        if (hasCaught || Health.Of(part) is not { } fighter)
            return;
        (caught, throwDirection, hasCaught) = (fighter, -contact.Normal, true);
        if (Splash != null)
        {
            Splash.Object.Position = contact.Point;
            Splash.Emit(Drops);
        }
        if (HitSounds is { Hit.Length: > 0 })
            part.PlaySound(World.EffectRandom.Pick(HitSounds.Hit), 0.3f);
    }

    protected override void OnStep()
    {
        if (!hasCaught)
            return;
        hasCaught = false;
        if (caught.IsAlive())
            caught.Chest.Velocity = caught.Fighter.Head.Velocity = Speed * throwDirection;
    }
}
