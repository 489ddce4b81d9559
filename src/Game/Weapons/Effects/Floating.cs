using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>Keeps its object upright over the head of its owner, gently up and down.</summary>
public sealed class Floating : Component
{
    private Fighter owner = null!;

    /// <summary>Over the middle of the head, in units; the health bar lies at 1.4.</summary>
    public float Height { get; init; } = 2.6f;

    protected override void OnEnable()
    {
        owner = Object.Weapon().Owner;
        OnLateFrame();
    }

    protected override void OnLateFrame()
    {
        Object.Position = owner.OverHead(Height + 0.12f * MathF.Sin((float)World.Time.Now * 4));
        Object.Rotation = 0;
    }
}
