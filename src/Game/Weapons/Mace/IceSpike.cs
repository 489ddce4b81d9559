namespace Brivo.Weapons;

/// <summary>Lets its drawing shoot up, stand for a moment and melt.</summary>
public sealed class IceSpike : Component
{
    /// <summary>Steps for which a spike stands.</summary>
    public const int Life = 45;

    /// <summary>Shares of its life in which it grows and melts.</summary>
    private const float Grows = 0.1f,
        Melts = 0.3f;

    private float age;

    protected override void OnEnable()
    {
        age = 0;
        OnFrame();
    }

    protected override void OnFrame()
    {
        age += World.Time.Delta / (Life * World.Time.Step);
        var size = Math.Clamp(Math.Min(age / Grows, (1 - age) / Melts), 0.02f, 1);
        Object.LocalScale = new Vector2(0.6f + 0.4f * size, size);
    }
}
