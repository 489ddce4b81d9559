namespace Brivo.Weapons;

/// <summary>What weapons do to things that have no owner. What only the arena moves stays as it is: a speed would make a belt of it.</summary>
public static class LooseThings
{
    /// <summary>Of a cannon or a large snowball. What weighs more gives way less, and a vehicle hardly at all.</summary>
    private const float EasyMass = 7;

    /// <summary>It lies about in the arena. What weapons smash, but nobody moves, doesn't.</summary>
    public static bool LiesAbout(this Body? thing) => thing is { Kind: BodyKind.Dynamic, Object.Layer: Layer.Loose };

    /// <summary>Makes it so much faster.</summary>
    public static void Shove(this Body thing, Vector2 velocity)
    {
        if (thing.Kind == BodyKind.Dynamic)
            thing.Velocity += velocity * Ease(thing);
    }

    /// <summary>Takes it along. What weapons have sent out gives way wholly, be it as heavy as a cage.</summary>
    /// <param name="share">Of what is missing to that velocity.</param>
    public static void Sweep(this Body thing, Vector2 velocity, float share = 1)
    {
        if (thing.Kind == BodyKind.Dynamic)
            thing.Velocity = Vector2.Lerp(thing.Velocity, velocity, share * (Layer.TeamOf(thing.Object.Layer) < 0 ? Ease(thing) : 1));
    }

    private static float Ease(Body thing) => thing.Mass <= EasyMass ? 1 : EasyMass * EasyMass / (thing.Mass * thing.Mass);
}
