using System.Collections;
using Brivo.Kit;
using Brivo.Match;
using Brivo.Menus;
using Brivo.Services;
using static Brivo.Kit.Widgets;

namespace Brivo.Net;

/// <summary>Asks two players whether they play on this device or on two, and brings those on two devices together.</summary>
public sealed class DeviceChoice : Component
{
    private readonly PopUp panel;
    private readonly SceneObject question,
        back;
    private readonly HostWindow hostWindow;
    private readonly JoinWindow joinWindow = new();
    private readonly FarewellPanel farewell = new(static () => { });
    private Door? door;
    private LobbySigns? lobby;

    public DeviceChoice()
    {
        hostWindow = new(GoBack);
        _ = new SceneObject("Device choice")
        {
            this,
            PopUp(
                    Hue.Amber,
                    Texts.TwoPlayers,
                    760,
                    450,
                    new SceneObject("Question")
                    {
                        Place.Fill(),
                        Button(Hue.Amber, NetTexts.OnThisDevice, "icon-two", PlayHere).At(Anchor.Top, 0, -70),
                        Text(NetTexts.OnTwoDevices, Words(24)).At(Anchor.Top, 0, -216),
                        Across(
                                22,
                                Button(Hue.Blue, NetTexts.Host, "icon-host", () => Open(hostWindow)),
                                Button(Hue.Green, NetTexts.Join, "icon-join", () => Open(joinWindow))
                            )
                            .At(Anchor.Bottom, 0, 64),
                    }.As(out question),
                    hostWindow.Object.Hidden(),
                    joinWindow.Object.Hidden()
                )
                .As(out panel),
            farewell.Object,
        };
        // Escape presses the last one that is there, and so this one before the cross.
        panel.Panel.Add(RoundButton("icon-back", GoBack).At(Anchor.TopLeft, 30, -54).Back().As(out back));
    }

    private static Menu Menu => Menu.Instance!;

    /// <summary>It lies over the menu.</summary>
    public static SceneObject Build() => new("Two devices") { new Page(), new DeviceChoice().Object };

    protected override void OnCreate()
    {
        panel.Closed.Add(() =>
        {
            if (!Session.Instance.IsConnected)
                Session.Instance.Leave();
            Open(null);
        });
        Session.Instance.Joined.Add(Meet);
        Session.Instance.Ended.Add(Part);
    }

    protected override void OnStart()
    {
        Menu.Detour = Ask;
        // Whoever is at home plays with nobody.
        Rounds.Instance.Close();
        Open(null);
    }

    protected override void OnDestroy()
    {
        Session.Instance.Joined.Remove(Meet);
        Session.Instance.Ended.Remove(Part);
    }

    /// <returns>False where there is nothing to ask: behind other doors, and where the device speaks Vietnamese, as two always play on one there.</returns>
    private bool Ask(Door asked)
    {
        if (!asked.LeadsToNetwork || GameServices.Instance.Language == "vi")
            return false;
        door = asked;
        panel.Show();
        return true;
    }

    private void PlayHere()
    {
        panel.Hide();
        Menu.SetUp.Open(door!);
    }

    private void GoBack()
    {
        Session.Instance.Leave();
        Open(null);
    }

    /// <summary>Shows one of the two windows; none: the question.</summary>
    private void Open(Component? window)
    {
        question.Active = window == null;
        back.Active = window != null;
        hostWindow.Object.Active = window == hostWindow;
        joinWindow.Object.Active = window == joinWindow;
    }

    /// <summary>The other one is there: both go on to the page where they set their match up.</summary>
    private void Meet()
    {
        panel.Hide();
        Run(
            Turn(() =>
            {
                if (!Session.Instance.IsConnected)
                {
                    farewell.Show(Session.Instance.LastFarewell);
                    return;
                }
                Menu.SetUp.Open(GamePlan.The<NetworkDuel>().Doors[0]);
                lobby = new();
                Menu.SetUp.Object.Add(lobby.Object);
            })
        );
    }

    /// <summary>The other one has gone while both were on that page. Where a match is on its way already, that tells it.</summary>
    private void Part(Farewell why)
    {
        if (!lobby.IsAlive() || Rounds.Instance.Current != null)
            return;
        Run(
            Turn(() =>
            {
                Menu.GoHome();
                // Over that page, so that keys are led to it and not to what lies below.
                farewell.Show(why);
            })
        );
    }

    /// <summary>Waits until no page turns any more.</summary>
    private IEnumerator Turn(Action to)
    {
        while (Menu.IsTurning)
            yield return null;
        to();
    }
}
