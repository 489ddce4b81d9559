using Brivo.Duel;
using Brivo.Weapons;
using static Brivo.Menus.Kit;

namespace Brivo.Menus;

/// <summary>Sets one player up: who steers the fighter, and its team.</summary>
public sealed class PlayerPanel : Component
{
    private static readonly Hue[] Teams = [Hue.Blue, Hue.Amber, Hue.Green, Hue.Pink];

    private readonly SetUpPage page;
    private readonly int side;
    private readonly Label title = new("", Words(34));
    private readonly Label weapon, ally = new("", Words(22) with { Colour = Hue.Blue.Light });
    private readonly SceneObject arms, letters, arrows;
    private readonly SceneObject[] TeamToggle = new SceneObject[4];
    private readonly SceneObject Dropdowns, TeamOption, addPlayer;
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
        Foot = new("Fighter")
        {
            new Place { Size = new(300, 64) },
            new SceneObject("Weapon")
            {
                new Place(), Click(() => page.Menu.Refuse(Texts.NotYet(Texts.OwnWeapon))), new Row { Gap = 6, Padding = new(8, 0) }, new Highlight(),
                Picture("icon-lock", 24, 24), Text("", Words(24)).As(out weapon),
            }.At(Anchor.Top).As(out arms),
            new SceneObject("Ally") { Place.Fixed(Anchor.Bottom, 0, 4, 300, 28), ally },
            Across(16, KeyCaps.Build(Key.W, Key.A, Key.S, Key.D).As(out letters), KeyCaps.Build(Key.Up, Key.Left, Key.Down, Key.Right).As(out arrows)).At(Anchor.Bottom),
            new SceneObject("Nobody")
            {
                Place.Fixed(Anchor.Bottom, 0, 76, 180, 312), new Image("player-ghost"),
                RoundButton("icon-plus", AddPlayer, Hue.Green).At(Anchor.Middle, 0, 24),
            }.As(out addPlayer),
        };
    }

    /// <summary>Stands under the fighter: the weapon, and the keys that move it. Where there is no fighter, one can be called.</summary>
    public SceneObject Foot { get; }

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
        kind.Add([Texts.Nobody, .. Enumerable.Range(FirstKind, 4 - FirstKind).Select(one => one == 0 ? Texts.Human : Texts.Bot(one))]);
        kind.Value = chosen < 0 ? 0 : Math.Max(chosen - FirstKind, 0) + 1;
        Dropdowns.Active = !Joins;
        TeamOption.Active = Game.Mode is 3 or 4 && !Joins;
        setTeamButton(Game.TeamPl[Slot]);
    }

    private void RefreshPlayerPanel(int chosen)
    {
        Game.TypePl[Slot] = chosen == 0 ? -1 : chosen - 1 + FirstKind;
        page.ShowFeet();
    }

    /// <summary>Who the others are decides which keys a player has.</summary>
    public void ShowFoot()
    {
        var present = Game.IsPresent(Slot);
        addPlayer.Active = !present;
        arms.Active = present;
        weapon.Text = Weapon.Find(Game.Weapons[Slot])?.Name.ToUpperInvariant() ?? Texts.RandomWeapon;
        ally.Text = Game.Mode == Modes.Boss && Game.TypePl[Slot] > 0 ? Texts.Ally : "";
        var (person, alone) = (Game.TypePl[Slot] == 0, Game.TypePl.Count(kind => kind == 0) == 1);
        letters.Active = person && (side == 0 || alone);
        arrows.Active = person && (side == 1 || alone);
    }

    private void AddPlayer()
    {
        if (Joins)
            page.Player4Button();
        else
            kind.Value = 1;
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
        var button = RoundButton("icon-check", () => setTeamButton(team), Teams[team]);
        TeamToggle[team] = button.Children[0];
        return button;
    }
}
