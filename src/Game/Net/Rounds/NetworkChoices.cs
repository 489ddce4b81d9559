using Brivo.Arena;
using Brivo.Fighters;
using Brivo.Profile;
using Brivo.Weapons;

namespace Brivo.Net;

/// <summary>What two players choose who meet on two devices: each for himself, and the host the arena. It is all free, and nothing of it reaches the local game.</summary>
public sealed class NetworkChoices : MatchChoices
{
    private readonly int here;
    private readonly Action<Action> getReady;

    /// <param name="here">The slot of whoever plays on this device.</param>
    /// <param name="getReady">Calls what it is given when both want to fight.</param>
    public NetworkChoices(int here, Action<Action> getReady)
    {
        (this.here, this.getReady) = (here, getReady);
        (Mode, ArenaNumber, Rules) = (Modes.Network, RandomArena, UsualRules);
        foreach (var player in Players.Take(2))
            (player.Kind, player.Weapon) = (0, (int)WeaponKind.Sword);
    }

    /// <summary>The plain rules hold, whatever either has set at home.</summary>
    public override IEnumerable<MatchRule> OpenRules => [];

    public override FightRules UsualRules => new() { HasOtherTricks = true };

    /// <summary>Each player has them on his own screen or not.</summary>
    public bool ShowsHealth { get; set; } = true;

    public override IEnumerable<Weapon> Weapons => FighterChoice.Weapons;

    public override bool PaintsLimbs => false;

    public override IEnumerable<ArenaPlan> AllArenas => DuelArenas.All;

    public override bool MayChooseArena => here == 0;

    /// <summary>Friends fight with the same means: a stick each.</summary>
    public override bool OffersButtons => false;

    /// <summary>What one player has chosen, as the other device can read it.</summary>
    public FighterChoice this[int slot]
    {
        get => FighterChoice.Of(Players[slot]);
        set => (Players[slot].Weapon, Players[slot].Outfit) = (value.WeaponNumber, value.Outfit);
    }

    /// <summary>The arena, as the other device can read it.</summary>
    public ArenaMessage Arena
    {
        get =>
            new(
                DuelArenas.All.ToList().FindIndex(arena => arena.Number == ArenaNumber),
                DuelArenas.All.Select((arena, place) => IsInDraw(arena.Number) ? 1L << place : 0).Sum()
            );
        set
        {
            // What comes into the draw first: the last one in it stays.
            foreach (var isIn in (bool[])[true, false])
                for (var place = 0; place < DuelArenas.All.Count; place++)
                    if ((value.Draw >> place & 1) != 0 == isIn)
                        PutInDraw(DuelArenas.All[place].Number, isIn);
            ArenaNumber = value.Arena < 0 ? RandomArena : DuelArenas.All[value.Arena].Number;
        }
    }

    public override IReadOnlyList<int> KindsFor(int slot) => [0];

    public override bool MayChange(int slot) => slot == here;

    public override void GetReady(Action start) => getReady(start);
}
