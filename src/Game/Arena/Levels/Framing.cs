namespace Brivo.Arena;

internal static class Framing
{
    /// <summary>Something that stands on this ground, turned, and mirrored where its scale is negative.</summary>
    public static Placement Around(this in Placement ground, Vector2 centre, float turn, Vector2 size, Vector2 scale)
    {
        var (sin, cos) = MathF.SinCos(MathHelper.ToRadians(turn));
        var right = (ground.Right * cos + ground.Up * sin) * (scale.X < 0 ? -1 : 1);
        var up = (ground.Up * cos - ground.Right * sin) * (scale.Y < 0 ? -1 : 1);
        return new(ground.ToPage(centre) - right * (size.X / 2) - up * (size.Y / 2), right, up, size);
    }
}
