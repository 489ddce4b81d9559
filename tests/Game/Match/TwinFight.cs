using Brivo.Fighter;
using Brivo.Match;
using Brivo.Tests.Game.Fighter;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Match;

/// <summary>One duel in two worlds: a fighter lives in each, beside a copy of the other. The first world runs the match.</summary>
internal sealed class TwinFight : IDisposable
{
    private const int Ground = 2;

    private readonly World[] worlds = [BrivoGame.Create(1), BrivoGame.Create(2)];
    private readonly Leader[] leaders;
    private readonly Random aims = new(1);

    public TwinFight(string weapon)
    {
        leaders = [new(worlds[0]), new(worlds[1])];
        for (var here = 0; here < 2; here++)
            Build(here, Weapon.Find(weapon)!);
        leaders[0].Felt.Add(leaders[1].Play);
        leaders[1].Felt.Add(leaders[0].Play);
        Matches[0].Decided.Add(() => Tell(() => Matches[1].Decide(Matches[0].WinningTeam)));
        Step();
    }

    public StickmanManag[] Matches { get; } = new StickmanManag[2];

    /// <summary>By the world that shows them, and by who they are.</summary>
    public CharHP[,] Fighters { get; } = new CharHP[2, 2];

    /// <summary>A step in both worlds; then each tells the other what has become of its own.</summary>
    public void Step()
    {
        foreach (var world in worlds)
            world.Frame(0.02f);
        for (var slot = 0; slot < 2; slot++)
        {
            leaders[1 - slot].Lead(slot, leaders[slot].Read(slot));
            var (counted, shown) = (Fighters[0, slot], Fighters[1, slot]);
            if (counted.Hp != shown.Hp)
                Tell(() => shown.Leave(counted.Hp, counted.Killer == null ? null : Fighters[1, 1 - slot].Fighter));
        }
    }

    /// <summary>Pushes a fighter's stick, about towards the other one.</summary>
    public void Attack(int slot)
    {
        var way = Fighters[slot, 1 - slot].Chest.Position - Fighters[slot, slot].Chest.Position;
        var stick = (way.Unit() + new Vector2(aims.Range(-1f, 1f), aims.Range(-1f, 1f))).Unit();
        for (var here = 0; here < 2; here++)
            Fighters[here, slot].Fighter.Push(stick);
    }

    public void Dispose()
    {
        foreach (var world in worlds)
            world.Dispose();
    }

    private void Build(int here, Weapon weapon)
    {
        var world = worlds[here];
        using var visit = world.Enter();
        var match = new SceneObject("Match") { new Brawl(), new StickmanManag { Record = Fight.Record(0, 1) } };
        match.Elsewhere = here == 1;
        Matches[here] = world.Spawn(match).Need<StickmanManag>();
        leaders[here].Add(Ground, world.Spawn(new SceneObject("Ground", Layer.Ground, new(0, -1), tag: Tags.Ground) { new Box(400, 2) }));
        for (var slot = 0; slot < 2; slot++)
        {
            var fighter = Fighters[here, slot] = world.Fighter(new(5 * slot, Stickman.HipHeight), slot, elsewhere: slot != here);
            weapon.GiveTo(fighter.Fighter);
            leaders[here].Add(slot, fighter.Object);
        }
    }

    private void Tell(Action news)
    {
        using var visit = worlds[1].Enter();
        news();
    }
}
