using Brivo.Arena;
using Brivo.Editor;
using Brivo.Menus;
using Brivo.Services;

namespace Brivo.Tests.Game.Editor;

public sealed class BuildingTests : IDisposable
{
    private readonly LevelBuilder builder = new();

    public void Dispose() => builder.Dispose();

    [Fact]
    public void A_pulled_piece_fills_whole_cells_and_a_press_one()
    {
        builder.Pull(new(0.3f, 0.2f), new(0.4f, 0.3f));
        builder.Pull(new(-9.9f, 7.6f), new(-2.4f, 5.1f));
        builder.Click("WHEEL");
        builder.Tap(new(6, 1));
        Assert.Equal(
            [(0, new(1.25f, 1.25f), new(2.5f, 2.5f)), (0, new(-6.25f, 6.25f), new(7.5f, 2.5f)), (13, new(5, 0), Vector2.One)],
            builder.Pieces.Select(tile => (tile.Id, tile.Position, tile.Scale))
        );
        Assert.Equal([2], builder.Editor.Draft.SelectedPlaces);
    }

    [Fact]
    public void A_double_click_puts_down_one_piece_and_a_later_press_another()
    {
        builder.Click("ENGINE");
        builder.Tap(new(6, 1));
        builder.Tap(new(6, 1));
        Assert.Single(builder.Pieces);
        builder.World.Play(0.5f);
        builder.Tap(new(6, 1));
        Assert.Equal(2, builder.Pieces.Count());
    }

    [Fact]
    public void A_rotor_put_on_one_that_turns_the_other_way_takes_its_place()
    {
        // The grid shifts what is put on a wheel that stands between its lines.
        Place(new(13, new(5, 1.2f), 0, Vector2.One), new(20, new(5, 1.2f), 0, Vector2.One));
        foreach (var (kind, x) in new[] { ("TURNS LEFT", 5), ("PIN", 5), ("TURNS RIGHT", -5) })
        {
            builder.Click(kind);
            builder.Tap(new(x, 1.2f));
        }
        Assert.Equal([13, 19, 21, 20], builder.Pieces.Select(tile => tile.Id));
        builder.Click("icon-select");
        builder.Pull(new(-5, 0), new(5, 0));
        Assert.Equal([13, 21, 20], builder.Pieces.Select(tile => tile.Id));
        Assert.Equal([20], builder.Selected.Select(tile => tile.Id));
        builder.Click("icon-undo");
        Assert.Equal([13, 19, 21, 20], builder.Pieces.Select(tile => tile.Id));
    }

    [Fact]
    public void A_copied_machine_leaves_the_first_as_it_was()
    {
        // The copy comes a little to the right, and is pulled on from there.
        Place(new(19, new(-5, 5), 0, Vector2.One), new(20, new(0, 5), 0, Vector2.One));
        builder.Editor.SelectAll();
        builder.Editor.CopySelection();
        builder.Pull(new(5, 5), new(5, -5));
        Assert.Equal(
            [(19, new(-5, 5)), (20, new(0, 5)), (19, new(0, -5)), (20, new(5, -5))],
            builder.Pieces.Select(tile => (tile.Id, tile.Position))
        );
    }

    [Fact]
    public void Control_and_the_key_that_reads_Z_take_back_also_where_that_lies_elsewhere()
    {
        builder.Click("WHEEL");
        builder.Tap(new(6, 1));
        builder.World.Input.Set(Key.LeftControl, true);
        Press(Key.Z, letter: Key.Y);
        Assert.Single(builder.Pieces);
        Press(Key.Y, letter: Key.Z);
        Assert.Empty(builder.Pieces);

        void Press(Key place, Key letter)
        {
            builder.World.Input.Set(place, letter, true);
            builder.World.Play(0.04f);
            builder.World.Input.Set(place, letter, false);
            builder.World.Play(0.04f);
        }
    }

    [Fact]
    public void A_piece_can_be_pulled_from_its_button_to_the_board()
    {
        builder.World.Input.PutDown(1, builder.Find("WHEEL"));
        builder.World.Play(0.06f);
        builder.World.Input.Slide(1, builder.Editor.View.Lens.ToScreen(new(6, 1)));
        builder.World.Play(0.06f);
        builder.Up();
        Assert.Equal([(13, new(5, 0))], builder.Pieces.Select(tile => (tile.Id, tile.Position)));
    }

    [Fact]
    public void A_finger_on_a_button_ends_what_another_has_begun_on_the_board()
    {
        builder.Pull(new(-5, 5), new(5, 0));
        builder.Click("icon-select");
        var (input, undo) = (builder.World.Input, builder.Find("icon-undo"));
        builder.Down(new(0, 2));
        input.PutDown(2, undo);
        builder.World.Play(0.1f);
        input.Lift(2);
        builder.World.Play(0.1f);
        Assert.Empty(builder.Pieces);
        input.Slide(1, undo / 2);
        builder.World.Play(0.1f);
        builder.Up();
        Assert.Empty(builder.Pieces);
    }

    [Fact]
    public void Keys_change_nothing_while_an_advert_covers_the_board()
    {
        Place(new TileData(0, new(0, 2), 0, new(5, 2)));
        builder.Editor.SelectAll();
        GameServices.Instance.Adverts.ShowForReward(static () => { });
        builder.Press(Key.Delete);
        Assert.Single(builder.Pieces);
        builder.Press(Key.Escape);
        builder.Press(Key.Delete);
        Assert.Empty(builder.Pieces);
    }

    [Fact]
    public void What_is_selected_moves_turns_doubles_mirrors_and_goes()
    {
        Place(new(0, new(0, 2), 0, new(5, 2)), new(18, new(4, 2), 0, Vector2.One));
        builder.Click("icon-select");
        builder.Tap(new(0, 2));
        builder.Tap(new(4, 2));
        builder.Pull(new(0, 2), new(-5.2f, 5.1f));
        Assert.Equal([new(-5, 5), new(-1, 5)], builder.Pieces.Select(tile => tile.Position));
        builder.Click("icon-copy");
        Assert.Equal([new(0, 5), new(4, 5)], builder.Selected.Select(tile => tile.Position));
        for (var turns = 0; turns < 6; turns++)
            builder.Click("icon-turn-left");
        Assert.All(builder.Selected, tile => Assert.Equal(90, tile.Rotation, 0.01f));
        Assert.Equal(7, builder.Selected.Last().Position.Y, 0.01f);
        builder.Click("icon-flip-y");
        // An engine that pushed left still does, and now stands below.
        var engine = builder.Selected.Last();
        Assert.Equal((3, -1), (MathF.Round(engine.Position.Y, 2), MathF.Round(new Vector2(0, engine.Side.Y).Turned(engine.Rotation).X)));
        builder.Click("icon-flip-x");
        engine = builder.Selected.Last();
        Assert.Equal(1, new Vector2(0, engine.Side.Y).Turned(engine.Rotation).X, 0.01f);
        builder.Click("icon-erase");
        Assert.Equal(2, builder.Pieces.Count());
        for (var steps = 0; steps < 11; steps++)
            builder.Click("icon-undo");
        Assert.Equal(new(0, 2), builder.Pieces.First().Position);
        builder.Click("icon-redo");
        Assert.Equal(new(-5, 5), builder.Pieces.First().Position);
    }

    [Fact]
    public void A_frame_turns_the_selection_around_and_an_empty_one_ends_it()
    {
        Place(new(0, new(-4, 2), 0, new(2)), new(0, new(0, 2), 0, new(2)), new(0, new(4, 2), 0, new(2)));
        builder.Click("icon-frame");
        builder.Pull(new(-6, 0), new(0, 4));
        Assert.Equal([0, 1], builder.Editor.Draft.SelectedPlaces);
        builder.Pull(new(6, 4), new(0.5f, 0));
        Assert.Equal([0, 2], builder.Editor.Draft.SelectedPlaces.Order());
        builder.Pull(new(-6, 6), new(6, 8));
        Assert.Empty(builder.Selected);
    }

    [Fact]
    public void The_corner_of_a_frame_stays_under_the_finger_while_the_view_goes_along()
    {
        builder.Click("icon-frame");
        builder.Down(new(0, 2));
        builder.World.Input.Slide(1, new(1240, 200));
        builder.World.Play(0.5f);
        using var atlas = new Atlas { Patience = { Most = TimeSpan.MaxValue } };
        var list = new DrawList();
        new Painter(atlas, list).Paint(builder.World, 1280, 720, share: 1);
        var frame = list.Corners.ToArray().Where(static corner => corner.Colour == MapEditor.Marked);
        Assert.Equal(1240, frame.Max(static corner => corner.Position.X), 2f);
    }

    [Fact]
    public void The_finger_turns_and_sizes_pieces()
    {
        Place(new(0, new(0, 2), 0, new(5, 2.5f)), new(0, new(0, 2), 0, new(1)));
        builder.Click("icon-turn");
        builder.Tap(new(-2, 2));
        builder.Editor.Draft.Select(0);
        builder.Pull(new(4, 2), new(0, 6));
        Assert.Equal(90, builder.Pieces.First().Rotation, 0.01f);
        builder.Click("icon-size");
        builder.Pull(new(1.2f, 4.4f), new(2.5f, 7));
        var (position, scale) = (builder.Pieces.First().Position, builder.Pieces.First().Scale);
        Assert.Equal((7.5f, 3.75f), (scale.X, scale.Y));
        // The corner across stayed.
        Assert.Equal(new(-1.25f, -0.5f), Vector2.Round(100 * (position - new Vector2(scale.Y, scale.X) / 2)) / 100);
    }

    [Fact]
    public void A_piece_that_is_pulled_at_its_middle_stays_as_it_is_until_the_finger_goes_around_it()
    {
        Place(new TileData(0, new(0, 2), 0, new(5, 2.5f)));
        builder.Click("icon-turn");
        builder.Pull(new(-0.1f, 2), new(4, 2));
        Assert.Equal(0, builder.Pieces.First().Rotation);
    }

    /// <summary>In a large window it trembles over more pixels.</summary>
    [Theory, InlineData("icon-select"), InlineData("icon-turn"), InlineData("icon-size")]
    public void A_tap_that_trembles_only_selects(string tool)
    {
        builder.World.Input.Screen = new(3840, 2160);
        var piece = new TileData(0, new(0, 2), 0, new(5, 2.5f));
        Place(piece);
        builder.Click(tool);
        builder.Down(piece.Position);
        builder.World.Input.Slide(1, builder.Editor.View.Lens.ToScreen(piece.Position) + new Vector2(-12, 9));
        builder.World.Frame(0.02f);
        builder.Up();
        Assert.Equal([piece], builder.Pieces);
        Assert.Equal([piece], builder.Selected);
    }

    [Fact]
    public void A_pull_beside_all_pieces_and_the_mouse_move_the_view_and_the_edge_takes_it_along()
    {
        Place(new TileData(0, new(0, 2), 0, new(2)));
        builder.Click("icon-select");
        builder.Pull(new(6, 6), new(9, 7));
        Assert.Equal(new(-3, 2), Vector2.Round(builder.Editor.View.Object.Position));
        builder.World.Input.Point(new(640, 400));
        builder.World.Frame(0.02f);
        var under = builder.Editor.View.At(new(640, 400));
        builder.World.Input.TurnWheel(new(0, -3));
        builder.World.Play(1);
        Assert.InRange(builder.Editor.View.Lens.Size, 19, 24);
        Assert.True(Vector2.Distance(under, builder.Editor.View.At(new(640, 400))) < 0.05f);
        builder.World.Input.Pull(true);
        builder.World.Frame(0.02f);
        builder.World.Input.Point(new(500, 400));
        builder.World.Frame(0.02f);
        Assert.True(Vector2.Distance(under, builder.Editor.View.At(new(500, 400))) < 0.05f);
        builder.World.Input.Pull(false);
        builder.World.Frame(0.02f);
        builder.Tap(new(0, 2));
        var before = builder.Editor.View.Object.Position.X;
        builder.Down(new(0, 2));
        builder.World.Input.Slide(1, new(1270, 400));
        for (var i = 0; i < 50; i++)
        {
            builder.World.Input.Slide(1, new(1270 - i % 2, 400));
            builder.World.Frame(0.02f);
        }
        builder.Up();
        Assert.InRange(builder.Editor.View.Object.Position.X - before, 25, 33);
        Assert.InRange(builder.Pieces.First().Position.X, 40, 90);
    }

    [Fact]
    public void A_test_begun_by_key_leaves_the_view_with_the_fighter()
    {
        builder.World.Input.Point(new(640, 300));
        builder.World.Frame(0.02f);
        builder.Press(Key.F5);
        builder.World.Input.TurnWheel(new(0, -3));
        builder.World.Play(1);
        Assert.Equal(15, builder.Editor.View.Lens.Size);
    }

    [Fact]
    public void A_second_finger_turns_a_stroke_into_a_look_around()
    {
        builder.Down(builder.Editor.View.At(new(400, 300)));
        builder.World.Input.PutDown(2, new(700, 300));
        builder.World.Frame(0.02f);
        var (place, size) = (builder.Editor.View.At(new(700, 300)), builder.Editor.View.Lens.Size);
        builder.World.Input.Slide(2, new(800, 300));
        builder.World.Frame(0.02f);
        Assert.True(Vector2.Distance(place, builder.Editor.View.At(new(800, 300))) < 0.05f);
        Assert.InRange(builder.Editor.View.Lens.Size, 10, size - 1);
        builder.World.Input.Lift(2);
        builder.World.Frame(0.02f);
        builder.Up();
        Assert.Empty(builder.Pieces);
    }

    [Fact]
    public void Escape_closes_the_sky_before_it_leaves()
    {
        using var builder = new LevelBuilder();
        builder.Click("icon-sky");
        builder.Press(Key.Escape);
        Assert.DoesNotContain(EditorTexts.Apply, builder.Buttons);
        Assert.Contains("icon-sky", builder.Buttons);
    }

    [Theory, InlineData(false), InlineData(true)]
    public void Escape_takes_back_what_is_being_pulled_before_it_leaves(bool offItsButton)
    {
        if (offItsButton)
            builder.World.Input.PutDown(1, builder.Find("BLOCK"));
        else
            builder.Down(new(-5, 5));
        builder.World.Play(0.1f);
        builder.World.Input.Slide(1, new(700, 300));
        builder.World.Play(0.1f);
        builder.Press(Key.Escape);
        builder.Up();
        Assert.Empty(builder.Pieces);
        builder.Pull(new(-5, 5), new(5, 0));
        Assert.Single(builder.Pieces);
    }

    [Fact]
    public void Escape_pressed_twice_ends_a_test_and_stays_at_the_board()
    {
        Place(new TileData(0, new(0, 0), 0, new(20, 2)));
        builder.Editor.Draft.Forget();
        builder.Click(EditorTexts.Try);
        foreach (var down in (bool[])[true, false, true, false])
        {
            builder.World.Input.Set(Key.Escape, down);
            builder.World.Play(0.1f);
        }
        builder.World.Play(1);
        Assert.False(builder.Editor.TestPlay.IsRunning);
        Assert.Equal(EditorScene.Number, builder.World.Scenes.Current.Number);

        builder.Press(Key.Escape);
        Assert.Equal(MenuScene.Number, builder.World.Scenes.Current.Number);
    }

    [Fact]
    public void The_view_goes_along_as_the_start_rises()
    {
        builder.Click("icon-sky");
        builder.Click("icon-up");
        builder.Click("icon-up");
        Assert.Equal((22.8f, builder.Level.Spawn), (MathF.Round(builder.Level.Spawn.Y, 1), builder.Editor.View.Object.Position));
        builder.Click("icon-undo");
        Assert.Equal((12.8f, builder.Level.Spawn), (MathF.Round(builder.Level.Spawn.Y, 1), builder.Editor.View.Object.Position));
    }

    [Fact]
    public void The_sky_of_one_level_is_not_seen_over_the_next()
    {
        builder.Editor.Draft.Try(builder.Level.WithSky(Color.Red, Color.Red));
        builder.Editor.Keep();
        builder.Click("icon-sky");
        builder.Editor.LevelDesk.CreateNew();
        Assert.Equal(builder.Level.Sky, builder.Editor.Page.Surroundings.Sky);
    }

    [Fact]
    public void What_is_undone_while_the_sky_is_open_is_seen_at_once_and_stays_undone()
    {
        var (first, surroundings) = (builder.Level.Sky, builder.Editor.Page.Surroundings);
        builder.Editor.Draft.Try(builder.Level.WithSky(Color.Red, Color.Red));
        builder.Editor.Keep();
        builder.Click("icon-sky");
        builder.Click("icon-undo");
        Assert.Equal(first, surroundings.Sky);
        surroundings.ApplyColours();
        Assert.Equal(first, builder.Level.Sky);
    }

    [Fact]
    public void Keys_lead_a_cursor_that_presses_like_a_finger()
    {
        builder.World.Input.Set(Key.Up, true);
        builder.World.Play(0.1f);
        builder.World.Input.Set(Key.Up, false);
        builder.World.Frame(0.02f);
        var at = builder.Editor.View.At(builder.World.Input.Pointer!.Value);
        builder.Press(Key.Space);
        Assert.True(builder.Pieces.Single().Footprint.Contains(at));
    }

    [Fact]
    public void No_more_pieces_are_taken_than_a_file_may_hold()
    {
        Place([.. Enumerable.Repeat(new TileData(0, new(0, 2), 0, new(2)), Brivo.Arena.LevelData.Most)]);
        builder.Tap(new(8, 8));
        Assert.Equal(Brivo.Arena.LevelData.Most, builder.Level.Tiles.Length);
    }

    private void Place(params TileData[] tiles)
    {
        builder.Editor.Draft.Try(new([.. tiles]));
        builder.Editor.Draft.Keep();
    }
}
