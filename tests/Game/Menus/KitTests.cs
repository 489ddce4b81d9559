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
}
