using Brivo.Duel;

namespace Brivo.Arena;

/// <summary>What the scene's camera sees, and so what can be heard.</summary>
internal static class View
{
    /// <summary>The camera that draws to the screen.</summary>
    public static Camera? Of(World world)
    {
        foreach (var camera in world.FindAll<Camera>())
            if (camera.Target == null)
                return camera;
        return null;
    }

    /// <summary>Plays a short sound from a piece; one that is out of sight is silent.</summary>
    public static void Say(this SceneObject thing, Clip? clip, float volume)
    {
        if (clip != null && thing.IsSeen())
            (thing.Get<SoundSource>() ?? soundEffectManag.soundSfx)?.PlayOnce(clip, volume);
    }

    private static bool IsSeen(this SceneObject thing)
    {
        if (Of(thing.World!) is not { } camera)
            return true;
        var away = thing.Position - camera.Object.Position;
        var screen = thing.World!.Input.Screen;
        return MathF.Abs(away.Y) <= camera.Size && MathF.Abs(away.X) <= camera.Size * screen.X / screen.Y;
    }
}
