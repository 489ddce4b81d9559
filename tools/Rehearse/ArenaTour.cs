using System.Globalization;
using Brivo.Arena;
using Brivo.Fighter;
using Brivo.Weapons;

namespace Brivo.Rehearse;

/// <summary>Lets bots fight many times in every arena, with changing weapons, and tells how the arenas treat them.</summary>
public sealed class ArenaTour(IReadOnlyList<int> arenas, int matches, int players, int level)
{
    /// <summary>Seconds after which a match counts as endless, and a fighter that stays in one place as stuck.</summary>
    private const float Longest = 150, Patience = 8;

    private readonly List<Visit>[] visits = [.. arenas.Select(_ => new List<Visit>())];

    public void Play()
    {
        var spare = new ParallelOptions { MaxDegreeOfParallelism = Math.Max(1, Environment.ProcessorCount / 2) };
        Parallel.For(0, arenas.Count * matches, spare, match =>
        {
            var visit = new Visit(arenas[match / matches], players, level, seed: match % matches);
            lock (visits)
                visits[match / matches].Add(visit);
        });
    }

    /// <summary>Seconds are a match's; shares are in percent: of the health that was lost, and of those who fell.</summary>
    public IEnumerable<string> Table()
    {
        yield return $"{"",-18}{"ended",8}{"seconds",9}{"longest",9}{"lost to arena",15}{"felled by it",14}{"stuck",7}";
        for (var i = 0; i < arenas.Count; i++)
        {
            var (seen, name) = (visits[i], Arenas.Find(arenas[i])!.Name);
            yield return string.Create(CultureInfo.InvariantCulture, $"{name,-18}{seen.Count(visit => visit.Ended),8}{seen.Average(visit => visit.Seconds),9:0.0}{seen.Max(visit => visit.Seconds),9:0.0}")
                + string.Create(CultureInfo.InvariantCulture, $"{Share(seen.Sum(visit => visit.LostToArena), seen.Sum(visit => visit.Lost)),15:0}{Share(seen.Sum(visit => visit.FelledByArena), seen.Sum(visit => visit.Felled)),14:0}{seen.Sum(visit => visit.Stuck),7}");
        }
    }

    private static float Share(float part, float all) => all > 0 ? 100 * part / all : 0;

    /// <summary>One match, played to its end.</summary>
    private sealed class Visit
    {
        public Visit(int arena, int players, int level, int seed)
        {
            var chance = new System.Random(seed);
            using var play = new Rehearsal(new Script
            {
                Arena = arena, Seed = (ulong)seed + 1,
                Players = [.. Enumerable.Range(0, 4).Select(slot => slot < players ? level : -1)],
                Weapons = [.. Enumerable.Range(0, 4).Select(_ => Weapon.All[chance.Next(Weapon.All.Count)].Number)],
            });
            var guests = Enumerable.Range(0, players).Select(slot => new Guest(play.Fighter(slot)!.Health)).ToArray();
            while (play.Decided == null && play.Time < Longest)
            {
                play.Step();
                foreach (var guest in guests)
                    Look(guest, play.Time);
            }
            (Ended, Seconds) = (play.Decided != null, play.Time);
        }

        public bool Ended { get; }

        public float Seconds { get; }

        public float Lost { get; private set; }

        public float LostToArena { get; private set; }

        public int Felled { get; private set; }

        public int FelledByArena { get; private set; }

        public int Stuck { get; private set; }

        private void Look(Guest guest, float now)
        {
            if (guest.Falls)
                return;
            var (lost, byArena) = guest.Feel();
            Lost += lost;
            LostToArena += byArena ? lost : 0;
            Felled += guest.Falls ? 1 : 0;
            FelledByArena += guest.Falls && byArena ? 1 : 0;
            Stuck += guest.Stays(now, Patience) ? 1 : 0;
        }
    }

    /// <summary>A fighter that remembers what touched it last.</summary>
    private sealed class Guest
    {
        private const float Place = 1.5f;

        private readonly CharHP fighter;
        private float health = 1;
        private bool byArena;
        private Vector2 place;
        private float since;

        public Guest(CharHP fighter)
        {
            this.fighter = fighter;
            foreach (var part in fighter.Parts)
                part.Object.Add(new Nerve(this));
        }

        public bool Falls => health <= 0;

        /// <summary>The health lost since the last look, and whether the arena took it.</summary>
        public (float Lost, bool ByArena) Feel()
        {
            var now = Math.Max(0, fighter.Hp);
            var lost = Math.Max(0, health - now);
            health = now;
            return (lost, byArena);
        }

        /// <summary>True once for each place that it doesn't leave.</summary>
        public bool Stays(float now, float patience)
        {
            var here = fighter.Chest.Position;
            if (Vector2.Distance(here, place) > Place)
                (place, since) = (here, now);
            if (now < since + patience)
                return false;
            since = float.MaxValue;
            return true;
        }

        private sealed class Nerve(Guest guest) : Component
        {
            protected override void OnContactBegin(in Contact contact) => Touch(contact.Other);

            protected override void OnTriggerBegin(Collider other) => Touch(other);

            private void Touch(Collider other)
            {
                if (other.Object.Get<endgame>() != null || other.Object.Get<ColisionAera>() != null && other.Object.GetAbove<Effect>() == null)
                    guest.byArena = true;
                else if (other.Object.Tag == Tags.WeaponPart || other.Object.GetAbove<Effect>() != null)
                    guest.byArena = false;
            }
        }
    }
}
