using System.Globalization;
using System.Numerics;
using Brivo.Fighters;
using Brivo.Games;
using Brivo.Match;

namespace Brivo.Rehearse;

/// <summary>Plays survival in all its lands, and tells how long a run lasts, how far it goes, and who ends it.</summary>
/// <param name="level">Of the bots that play; 0: people who play for the first time.</param>
public sealed class SurvivalTour(int runs, int players, int level) : Tour
{
    private const float MostSeconds = 900;

    private readonly Survival[] lands = [.. GamePlan.All.OfType<Survival>()];
    private readonly List<(Survival Land, float Seconds, int Score, int Wave, string Killer)> played = [];
    private readonly Dictionary<EnemyKind, int> beaten = [];
    private readonly Dictionary<EnemyKind, float> costs = [];

    protected override int Count => lands.Length * runs;

    public override IEnumerable<string> Table()
    {
        yield return $"{"", -16}{"shortest", 9}{"median", 9}{"longest", 9}{"score", 7}{"wave", 6}  ended by";
        foreach (var land in lands)
        {
            var here = played.Where(run => run.Land == land).OrderBy(run => run.Seconds).ToArray();
            var killers = here.GroupBy(run => run.Killer)
                .OrderByDescending(runs => runs.Count())
                .Select(runs => $"{runs.Key} {runs.Count()}");
            yield return string.Create(
                CultureInfo.InvariantCulture,
                $"{land.Name, -16}{here[0].Seconds, 9:0}{here[here.Length / 2].Seconds, 9:0}{here[^1].Seconds, 9:0}{here.Average(run => run.Score), 7:0}{here.Average(run => run.Wave), 6:0.0}  {string.Join(", ", killers)}"
            );
        }
        yield return $"\n{"", -16}{"beaten", 9}{"each cost", 11}";
        foreach (var kind in EnemyKind.All)
            yield return string.Create(
                CultureInfo.InvariantCulture,
                $"{kind.English.ToLowerInvariant(), -16}{beaten.GetValueOrDefault(kind), 9}{costs.GetValueOrDefault(kind) / Math.Max(1, beaten.GetValueOrDefault(kind)), 11:0.00}"
            );
    }

    protected override void Play(int match)
    {
        var (land, seed) = (lands[match / runs], (ulong)(match % runs) + 1);
        using var play = new Rehearsal(
            new Script
            {
                Game = land,
                Players = [level, players > 1 ? level : -1, -1, -1],
                Weapons = [0, 0, -1, -1],
                Seed = seed,
            }
        );
        var people =
            level > 0
                ? []
                : Enumerable
                    .Range(0, players)
                    .Select(slot => new Newcomer(play, new Brivo.Runtime.Random(seed + (ulong)slot), slot))
                    .ToArray();
        var run = (SurvivalReferee)play.Match;
        using (play.World.Enter())
        {
            Brawl.Here.Struck.Add(blow => Add(costs, run.KindOf(blow.By), blow.Victim.DamageTaken * blow.Damage));
            Brawl.Here.Fell.Add(fallen => Add(beaten, run.KindOf(fallen.Fighter), 1));
        }
        play.PlayOut(
            MostSeconds,
            () =>
            {
                foreach (var person in people)
                    person.Step();
                if (level > 0)
                    CatchHearts(play);
            }
        );
        lock (played)
            played.Add((land, play.Time, run.Score, run.WaveNumber, run.Killer?.English.ToLowerInvariant() ?? "nobody"));
    }

    /// <summary>Whoever knows the game runs to the booster under the heart, between two waves or in need; a bot alone would not.</summary>
    private static void CatchHearts(Rehearsal play)
    {
        if (play.World.Find<HealingHeart>() is not { } heart)
            return;
        var calm = !play.Match.Living.Exists(one => one.Team == ReturningEnemy.Team);
        foreach (var hero in play.Match.Living)
            if (
                hero.Team != ReturningEnemy.Team
                && (calm || hero.Health.Amount < SurvivalReferee.Need)
                && heart.Object.Position.X - hero.Chest.Position.X is var way
                && MathF.Abs(way) > 0.4f
            )
                hero.Push(new(MathF.Sign(way), 0));
    }

    private static void Add<T>(Dictionary<EnemyKind, T> figures, EnemyKind? kind, T more)
        where T : INumber<T>
    {
        if (kind == null)
            return;
        lock (figures)
            figures[kind] = figures.GetValueOrDefault(kind, T.Zero) + more;
    }
}
