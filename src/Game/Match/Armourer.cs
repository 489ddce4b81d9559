using Brivo.Fighters;
using Brivo.Weapons;

namespace Brivo.Match;

/// <summary>Hands out weapons: at first what everybody has chosen, later whatever the game gives them.</summary>
public sealed class Armourer : Component
{
    /// <summary>The weapons of each slot, by number.</summary>
    private readonly List<int>[] carried =
    [
        [],
        [],
        [],
        [],
    ];

    /// <summary>The fighter of each slot; none where the slot is empty.</summary>
    public required SceneObject?[] Players { get; init; }

    public required MatchRecord Match { get; init; }

    /// <summary>That of the running match.</summary>
    public static Armourer? Instance => World.Current.Shared<Armourer>();

    /// <summary>Gives a weapon to a slot, 0 to 3. The first goes to the first hand, the next to the second hand, a third to the foot.</summary>
    public void Give(int number, int slot)
    {
        if (carried[slot].Count >= 3 || Players[slot].OrNone() is not { } fighter || Weapon.Find(number) is not { } weapon)
            return;
        var limb = carried[slot].Count;
        carried[slot].Add(number);
        weapon.GiveTo(fighter.Need<Fighter>(), limb, seed: 12 * Match.Seed + (ulong)(3 * slot + limb));
    }

    /// <summary>The match's line-up with what everybody carries now, in place of what was drawn.</summary>
    public IReadOnlyList<Entrant?> Armed() =>
        [.. Match.LineUp.Select((entrant, slot) => entrant == null ? null : entrant with { Weapons = [.. carried[slot]] })];

    /// <summary>A weapon that a random choice may mean; 0 where there is none.</summary>
    public int DrawWeapon() => Match.RandomWeapons.Count > 0 ? World.Random.Pick(Match.RandomWeapons) : 0;

    protected override void OnCreate() => World.Share(this);

    protected override void OnStart()
    {
        var forAll = Match.SameWeapon ? DrawWeapon() : 0;
        for (var slot = 0; slot < Players.Length; slot++)
            foreach (var choice in Match.LineUp[slot]?.Weapons ?? [])
                Give(
                    choice != 0 ? choice
                        : forAll != 0 ? forAll
                        : DrawWeapon(),
                    slot
                );
        foreach (var player in Players)
            if (player != null)
                Match.Game.Arm(player.Need<Fighter>());
    }
}
