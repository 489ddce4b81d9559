using Brivo.Fighter;

namespace Brivo.Tests.Game.Fighter;

internal static class Fighters
{
    /// <summary>Brings a fighter into a world, alone and with empty hands.</summary>
    /// <param name="at">Its hip.</param>
    public static CharHP Fighter(this World world, Vector2 at, int slot = 0, int? team = null, bool elsewhere = false)
    {
        var body = Stickman.Build(slot);
        body.Elsewhere = elsewhere;
        var fighter = world.Spawn(body, at).Need<CharHP>();
        fighter.InitPlayer(team ?? slot, 0);
        return fighter;
    }
}
