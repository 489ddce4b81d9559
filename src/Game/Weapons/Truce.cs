using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>Between fighters who only show themselves: nobody fires, and all of them are one team, whatever their colours.</summary>
public static class Truce
{
    /// <summary>To be said again when he has got another weapon.</summary>
    public static void Keep(Fighter fighter)
    {
        fighter.HoldsFire = true;
        foreach (var part in fighter.Object.Tree())
            if (Layer.TeamOf(part.Layer) >= 0)
                part.Layer = Layer.IsBody(part.Layer) ? Layer.Body0 : Layer.Weapon0;
    }
}
