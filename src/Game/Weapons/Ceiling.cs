using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>Whatever takes a fighter up, he stays in the picture: he gets there as quickly, and hangs there as long.</summary>
internal sealed class Ceiling
{
    /// <summary>From the ground to where he would leave the picture.</summary>
    private const float Highest = 15;

    /// <summary>What is below may be the bottom of a pit, or he floats already: he gets at least so much higher.</summary>
    private const float LeastRise = 8;

    /// <summary>So near to the ground he goes along it, also uphill.</summary>
    private const float Low = 5;

    /// <summary>By which he is slowed down on the way there, in units a second squared.</summary>
    private const float Braking = 100;

    /// <summary>None until something takes him up.</summary>
    private float? height;

    /// <summary>Holds him down in this step.</summary>
    /// <param name="mount">What he rides.</param>
    public void Hold(Fighter fighter, Body? mount = null)
    {
        var chest = fighter.Chest;
        if (height == null)
            height = Math.Max((GroundBelow(chest, Highest) ?? chest.Position.Y) + Highest, chest.Position.Y + LeastRise);
        // What he shoots past is not what he goes along.
        else if (chest.Velocity.Y < Footing.RunSpeed && GroundBelow(chest, Low) is { } ground)
            height = ground + Highest;
        var most = MathF.Sqrt(2 * Braking * Math.Max(0, height.Value - chest.Position.Y));
        foreach (var part in fighter.Health.Parts)
            Slow(part, most);
        if (mount != null)
            Slow(mount, most);
    }

    /// <summary>The next time begins anew.</summary>
    public void Reset() => height = null;

    private static float? GroundBelow(Body chest, float reach) =>
        chest.World.Physics.Ray(chest.Position, -Vector2.UnitY, reach, Layer.Mask(Layer.Ground, Layer.Lava))?.Point.Y;

    private static void Slow(Body part, float most)
    {
        if (part.Velocity.Y > most)
            part.Velocity = new(part.Velocity.X, most);
    }
}
