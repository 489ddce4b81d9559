namespace Brivo.Tests.Runtime.Interface;

public class LayoutTests
{
    [Theory]
    [InlineData(1280, 720, 1230, 710)]
    [InlineData(1920, 1080, 1230, 710)]
    [InlineData(2560, 720, 2510, 710)]
    [InlineData(640, 720, 1230, 1430)]
    [InlineData(840, 1050, 1630, 2090)]
    public void A_corner_stays_at_its_corner_in_any_window(int width, int height, float x, float y)
    {
        var thing = new SceneObject("thing") { Place.Fixed(Anchor.TopRight, -50, -10, 30, 20) };
        var hand = new PageHands(thing);
        hand.World.Input.Screen = new Vector2(width, height);
        Assert.Equal(new Vector2(x, y), Place.On(thing).Bounds.High);
    }

    [Fact]
    public void An_object_slides_turns_and_grows_around_its_pivot_with_its_children()
    {
        var child = new SceneObject("child") { Place.Fixed(Anchor.TopRight, 0, 0, 10, 10) };
        var thing = new SceneObject("thing") { Place.Fixed(Anchor.BottomLeft, 100, 100, 40, 20), child };
        _ = new PageHands(thing);
        thing.LocalPosition = new Vector2(5, 0);
        thing.LocalScale = new Vector2(2);
        thing.LocalRotation = 90;
        var (low, high) = Place.On(child).Bounds;
        Assert.Equal(0, Vector2.Distance(new Vector2(65, 160), low), 1e-3f);
        Assert.Equal(0, Vector2.Distance(new Vector2(85, 180), high), 1e-3f);
    }

    [Fact]
    public void Another_anchor_and_pivot_leave_a_thing_where_it_is()
    {
        var place = Place.Fixed(Anchor.TopLeft, 40, -60, 160, 80);
        _ = new PageHands(new SceneObject("thing") { place });
        var before = Place.On(place.Object);
        place.Pin(Anchor.BottomLeft, Anchor.BottomRight);
        Assert.Equal(before, Place.On(place.Object));
        Assert.Equal(new Vector2(200, 580), place.At);
    }

    [Fact]
    public void Rows_in_a_column_take_the_room_they_need_and_pass_over_what_is_off()
    {
        static SceneObject Thing(float width, float height) => new("thing") { Place.Fixed(Anchor.Middle, 0, 0, width, height) };
        var hidden = Thing(500, 500);
        hidden.Active = false;
        var (left, right) = (Thing(30, 20), Thing(50, 40));
        var row = new SceneObject("row")
        {
            new Place(),
            new Row { Gap = 10 },
            left,
            hidden,
            right,
        };
        var cells = new SceneObject("cells")
        {
            new Place(),
            new Grid(2, 20, 10) { Gap = 5 },
            Thing(1, 1),
            Thing(1, 1),
            Thing(1, 1),
        };
        var column = new SceneObject("column")
        {
            Place.Fixed(Anchor.BottomLeft, 0, 0, 0, 0),
            new Column { Gap = 4, Padding = new Vector2(3, 2) },
            row,
            cells,
        };
        _ = new PageHands(column);
        Assert.Equal(new Vector2(96, 73), column.Need<Place>().Size);
        Assert.Equal((new Vector2(3, 41), new Vector2(33, 61)), Place.On(left).Bounds);
        Assert.Equal((new Vector2(43, 31), new Vector2(93, 71)), Place.On(right).Bounds);
        Assert.Equal((new Vector2(25.5f, 2), new Vector2(45.5f, 12)), Place.On(cells.Children[2]).Bounds);
    }
}
