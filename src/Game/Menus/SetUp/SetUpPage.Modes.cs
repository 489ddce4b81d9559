using Brivo.Profile;
using Brivo.Services;

namespace Brivo.Menus;

/// <summary>The mode buttons of the first page: each brings its usual line-up along and keeps what fits of the one before.</summary>
public sealed partial class SetUpPage
{
    /// <summary>From this level on, bosses can be fought.</summary>
    public const int BossLevel = 4;

    public void Player1Button() => Open(1, Texts.OnePlayer, AnalyticsGameMode.OnePlayer, () =>
    {
        Game.TypePl = [BotOr(0, 0), BotOr(1, 1), -1, -1];
        (Game.TeamPl[0], Game.TeamPl[1]) = (0, 1);
    });

    public void Player2Button() => Open(2, Texts.TwoPlayers, AnalyticsGameMode.TwoPlayers, () =>
    {
        Game.TypePl = Game.Mode == 2 ? [Game.TypePl[0], Game.TypePl[1], -1, -1] : [0, 0, -1, -1];
        (Game.TeamPl[0], Game.TeamPl[1]) = (0, 1);
    });

    /// <summary>Three players, or four again if there were four.</summary>
    public void Player3Button()
    {
        var four = Game.Mode == 4;
        Open(four ? 4 : 3, Texts.MorePlayers, AnalyticsGameMode.ThreeFourPlayers, () =>
        {
            Game.TypePl = [BotOr(0, 0), BotOr(1, 0), BotOr(2, 1), four ? Game.TypePl[3] : -1];
            if (Game.Mode == Modes.Boss)
                Game.TeamPl[1] = 1;
        });
    }

    /// <summary>A fourth player joins the other three.</summary>
    public void Player4Button()
    {
        Game.Mode = 4;
        Game.TypePl[3] = 1;
        ShowPlayers(1);
    }

    /// <summary>Boss fights: the players are one team.</summary>
    public void boggle()
    {
        if (Game.level < BossLevel)
        {
            Menu.Refuse(Texts.FromLevel(BossLevel, PlayerLevel.StartOf(BossLevel) - Game.exp));
            return;
        }
        Open(Modes.Boss, Texts.BossFight, AnalyticsGameMode.BossFight, () =>
        {
            if (Game.Mode != Modes.Boss)
                Game.TypePl = [0, 3, -1, -1];
            (Game.TeamPl[0], Game.TeamPl[1]) = (0, 0);
        });
    }

    private void Open(int mode, string name, AnalyticsGameMode told, Action lineUp)
    {
        if (Menu.TransitionIncoming)
            return;
        Menu.SetTransition();
        Menu.Play(MenuSounds.ButtonPress1);
        lineUp();
        Game.Mode = mode;
        GameServices.Instance.Analytics.SetGameMode(told);
        title.Text = name;
        Menu.Turn(this, Start.Button);
        Maps.Object.Active = mode != Modes.Boss;
        Series.Object.Active = mode == Modes.Boss;
        Maps.SetMap();
        Series.tourChange(0);
        ShowPlayers(0);
    }

    /// <summary>The slot's bot stays; anybody else gives way.</summary>
    private static int BotOr(int slot, int other) => Game.TypePl[slot] is > 0 and var bot ? bot : other;
}
