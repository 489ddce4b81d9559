using Brivo.Kit;
using static Brivo.Kit.Widgets;

namespace Brivo.Net;

/// <summary>Lists the games that are open on the network, and joins one.</summary>
public sealed class JoinWindow : Component
{
    /// <summary>After so long without each other, two read what may keep them apart.</summary>
    public const float SecondsUntilAdvice = 8;

    private readonly SceneObject list,
        games;
    private readonly Label state = new("", Plain(24)) { Wraps = true };
    private HostSearch? search;
    private string problem = "";

    /// <summary>Seconds for which no game has been found.</summary>
    private float alone;

    public JoinWindow() =>
        _ = new SceneObject("Join window")
        {
            this,
            Place.Fill(),
            new SceneObject("Games")
            {
                Place.Fill(),
                Text(NetTexts.Games, Words(28)).At(Anchor.Top, 0, -68),
                RoundButton("icon-turn", Refresh, Hue.Blue).At(Anchor.TopRight, -30, -54),
                Scroll(580, 250, Down(10).As(out list)).At(Anchor.Top, 10, -112),
            }.As(out games),
            new SceneObject("State") { new Place(600, 90), state },
        };

    private static Session Session => Session.Instance;

    protected override void OnEnable()
    {
        Session.Ended.Add(Regret);
        Look("");
    }

    protected override void OnDisable()
    {
        Session.Ended.Remove(Regret);
        StopLooking();
    }

    protected override void OnFrame()
    {
        if (search == null)
            return;
        search.Advance(World.Time.RealDelta);
        var wasShort = alone < SecondsUntilAdvice;
        alone = search.Hosts.Any() ? 0 : alone + World.Time.RealDelta;
        if (wasShort && alone >= SecondsUntilAdvice)
            Show();
    }

    /// <param name="why">Why joining a game didn't work.</param>
    private void Look(string why)
    {
        (problem, alone) = (why, 0);
        if (search == null && !Session.IsLocal)
        {
            search = Session.Search();
            search.Changed.Add(ShowNews);
        }
        Show();
    }

    /// <summary>With the last host goes what was wrong with him. Whoever comes up later is another one, or has begun anew.</summary>
    private void ShowNews()
    {
        if (!search!.Hosts.Any() || alone > HostSearch.SecondsUntilGone)
            problem = "";
        Show();
    }

    private void StopLooking()
    {
        search?.Dispose();
        search = null;
    }

    private void Refresh()
    {
        problem = "";
        search?.Refresh();
    }

    private void Show()
    {
        games.Active = true;
        FoundHost[] hosts = search == null ? [Session.LocalHost] : [.. search.Hosts];
        list.Refill(
            hosts.Select(host => SmallButton(Hue.Green, host.Name == "" ? NetTexts.Nameless : host.Name, () => Join(host)).Sized(560, 76))
        );
        if (hosts.Length > 0)
            World.Pages.BeginAt(list.GetBelow<Button>()!);
        Say(
            problem != "" ? problem
                : hosts.Length > 0 ? ""
                : alone < SecondsUntilAdvice ? NetTexts.Looking
                : NetTexts.NoneFound,
            hosts.Length == 0
        );
    }

    private void Join(FoundHost host)
    {
        StopLooking();
        games.Active = false;
        Say(NetTexts.Joining(host.Name), isAlone: true);
        Session.Join(host.At);
    }

    /// <summary>Shows why it didn't work beside the games that are open now.</summary>
    private void Regret(Farewell farewell) => Look(NetTexts.Why(farewell, Session.Here));

    /// <param name="isAlone">There is nothing else to be seen.</param>
    private void Say(string words, bool isAlone)
    {
        state.Text = words;
        state.Object.At(isAlone ? Anchor.Middle : Anchor.Bottom, 0, isAlone ? -10 : 14);
    }
}
