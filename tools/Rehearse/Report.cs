using System.Text.Json;
using Brivo.Fighters;
using Brivo.Weapons;

namespace Brivo.Rehearse;

/// <summary>Tells as lines of JSON how a match goes.</summary>
public static class Report
{
    public static string Moment(Rehearsal play) =>
        JsonSerializer.Serialize(
            new
            {
                time = Round(play.Time, 2),
                phase = play.Phase,
                fighters = Enumerable
                    .Range(0, 4)
                    .Where(slot => play.Fighter(slot) != null)
                    .Select(slot => Fighter(slot, play.Fighter(slot)!)),
            }
        );

    /// <param name="devices">Where each player has a device of his own: what both hold true, the host's first.</param>
    public static string Result(Rehearsal play, IEnumerable<Rehearsal>? devices = null)
    {
        var result = new Dictionary<string, object>
        {
            ["winner"] = play.Match.IsOver ? play.Match.WinningTeam : -1,
            ["time"] = Round(play.Decided ?? play.Time, 2),
        };
        foreach (var (name, value) in play.Match.Figures)
            result[name] = value;
        if (devices != null)
            result["devices"] = devices.Select(Device);
        return JsonSerializer.Serialize(new { result });
    }

    private static object Device(Rehearsal play) =>
        new
        {
            winner = play.Match.IsOver ? play.Match.WinningTeam : -1,
            health = Enumerable.Range(0, 2).Select(slot => Health(play.Fighter(slot)!)),
        };

    private static double Health(Fighter fighter) => Round(Math.Max(0, fighter.Health.Amount), 3);

    private static object Fighter(int slot, Fighter fighter)
    {
        var weapon = fighter.Object.GetBelow<HeldWeapon>(withInactive: true);
        return new
        {
            slot,
            team = fighter.Team,
            alive = !fighter.Health.IsDead,
            hp = Health(fighter),
            head = Pair(fighter.Head.Position),
            torso = Pair(fighter.Chest.Position),
            velocity = Pair(fighter.Chest.Velocity),
            tilt = Round(MathF.IEEERemainder(fighter.Chest.Rotation, 360), 1),
            weapon = weapon?.Object.Name.ToLowerInvariant() ?? "none",
            ready = weapon is { Ready: true },
        };
    }

    private static double[] Pair(Vector2 vector) => [Round(vector.X, 2), Round(vector.Y, 2)];

    private static double Round(float number, int digits) => Math.Round((double)number, digits) + 0.0;
}
