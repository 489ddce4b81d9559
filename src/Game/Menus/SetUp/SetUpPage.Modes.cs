using Brivo.Kit;
using Brivo.Match;
using Brivo.Profile;
using Brivo.Services;

namespace Brivo.Menus;

/// <summary>What opens the page: each door brings its usual line-up along and keeps what fits of the one before.</summary>
public sealed partial class SetUpPage
{
    /// <summary>What the middle of the page shows, where the game has something of its own.</summary>
    private SceneObject? chooser;

    /// <summary>The game that will be played.</summary>
    public static GamePlan Chosen => GamePlan.Of(Own.Mode, Own.GameNumber);

    public void Open(Door door)
    {
        if (Own.Level < door.Level)
        {
            Menu.Refuse(Texts.FromLevel(door.Level, PlayerLevel.StartOf(door.Level) - Own.Experience));
            return;
        }
        if (!Menu.BeginTurn(MenuSounds.Open))
            return;
        door.LineUp(Own);
        Own.Mode = Own.IsPresent(3) ? 4 : door.Mode;
        GameServices.Instance.Analytics.SetGameMode(door.CountedAs);
        title.Text = door.Title;
        Menu.Turn(this, Start.Button);
        chooser?.Destroy();
        chooser = Chosen.Chooser() ?? (GameChooser.IsNeeded ? new GameChooser(Menu).Object : null);
        if (chooser != null)
            Object.Add(InTheMiddle(chooser));
        ArenaChooser.Object.Active = chooser == null;
        ArenaChooser.ShowChosen();
        rulesButton.Active = Chosen.TakesRules;
        ShowPlayers(0);
    }

    /// <summary>A fourth player joins the other three.</summary>
    public void AddFourthPlayer()
    {
        Own.Mode = 4;
        Own.SlotKinds[3] = Own.FourthKind = 1;
        ShowPlayers(1);
    }

    private static SceneObject InTheMiddle(SceneObject part) => part.At(Anchor.Top, 0, -24).InTall(Anchor.Top, 0, -130, 2.15f);
}
