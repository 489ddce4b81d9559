namespace Brivo.Weapons;

/// <summary>Lets its drawing shoot up, stand for a moment and melt.</summary>
public sealed class IceSpike : Component
{
    public const int LifeSteps = 45;

    /// <summary>Of its life.</summary>
    private const float GrowingShare = 0.1f;

    private const float MeltingShare = 0.3f;

    private float age;

    protected override void OnEnable()
    {
        age = 0;
        OnFrame();
    }

    protected override void OnFrame()
    {
        age += World.Time.Delta / (LifeSteps * World.Time.Step);
        var size = Math.Clamp(Math.Min(age / GrowingShare, (1 - age) / MeltingShare), 0.02f, 1);
        Object.LocalScale = new Vector2(0.6f + 0.4f * size, size);
    }
}
