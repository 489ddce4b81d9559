using Brivo.Arena;
using Brivo.Rehearse;
using Brivo.Weapons;

namespace Brivo.Tools;

/// <summary>How often and how loud sounds are where they belong: in matches of four bots, one in every arena, with all weapons in turn.</summary>
internal static class SoundsInMatches
{
    /// <summary>Seconds for those who don't find an end.</summary>
    private const float Longest = 60;

    public static void List()
    {
        var heard = new Dictionary<Clip, List<float>>();
        var seconds = 0f;
        foreach (var (round, arena) in Arenas.All.Index())
        {
            int[] weapons = [.. Enumerable.Range(4 * round, 4).Select(static next => Weapon.All[next % Weapon.All.Count].Number)];
            using var play = new Rehearsal(
                new Script
                {
                    Arena = arena.Number,
                    Players = [3, 3, 3, 3],
                    Weapons = weapons,
                }
            );
            var sounds = play.World.Sounds;
            for (var last = 0d; !play.Over && play.Time < Longest; last = sounds.Record.LastOrDefault().At)
            {
                play.Step();
                foreach (var played in sounds.Record.Reverse().TakeWhile(played => played.At > last))
                    (heard.TryGetValue(played.Clip, out var gains) ? gains : heard[played.Clip] = []).Add(played.Gain);
            }
            seconds += play.Time;
        }
        Console.WriteLine($"{"name", -28}{"a minute", 9}{"softest", 9}{"loudest", 9} decibels");
        foreach (var (clip, gains) in heard.OrderByDescending(static one => one.Value.Count))
        {
            var loudness = Recording.Of(clip).Loudness;
            Console.WriteLine(
                $"{clip.Name, -28}{60 * gains.Count / seconds, 9:0.0}{loudness + Decibels(gains.Min()), 9:0.0}{loudness + Decibels(gains.Max()), 9:0.0}"
            );
        }
    }

    private static float Decibels(float gain) => 20 * MathF.Log10(gain + 1e-4f);
}
