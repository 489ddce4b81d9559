using Brivo.Fighters;
using Brivo.Match;
using Brivo.Tests.Game.Fighters;
using Brivo.Tests.Game.Weapons;
using Brivo.Tests.Runtime.Physics;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Match;

/// <summary>One duel in two worlds: a fighter lives in each, beside a copy of the other. The first world runs the match.</summary>
internal sealed class TwinFight : IDisposable
{
    /// <summary>The fighters have the numbers 0 and 1.</summary>
    private const int GroundNumber = 2,
        SentPerFighter = 100;

    private readonly World[] worlds = [BrivoGame.Create(1), BrivoGame.Create(2)];
    private readonly WorldLink[] leaders;
    private readonly HeldWeapon[,] weapons = new HeldWeapon[2, 2];
    private readonly int[] sent = new int[2];
    private readonly Random aims = new(1);

    public TwinFight(string weapon)
    {
        leaders = [new(worlds[0]), new(worlds[1])];
        for (var here = 0; here < 2; here++)
            Build(here, Weapon.Find(weapon.Replace(EveryWeaponTests.Networked, ""))!, weapon.EndsWith(EveryWeaponTests.Networked));
        leaders[0].Felt.Add(leaders[1].Play);
        leaders[1].Felt.Add(leaders[0].Play);
        weapons[0, 0].Told.Add(deed => Copy(0, deed));
        weapons[1, 1].Told.Add(deed => Copy(1, deed));
        Matches[0].Decided.Add(() => In(1, () => Matches[1].Decide(Matches[0].WinningTeam)));
        Step();
    }

    public Referee[] Matches { get; } = new Referee[2];

    /// <summary>By the world that shows them, and by who they are.</summary>
    public Health[,] Fighters { get; } = new Health[2, 2];

    /// <summary>By slot: a portal, or whatever else leads elsewhere at once, has taken him in the last step.</summary>
    public bool[] Taken { get; } = new bool[2];

    /// <summary>A step in both worlds; then each tells the other what has become of its own.</summary>
    public void Step()
    {
        Array.Clear(Taken);
        foreach (var world in worlds)
            world.Frame(0.02f);
        for (var slot = 0; slot < 2; slot++)
        {
            Lead(slot, slot);
            for (var i = 0; i < sent[slot]; i++)
                Lead(slot, SentPerFighter * (slot + 1) + i);
            var (counted, shown) = (Fighters[0, slot], Fighters[1, slot]);
            if (counted.Amount != shown.Amount)
                In(1, () => shown.LeaveWith(counted.Amount, counted.Killer == null ? null : Fighters[1, 1 - slot].Fighter));
        }
    }

    /// <summary>Pushes a fighter's stick, about towards the other one, or lets it go.</summary>
    public void Attack(int slot)
    {
        var way = Fighters[slot, 1 - slot].Chest.Position - Fighters[slot, slot].Chest.Position;
        var stick = aims.Chance(0.2f) ? Vector2.Zero : (way.Unit() + new Vector2(aims.Range(-1f, 1f), aims.Range(-1f, 1f))).Unit();
        for (var here = 0; here < 2; here++)
            Fighters[here, slot].Fighter.Push(stick);
    }

    public void Dispose()
    {
        foreach (var world in worlds)
            world.Dispose();
    }

    private void Build(int here, Weapon weapon, bool networked)
    {
        var world = worlds[here];
        using var visit = world.Enter();
        var match = new SceneObject("Match")
        {
            new Brawl { Rules = new() { HasOtherTricks = networked } },
            new Referee { Record = Fight.Record(0, 1) },
        };
        match.Elsewhere = here == 1;
        match.Need<Brawl>().Teleported.Add(passage => Taken[here] |= passage.Body == Fighters[here, here].Chest);
        Matches[here] = world.Spawn(match).Need<Referee>();
        leaders[here]
            .Add(GroundNumber, world.Spawn(new SceneObject("Ground", Layer.Ground, new(0, -1), tag: Tags.Ground) { new Box(400, 2) }));
        for (var slot = 0; slot < 2; slot++)
        {
            var fighter = Fighters[here, slot] = world.Fighter(new(5 * slot, FighterTemplate.HipHeight), slot, elsewhere: slot != here);
            weapons[here, slot] = weapon.GiveTo(fighter.Fighter, seed: (ulong)slot + 1);
            leaders[here].Add(slot, fighter.Object);
        }
    }

    private void Lead(int slot, int thing) => leaders[1 - slot].Follow(leaders[slot], thing);

    /// <summary>What a fighter decides is done in the other world, too.</summary>
    private void Copy(int slot, Deed deed)
    {
        var (own, copy) = (weapons[slot, slot], weapons[1 - slot, slot]);
        for (; sent[slot] < Math.Min(own.Things.Count, copy.Things.Count); sent[slot]++)
        {
            leaders[slot].Add(SentPerFighter * (slot + 1) + sent[slot], own.Things[sent[slot]]);
            leaders[1 - slot].Add(SentPerFighter * (slot + 1) + sent[slot], copy.Things[sent[slot]]);
        }
        In(1 - slot, () => copy.Do(deed));
    }

    private void In(int world, Action act)
    {
        using var visit = worlds[world].Enter();
        act();
    }
}
