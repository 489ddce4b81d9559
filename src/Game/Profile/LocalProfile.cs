using Brivo.Arena;
using Brivo.Fighters;
using Brivo.Services;
using Brivo.Weapons;

namespace Brivo.Profile;

/// <summary>What the whole game remembers from scene to scene: mode, players, arena, rules, coins and settings.</summary>
public sealed partial class LocalProfile : Component
{
    /// <summary>The live one; every world of this game has it.</summary>
    public static LocalProfile Instance =>
        World.Current.Shared<LocalProfile>() ?? throw new InvalidOperationException("This world has no game state.");

    /// <summary>See <see cref="Modes"/>.</summary>
    public int Mode;

    public int Experience,
        Level,
        Coins;

    /// <summary>Matches played.</summary>
    public int MatchesPlayed;

    /// <summary>Matches left that pay extra; −1 is none.</summary>
    public int DoubleExperienceMatches = -1,
        DoubleCoinMatches = -1;

    /// <summary>Which of the 205 boss fights is next.</summary>
    public int NextBossFight;

    /// <summary>A lost boss round may be fought again for coins or an advert.</summary>
    public bool MayRetryBoss = true;

    /// <summary>Rounds in a row that no person has won since the menu.</summary>
    public int LostRounds;

    /// <summary>Somebody has got a weapon for them, which is enough until the menu opens again.</summary>
    public bool Comforted;

    /// <summary>The mini-game or battle mode.</summary>
    public int GameNumber;

    /// <summary>Off, nobody loses health and only a fall decides, where somebody can fall.</summary>
    public bool BlowsHurt;

    /// <summary>Everybody gets the first player's weapon.</summary>
    public bool SameWeapon;

    public bool HasGravity,
        HasEnergyShield,
        FallsOnlyHurt;

    /// <summary>Shots stop at walls.</summary>
    public bool ShotsMeetWalls;

    public float DamageFactor,
        JumpTime,
        JumpForce;

    /// <summary>As loud as it gets.</summary>
    public const float LoudestMusic = 0.2f,
        LoudestEffect = 0.25f;

    public float MusicVolume,
        EffectVolume;

    /// <summary>What lies behind the menu, from 0.</summary>
    public int Background;

    /// <summary>The controls are laid out for a left-handed player.</summary>
    public bool LeftHanded;

    /// <summary>A person who plays alone wants to steer with a stick and buttons; see <see cref="HasButtons"/>.</summary>
    public bool WantsButtons;

    /// <summary>The next match is the tutorial's.</summary>
    public bool TutorialIsNext;

    /// <summary>The player lives where adverts need consent.</summary>
    public bool NeedsConsent;

    /// <summary>The player has been told that the device is offline.</summary>
    public bool WasToldOffline;

    /// <summary>The menu opens this mode's page at once; see <see cref="Modes"/>.</summary>
    public int? Invitation;

    /// <summary>The menu's start button.</summary>
    public Action? PressStart;

    /// <summary>Of each slot: −1 absent, 0 a person, 1 to 3 a bot of growing strength.</summary>
    public int[] SlotKinds = [0, 1, -1, -1];

    /// <summary>Who plays in the fourth slot whenever there are more than two; see <see cref="SlotKinds"/>.</summary>
    public int FourthKind = -1;

    public int[] SlotTeams = [0, 1, 2, 3];

    /// <summary>The weapon's number of each slot; 0 is random.</summary>
    public int[] Weapons = new int[4];

    public int[] Looks = [1, 1, 1, 1];

    /// <summary>Of each slot, a character for each part of the body; see <see cref="ColourCode"/>.</summary>
    public string[] Colours = [.. Enumerable.Repeat(Outfit.Ink, 4)];

    /// <summary>Of each slot: 0 none, 1 in the team's colour, 2 white.</summary>
    public int[] Outlines = [1, 1, 1, 1];

    /// <summary>−1 random, then those built in, then the player's own: those are remembered by name, as their numbers shift.</summary>
    public int ArenaNumber
    {
        get => ownArena == "" ? field : Arenas.FindOwn(ownArena)?.Number ?? Arenas.Safe;
        set => (field, ownArena) = (value, value < Arenas.FirstOwn ? "" : Arenas.Find(value)?.Name ?? "");
    } = Arenas.Safe;

    /// <summary>The name of the chosen arena, if the player has built it.</summary>
    private string ownArena = "";

    public Unlockables Unlocks { get; private set; } = null!;

    private GameServices Services => Object.Need<GameServices>();

    /// <summary>The rules that the player has set.</summary>
    public FightRules Rules
    {
        get =>
            new()
            {
                DamageFactor = DamageFactor,
                BlowsHurt = BlowsHurt,
                ShowsHealth = BlowsHurt,
                FallsOnlyHurt = FallsOnlyHurt,
                HasGravity = HasGravity,
                HasEnergyShield = HasEnergyShield,
                ShotsMeetWalls = ShotsMeetWalls,
                JumpTime = JumpTime,
                JumpForce = JumpForce,
            };
        set
        {
            (BlowsHurt, FallsOnlyHurt, HasGravity, HasEnergyShield, ShotsMeetWalls) = (
                value.BlowsHurt,
                value.FallsOnlyHurt,
                value.HasGravity,
                value.HasEnergyShield,
                value.ShotsMeetWalls
            );
            (DamageFactor, JumpTime, JumpForce) = (value.DamageFactor, value.JumpTime, value.JumpForce);
        }
    }

    /// <summary>How many people play.</summary>
    public int People => SlotKinds.Count(static kind => kind == 0);

    /// <summary>The teams of all who play.</summary>
    public IEnumerable<int> Teams => SlotTeams.Where((_, slot) => IsPresent(slot));

    /// <summary>The number of the weapon with which a slot will fight; 0 is random.</summary>
    public int WeaponOf(int slot) => Weapons[SameWeapon ? 0 : slot];

    /// <summary>Whoever plays in that slot steers with a stick and buttons: there is room for that where only one person plays.</summary>
    public bool HasButtons(int slot) => WantsButtons && Services.Settings.OffersButtons && SlotKinds[slot] == 0 && People == 1;

    public bool IsPresent(int slot) => SlotKinds[slot] >= 0;

    public Outfit OutfitOf(int slot) => new(Colours[slot], Outlines[slot], Looks[slot]);

    /// <summary>The weapons that a random choice may draw: those that the player has, less those that he took out.</summary>
    public IReadOnlyList<int> RandomWeapons() =>
        [
            .. Weapon
                .All.Select(static weapon => weapon.Number)
                .Where(number => Unlocks.Weapons[number - 1] && Unlocks.RandomWeapons[number - 1]),
        ];

    protected override void OnCreate()
    {
        if (World.Shared<LocalProfile>() != null)
        {
            Object.Destroy();
            return;
        }
        World.Share(this);
        Object.KeepAcrossScenes();
        NeedsConsent = Consent.IsNeeded(Services.Language);
        LoadSettings();
        LoadProgress();
        Unlocks = new(World.Saves);
        ApplyVolumes();
        StartAdverts();
    }

    /// <summary>Tells the speakers how loud the player wants music and effects.</summary>
    public void ApplyVolumes()
    {
        World.Sounds.MusicVolume = MusicVolume / LoudestMusic;
        World.Sounds.EffectVolume = EffectVolume / LoudestEffect;
    }

    /// <summary>Starts the adverts, once the player has agreed where that is needed.</summary>
    public void StartAdverts() => Services.Adverts.Start(Services.Agreed ?? !NeedsConsent);

    /// <summary>Starts the tutorial's match from the menu, whatever is set up there.</summary>
    public void StartTutorial()
    {
        TutorialIsNext = true;
        Later(() => PressStart?.Invoke(), 0);
    }
}
