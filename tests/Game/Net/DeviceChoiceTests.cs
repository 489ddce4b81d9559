using Brivo.Match;
using Brivo.Net;
using Brivo.Services;
using Brivo.Tests.Game.Menus;

namespace Brivo.Tests.Game.Net;

public sealed class DeviceChoiceTests
{
    private static Door Together => Door.All.First(static door => door.Mode == 2);

    [Fact]
    public void Two_players_are_asked_first_and_may_stay_on_this_device()
    {
        using var visitor = new MenuUser();
        visitor.Menu.Enter(Together);
        visitor.World.Play(1);
        Assert.False(visitor.Menu.SetUp.Object.Active);
        visitor.Click(NetTexts.OnThisDevice);
        Assert.True(visitor.Menu.SetUp.Object.Active);
    }

    [Fact]
    public void Where_the_language_closes_the_way_nobody_is_asked()
    {
        using var visitor = new MenuUser();
        GameServices.Instance.Language = "vi";
        visitor.Menu.Enter(Together);
        visitor.World.Play(1);
        Assert.True(visitor.Menu.SetUp.Object.Active);
    }

    [Fact]
    public void A_taken_port_is_told_and_the_next_try_works()
    {
        var ports = (FindingTests.FreePort(), FindingTests.FreePort());
        using var other = new Device(ports);
        other.Session.Host("BOING");
        using var visitor = new MenuUser();
        Session.Instance.Ports = ports;
        visitor.Menu.Enter(Together);
        visitor.World.Play(1);
        visitor.Click(NetTexts.Host);
        visitor.Click(NetTexts.OpenGame);
        Assert.Contains(NetTexts.PortTaken(ports.Item1), visitor.Words);
        other.Session.Leave();
        visitor.Click(NetTexts.OpenGame);
        // Whoever closes it or goes back waits for nobody, and may as well join.
        visitor.Click(NetTexts.CloseGame);
        Assert.False(Session.Instance.IsOpen);
        visitor.Click(NetTexts.Host);
        visitor.Click(NetTexts.OpenGame);
        visitor.Press(Key.Escape);
        Assert.False(Session.Instance.IsOpen);
        Assert.Contains(NetTexts.Join, visitor.Buttons);
    }

    [Fact]
    public void After_a_join_that_failed_one_reads_why_and_all_buttons_work()
    {
        using var visitor = new MenuUser();
        Session.Instance.Ports = (FindingTests.FreePort(), FindingTests.FreePort());
        Session.Instance.IsLocal = true;
        visitor.Menu.Enter(Together);
        visitor.World.Play(1);
        visitor.Click(NetTexts.Join);
        visitor.Click(NetTexts.OnThisDevice, 0);
        visitor.World.Play(5);
        Assert.Contains(NetTexts.Why(new(Parting.NoAnswer), 1), visitor.Words);
        visitor.Click("icon-turn");
        visitor.Click(NetTexts.OnThisDevice, 0);
        Assert.True(Session.Instance.IsOpen);
        visitor.Click("icon-back");
        Assert.False(Session.Instance.IsOpen);
        Assert.Contains(NetTexts.Host, visitor.Buttons);
    }

    [Fact]
    public void A_game_that_opens_later_is_listed_without_what_was_wrong_with_the_one_before()
    {
        using var visitor = new MenuUser();
        var ports = Session.Instance.Ports = (FindingTests.FreePort(), FindingTests.FreePort());
        visitor.Menu.Enter(Together);
        visitor.World.Play(1);
        visitor.Click(NetTexts.Join);
        using (var gone = new Device(ports))
            Find(gone, "BOING");
        visitor.Click("BOING");
        visitor.World.Play(8);
        Assert.Contains(NetTexts.Why(new(Parting.NoAnswer), 1), visitor.Words);
        using var next = new Device(ports);
        Find(next, "YOINK");
        Assert.DoesNotContain(NetTexts.Why(new(Parting.NoAnswer), 1), visitor.Words);

        void Find(Device host, string name)
        {
            host.Session.Host(name);
            for (var i = 0; i < 100 && !visitor.Buttons.Contains(name); i++)
            {
                visitor.World.Frame(0.02f);
                host.World.Frame(0.02f);
                Thread.Sleep(1);
            }
        }
    }

    [Fact]
    public void Two_who_never_find_each_other_read_what_may_keep_them_apart()
    {
        using var visitor = new MenuUser();
        Session.Instance.Ports = (FindingTests.FreePort(), FindingTests.FreePort());
        visitor.Menu.Enter(Together);
        visitor.World.Play(1);
        visitor.Click(NetTexts.Join);
        Assert.Contains(NetTexts.Looking, visitor.Words);
        visitor.World.Play(8);
        Assert.Contains(NetTexts.NoneFound, visitor.Words);
        visitor.Click("icon-back");
        visitor.Click(NetTexts.Host);
        visitor.Click(NetTexts.OpenGame);
        Assert.Contains(NetTexts.AboutWaiting, visitor.Words);
        visitor.World.Play(8);
        Assert.Contains(NetTexts.NobodyCame, visitor.Words);
    }
}
