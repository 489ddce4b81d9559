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
    private readonly Group[] teamButtons = [new(), new(), new(), new()];
    private readonly SceneObject teamRow;
    private readonly Dropdown kind;

    /// <summary>Who may play there, in the order of the list; see <see cref="PlayerChoices.Kind"/>.</summary>
    private List<int> kinds = [];

    /// <param name="side">0 left, 1 right.</param>
    public PlayerPanel(SetUpPage page, int side)
    {
        (this.page, this.side) = (page, side);
        _ = new SceneObject("Player")
        {
            this,
            new Place(300, 200),
            new SceneObject("Name") { Place.Fixed(Anchor.Top, 0, 0, 300, 44), title },
            Choice(ChooseKind).At(Anchor.Top, 0, -45).As(out kind),
            Across(6, Enumerable.Range(0, 4).Select(TeamButton)).At(Anchor.Top, 0, -110).As(out teamRow),
        };
        Footer = new(page, side, AddPlayer);
    }

    public PlayerFooter Footer { get; }

    /// <summary>The player whom it sets up now, 0 to 3.</summary>
    private int Slot => 2 * page.Pair + side;

    private MatchChoices Choices => page.Choices;

    /// <summary>Turns to the player whose turn it is now.</summary>
    public void Show()
    {
        kinds = [.. Choices.KindsFor(Slot)];
        kind.Clear();
        kind.Add(kinds.Select(NameOf));
        Refresh();
    }

    /// <summary>Shows what is chosen for that player.</summary>
    public void Refresh()
    {
        var player = Choices.Players[Slot];
        kind.Value = kinds.Contains(player.Kind) ? kinds.IndexOf(player.Kind) : kinds.FindIndex(static one => one >= 0);
        kind.Object.Active = kinds.Count > 1 && !Choices.IsVacant(Slot);
        teamRow.Active = Choices.HasTeams && !Choices.IsVacant(Slot);
        title.Text = Texts.Player(Slot);
        title.Lettering = title.Lettering with { Colour = TeamColour.Bright[player.Team] };
        for (var team = 0; team < 4; team++)
            (teamTicks[team].Active, teamButtons[team].Alpha) = team == player.Team ? (true, 1) : (false, 0.5f);
        Footer.Show(Slot);
    }

    /// <summary>It comes with the page, and again when the wardrobe makes room for it.</summary>
    protected override void OnEnable() => Object.SlideIn(side == 0 ? -540 : 540, 0, 0.1f);

    private static string NameOf(int kind) =>
        kind switch
        {
            < 0 => Texts.Nobody,
            0 => Texts.Human,
            _ => GameServices.Instance.Settings.NamesBotLevels ? Texts.Bot(kind) : Texts.BotStars(kind),
        };

    private void ChooseKind(int chosen)
    {
        // The list tells also when it only shows what a door has changed.
        if (kinds[chosen] != Choices.Players[Slot].Kind)
            Choices.Seat(Slot, kinds[chosen]);
    }

    /// <summary>A bot takes the empty place.</summary>
    private void AddPlayer() => Choices.Seat(Slot, 1);

    private SceneObject TeamButton(int team)
    {
        var button = RoundButton("icon-check", () => Choices.Join(Slot, team), Hue.Teams[team]);
        button.Add(teamButtons[team]);
        teamTicks[team] = button.Children[0];
        return button;
    }
}
