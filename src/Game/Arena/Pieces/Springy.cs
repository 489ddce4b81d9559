using Brivo.Fighter;

namespace Brivo.Arena;

/// <summary>Soft ground that throws up whoever touches it.</summary>
public sealed class Springy : Component
{
    private static readonly Vector2 Pressed = new(1.12f, 0.6f);
    private static readonly Clip Boing = new("springy", s => s.Sine(0.35f, 130, 420).Drive(1.5f));

    private CharHP? guest;

    /// <summary>What gives way.</summary>
    public required SceneObject Cap { get; init; }

    public Clip Sound { get; init; } = Boing;

    /// <summary>Units a second: towards the middle of the arena, and up.</summary>
    public Vector2 Throw { get; init; } = new(11, 15);

    protected override void OnContactBegin(in Contact contact)
    {
        Cap.LocalScale = Pressed;
        Cap.ScaleTo(1, 0.4f).Ease(Ease.OutBack);
        Object.Say(Sound, 0.5f);
        guest = contact.Other.Object.GetAbove<CharHP>();
    }

    protected override void OnStep()
    {
        if (!guest.IsAlive())
            return;
        guest.Throw(new(-Throw.X * MathF.Sign(guest.Chest.Position.X), Throw.Y));
        guest = null;
    }
}
