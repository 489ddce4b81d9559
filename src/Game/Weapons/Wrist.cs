namespace Brivo.Weapons;

/// <summary>How a weapon hangs on the hand.</summary>
public static class Wrist
{
    /// <summary>A joint that lets the weapon swing this many degrees to either side of straight.</summary>
    public static Hinge Within(float degrees) =>
        new()
        {
            Limited = true,
            Min = -degrees,
            Max = degrees,
            Reference = 180,
        };
}
