using Brivo.Arena;
using Brivo.Fighter;
using Brivo.Match;
using Brivo.Profile;
using Brivo.Weapons;

namespace Brivo.Games;

/// <summary>Prepares the matches that follow a script: boss fights and mini-games. What it changes lasts for one match.</summary>
public sealed class zert1 : Component
{
    /// <summary>The slot that the boss takes, and its team.</summary>
    private const int BossSlot = 2;

    /// <summary>A boss is one of many, so it has half of a player's health, and is a little smaller than its code says.</summary>
    private const float BossHealth = 0.5f, BossSize = 0.8f;

    /// <summary>What both players of a mini-game carry, by the game's number.</summary>
    private static readonly Dictionary<int, WeaponKind> Presets = new()
    {
        [0] = WeaponKind.Boots, [1] = WeaponKind.Gauntlet, [2] = WeaponKind.Flail, [3] = WeaponKind.Card, [5] = WeaponKind.HoverBoard,
    };

    private bool harmless;

    /// <summary>The opponent of a boss fight.</summary>
    public BossCode? Boss { get; private set; }

    /// <summary>What the boss carries in its second hand and on its foot.</summary>
    public IEnumerable<int> MoreWeapons => Boss?.Weapons.Skip(1).Select(Built) ?? [];

    private static GameManager Game => GameManager.instance;

    /// <summary>Readies the game state; called before the players of the match are made.</summary>
    public void InitZert()
    {
        if (Game.Mode == Modes.Boss)
            SetUpBoss();
        else if (Game.Mode == Modes.MiniGame)
            SetUpMiniGame();
    }

    /// <summary>Which of the arena's starts a slot gets: a boss stands where the opponent of a duel does.</summary>
    public int Place(int slot) => Boss == null ? slot : slot switch { BossSlot => 1, 1 => BossSlot, _ => slot };

    /// <summary>Gives the boss's fighter its size and health.</summary>
    public void Dress(SceneObject fighter, int slot)
    {
        if (Boss == null || slot != BossSlot)
            return;
        fighter.LocalScale = new(BossSize * Boss.Size);
        fighter.Need<CharHP>().Hp = BossHealth;
    }

    protected override void OnStart()
    {
        if (harmless)
            Later(setWeap, 0.5f);
    }

    protected override void OnDestroy() => Game.ReturnChoices();

    private void SetUpBoss()
    {
        if (Game.b1 >= BossFights.Count)
            Game.b1 = 0;
        Boss = BossCode.Read(BossFights.Text(Game.b1));
        Game.BorrowChoices();
        Game.TypePl[BossSlot] = (Boss.Level + 2) / 3;
        Game.TeamPl[BossSlot] = BossSlot;
        Game.TeamPl[0] = Game.TeamPl[1] = 0;
        Game.Outlines[BossSlot] = 1;
        Game.Weapons[BossSlot] = Built(Boss.Weapons[0]);
        Game.Accessories[BossSlot] = Boss.Accessory;
        Game.Colours[BossSlot] = Boss.Colours;
        Game.damageMult = Math.Min(Game.damageMult, 2);
        var arenas = Arenas.Numbers.Where(number => number != GameBegin.SafeArena).ToList();
        Game.map = arenas.Count > 0 ? World.Current.Random.Pick(arenas) : GameBegin.SafeArena;
    }

    private void SetUpMiniGame()
    {
        Game.BorrowChoices();
        Game.map = -3;
        if (!Presets.TryGetValue(Game.minigameMap, out var weapon))
            return;
        Game.Weapons[0] = Game.Weapons[1] = Built(weapon);
        harmless = true;
    }

    /// <summary>A mini-game is played without damage.</summary>
    private void setWeap()
    {
        foreach (var piece in World.FindAll<CollisionWeapon>(withInactive: true))
            piece.DAMAGE = 0;
        foreach (var area in World.FindAll<ColisionAera>(withInactive: true))
            area.DAMAGE = 0;
        foreach (var fighter in World.FindAll<CharHP>())
            fighter.damRedu = 0;
    }

    /// <summary>The weapon's number; where it isn't in the game yet, that of one which is.</summary>
    private static int Built(WeaponKind weapon) =>
        weapon == WeaponKind.Random || Weapon.Find((int)weapon) != null || Weapon.All.Count == 0
            ? (int)weapon
            : Weapon.All[(int)weapon % Weapon.All.Count].Number;
}
