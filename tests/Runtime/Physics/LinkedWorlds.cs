namespace Brivo.Tests.Runtime.Physics;

internal static class LinkedWorlds
{
    /// <summary>Takes all bodies of a thing to where they are in the world in which it lives.</summary>
    public static void Follow(this WorldLink copies, WorldLink originals, int thing)
    {
        foreach (var (copy, original) in copies.Bodies(thing).Zip(originals.Bodies(thing)))
            copies.Lead(copy, originals.Read(original));
    }
}
