using Brivo.Fighters;

namespace Brivo.Arena;

/// <summary>Throws off whoever touches it, straight away from the side that he touched: water, a blade, a hornet. It does no harm itself.</summary>
public sealed class RepellingSurface : Component
{
    private const int Sprayed = 22;

    private Health? caught;
    private Vector2 throwDirection;
    private bool hasCaught;

    /// <summary>Units a second that head and torso get.</summary>
    public float Speed { get; init; } = 150;

    public HitSounds? HitSounds { get; init; }

    /// <summary>Drops or sparks where a fighter touches it.</summary>
    public Particles? Spray { get; init; }

    protected override void OnContactBegin(in Contact contact)
    {
        var part = contact.Other.Object;
        if (hasCaught || Guests.Of(part) is not { } fighter)
            return;
        (caught, throwDirection, hasCaught) = (fighter, -contact.Normal, true);
        if (Spray != null)
        {
            Spray.Object.Position = contact.Point;
            Spray.Emit(Sprayed);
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
