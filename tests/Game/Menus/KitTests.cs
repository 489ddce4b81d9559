using Brivo.Menus;
using Brivo.Tests.Runtime.Interface;

namespace Brivo.Tests.Game.Menus;

public class KitTests
{
    [Fact]
    public void A_pop_up_keeps_the_page_behind_out_of_reach_until_escape_closes_it()
    {
        var (behind, closed) = (0, 0);
        var thing = Kit.PopUp(Hue.Blue, "Settings", 400, 300);
        var popUp = thing.Need<PopUp>();
        popUp.Closed.Add(() => closed++);
        var hand = new Hand(Kit.Button(Hue.Red, "behind", click: () => behind++).At(Anchor.BottomLeft), thing);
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
    public void Arrow_keys_reach_every_button_of_the_home_page()
    {
        var hand = new Hand();
        var page = hand.World.Spawn(HomePage.Build());
        hand.Press(Key.Tab);
        var reached = new HashSet<Control>();
        var ahead = new Stack<Control>([hand.World.Pages.Selected!]);
        while (ahead.TryPop(out var control))
            if (reached.Add(control))
                foreach (var way in (Key[])[Key.Left, Key.Right, Key.Up, Key.Down])
                {
                    hand.World.Pages.Select(control);
                    hand.Press(way);
                    ahead.Push(hand.World.Pages.Selected!);
                }
        Assert.Equal(page.GetAllBelow<Control>().Count, reached.Count);
    }

    [Fact]
    public void A_page_at_rest_makes_no_garbage()
    {
        using var world = new World();
        world.Spawn(HomePage.Build());
        world.Play(4);
        var before = GC.GetAllocatedBytesForCurrentThread();
        world.Play(2);
        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 1000);
    }
}
