namespace Brivo.Weapons;

/// <summary>How the stick arms and fires an ability, in every kind of match.</summary>
public static class StickRelease
{
    /// <summary>A push arms, and letting go of the stick fires, along the last push.</summary>
    /// <param name="armed">Kept by the weapon from step to step; asked only while nothing cools down.</param>
    /// <param name="touched">A finger is still on the stick.</param>
    public static bool Fires(ref bool armed, Vector2 stick, bool touched)
    {
        armed |= stick.LengthSquared() >= 0.2f;
        if (!armed || stick != Vector2.Zero || touched)
            return false;
        armed = false;
        return true;
    }
}
