using Brivo.Fighters;

namespace Brivo.Arena;

/// <summary>A piece that does something because of who touches it.</summary>
public interface IReactive
{
    void React();
}

internal static class Reactions
{
    /// <summary>Lets a piece react, unless the fight is run on another device: then that device's piece decides when.</summary>
    /// <param name="delay">Seconds until then. Where there are some, it happens on both devices at once.</param>
    public static void Do<T>(this T piece, float delay = 0)
        where T : Component, IReactive
    {
        var brawl = Brawl.Here;
        if (brawl.Object.Elsewhere)
            return;
        brawl.Reacted.Tell((piece, delay));
        if (delay > 0)
            piece.Later(piece.React, delay);
        else
            piece.React();
    }
}
