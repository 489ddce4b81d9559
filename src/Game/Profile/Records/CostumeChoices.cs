using Brivo.Arena;
using Brivo.Fighters;
using Brivo.Weapons;

namespace Brivo.Profile;

/// <summary>What the player has chosen for the costume duel: one person against one bot, everything is free, and nothing of it reaches his other matches.</summary>
public sealed class CostumeChoices : MatchChoices
{
    /// <summary>All colours by their numbers in the record. Ink is its first, wherever the game has it.</summary>
    private static readonly string RecordedColours = Outfit.Ink[0] + ColourCode.All.Replace(Outfit.Ink[..1], "");

    private readonly Preferences store;

    internal CostumeChoices(Preferences store)
    {
        this.store = store;
        (Mode, ArenaNumber, Rules) = (Modes.Costume, RandomArena, UsualRules);
        SlotKinds = [0, Math.Clamp(store.GetInt(StoreKey.CostumeBot, 1), 1, 3), -1, -1];
        foreach (var player in Players)
            player.Weapon = (int)WeaponKind.Sword;
    }

    public override IEnumerable<Weapon> Weapons =>
        base.Weapons.Where(static weapon => weapon.Number is (int)WeaponKind.Sword or (int)WeaponKind.Hammer);

    public override bool HasClothes => true;

    /// <summary>The game's own: a record has only their numbers.</summary>
    public override IEnumerable<ArenaPlan> AllArenas => Arenas.BuiltIn;

    public override IEnumerable<MatchRule> OpenRules =>
        [MatchRule.FallsKill, MatchRule.Gravity, MatchRule.EnergyShield, MatchRule.Damage, MatchRule.JumpTime, MatchRule.JumpForce];

    /// <summary>A fall hurts and doesn't kill, and nobody has a shield.</summary>
    public override FightRules UsualRules => new() { FallsOnlyHurt = true, HasEnergyShield = false };

    public override IReadOnlyList<int> KindsFor(int slot) => slot == 0 ? [0] : [1, 2, 3];

    public override void Save()
    {
        RecordText.Store(store, StoreKey.PlayerData, PassPlayers);
        RecordText.Store(store, StoreKey.GameSettings, PassRules);
        store.Set(StoreKey.CostumeBot, Players[1].Kind);
        store.FlushAside();
    }

    /// <returns>Some of it was damaged.</returns>
    internal bool Load() =>
        RecordText.Load(store, StoreKey.PlayerData, PassPlayers) | RecordText.Load(store, StoreKey.GameSettings, PassRules);

    protected override void StoreDraw(int arena, bool isIn)
    {
        base.StoreDraw(arena, isIn);
        Save();
    }

    private void PassPlayers(RecordText text) =>
        text.Each(
            "PlayerSnapshotsArray",
            Players.Count,
            (record, slot) =>
            {
                var (player, clothes) = (Players[slot], Players[slot].Outfit.Clothes);
                var colour = record.Whole("ColorIndex", RecordedColours.IndexOf(player.Outfit.Colours[0]), 0, RecordedColours.Length - 1);
                player.Weapon = record.Whole(
                    "WeaponType",
                    player.Weapon,
                    (int)WeaponKind.Random,
                    Weapons.Max(static weapon => weapon.Number)
                );
                player.Outfit = player.Outfit with
                {
                    Colours = new(RecordedColours[colour], Outfit.Ink.Length),
                    Clothes = new(
                        Piece("HeadSkinSet", clothes.Head),
                        Piece("UpperBodySkinSet", clothes.UpperBody),
                        Piece("LowerBodySkinSet", clothes.LowerBody)
                    ),
                };

                SkinSet Piece(string field, SkinSet worn) =>
                    (SkinSet)record.Whole(field, (int)worn, (int)SkinSet.Empty, (int)Wardrobe.Last);
            }
        );

    private void PassRules(RecordText text)
    {
        ArenaNumber = text.Whole("ArenaSelectedIndex", ArenaNumber, RandomArena, Arenas.FirstOwn - 1);
        text.Switches("AllowedRandomArenas", AllArenas.Select(static arena => arena.Number), IsInDraw, base.StoreDraw);
        Rules = new()
        {
            HasGravity = text.Switch("Gravity", Rules.HasGravity),
            FallsOnlyHurt = !text.Switch("InstantKO", !Rules.FallsOnlyHurt),
            HasEnergyShield = text.Switch("EnergyShield", Rules.HasEnergyShield),
            ShotsMeetWalls = text.Switch("BulletCollision", Rules.ShotsMeetWalls),
            DamageFactor = text.Number("DamageMultiplier", Rules.DamageFactor, MatchRule.Damage.Range),
            JumpTime = Steps("TimeToJump", Rules.JumpTime, MatchRule.JumpTime.Range),
            JumpForce = Steps("JumpHeight", Rules.JumpForce, MatchRule.JumpForce.Range),
        };

        float Steps(string field, float value, (float Least, float Most) range) =>
            text.Whole(field, (int)value, (int)range.Least, (int)range.Most);
    }
}
