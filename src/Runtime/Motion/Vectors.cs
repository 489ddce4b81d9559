namespace Brivo.Runtime;

public static class Vectors
{
    /// <summary>The same direction with length 1; a vector without length stays nothing.</summary>
    public static Vector2 Unit(this Vector2 vector) => vector.Length() > 0.00001f ? Vector2.Normalize(vector) : Vector2.Zero;

    /// <summary>The same direction, and no longer than that.</summary>
    public static Vector2 AtMost(this Vector2 vector, float length) => vector.Length() > length ? vector.Unit() * length : vector;

    /// <summary>Turned counter-clockwise by degrees.</summary>
    public static Vector2 Turned(this Vector2 vector, float degrees) => SceneObject.Turn(vector, degrees);

    /// <summary>Where it points: degrees from the right, counter-clockwise.</summary>
    public static float Angle(this Vector2 vector) => MathHelper.ToDegrees(MathF.Atan2(vector.Y, vector.X));
}
