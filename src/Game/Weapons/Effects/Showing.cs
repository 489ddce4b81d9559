namespace Brivo.Weapons;

/// <summary>How effects are used again and again: they hide themselves when they are done, and start anew when shown.</summary>
public static class Showing
{
    /// <summary>The air that a fast blade cuts; for trails.</summary>
    public static readonly Gradient Air = new((0, new(0xd8, 0xf6, 0xff, 0xa0)), (1, new(0xd8, 0xf6, 0xff, 0)));

    /// <summary>For parts of a template that something else shows.</summary>
    public static SceneObject Hidden(this SceneObject part)
    {
        part.Active = false;
        return part;
    }

    /// <summary>Shows an effect from its start, also while it still runs.</summary>
    public static void Restart(this SceneObject effect, Vector2 at, float rotation = 0)
    {
        effect.Active = false;
        (effect.Position, effect.Rotation) = (at, rotation);
        effect.Active = true;
    }

    /// <summary>Shows a part of a weapon from its start, where it is.</summary>
    public static void Flash(this SceneObject part)
    {
        part.Active = false;
        part.Active = true;
    }

    /// <summary>Shows an effect, unless it still runs.</summary>
    public static void Show(this SceneObject effect, Vector2 at)
    {
        if (!effect.Active)
            effect.Restart(at);
    }

    /// <summary>Switches on or off what streams from a weapon while an ability runs. Its trails fade by themselves.</summary>
    public static void Stream(this SceneObject effect, bool on)
    {
        effect.Active = true;
        foreach (var part in effect.GetAll<Component>())
            if (part is Trail trail)
                trail.Emitting = on;
            else
                part.Enabled = on;
    }

    /// <summary>The first of a pool that is not in play; none where all are.</summary>
    public static SceneObject? Free(this SceneObject[] pool)
    {
        foreach (var one in pool)
            if (!one.Active)
                return one;
        return null;
    }

    /// <summary>Sends a shot, drawn pointing up, from rest on its way.</summary>
    public static void Launch(this SceneObject shot, Vector2 from, Vector2 velocity)
    {
        shot.Restart(from, Angle(velocity) - 90);
        shot.Need<Body>().Velocity = velocity;
    }

    /// <summary>Degrees from the right, counter-clockwise.</summary>
    public static float Angle(Vector2 direction) => MathHelper.ToDegrees(MathF.Atan2(direction.Y, direction.X));
}
