namespace Brivo.Runtime;

/// <summary>How things are used again and again: hidden they wait, and shown they start anew.</summary>
public static class Showing
{
    /// <summary>For what a template makes and something else shows.</summary>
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

    /// <summary>Shows something from its start, where it is.</summary>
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
        shot.Restart(from, velocity.Angle() - 90);
        shot.Need<Body>().Velocity = velocity;
    }
}
