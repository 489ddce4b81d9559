using System.Globalization;
using Brivo.Arena;
using Brivo.Fighters;
using Brivo.Weapons;

namespace Brivo.Rehearse;

/// <summary>Lets bots fight many times in every arena, with changing weapons, and tells how the arenas treat them.</summary>
/// <param name="complains">Also who stood about for nothing and which match had no end, each with the script that shows it.</param>
public sealed class ArenaTour(int matches, int level, int players, bool complains, IReadOnlyList<ArenaPlan> arenas) : Tour
{
    private const float SecondsUntilEndless = 150,
        SecondsUntilStuck = 8;

    /// <summary>Seconds without a blow after which a lull begins.</summary>
    private const float Breath = 4;

    private readonly List<Visit>[] visits = [.. arenas.Select(_ => new List<Visit>())];

    protected override int Count => arenas.Count * matches;

    /// <summary>Seconds are a match's; shares are in percent: of the health that was lost, of those who fell, and of the time in which nobody has hit anybody for a while.</summary>
    public override IEnumerable<string> Table()
    {
        yield return $"{"", -18}{"ended", 8}{"seconds", 9}{"longest", 9}{"lost to arena", 15}{"felled by it", 14}{"stuck", 7}{"lulls", 7}";
        for (var i = 0; i < arenas.Count; i++)
        {
            var (seen, name) = (visits[i], arenas[i].Name);
            yield return string.Create(
                CultureInfo.InvariantCulture,
                $"{name, -18}{seen.Count(visit => visit.Ended), 8}{seen.Average(visit => visit.Seconds), 9:0.0}{seen.Max(visit => visit.Seconds), 9:0.0}"
            )
                + string.Create(
                    CultureInfo.InvariantCulture,
                    $"{Share(seen.Sum(visit => visit.LostToArena), seen.Sum(visit => visit.Lost)), 15:0}{Share(seen.Sum(visit => visit.FelledByArena), seen.Sum(visit => visit.Felled)), 14:0}{seen.Sum(visit => visit.Stuck), 7}{Share(seen.Sum(visit => visit.Lull), seen.Sum(visit => visit.Seconds)), 7:0}"
                );
        }
        if (complains)
            foreach (var row in visits.SelectMany(static seen => seen).SelectMany(static visit => visit.Complaints).Prepend(""))
                yield return row;
    }

    protected override void Play(int match)
    {
        var visit = new Visit(arenas[match / matches].Number, players, level, seed: match % matches);
        lock (visits)
            visits[match / matches].Add(visit);
    }

    private static float Share(float part, float all) => all > 0 ? 100 * part / all : 0;

    /// <summary>One match, played to its end.</summary>
    private sealed class Visit
    {
        private readonly string script;

        public Visit(int arena, int players, int level, int seed)
        {
            var chance = new System.Random(seed);
            Weapon[] weapons = [.. Enumerable.Range(0, 4).Select(_ => Weapon.All[chance.Next(Weapon.All.Count)])];
            script = string.Join(
                ' ',
                $"match arena={arena} seed={seed + 1}",
                "players=" + string.Join(',', Enumerable.Repeat($"cpu{level}", players)),
                "weapons=" + string.Join(',', weapons.Take(players).Select(weapon => weapon.Name.ToLowerInvariant()))
            );
            using var play = new Rehearsal(ScriptReader.Read([script]));
            var guests = Enumerable.Range(0, players).Select(slot => new Guest(play.Fighter(slot)!)).ToArray();
            var (blow, last) = (0f, 0f);
            using (play.World.Enter())
                Brawl.Here.Struck.Add(_ => blow = play.Time);
            play.PlayOut(
                SecondsUntilEndless,
                look: () =>
                {
                    if (last > blow + Breath)
                        Lull += play.Time - last;
                    foreach (var guest in guests)
                        Look(guest, play.Time);
                    last = play.Time;
                }
            );
            (Ended, Seconds) = (play.Decided != null, play.Time);
            if (!Ended)
                Complaints.Add($"{script}    no end");
        }

        public List<string> Complaints { get; } = [];

        public bool Ended { get; }

        public float Seconds { get; }

        public float Lost { get; private set; }

        public float LostToArena { get; private set; }

        public int Felled { get; private set; }

        public int FelledByArena { get; private set; }

        public int Stuck { get; private set; }

        public float Lull { get; private set; }

        private void Look(Guest guest, float now)
        {
            if (guest.Falls)
                return;
            var (lost, byArena) = guest.Feel();
            Lost += lost;
            LostToArena += byArena ? lost : 0;
            Felled += guest.Falls ? 1 : 0;
            FelledByArena += guest.Falls && byArena ? 1 : 0;
            if (!guest.Idles(now, SecondsUntilStuck))
                return;
            Stuck++;
            Complaints.Add(
                string.Create(
                    CultureInfo.InvariantCulture,
                    $"{script}    {guest.Colour} stands at {guest.Place.X:0}, {guest.Place.Y:0} until {now:0}"
                )
            );
        }
    }

    /// <summary>A fighter, who hurts him, and what he does.</summary>
    private sealed class Guest
    {
        private const float Room = 1.5f;

        private readonly Health fighter;
        private float health = 1,
            since;
        private bool beaten,
            busy;

        public Guest(Fighter own)
        {
            fighter = own.Health;
            using var visit = own.World.Enter();
            Brawl.Here.Struck.Add(blow =>
            {
                beaten |= blow.By != null && blow.Victim == fighter;
                busy |= blow.By == own;
            });
            Brawl.Here.Fired.Add(by => busy |= by == own && Brawl.Here.Living.Exists(enemy => enemy.Team != own.Team && IsOpen(enemy)));
        }

        public string Colour => ((string[])["blue", "amber", "green", "pink"])[fighter.Team];

        /// <summary>Where he has been lately.</summary>
        public Vector2 Place { get; private set; }

        public bool Falls => health <= 0;

        private bool IsOpen(Fighter enemy) =>
            fighter.World.Physics.Line(fighter.Chest.Position, enemy.Chest.Position, Layer.Mask(Layer.Ground)) == null;

        /// <summary>The health lost since the last look, and whether the arena took it.</summary>
        public (float Lost, bool ByArena) Feel()
        {
            var (lost, byArena) = (Math.Max(0, health - Math.Max(0, fighter.Amount)), !beaten);
            (health, beaten) = (Math.Max(0, fighter.Amount), false);
            return (lost, byArena);
        }

        /// <summary>True once for each place where he stays without hitting anybody, or firing at somebody in sight.</summary>
        public bool Idles(float now, float patience)
        {
            var here = fighter.Chest.Position;
            if (busy || Vector2.Distance(here, Place) > Room)
                (Place, since, busy) = (here, now, false);
            if (now < since + patience)
                return false;
            since = float.MaxValue;
            return true;
        }
    }
}
