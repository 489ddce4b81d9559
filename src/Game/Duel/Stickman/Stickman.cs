namespace Brivo.Duel;

/// <summary>The template of a fighter. Its parts are found through its <see cref="PlayerDirection"/>.</summary>
public static class Stickman
{
    /// <summary>A fighter for a player's slot, 0 to 3.</summary>
    public static SceneObject Build(int slot)
    {
        var control = new PlayerDirection { Controls = new Controls() };
        return new SceneObject($"Player{slot + 1}") { control, control.Controls, new Human(), new PlayerAbility { playDir = control } };
    }
}
