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
    public static void Do<T>(this T piece)
        where T : Component, IReactive
    {
        var brawl = Brawl.Here;
        if (brawl.Object.Elsewhere)
            return;
        piece.React();
        brawl.Reacted.Tell(piece);
    }
}
