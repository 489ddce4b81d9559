namespace Brivo.Arena;

/// <summary>A reel of the slot machine.</summary>
public sealed class Reel : Component
{
    private const float Speed = 2.6f;

    private const int PictureCount = 3;

    public required Sprite Strip { get; init; }

    public bool Spins { get; set; }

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
