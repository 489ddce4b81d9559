using Brivo.Fighters;

namespace Brivo.Arena;

/// <summary>Spikes: they throw off whoever touches them along the side that was touched, and hurt.</summary>
public sealed class SpikesTile : Component
{
    private const float Speed = 13,
        Harm = 0.1f;

    /// <summary>The squared speed from which other things are heard on it.</summary>
    private const float Heard = 400;

    private static readonly HitSounds HitSounds = new()
    {
        Hit =
        [
            new("spikes", s => s.Metal(0.25f, 900).Ring(2.3f, 2).And.Noise(0.12f).Band(2600, 900).Drive(2)),
            new("spikes low", s => s.Metal(0.28f, 720).Ring(2.3f, 2).And.Noise(0.14f).Band(2100, 700).Drive(2)),
        ],
    };

    private static readonly Clip Clatter = new("spikes clatter", s => s.Metal(0.12f, 500).And.Noise(0.06f).Low(900));

    private Health? caught;
    private Vector2 throwDirection;

    public static SceneObject Build(TileData data)
    {
        var block = PlainTiles.Still(data);
        block.Tag = Tags.Hazard;
        block.Add(new SpikesTile());
        return block;
    }

    protected override void OnContactBegin(in Contact contact)
    {
        if (Guests.Of(contact.Other.Object) is { } fighter)
        {
            if (caught != null)
                return;
            (caught, throwDirection) = (fighter, -contact.Normal);
            Object.PlaySound(World.EffectRandom.Pick(HitSounds.Hit), 0.3f);
        }
        else if (contact.RelativeVelocity.LengthSquared() is > Heard and var speed)
            Object.PlaySound(Clatter, Math.Min(0.3f, speed / 1000));
    }

    protected override void OnStep()
    {
        if (!caught.IsAlive())
            return;
        caught.Throw(Speed * throwDirection);
        caught.Hurt(Harm, null, Object);
        caught = null;
    }
}
