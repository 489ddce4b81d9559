using Brivo.Fighters;
using Brivo.Match;
using Brivo.Net;
using Brivo.Tests.Game.Menus;

namespace Brivo.Tests.Game.Net;

/// <summary>Two people, each in front of a device of his own.</summary>
internal sealed class TwoPlayers : IDisposable
{
    private readonly (int, int) ports = (FindingTests.FreePort(), FindingTests.FreePort());
    private readonly List<MenuUser> asleep = [];

    /// <param name="folder">Where both find the same settings of their services; none: everything is as usual.</param>
    public TwoPlayers(string? folder = null) => (Host, Guest) = (Begin(folder), Begin(folder));

    public MenuUser Host { get; private set; }

    public MenuUser Guest { get; private set; }

    public MenuUser this[int slot] => slot == 0 ? Host : Guest;

    /// <summary>From the first page to that on which both set their match up.</summary>
    public void Meet()
    {
        Open();
        Click(Guest, NetTexts.Join);
        Click(Guest, NetTexts.OnThisDevice);
        Play(1);
    }

    /// <summary>The host waits for the guest.</summary>
    public void Open()
    {
        foreach (var player in (MenuUser[])[Host, Guest])
            In(player, () => player.Menu.Enter(Door.All.First(static door => door.LeadsToNetwork)));
        Play(1);
        Click(Host, NetTexts.Host);
        Click(Host, NetTexts.OpenGame);
    }

    /// <summary>Both go home, and the next time the other one hosts.</summary>
    public void TakeTurns()
    {
        Click(Guest, "icon-back");
        Play(1);
        Click(Host, NetTexts.Home);
        Play(1);
        (Host, Guest) = (Guest, Host);
    }

    /// <summary>Both want to fight.</summary>
    public void Go()
    {
        foreach (var player in (MenuUser[])[Guest, Host])
            Click(player, "Go");
        Play(1);
    }

    /// <summary>The fighter of a slot falls, and his device tells nobody but by the usual way.</summary>
    public void Fell(int slot)
    {
        In(this[slot], () => MatchOpening.Instance!.Players[slot]!.Need<Health>().FallOut());
        Play(0.3f);
    }

    /// <summary>Both devices go on, frame by frame.</summary>
    public void Play(float seconds)
    {
        for (var frames = (int)(seconds * 50); frames > 0; frames--)
            foreach (var player in (MenuUser[])[Host, Guest])
                if (!asleep.Contains(player))
                    player.World.Frame(0.02f);
    }

    /// <summary>Presses a button that one of them can reach.</summary>
    public void Click(MenuUser player, string name)
    {
        In(player, () => player.World.Input.PutDown(1, player.Find(name)));
        Play(0.04f);
        player.World.Input.Lift(1);
        Play(0.6f);
    }

    /// <summary>A device stands still, as if it were asleep or had been killed.</summary>
    public void Stop(MenuUser player) => asleep.Add(player);

    public void Wake(MenuUser player) => asleep.Remove(player);

    public bool Reads(MenuUser player, string words) => In(player, () => player.Words.Contains(words));

    public bool CanPress(MenuUser player, string name) => In(player, () => player.Buttons.Contains(name));

    public static string SceneOf(MenuUser player) => player.World.Scenes.Current.Name;

    public static void In(MenuUser player, Action act)
    {
        using var visit = player.World.Enter();
        act();
    }

    public static T In<T>(MenuUser player, Func<T> ask)
    {
        using var visit = player.World.Enter();
        return ask();
    }

    public void Dispose()
    {
        Guest.Dispose();
        Host.Dispose();
    }

    private MenuUser Begin(string? folder)
    {
        var player = new MenuUser(folder);
        (Session.Instance.Ports, Session.Instance.IsLocal) = (ports, true);
        return player;
    }
}
