using Brivo.Kit;
using Brivo.Tests.Runtime.Interface;

namespace Brivo.Tests.Game.Menus;

public class KitTests
{
    [Fact]
    public void A_pop_up_keeps_the_page_behind_out_of_reach_until_escape_closes_it()
    {
        var (behind, closed) = (0, 0);
        var thing = Widgets.PopUp(Hue.Blue, "Settings", 400, 300);
        var popUp = thing.Need<PopUp>();
        popUp.Closed.Add(() => closed++);
        var hand = new PageHands(Widgets.Button(Hue.Red, "behind", click: () => behind++).At(Anchor.BottomLeft), thing);
        hand.World.Time.Scale = 0;
        popUp.Show();
        hand.World.Play(0.7f);
        Assert.Equal(Vector2.One, popUp.Panel.LocalScale);
        hand.Tap(100, 50);
        hand.Press(Key.Escape);
        hand.World.Play(0.5f);
        Assert.Equal((false, 0, 1), (thing.Active, behind, closed));
        hand.Tap(100, 50);
        Assert.Equal(1, behind);
    }

    [Fact]
    public void A_pop_up_fits_a_window_that_is_turned_while_it_opens()
    {
        var popUp = Widgets.PopUp(Hue.Blue, "Settings", 400, 300).Need<PopUp>();
        var hand = new PageHands(popUp.Object);
        popUp.Show();
        hand.World.Play(0.2f);
        hand.World.Input.Screen = new(700, 900);
        hand.World.Play(1);
        Assert.Equal(new(2), popUp.Panel.LocalScale);
    }

    [Fact]
    public void A_pop_up_that_is_asked_for_while_it_goes_stays_however_late_that_is()
    {
        var popUp = Widgets.PopUp(Hue.Blue, "Settings", 400, 300).Need<PopUp>();
        var world = new PageHands(popUp.Object).World;
        popUp.Closed.Add(static () => Assert.Fail("It was gone."));
        for (var frames = 1; frames < 20; frames++)
        {
            popUp.Hide();
            world.Play(frames * world.Time.Step);
            popUp.Show();
            world.Play(1);
            Assert.True(popUp.Object.Active);
        }
    }

    [Fact]
    public void What_waits_for_a_rest_is_pale_on_a_panel_too()
    {
        var row = Widgets.Across(0).Guarded();
        new PageHands(Widgets.Panel(400, 300, row)).World.Play(0.1f);
        Assert.InRange(row.Need<Group>().Alpha, 0, 0.5f);
    }

    [Fact]
    public void A_lock_hides_neither_the_picture_nor_the_name_of_its_tile()
    {
        var tile = Widgets.Tile(Hue.Red, "SURVIVAL", "icon-survival").Locked("LEVEL 5", out var padlock);
        new PageHands(tile).World.Play(0.1f);
        var highest = Place.On(padlock).Bounds.High.Y;
        Assert.All(new[] { "Picture", "Text" }, part => Assert.True(Place.On(tile.Find("Content")!.Find(part)!).Bounds.Low.Y >= highest));
    }

    [Theory, InlineData(1), InlineData(5), InlineData(9), InlineData(10), InlineData(17)]
    public void However_many_cards_there_are_they_fill_their_room_and_no_more(int count)
    {
        var cards = LayOut(count, 700, 500);
        var filled = 0f;
        foreach (var card in cards.Children)
        {
            var (low, high) = Place.On(card).Bounds;
            Assert.True(low.X > 99 && low.Y > 99 && high.X < 801 && high.Y < 601, $"{low} {high}");
            filled += (high.X - low.X) * (high.Y - low.Y);
        }
        Assert.InRange(filled / (700 * 500), 0.6f, 1);
    }

    [Theory, InlineData(9, 620, 620), InlineData(9, 480, 650), InlineData(5, 700, 330)]
    public void No_card_stands_alone_below_others(int count, float width, float height)
    {
        var columns = LayOut(count, width, height).Need<Grid>().Columns;
        Assert.True(columns == 1 || count % columns != 1, $"{columns}");
    }

    private static SceneObject LayOut(int count, float width, float height)
    {
        var cards = new SceneObject("Cards")
        {
            new Place(),
            new CardGrid(215, 156),
            Enumerable.Range(0, count).Select(static _ => new SceneObject("Card") { new Place() }),
        };
        new PageHands(new SceneObject("Room") { Place.Fixed(Anchor.BottomLeft, 100, 100, width, height), cards }).World.Play(0.1f);
        return cards;
    }
}
