using Brivo.Fighters;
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
    private readonly SceneObject[] teamTicks = new SceneObject[4];
    private readonly SceneObject kindRow,
        teamRow;
    private readonly Dropdown kind;

    /// <param name="side">0 left, 1 right.</param>
    public PlayerPanel(SetUpPage page, int side)
    {
        (this.page, this.side) = (page, side);
        _ = new SceneObject("Player")
        {
            this,
            new Place { Size = new(300, 200) },
            new SceneObject("Name") { Place.Fixed(Anchor.Top, 0, 0, 300, 44), title },
            Choice(ChooseKind).At(Anchor.Top, 0, -48).As(out kindRow).As(out kind),
            Across(6, Enumerable.Range(0, 4).Select(TeamButton)).At(Anchor.Top, 0, -120).As(out teamRow),
        };
        Footer = new(page.Menu, side, AddPlayer);
    }

    public PlayerFooter Footer { get; }

    /// <summary>The player whom it sets up now, 0 to 3.</summary>
    private int Slot => 2 * page.Pair + side;

    private static LocalProfile Own => LocalProfile.Instance;

    /// <summary>Only the first two players can be people.</summary>
    private int FirstKind => page.Pair == 0 ? 0 : 1;

    /// <summary>The place of a fourth player who would have to join three others first.</summary>
    private bool Joins => Own.Mode == 3 && Slot == 3;

    public void Show()
    {
        var chosen = Own.SlotKinds[Slot];
        kind.Clear();
        kind.Add([
            Texts.Nobody,
            .. Enumerable
                .Range(FirstKind, 4 - FirstKind)
                .Select(one =>
                    one == 0 ? Texts.Human
                    : GameServices.Instance.Settings.NamesBotLevels ? Texts.Bot(one)
                    : Texts.BotStars(one)
                ),
        ]);
        kind.Value = chosen < 0 ? 0 : Math.Max(chosen - FirstKind, 0) + 1;
        kindRow.Active = !Joins;
        teamRow.Active = Own.Mode is 3 or 4 && !Joins;
        SetTeam(Own.SlotTeams[Slot]);
    }

    private void ChooseKind(int chosen)
    {
        Own.SlotKinds[Slot] = chosen == 0 ? -1 : chosen - 1 + FirstKind;
        if (Slot == 3)
            Own.FourthKind = Own.SlotKinds[3];
        page.ShowFooters();
    }

    /// <summary>Who the others are decides which keys a player has.</summary>
    public void ShowFooter() => Footer.Show(Slot);

    private void AddPlayer()
    {
        if (Joins)
            page.AddFourthPlayer();
        else
            kind.Value = 2 - FirstKind;
    }

    private void SetTeam(int team)
    {
        Own.SlotTeams[Slot] = team;
        title.Text = Texts.Player(Slot);
        title.Lettering = title.Lettering with { Colour = TeamColour.Bright[team] };
        for (var one = 0; one < 4; one++)
            teamTicks[one].Active = one == team;
    }

    private SceneObject TeamButton(int team)
    {
        var button = RoundButton("icon-check", () => SetTeam(team), Hue.Teams[team]);
        teamTicks[team] = button.Children[0];
        return button;
    }
}
