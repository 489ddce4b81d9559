using Brivo.Fighters;

namespace Brivo.Tests.Game.Fighters;

internal static class FighterSpawning
{
    /// <summary>Brings a fighter into a world, alone and with empty hands.</summary>
    /// <param name="at">Its hip.</param>
    public static Health Fighter(this World world, Vector2 at, int slot = 0, int? team = null, bool elsewhere = false)
    {
        var body = FighterTemplate.Build(slot);
        body.Elsewhere = elsewhere;
        var fighter = world.Spawn(body, at).Need<Health>();
        fighter.Fighter.JoinTeam(team ?? slot, 0);
        return fighter;
    }

    /// <summary>How high it gets within so many seconds of play.</summary>
    public static float HighestIn(this Body body, float seconds)
    {
        var highest = body.Position.Y;
        for (var end = body.World.Time.Now + seconds - 0.01f; body.World.Time.Now < end; )
        {
            body.World.Frame(0.02f);
            highest = Math.Max(highest, body.Position.Y);
        }
        return highest;
    }
}
