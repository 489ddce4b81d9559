namespace Brivo.Tests.Runtime.Interface;

public class TouchTests
{
    private readonly List<string> told = [];

    [Theory]
    [InlineData(1)]
    [InlineData(0)]
    public void Every_finger_stays_with_the_control_that_it_went_down_on(float timeScale)
    {
        var (left, right) = (Telling("left"), Telling("right"));
        var hand = new PageHands(PageHands.At(0, 0, left), PageHands.At(200, 0, right));
        hand.World.Time.Scale = timeScale;
        hand.Down(1, 50, 25);
        hand.Down(2, 250, 25);
        hand.Down(3, 60, 25);
        Assert.True(left.Pressed && right.Pressed);
        hand.Up(3);
        hand.Slide(1, 250, 25);
        Assert.Equal(ControlState.Idle, left.State);
        hand.Up(1);
        hand.Slide(2, 50, 25);
        hand.Slide(2, 260, 30);
        hand.Up(2);
        Assert.Equal(["left down", "right down", "left up", "right up", "right clicked"], told);
    }

    [Theory, InlineData(false), InlineData(true)]
    public void A_finger_that_is_taken_away_clicks_nothing_nor_does_a_key(bool isKey)
    {
        var button = Telling("button");
        var hand = new PageHands(PageHands.At(0, 0, button));
        hand.World.Pages.Select(button);
        if (isKey)
            hand.World.Input.Set(Key.Enter, true);
        else
            hand.World.Input.PutDown(1, new(50, 25));
        hand.World.Frame(0.02f);
        hand.World.Input.HasFocus = false;
        hand.World.Input.LetGo();
        hand.World.Frame(0.02f);
        Assert.Equal(["button down", "button up"], told);
    }

    [Fact]
    public void The_frontmost_thing_takes_the_finger_unless_it_lets_it_through()
    {
        var veil = new Group();
        var front = Telling("front");
        var hand = new PageHands(PageHands.At(0, 0, Telling("back")), new SceneObject("over") { veil, PageHands.At(0, 0, front) });
        hand.Tap(50, 25);
        front.Open = false;
        hand.Tap(50, 25);
        Assert.Equal(ControlState.Closed, front.State);
        veil.Solid = false;
        hand.World.Play(0.5f);
        hand.Tap(50, 25);
        Assert.Equal(["front down", "front up", "front clicked", "back down", "back up", "back clicked"], told);
    }

    [Fact]
    public void A_double_click_presses_only_what_was_there_for_the_first_one()
    {
        var (first, second) = (Telling("first"), Telling("second"));
        var hand = new PageHands(PageHands.At(0, 0, second), PageHands.At(0, 0, first));
        first.Clicked.Add(() => first.Object.Active = false);
        hand.Tap(50, 25);
        hand.World.Play(0.2f);
        hand.Tap(52, 25);
        Assert.DoesNotContain("second down", told);
        hand.Tap(80, 25);
        Assert.Contains("second clicked", told);
    }

    [Fact]
    public void Behind_a_modal_group_nothing_is_reached_not_even_the_world()
    {
        var hand = new PageHands(PageHands.At(0, 0, Telling("back")), new SceneObject("pop-up") { new Group { Modal = true } });
        hand.Down(1, 50, 25);
        Assert.True(hand.World.Pages.Has(hand.World.Input.Touches[0].Finger));
        hand.Press(Key.Enter, Key.Enter);
        Assert.Empty(told);
    }

    [Fact]
    public void Whoever_lets_go_of_what_something_modal_has_covered_meanwhile_has_pressed_nothing()
    {
        var back = Telling("back");
        var panel = new SceneObject("pop-up") { new Group { Modal = true } }.Hidden();
        var hand = new PageHands(PageHands.At(0, 0, back), panel);
        hand.Down(1, 50, 25);
        panel.Active = true;
        hand.Up(1);
        panel.Active = false;
        hand.World.Pages.Select(back);
        hand.World.Input.Set(Key.Enter, true);
        hand.World.Frame(0.02f);
        panel.Active = true;
        hand.World.Input.Set(Key.Enter, false);
        hand.World.Frame(0.02f);
        Assert.Equal(["back down", "back up", "back down", "back up"], told);
    }

    [Fact]
    public void What_comes_under_a_finger_is_pressed_once_it_has_started()
    {
        var hand = new PageHands();
        hand.World.Spawn(PageHands.At(0, 0, Telling("fresh")), hand.Page);
        hand.Tap(50, 25);
        Assert.Empty(told);
        hand.Tap(50, 25);
        Assert.Equal(["fresh down", "fresh up", "fresh clicked"], told);
    }

    [Fact]
    public void A_component_of_the_game_gets_the_finger_with_its_way()
    {
        var pad = new Pad();
        var hand = new PageHands(PageHands.At(100, 0, pad));
        hand.World.Input.Screen = new Vector2(2560, 1440);
        hand.Down(1, 300, 50);
        hand.Slide(1, 900, 50);
        hand.Up(1);
        Assert.Equal(["down 150 25 inside", "drag 450 25 by 300", "up 450 25"], pad.Told);
    }

    [Fact]
    public void In_a_scroll_view_a_tap_clicks_a_pull_scrolls_and_what_is_out_of_sight_is_out_of_reach()
    {
        var rows = new SceneObject("rows") { new Place(), new Column() };
        for (var i = 0; i < 10; i++)
            rows.Add(PageHands.At(0, 0, Telling($"row {i}")));
        var view = new ScrollView();
        var hand = new PageHands(new SceneObject("view") { Place.Fixed(Anchor.BottomLeft, 0, 300, 100, 100), view, rows });
        hand.Tap(50, 290);
        Assert.Empty(told);
        hand.Tap(50, 325);
        Assert.Equal("row 1 clicked", told[^1]);
        told.Clear();
        hand.Down(1, 50, 325);
        hand.Slide(1, 50, 375);
        hand.World.Play(0.2f);
        hand.Up(1);
        Assert.Equal(["row 1 down", "row 1 up"], told);
        Assert.Equal(50 / 400f, view.Position, 1e-3f);
        hand.World.Input.Point(new Vector2(50, 325));
        hand.World.Input.TurnWheel(new Vector2(0, -1));
        hand.World.Play(3);
        Assert.Equal((50 + 90) / 400f, view.Position, 0.02f);
        view.Position = 1;
        hand.Tap(50, 325);
        Assert.Equal("row 9 clicked", told[^1]);
    }

    [Fact]
    public void What_is_scrolled_is_shown_on_its_way_between_two_frames()
    {
        var list = PageHands.At(0, 0);
        list.Need<Place>().Size = new(100, 500);
        var hand = new PageHands(new SceneObject("view") { Place.Fixed(Anchor.BottomLeft, 0, 0, 100, 100), new ScrollView(), list });
        hand.Down(1, 50, 10);
        hand.Slide(1, 50, 30);
        hand.World.Input.Slide(1, new(50, 70));
        hand.World.Run(0.02);
        hand.World.Interpolation.Show(0.25f);
        Layout.Arrange(hand.World.Roots().First());
        Assert.Equal(30, Place.On(list).Bounds.High.Y - 100, 0.1f);
    }

    [Fact]
    public void A_grid_comes_to_rest_where_its_rows_are_whole()
    {
        var cells = new SceneObject("cells")
        {
            new Place(),
            new Grid(1, 100, 140) { Gap = 10 },
        };
        for (var i = 0; i < 10; i++)
            cells.Add(PageHands.At(0, 0));
        var view = new ScrollView();
        var hand = new PageHands(new SceneObject("view") { Place.Fixed(Anchor.BottomLeft, 0, 0, 100, 290), view, cells });
        hand.World.Input.Point(new Vector2(50, 100));
        hand.World.Input.TurnWheel(new Vector2(0, -1));
        hand.World.Play(3);
        Assert.Equal(150 / 1200f, view.Position, 1e-3f);
        hand.Down(1, 50, 100);
        hand.Slide(1, 50, 200);
        hand.World.Play(0.2f);
        hand.Up(1);
        hand.World.Play(3);
        Assert.Equal(300 / 1200f, view.Position, 1e-3f);
    }

    [Fact]
    public void A_slider_in_a_list_is_pulled_and_not_the_list()
    {
        var slider = new Slider { Upright = true };
        var view = new ScrollView();
        var rows = new SceneObject("rows")
        {
            new Place(),
            new Column(),
            PageHands.At(0, 0, slider),
            PageHands.At(0, 0),
            PageHands.At(0, 0),
        };
        var hand = new PageHands(new SceneObject("view") { Place.Fixed(Anchor.BottomLeft, 0, 0, 100, 50), view, rows });
        hand.Down(1, 50, 10);
        hand.Slide(1, 50, 40);
        hand.Slide(1, 50, 45);
        Assert.Equal((0.9f, 0), (slider.Value, view.Position));
    }

    [Fact]
    public void A_turned_button_is_hit_where_it_is_seen()
    {
        var thing = PageHands.At(200, 200, Telling("button"));
        thing.LocalRotation = 90;
        var hand = new PageHands(thing);
        hand.Tap(280, 225);
        Assert.Empty(told);
        hand.Tap(175, 280);
        Assert.Equal("button clicked", told[^1]);
    }

    [Fact]
    public void A_control_may_end_itself_while_it_is_pressed()
    {
        var button = Telling("button");
        var thing = PageHands.At(0, 0, button);
        button.WentDown.Add(() => thing.Destroy());
        var hand = new PageHands(thing);
        hand.Tap(50, 25);
        Assert.Equal(["button down", "button up"], told);
    }

    private Button Telling(string name)
    {
        var button = new Button();
        button.WentDown.Add(() => told.Add(name + " down"));
        button.WentUp.Add(() => told.Add(name + " up"));
        button.Clicked.Add(() => told.Add(name + " clicked"));
        return button;
    }

    private sealed class Pad : Component, ITouchable
    {
        public List<string> Told { get; } = [];

        public void PointerDown(in Pointer pointer) =>
            Told.Add($"down {pointer.Position.X} {pointer.Position.Y}{(pointer.Inside ? " inside" : "")}");

        public void PointerDrag(in Pointer pointer) => Told.Add($"drag {pointer.Position.X} {pointer.Position.Y} by {pointer.Moved.X}");

        public void PointerUp(in Pointer pointer) => Told.Add($"up {pointer.Position.X} {pointer.Position.Y}");
    }
}
