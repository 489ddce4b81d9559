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
    public static GamePlan Chosen => GamePlan.Of(Game.Mode, Game.minigameMap);

    public void Open(Door door)
    {
        if (Game.level < door.Level)
        {
            Menu.Refuse(Texts.FromLevel(door.Level, PlayerLevel.StartOf(door.Level) - Game.exp));
            return;
        }
        if (!Menu.SetTransition(MenuSounds.ButtonPress1))
            return;
        door.LineUp(Game);
        Game.Mode = Game.IsPresent(3) ? 4 : door.Mode;
        GameServices.Instance.Analytics.SetGameMode(door.Told);
        title.Text = door.Title;
        Menu.Turn(this, Start.Button);
        chooser?.Destroy();
        chooser = Chosen.Chooser() ?? (GameChooser.IsNeeded ? new GameChooser(Menu).Object : null);
        if (chooser != null)
            Object.Add(InTheMiddle(chooser));
        Maps.Object.Active = chooser == null;
        Maps.SetMap();
        rulesButton.Active = Chosen.TakesRules;
        ShowPlayers(0);
    }

    /// <summary>A fourth player joins the other three.</summary>
    public void Player4Button()
    {
        Game.Mode = 4;
        Game.TypePl[3] = Game.Fourth = 1;
        ShowPlayers(1);
    }

    private static SceneObject InTheMiddle(SceneObject part) => part.At(Anchor.Top, 0, -24).InTall(Anchor.Top, 0, -130, 2.15f);
}
