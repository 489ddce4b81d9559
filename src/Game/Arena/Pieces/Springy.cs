using Brivo.Fighters;
using Brivo.Weapons;

namespace Brivo.Arena;

/// <summary>Soft ground that throws up whoever touches it. The dead stay lying.</summary>
public sealed class Springy : Component
{
    private static readonly Vector2 Pressed = new(1.12f, 0.6f);
    private static readonly Clip Boing = new("springy", s => s.Sine(0.35f, 130, 420).Drive(1.5f));

    private const float SecondsBetweenThrows = 0.4f;

    /// <summary>Units a second; what nobody carries or steers gives it a push only by falling on it.</summary>
    private const float LeastFall = 3;

    private Health? guest;

    private int stepsToPush;
    private double next;

    /// <summary>What gives way.</summary>
    public required SceneObject Cap { get; init; }

    public Clip Sound { get; init; } = Boing;

    /// <summary>Units a second: towards the middle of the arena, and up.</summary>
    public Vector2 Throw { get; init; } = new(11, 15);

    /// <summary>Whom it lets walk over it; none: it throws everybody.</summary>
    public Predicate<Health>? Spares { get; init; }

    /// <summary>Steps for which it pushes. The longer, the less it matters how fast somebody fell on it.</summary>
    public int Push { get; init; } = 1;

    protected override void OnContactBegin(in Contact contact) => Spring(contact);

    /// <summary>Nobody stays lying on it.</summary>
    protected override void OnContactStay(in Contact contact)
    {
        if (World.Time.Now >= next && contact.OtherObject.Holder() != null)
            Spring(contact);
    }

    protected override void OnStep()
    {
        if (!guest.IsAlive())
            return;
        guest.Throw(new(-Throw.X * MathF.Sign(guest.Chest.Position.X), Throw.Y));
        if (--stepsToPush <= 0)
            guest = null;
    }

    private void Spring(in Contact contact)
    {
        var fighter = contact.OtherObject.Holder();
        if (fighter == null ? contact.RelativeVelocity.Length() < LeastFall : fighter.IsDead || Spares?.Invoke(fighter) == true)
            return;
        next = World.Time.Now + SecondsBetweenThrows;
        Cap.LocalScale = Pressed;
        Cap.ScaleTo(1, 0.4f).Ease(Ease.OutBack);
        Object.PlaySound(Sound, 0.35f);
        (guest, stepsToPush) = (fighter, Push);
    }
}
