using Brivo.Fighters;

namespace Brivo.Arena;

/// <summary>Ice around a fighter, stiff in its pose until the lump bursts.</summary>
public sealed class IceLump : Component
{
    private const int Steps = 55;

    private static readonly Clip Crack = new(
        "ice bursts",
        s => s.Noise(0.12f).High(2500).And.Triangle(0.35f, 3800, 2600).Ring(3.1f, 2).At(0.02f).Volume(0.7f)
    );

    private Health? guest;

    public required Sprite Ice { get; init; }

    public required Particles Shards { get; init; }

    /// <summary>Nobody is in it.</summary>
    public bool IsFree => guest == null;

    public static SceneObject Build()
    {
        var ice = new Sprite("ice-lump") { Order = 5, Enabled = false };
        var shards = new Particles("glacier-shard")
        {
            Speed = (4, 13),
            Gravity = 1.5f,
            Life = (0.4f, 0.8f),
            Size = (0.3f, 0.8f),
            SortLayer = 10,
        };
        return new("Lump of ice")
        {
            new IceLump { Ice = ice, Shards = shards },
            ice,
            shards,
        };
    }

    public void Close(Health fighter)
    {
        guest = fighter;
        fighter.Freeze(Steps);
        Ice.Enabled = true;
        Follow(fighter.Chest);
    }

    protected override void OnLateFrame()
    {
        if (guest == null)
            return;
        if (guest.IsAlive() && guest.FrozenPose.Enabled)
        {
            Follow(guest.Chest);
            return;
        }
        guest = null;
        Ice.Enabled = false;
        Shards.Emit(16);
        Object.PlaySound(Crack, 0.4f);
    }

    private void Follow(Body torso) => (Object.Position, Object.Rotation) = (torso.Position, torso.Rotation);
}
