using Brivo.Fighter;
using Brivo.Services;
using Brivo.Sound;

namespace Brivo.Profile;

/// <summary>What the whole game remembers from scene to scene: mode, players, arena, rules, coins and settings.</summary>
public sealed partial class GameManager : Component
{
    private MatchChoices choices = new();
    private MatchChoices? untouched;

    /// <summary>The live one; every world of this game has it.</summary>
    public static GameManager instance => World.Current.Shared<GameManager>() ?? throw new InvalidOperationException("This world has no game state.");

    /// <summary>See <see cref="Modes"/>.</summary>
    public int Mode;

    /// <summary>Rounds that each slot has won in the running series.</summary>
    public int[] VictoryPl = new int[4];

    public int exp, level, coins;

    /// <summary>Matches played.</summary>
    public int nombreParty;

    /// <summary>Matches left that pay extra; −1 is none.</summary>
    public int bonusExpMatch = -1, bonusCoinsMatch = -1;

    /// <summary>Which of the 205 boss fights is next.</summary>
    public int b1;

    /// <summary>A lost boss round may be fought again for coins or an advert.</summary>
    public bool rescusit = true;

    /// <summary>The mini-game or battle mode.</summary>
    public int minigameMap;

    public bool Survival, TwoPlayerSurvival;

    /// <summary>Off, nobody loses health and only a fall decides.</summary>
    public bool HealthBar = true;

    /// <summary>Everybody gets the first player's weapon.</summary>
    public bool RandomSameWeapon;

    public bool Gravity = true, EnergyShield = true, Damage;

    /// <summary>Shots stop at walls.</summary>
    public bool bulletColWall;

    public float jumpTime = 30, jumpForce = 175;

    /// <summary>At most 0.2.</summary>
    public float VolumeMusic = 0.1f;

    /// <summary>At most 0.25.</summary>
    public float VolumeSoundEffect = 0.125f;

    /// <summary>The controls are laid out for a left-handed player.</summary>
    public bool LeftUser;

    /// <summary>The running match is played with two hands.</summary>
    public bool DoubleHand;

    /// <summary>The running match is the tutorial's.</summary>
    public bool TutCall;

    /// <summary>The player lives where adverts need consent.</summary>
    public bool IsEuropean;

    /// <summary>Adverts wait for their start.</summary>
    public bool ActiveAd = true;

    /// <summary>The player has been told that the device is offline.</summary>
    public bool warnWifi;

    /// <summary>The menu's start button.</summary>
    public Action? PressStart;

    /// <summary>Played by the menus when they refuse something.</summary>
    public Clip? wrongSound = CommonSounds.Wrong;

    /// <summary>Of each slot: −1 absent, 0 a person, 1 to 3 a bot of growing strength.</summary>
    public int[] TypePl { get => choices.Kinds; set => choices.Kinds = value; }

    public int[] TeamPl { get => choices.Teams; set => choices.Teams = value; }

    /// <summary>The weapon's number of each slot; 0 is random.</summary>
    public int[] Weapons => choices.Weapons;

    public int[] Accessories => choices.Accessories;

    /// <summary>Of each slot, a character for each part of the body; see <see cref="ColourCode"/>.</summary>
    public string[] Colours => choices.Colours;

    /// <summary>Of each slot: 0 none, 1 in the team's colour, 2 white.</summary>
    public int[] Outlines => choices.Outlines;

    /// <summary>−1 random, 0 to 40 built in, from 41 on the player's own.</summary>
    public int map { get => choices.Arena; set => choices.Arena = value; }

    public float damageMult { get => choices.Damage; set => choices.Damage = value; }

    private GameServices Services => Object.Need<GameServices>();

    public bool IsPresent(int slot) => TypePl[slot] >= 0;

    /// <summary>Rounds that a team has won in the running series.</summary>
    public int TeamWins(int team)
    {
        var most = 0;
        for (var slot = 0; slot < 4; slot++)
            if (IsPresent(slot) && TeamPl[slot] == team)
                most = Math.Max(most, VictoryPl[slot]);
        return most;
    }

    protected override void OnCreate()
    {
        if (World.Shared<GameManager>() != null)
        {
            Object.Destroy();
            return;
        }
        World.Share(this);
        Object.KeepAcrossScenes();
        IsEuropean = Consent.IsNeeded(Services.Language);
        LoadSettings();
        ApplyVolumes();
        activateAd();
    }

    /// <summary>From now on the players' choices are changed for one match only: they are neither stored nor kept.</summary>
    public void BorrowChoices()
    {
        untouched ??= choices;
        choices = untouched.Copy();
    }

    /// <summary>Puts the players' own choices back.</summary>
    public void ReturnChoices()
    {
        choices = untouched ?? choices;
        untouched = null;
    }

    /// <summary>Tells the speakers how loud the player wants music and effects.</summary>
    public void ApplyVolumes()
    {
        World.Sounds.MusicVolume = 5 * VolumeMusic;
        World.Sounds.EffectVolume = 4 * VolumeSoundEffect;
    }

    /// <summary>Starts the adverts that wait for it, once the player has agreed where that is needed.</summary>
    public void activateAd()
    {
        if (!ActiveAd || IsEuropean && World.Preferences.GetInt(StoreKey.Consent) == 0)
            return;
        ActiveAd = false;
        Services.Adverts.Start();
    }

    /// <summary>Starts the tutorial's match, unless it was finished before.</summary>
    public void TutorialCall()
    {
        if (World.Preferences.GetInt(StoreKey.TutorialDone) != 0)
            return;
        (Mode, TutCall, Survival, Weapons[0]) = (1, true, false, 1);
        Later(() => PressStart?.Invoke(), 0);
    }
}
