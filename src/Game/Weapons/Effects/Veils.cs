using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>Makes a shadow of a fighter.</summary>
public static class Veils
{
    /// <summary>Until the change ends everything but the ground passes through him, and hardly anything of him is seen.</summary>
    /// <param name="alpha">How much of him is left to see, up to 1.</param>
    public static void Veil(this Changes changes, Health fighter, float alpha)
    {
        foreach (var part in fighter.Parts)
        {
            changes.Set(Trait.Layer, part.Object, Layer.Passing);
            foreach (var look in part.Object.GetAllBelow<Sprite>())
                changes.Scale(Trait.Alpha, look, alpha);
        }
    }
}
