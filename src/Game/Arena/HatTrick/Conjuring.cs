using Brivo.Fighters;

namespace Brivo.Arena;

internal static class Conjuring
{
    /// <summary>Brings all of a fighter to a place, as he is.</summary>
    public static void Appear(this Health fighter, Vector2 chest)
    {
        fighter.Object.Carry(chest - fighter.Chest.Position);
        fighter.Fighter.FallAnew();
    }
}
