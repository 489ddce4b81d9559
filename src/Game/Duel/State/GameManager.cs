namespace Brivo.Duel;

/// <summary>What the whole game remembers from scene to scene: mode, players, arena, rules, coins and settings.</summary>
public sealed partial class GameManager : Component
{
    /// <summary>The live one; a world of this game always has it.</summary>
    public static GameManager instance => World.Current.Shared<GameManager>() ?? throw new InvalidOperationException("This world has no game state.");

    /// <summary>See <see cref="Modes"/>.</summary>
    public int Mode { get; set; }

    /// <summary>Of each slot: −1 absent, 0 a person, 1 to 3 a bot of growing strength.</summary>
    public int[] TypePl { get; set; } = [0, 1, -1, -1];

    public int[] TeamPl { get; set; } = [0, 1, 2, 3];

    /// <summary>Rounds that each slot has won in the running series.</summary>
    public int[] VictoryPl { get; } = new int[4];

    public int exp { get; set; }

    public int level { get; set; }

    public int coins { get; set; }

    /// <summary>Matches played.</summary>
    public int nombreParty { get; set; }

    /// <summary>Matches left that pay extra experience; −1 is none.</summary>
    public int bonusExpMatch { get; set; } = -1;

    /// <summary>Matches left that pay extra coins; −1 is none.</summary>
    public int bonusCoinsMatch { get; set; } = -1;

    /// <summary>Which of the 205 boss fights is next.</summary>
    public int b1 { get; set; }

    /// <summary>A lost boss round may be fought again for coins or an advert.</summary>
    public bool rescusit { get; set; } = true;

    /// <summary>−1 random, 0 to 40 built in, from 41 on the player's own.</summary>
    public int map { get; set; } = 21;

    /// <summary>Survival map i, as −(i + 1).</summary>
    public int mapSurvival { get; set; } = -1;

    /// <summary>The mini-game or battle mode.</summary>
    public int minigameMap { get; set; }

    public bool Survival { get; set; }

    public bool TwoPlayerSurvival { get; set; }

    /// <summary>Off, nobody loses health and only a fall decides.</summary>
    public bool HealthBar { get; set; }

    /// <summary>Everybody gets the first player's weapon.</summary>
    public bool RandomSameWeapon { get; set; }

    public bool Gravity { get; set; } = true;

    public bool EnergyShield { get; set; } = true;

    public bool Damage { get; set; }

    /// <summary>Shots stop at walls.</summary>
    public bool bulletColWall { get; set; }

    public float damageMult { get; set; } = 1;

    public float jumpTime { get; set; } = 30;

    public float jumpForce { get; set; } = 175;

    /// <summary>0 to 0.2.</summary>
    public float VolumeMusic { get; set; } = 0.1f;

    /// <summary>0 to 0.25.</summary>
    public float VolumeSoundEffect { get; set; } = 0.125f;

    public bool LeftUser { get; set; }

    /// <summary>The running match is played with two hands.</summary>
    public bool DoubleHand { get; set; }

    /// <summary>Two-hand control is on offer.</summary>
    public bool DoubleHandChecker { get; set; }

    /// <summary>The running match is the tutorial's.</summary>
    public bool TutCall { get; set; }

    public bool IsEuropean { get; set; }

    /// <summary>The player has been told once that the device is offline.</summary>
    public bool warnWifi { get; set; }

    public bool firstTimeShowDaily { get; set; }

    /// <summary>Played by the menus when they refuse something.</summary>
    public Clip? wrongSound { get; set; }

    public bool IsPresent(int slot) => TypePl[slot] >= 0;

    /// <summary>Stores the settings of the match that the menu is about to start.</summary>
    public void SaveParam()
    {
    }

    /// <summary>Starts the tutorial's match, unless it was finished before.</summary>
    public void TutorialCall()
    {
    }

    public void dayRemove() => firstTimeShowDaily = true;
}
