using Brivo.Services;

namespace Brivo.Profile;

/// <summary>What the whole game remembers of the player from scene to scene: coins, progress and settings, and what he has chosen for a match.</summary>
public sealed partial class LocalProfile : Component
{
    /// <summary>The live one; every world of this game has it.</summary>
    public static LocalProfile Instance =>
        World.Current.Shared<LocalProfile>() ?? throw new InvalidOperationException("This world has no profile.");

    /// <summary>Rounds in a row that no person has won since the menu.</summary>
    public int LostRounds { get; set; }

    /// <summary>The player has got a weapon for having lost so often, which is enough until the menu opens again.</summary>
    public bool Comforted { get; set; }

    /// <summary>The player has been told that the device is offline.</summary>
    public bool WasToldOffline { get; set; }

    /// <summary>The menu opens this mode's page at once; see <see cref="Modes"/>.</summary>
    public int? Invitation { get; set; }

    /// <summary>What he has chosen for a match.</summary>
    public MatchChoices Choices { get; }

    /// <summary>What he has chosen for the costume duel.</summary>
    public CostumeChoices CostumeChoices { get; private set; } = null!;

    /// <summary>Some of his records couldn't be read whole.</summary>
    public bool HasDamagedRecords { get; private set; }

    public Unlockables Unlocks { get; private set; } = null!;

    private GameServices Services => Object.Need<GameServices>();

    public LocalProfile() => Choices = new LocalChoices(this);

    /// <summary>Whoever plays alone steers with a stick and buttons.</summary>
    public bool HasButtonsAlone => WantsButtons.Value && Services.Settings.OffersButtons;

    /// <summary>Whoever plays in that slot steers with a stick and buttons.</summary>
    public bool HasButtons(MatchChoices choices, int slot) => HasButtonsAlone && choices.IsHere(slot) && choices.OffersButtons;

    protected override void OnCreate()
    {
        if (World.Shared<LocalProfile>() != null)
        {
            Object.Destroy();
            return;
        }
        World.Share(this);
        Object.KeepAcrossScenes();
        LoadChoices();
        LoadRecords();
        LoadProgress();
        Unlocks = new(World.Saves);
        ApplyVolumes();
        StartAdverts();
    }

    /// <summary>Starts the adverts, once the player has agreed where that is needed.</summary>
    public void StartAdverts() => Services.Adverts.Start(Services.Agreed ?? !Consent.IsNeeded(Services.Language));
}
