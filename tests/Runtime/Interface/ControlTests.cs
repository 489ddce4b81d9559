namespace Brivo.Tests.Runtime.Interface;

public class ControlTests
{
    [Fact]
    public void Values_set_by_code_are_told_only_when_they_change()
    {
        var told = new List<object>();
        var slider = new Slider { Max = 5, Whole = true };
        var toggle = new Toggle();
        var dropdown = Choice("none", "human", "bot");
        slider.Changed.Add(value => told.Add(value));
        toggle.Changed.Add(value => told.Add(value));
        dropdown.Changed.Add(value => told.Add(value));
        _ = new PageHands(PageHands.At(0, 0, slider), PageHands.At(0, 0, toggle), PageHands.At(0, 0, dropdown));
        (slider.Value, slider.Value, slider.Value) = (2.2f, 2, 9);
        (toggle.On, toggle.On) = (true, true);
        (dropdown.Value, dropdown.Value) = (2, 2);
        Assert.Equal([2f, 5f, true, 2], told);
        dropdown.Clear();
        dropdown.Add("one");
        dropdown.Value = 0;
        Assert.Equal(4, told.Count);
        Assert.Equal("one", dropdown.Chosen);
    }

    [Fact]
    public void Listeners_can_be_added_twice_taken_away_and_cleared()
    {
        var count = 0;
        void Listener() => count++;
        var signal = new Signal();
        signal.Add(Listener);
        signal.Add(Listener);
        signal.Tell();
        signal.Remove(Listener);
        signal.Tell();
        signal.Clear();
        signal.Tell();
        Assert.Equal(3, count);
    }

    [Theory]
    [InlineData(0, 50, 25, 0.5f)]
    [InlineData(0, 500, 25, 1)]
    [InlineData(0.5f, 50, 25, 0.5f)]
    [InlineData(0.5f, 30, 25, 0.1f)]
    public void A_slider_follows_the_finger(float span, float x, float y, float value)
    {
        var slider = new Slider { Span = span };
        var hand = new PageHands(PageHands.At(0, 0, slider));
        hand.Down(1, 10, 10);
        hand.Slide(1, x, y);
        Assert.Equal(value, slider.Value, 1e-4f);
    }

    [Fact]
    public void A_dropdown_opens_over_everything_and_closes_with_a_choice_or_beside_it()
    {
        var dropdown = Choice("none", "human", "bot");
        var hand = new PageHands(PageHands.At(300, 300, dropdown));
        hand.Tap(350, 325);
        Assert.True(dropdown.IsOpen);
        hand.Tap(700, 700);
        Assert.False(dropdown.IsOpen);
        hand.Tap(350, 325);
        hand.Tap(350, 215);
        Assert.Equal(("human", false), (dropdown.Chosen, dropdown.IsOpen));
        dropdown.Add(Enumerable.Range(0, 20).Select(number => $"{number}"));
        dropdown.Value = 22;
        hand.Tap(350, 325);
        hand.Tap(350, 370);
        Assert.Equal("19", dropdown.Chosen);
    }

    [Fact]
    public void Keys_walk_press_choose_and_go_back()
    {
        var told = new List<string>();
        var (play, back) = (new Button(), new Button { IsBack = true });
        play.Clicked.Add(() => told.Add("play"));
        back.Clicked.Add(() => told.Add("back"));
        var (slider, dropdown) = (new Slider(), Choice("none", "human", "bot"));
        var hand = new PageHands(
            PageHands.At(0, 600, play),
            PageHands.At(200, 600, back),
            PageHands.At(0, 500, slider),
            PageHands.At(0, 400, dropdown)
        );
        hand.Press(Key.Down, Key.Enter);
        hand.Press(Key.Down, Key.Right, Key.Right);
        Assert.Equal(0.1f, slider.Value, 1e-4f);
        hand.Press(Key.Down, Key.Enter, Key.Down, Key.Down, Key.Enter);
        Assert.Equal("bot", dropdown.Chosen);
        Assert.Equal(ControlState.Selected, dropdown.State);
        hand.World.Play(0.5f);
        hand.Press(Key.Enter, Key.Escape);
        Assert.Equal((false, true), (dropdown.IsOpen, dropdown.Selected));
        hand.Press(Key.Enter);
        foreach (var held in new[] { PadButton.B, PadButton.None })
        {
            hand.World.Input.Pads[0].Set(Vector2.Zero, Vector2.Zero, held);
            hand.World.Play(0.5f);
        }
        Assert.Equal((false, true), (dropdown.IsOpen, dropdown.Selected));
        hand.Press(Key.Enter);
        hand.World.Input.Screen = new(720, 1280);
        hand.World.Frame(0.02f);
        Assert.Equal((false, true), (dropdown.IsOpen, dropdown.Selected));
        hand.World.Input.Screen = new(1280, 720);
        hand.Press(Key.Escape);
        hand.Press(Key.Tab);
        Assert.True(play.Selected);
        Assert.Equal(["play", "back"], told);
        hand.Tap(1000, 100);
        Assert.True(play.Selected);
        hand.Tap(50, 625);
        Assert.Null(hand.World.Pages.Selected);
    }

    [Fact]
    public void Enter_presses_what_a_page_begins_with_whatever_the_mouse_did_before()
    {
        var count = 0;
        var (first, go) = (new Button(), new Button());
        go.Clicked.Add(() => count++);
        var hand = new PageHands(PageHands.At(0, 0, first), PageHands.At(0, 300, go));
        hand.World.Pages.BeginAt(go);
        Assert.Null(hand.World.Pages.Selected);
        hand.Press(Key.Enter);
        Assert.Equal((1, true), (count, go.Selected));
        foreach (var x in new[] { 500, 50 })
        {
            hand.World.Input.Point(new(x, 25));
            hand.World.Frame(0.02f);
        }
        Assert.Equal(ControlState.Hovered, first.State);
        Assert.Equal(ControlState.Idle, go.State);
        hand.Press(Key.Enter);
        Assert.Equal(2, count);
    }

    [Fact]
    public void Keys_go_to_the_nearest_control_when_theirs_is_put_away()
    {
        var told = new List<string>();
        var (go, last, near) = (new Button(), new Button(), new Button());
        go.Clicked.Add(() => told.Add("go"));
        near.Clicked.Add(() => told.Add("near"));
        last.Clicked.Add(() => last.Object.Active = false);
        var hand = new PageHands(PageHands.At(0, 0, go), PageHands.At(0, 600, last), PageHands.At(0, 500, near));
        hand.World.Pages.BeginAt(go);
        hand.World.Pages.Select(last);
        hand.Press(Key.Enter);
        hand.World.Play(0.5f);
        Assert.True(near.Selected);
        hand.Press(Key.Enter);
        Assert.Equal(["near"], told);
    }

    [Theory, InlineData(Key.Enter), InlineData(Key.Escape)]
    public void A_key_pressed_twice_at_once_presses_only_what_was_there_for_the_first_one(Key key)
    {
        var count = 0;
        var (below, above) = (new Button { IsBack = true }, new Button { IsBack = true });
        below.Clicked.Add(() => count++);
        above.Clicked.Add(() => above.Object.Active = false);
        var hand = new PageHands(PageHands.At(0, 0, below), PageHands.At(0, 300, above));
        hand.World.Pages.Select(above);
        hand.Press(key, key);
        Assert.Equal(0, count);
        hand.World.Play(0.5f);
        hand.Press(key);
        Assert.Equal(1, count);
    }

    [Fact]
    public void Enter_with_alt_switches_the_window_and_presses_nothing()
    {
        var count = 0;
        var go = new Button();
        go.Clicked.Add(() => count++);
        var hand = new PageHands(PageHands.At(0, 0, go));
        hand.World.Pages.BeginAt(go);
        foreach (var (key, down) in new[] { (Key.LeftAlt, true), (Key.Enter, true), (Key.LeftAlt, false), (Key.Enter, false) })
        {
            hand.World.Input.Set(key, down);
            hand.World.Frame(0.02f);
        }
        Assert.Equal(0, count);
        hand.Press(Key.Enter);
        Assert.Equal(1, count);
    }

    [Fact]
    public void A_key_that_was_held_for_the_play_does_not_walk_on_the_page_that_follows()
    {
        var (first, other) = (new Button(), new Button());
        var hand = new PageHands(PageHands.At(0, 0, first), PageHands.At(300, 0, other));
        hand.Page.Need<Page>().Walked = false;
        hand.World.Input.Set(Key.Right, true);
        hand.World.Frame(0.02f);
        hand.Page.Need<Page>().Walked = true;
        hand.World.Pages.BeginAt(first);
        hand.World.Play(1);
        Assert.Null(hand.World.Pages.Selected);

        hand.World.Input.Set(Key.Right, false);
        hand.World.Frame(0.02f);
        hand.Press(Key.Right);
        Assert.True(first.Selected);
    }

    [Fact]
    public void Where_keys_steer_the_play_only_escape_reaches_the_page_until_a_panel_covers_it()
    {
        var told = new List<string>();
        var pause = new Button { IsBack = true };
        pause.Clicked.Add(() => told.Add("pause"));
        var goOn = new Button();
        var panel = new SceneObject("panel")
        {
            new Group { Modal = true },
            PageHands.At(0, 0, goOn),
        };
        panel.Active = false;
        var hand = new PageHands(PageHands.At(0, 0, pause), panel);
        hand.Page.Need<Page>().Walked = false;
        hand.Press(Key.Down, Key.Enter, Key.Space, Key.Tab);
        Assert.Null(hand.World.Pages.Selected);
        hand.Press(Key.Escape);
        Assert.Equal(["pause"], told);
        panel.Active = true;
        hand.World.Frame(0.02f);
        hand.Press(Key.Down);
        Assert.True(goOn.Selected);
    }

    [Fact]
    public void A_text_field_takes_what_is_typed_once_it_is_touched()
    {
        var field = new TextField { Limit = 5 };
        var entered = "";
        field.Entered.Add(text => entered = text);
        var hand = new PageHands(PageHands.At(0, 0, field));
        Type("x");
        hand.Tap(50, 25);
        Type("Br\ud83d\ude00avo!\b\b");
        hand.Press(Key.Left);
        Type("i");
        hand.Press(Key.Space);
        Assert.Equal(("Bria", 3), (field.Text, field.Caret));
        Type("\r");
        Type("x");
        Assert.Equal(("Bria", "Bria"), (field.Text, entered));

        void Type(string text)
        {
            foreach (var character in text)
                hand.World.Input.Type(character);
            hand.World.Frame(0.02f);
        }
    }

    [Fact]
    public void A_number_counts_to_its_value_while_the_play_stands_still()
    {
        var counter = new Counter { Value = 1240 };
        var label = new Label("", default);
        var hand = new PageHands(PageHands.At(0, 0, label, counter));
        Assert.Equal("1,240", label.Text);
        hand.World.Time.Scale = 0;
        counter.Value = 2000;
        hand.World.Frame(0.2f);
        Assert.InRange(counter.Shown, 1241, 1999);
        hand.World.Frame(0.6f);
        Assert.Equal("2,000", label.Text);
    }

    [Fact]
    public void A_list_is_as_large_as_the_control_on_which_it_hangs()
    {
        var control = PageHands.At(100, 400, Choice("one", "two"));
        control.LocalScale = new(2);
        var hand = new PageHands(control);
        var (low, high) = Place.On(control).Bounds;
        hand.Tap((low.X + high.X) / 2, (low.Y + high.Y) / 2);
        var panel = Place.On(hand.World.Roots().Single(static root => root.Name == "Options").Find("panel")!);
        Assert.Equal((2, low.X, high.X, low.Y), (panel.Up.Length(), panel.Bounds.Low.X, panel.Bounds.High.X, panel.Bounds.High.Y));
        Assert.Equal(100, panel.Size.X);
    }

    private static Dropdown Choice(params string[] options)
    {
        var dropdown = new Dropdown { Panel = () => new("panel"), Option = _ => PageHands.At(0, 0, new Button()) };
        dropdown.Add(options);
        return dropdown;
    }
}
