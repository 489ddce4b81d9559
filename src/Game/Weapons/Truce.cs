using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>Between fighters who only show themselves: nobody fires, and all of them are one team, whatever their colours.</summary>
public static class Truce
{
    /// <summary>To be said again when he has got another weapon.</summary>
    public static void Keep(Fighter fighter)
    {
        fighter.HoldsFire = true;
        foreach (var weapon in fighter.Weapons)
            ((HeldWeapon)weapon).IsShown = true;
        foreach (var part in fighter.Object.Tree())
            part.Layer = Layer.OfTemplate(part.Layer);
    }

    /// <summary>Holds what he has along an aim. His arms are only turned: moved there, the hands on a rifle would pull him off the ground.</summary>
    public static void Point(Fighter fighter, Vector2 aim)
    {
        HeldWeapon.PointArm(fighter.Hand, aim);
        foreach (var weapon in fighter.Weapons)
            ((HeldWeapon)weapon).PointPieces(aim);
    }
}
