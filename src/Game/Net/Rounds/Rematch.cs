using Brivo.Kit;
using Brivo.Match;
using static Brivo.Kit.Widgets;

namespace Brivo.Net;

/// <summary>Offers both players another round. It begins when both have said yes; whoever waits can leave.</summary>
public sealed class Rematch : Component
{
    private const float SecondsUntilOffer = 1.7f;

    /// <summary>From the second yes.</summary>
    private const float SecondsUntilBar = 1;

    private const float SecondsOfBar = 2;

    /// <summary>For whoever has had enough.</summary>
    private const float SecondsOfGoodbye = 1.5f;

    private readonly MatchButtons buttons;
    private readonly SceneObject ways;
    private readonly Button yes,
        no;
    private readonly Label state = new("", Words(28)) { Fits = true };
    private readonly Gauge loading = new(Hue.Amber.Face);
    private bool hasDeclined;

    public Rematch(MatchButtons buttons)
    {
        this.buttons = buttons;
        _ = new SceneObject("Next round")
        {
            this,
            new Place(),
            new Column { Gap = 16 },
            new SceneObject("State") { new Place(), state },
            Across(
                    22,
                    Button(Hue.Green, NetTexts.NextRound, null, Accept).As(out yes),
                    Button(Hue.Red, NetTexts.Enough, null, Decline).As(out no)
                )
                .As(out ways),
            new SceneObject("Loading") { new Place(460, 26), loading }.Hidden(),
        };
    }

    private static Rounds Rounds => Rounds.Instance;

    protected override void OnCreate() => Rounds.Changed.Add(Refresh);

    protected override void OnStart()
    {
        ways.Active = false;
        Later(
            () =>
            {
                ways.Active = true;
                World.Pages.BeginAt(yes);
                Refresh();
            },
            SecondsUntilOffer
        );
    }

    protected override void OnDestroy() => Rounds.Changed.Remove(Refresh);

    private void Accept()
    {
        yes.Object.Active = false;
        // Or a second press of enter would be for what stands next to it, and leave.
        World.Pages.Select(null);
        Rounds.AfterAdvert(() => Rounds.GetReady(Go));
    }

    private void Decline()
    {
        if (Rounds.IsReady(Session.Instance.Here))
        {
            // The next round could begin meanwhile.
            buttons.GoHome();
            return;
        }
        buttons.TakeNoMore();
        // He needn't read that the other one has had enough, too.
        World.Find<LossWatch>()!.Object.Destroy();
        (hasDeclined, ways.Active) = (true, false);
        Refresh();
        // In real time: that may stand still, as the other one has left or paused in the same moment.
        World.Tweens.Value(this, "goodbye", static () => 0, 1, SecondsOfGoodbye, static _ => { }).InRealTime().Then(buttons.GoHome);
    }

    private void Refresh() =>
        state.Text =
            hasDeclined ? NetTexts.Goodbye
            : !Rounds.IsDecided ? NetTexts.RoundComes
            : Rounds.IsReady(Session.Instance.Here) ? NetTexts.Waiting
            : Rounds.IsReady(1 - Session.Instance.Here) ? NetTexts.OtherIsReady
            : "";

    private void Go()
    {
        no.Object.Active = false;
        // It is full after half of the time.
        Later(
            () =>
            {
                loading.Object.Active = true;
                World.Tweens.Value(loading, "share", static () => 0, 1, SecondsOfBar / 2, share => loading.Share = share).Ease(Ease.Linear);
            },
            SecondsUntilBar
        );
        Later(() => buttons.PlayAgain(Rounds.Current!), SecondsUntilBar + SecondsOfBar);
    }
}
