using Brivo.Fighter;
using Brivo.Games;
using Brivo.Profile;
using Brivo.Weapons;

namespace Brivo.Match;

/// <summary>Readies the players of a match and hands out weapons, by number, as soon as they are loaded.</summary>
public sealed class weaponChoose : Component
{
    /// <summary>Weapons up to this number are the player's from the first day.</summary>
    public const int unlockedWeapon = 20;

    /// <summary>The mini-game in which everybody carries two weapons.</summary>
    private const int DoubleTrouble = 4;

    private readonly List<Request>[] requests = [[], [], [], []];
    private readonly HashSet<int> pendingLoads = [];
    private readonly Dictionary<int, Weapon> loaded = [];

    /// <summary>The fighter of each slot; none where the slot is empty.</summary>
    public required SceneObject?[] player { get; init; }

    /// <summary>Knows what else a boss carries.</summary>
    public zert1? Script { get; init; }

    /// <summary>The numbers that a random choice draws from.</summary>
    public List<int> weaponAvailable { get; } = [];

    /// <summary>Some games hand out weapons of their own.</summary>
    private static bool PlayersChoose =>
        GameManager.instance is not ({ Mode: Modes.Battle } or { Mode: Modes.MiniGame, minigameMap: DoubleTrouble });

    /// <summary>Asks for a weapon for a slot, 0 to 3. The first goes to the first hand, the next to the second hand, a third to the foot.</summary>
    public void createWeapon(int number, int slot)
    {
        var limb = requests[slot].Count;
        requests[slot].Add(new Request(number, limb));
        if (pendingLoads.Add(number))
            World.Assets.Load<Weapon>(Weapon.Reference(number), weapon => OnWeaponLoaded(number, weapon));
    }

    /// <summary>The number that a stored choice means: its own, or a drawn one for 0. What is not above 0 is no weapon.</summary>
    public int weapSel(int choice) => choice != 0 ? choice : weaponAvailable.Count > 0 ? World.Random.Pick(weaponAvailable) : 0;

    protected override void OnCreate()
    {
        InitWeapon();
        SetupPlayers();
        if (PlayersChoose)
            GiveChosen();
        foreach (var more in Script?.MoreWeapons ?? [])
            createWeapon(more, 2);
    }

    /// <summary>Gives every fighter its team and whoever steers it.</summary>
    private void SetupPlayers()
    {
        var game = GameManager.instance;
        for (var slot = 0; slot < player.Length; slot++)
        {
            if (player[slot] is not { } fighter)
                continue;
            var kind = game.TypePl[slot];
            fighter.Need<CharHP>().InitPlayer(game.TeamPl[slot], kind);
            if (kind == 0)
                fighter.Need<humCont>().Enabled = true;
            else
                fighter.Need<BotAi>().TakeOver(kind - 1);
        }
    }

    private void InitWeapon()
    {
        var unlocked = World.Saves.Get(StoreKey.WeaponUnlocks, Enumerable.Range(1, Weapon.Last).Select(number => number <= unlockedWeapon).ToArray());
        var inDraw = World.Saves.Get(StoreKey.WeaponsInDraw, Array.Empty<bool>());
        foreach (var weapon in Weapon.All)
            if (weapon.Number <= unlocked.Length && unlocked[weapon.Number - 1] && (inDraw.Length != unlocked.Length || inDraw[weapon.Number - 1]))
                weaponAvailable.Add(weapon.Number);
    }

    private void GiveChosen()
    {
        var game = GameManager.instance;
        var first = weapSel(game.Weapons[0]);
        for (var slot = 0; slot < player.Length; slot++)
        {
            var number = slot == 0 || game.RandomSameWeapon ? first : weapSel(game.Weapons[slot]);
            if (number > 0 && game.IsPresent(slot))
                createWeapon(number, slot);
        }
    }

    private void OnWeaponLoaded(int number, Weapon? weapon)
    {
        pendingLoads.Remove(number);
        if (weapon != null)
            loaded[number] = weapon;
        for (var slot = 0; slot < player.Length; slot++)
            foreach (var request in requests[slot])
            {
                if (request.Served)
                    continue;
                // Each in its turn: one for two hands would go away if the second hand were filled before.
                if (pendingLoads.Contains(request.Number))
                    break;
                if (loaded.TryGetValue(request.Number, out var ready))
                    Serve(request, ready, player[slot]);
            }
    }

    private static void Serve(Request request, Weapon weapon, SceneObject? fighter)
    {
        request.Served = true;
        if (request.Limb < 3 && fighter.OrNone() is { } alive)
            weapon.GiveTo(alive.Need<PlayerDirection>(), request.Limb);
    }

    private sealed record Request(int Number, int Limb)
    {
        public bool Served { get; set; }
    }
}
