using Brivo.Fighter;
using Brivo.Kit;
using Brivo.Profile;
using Brivo.Services;
using static Brivo.Kit.Widgets;

namespace Brivo.Menus;

/// <summary>Sets one player up: who steers the fighter, and its team.</summary>
public sealed class PlayerPanel : Component
{
    private readonly SetUpPage page;
    private readonly int side;
    private readonly Label title = new("", Words(34));
    private readonly SceneObject[] TeamToggle = new SceneObject[4];
    private readonly SceneObject Dropdowns, TeamOption;
    private readonly Dropdown kind;

    /// <param name="side">0 left, 1 right.</param>
    public PlayerPanel(SetUpPage page, int side)
    {
        (this.page, this.side) = (page, side);
        _ = new SceneObject("Player")
        {
            this, new Place { Size = new(300, 200) },
            new SceneObject("Name") { Place.Fixed(Anchor.Top, 0, 0, 300, 44), title },
            Choice(RefreshPlayerPanel).At(Anchor.Top, 0, -48).As(out Dropdowns).As(out kind),
            Across(6, Enumerable.Range(0, 4).Select(TeamButton)).At(Anchor.Top, 0, -120).As(out TeamOption),
        };
        Foot = new(page.Menu, side, AddPlayer);
    }

    public PlayerFoot Foot { get; }

    /// <summary>The player whom it sets up now, 0 to 3.</summary>
    private int Slot => 2 * page.Page + side;

    private static GameManager Game => GameManager.instance;

    /// <summary>Only the first two players can be people.</summary>
    private int FirstKind => page.Page == 0 ? 0 : 1;

    /// <summary>The place of a fourth player who would have to join three others first.</summary>
    private bool Joins => Game.Mode == 3 && Slot == 3;

    public void Show()
    {
        var chosen = Game.TypePl[Slot];
        kind.Clear();
        kind.Add([Texts.Nobody, .. Enumerable.Range(FirstKind, 4 - FirstKind).Select(one => one == 0 ? Texts.Human : GameServices.Instance.Settings.MediumCpu ? Texts.Bot(one) : Texts.BotStars(one))]);
        kind.Value = chosen < 0 ? 0 : Math.Max(chosen - FirstKind, 0) + 1;
        Dropdowns.Active = !Joins;
        TeamOption.Active = Game.Mode is 3 or 4 && !Joins;
        setTeamButton(Game.TeamPl[Slot]);
    }

    private void RefreshPlayerPanel(int chosen)
    {
        Game.TypePl[Slot] = chosen == 0 ? -1 : chosen - 1 + FirstKind;
        if (Slot == 3)
            Game.Fourth = Game.TypePl[3];
        page.ShowFeet();
    }

    /// <summary>Who the others are decides which keys a player has.</summary>
    public void ShowFoot() => Foot.Show(Slot);

    private void AddPlayer()
    {
        if (Joins)
            page.Player4Button();
        else
            kind.Value = 2 - FirstKind;
    }

    private void setTeamButton(int team)
    {
        Game.TeamPl[Slot] = team;
        title.Text = Texts.Player(Slot);
        title.Lettering = title.Lettering with { Colour = TeamColour.Bright[team] };
        for (var one = 0; one < 4; one++)
            TeamToggle[one].Active = one == team;
    }

    private SceneObject TeamButton(int team)
    {
        var button = RoundButton("icon-check", () => setTeamButton(team), Hue.Teams[team]);
        TeamToggle[team] = button.Children[0];
        return button;
    }
}
