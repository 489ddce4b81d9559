using Brivo.Kit;
using Brivo.Match;
using Brivo.Profile;
using Brivo.Services;
using Brivo.Sound;

namespace Brivo.Menus;

/// <summary>What opens the page: each door brings its choices and its usual line-up along, and keeps what fits of the one before.</summary>
public sealed partial class SetUpPage
{
    /// <summary>What the middle of the page shows, where the game has something of its own.</summary>
    private SceneObject? chooser;

    /// <summary>What is chosen here; whose that is depends on the door.</summary>
    public MatchChoices Choices { get; private set; } = new();

    /// <summary>The game that will be played.</summary>
    public GamePlan Game => GamePlan.Of(Choices);

    private static LocalProfile Own => LocalProfile.Instance;

    public void Open(Door door)
    {
        if (Own.Level < door.Level)
        {
            Menu.Refuse(Texts.FromLevel(door.Level, PlayerLevel.StartOf(door.Level) - Own.Experience));
            return;
        }
        if (!Menu.BeginTurn(MenuSounds.Open))
            return;
        var choices = door.Choices();
        door.LineUp(choices);
        (choices.Mode, choices.Places) = (door.Mode, door.Places);
        if (door.BeginsWithFirst)
            choices.GameNumber = 0;
        GameServices.Instance.Analytics.SetGameMode(door.CountedAs);
        title.Text = door.Title;
        MusicPlayer.Play(door.Tune);
        Menu.Turn(this, Start.Button);
        Show(choices);
    }

    /// <summary>What keeps the player from a game that he hasn't got catches his eye.</summary>
    public void PointToPrice() => chooser?.Get<GameChooser>()?.PointToPrice();

    /// <summary>Works on these choices from now on.</summary>
    private void Show(MatchChoices choices)
    {
        Choices.Changed.Remove(Refresh);
        Choices = Menu.Scenery.Choices = choices;
        Choices.Changed.Add(Refresh);
        chooser?.Destroy();
        chooser = Game.Chooser(choices) ?? (GameChooser.IsNeeded(choices) ? new GameChooser(this).Object : null);
        if (chooser != null)
        {
            Object.Add(InTheMiddle(chooser));
            chooser.SlideIn(0, 420);
        }
        ArenaChooser.Renew();
        ShowPlayers(0);
        Wardrobe.Object.Active = false;
        // Whoever wears nothing yet shouldn't have to look for it, nor who comes back from a match to change.
        if (!choices.HasClothes || Own.Invitation == null && choices.Players.Any(static player => player.Outfit.Clothes != default))
            return;
        Wardrobe.Show(0);
        World.Pages.BeginAt(Start.Button);
    }

    /// <summary>Over the weapons of the two who stand below.</summary>
    private static SceneObject InTheMiddle(SceneObject part)
    {
        part.LocalScale = new(0.9f);
        return part.At(Anchor.Top, 0, -18).InTall(Anchor.Top, 0, -124, 1.78f, growth: 1.22f);
    }
}
