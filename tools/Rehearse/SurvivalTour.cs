using System.Globalization;
using Brivo.Games;
using Brivo.Match;

namespace Brivo.Rehearse;

/// <summary>Plays survival in all its lands, and tells how long a run lasts, how far it goes, and who ends it.</summary>
/// <param name="level">Of the bots that play; 0: people who play for the first time.</param>
public sealed class SurvivalTour(int runs, int players, int level)
{
    private const float Longest = 900;

    private readonly Survival[] lands = [.. GamePlan.All.OfType<Survival>()];
    private readonly List<(Survival Land, float Seconds, int Score, int Wave, string Killer)> played = [];

    public void Play()
    {
        var spare = new ParallelOptions { MaxDegreeOfParallelism = Math.Max(1, Environment.ProcessorCount / 2) };
        Parallel.For(0, lands.Length * runs, spare, run => Play(lands[run / runs], (ulong)(run % runs) + 1));
    }

    public IEnumerable<string> Table()
    {
        yield return $"{"",-16}{"shortest",9}{"median",9}{"longest",9}{"score",7}{"wave",6}  ended by";
        foreach (var land in lands)
        {
            var here = played.Where(run => run.Land == land).OrderBy(run => run.Seconds).ToArray();
            var killers = here.GroupBy(run => run.Killer).OrderByDescending(runs => runs.Count()).Select(runs => $"{runs.Key} {runs.Count()}");
            yield return string.Create(CultureInfo.InvariantCulture,
                $"{land.Name,-16}{here[0].Seconds,9:0}{here[here.Length / 2].Seconds,9:0}{here[^1].Seconds,9:0}{here.Average(run => run.Score),7:0}{here.Average(run => run.Wave),6:0.0}  {string.Join(", ", killers)}");
        }
    }

    private void Play(Survival land, ulong seed)
    {
        using var play = new Rehearsal(new Script
        {
            Game = land, Players = [level, players > 1 ? level : -1, -1, -1], Weapons = [0, 0, -1, -1], Seed = seed,
        });
        var people = level > 0 ? [] : Enumerable.Range(0, players).Select(slot => new Newcomer(play, new Brivo.Runtime.Random(seed + (ulong)slot), slot)).ToArray();
        while (play.Decided == null && play.Time < Longest)
        {
            foreach (var person in people)
                person.Step();
            play.Step();
        }
        var run = (SurvivorMapGeneration)play.Match;
        lock (played)
            played.Add((land, play.Time, run.TimeRecord, run.Wave, run.Killer?.English.ToLowerInvariant() ?? "nobody"));
    }
}
