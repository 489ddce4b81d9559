namespace Brivo.Arena;

/// <summary>A reel of the slot machine.</summary>
public sealed class Reel : Component
{
    private const float Speed = 2.6f;

    private const int PictureCount = 3;

    public required Sprite Strip { get; init; }

    /// <summary>Its pictures run into each other then: so many a second would flicker, and some people get seizures from that.</summary>
    public bool Spins
    {
        get;
        set => (field, Strip.Drawing) = (value, value ? "jackpot-reel-spin" : "jackpot-reel");
    }

    public void Show(int picture)
    {
        Spins = false;
        Strip.Scroll = new(0, (float)picture / PictureCount);
    }

    protected override void OnFrame()
    {
        if (Spins)
            Strip.Scroll -= new Vector2(0, Speed * World.Time.Delta);
    }
}
