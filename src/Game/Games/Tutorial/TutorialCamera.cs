using Brivo.Fighters;

namespace Brivo.Games;

/// <summary>Rests where all of the arena fits into the picture. In an upright window it walks along with the player, as far as there is something to see.</summary>
public sealed class TutorialCamera : Component
{
    /// <summary>Half of what there is to see.</summary>
    private static readonly Vector2 Room = new(20.8f, 11.7f);

    protected override void OnFrame()
    {
        Object.Need<Camera>().Size = Room.Y;
        var aside = Math.Max(0, Room.X - Room.Y * World.Input.Screen.X / World.Input.Screen.Y);
        if (Brawl.Here.Living is [var player, ..])
            Object.Position = new(Math.Clamp(player.Chest.Position.X, -aside, aside), 0);
    }
}
