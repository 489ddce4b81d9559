using Brivo.Kit;
using Brivo.Match;
using static Brivo.Kit.Widgets;

namespace Brivo.Net;

/// <summary>Where one player pauses, both devices rest, and both read whose pause it is. Where a pause and its end cross, the host decides.</summary>
public sealed class SharedPause : Component
{
    /// <summary>Seconds after the other player's pause in which no press ends it: it was meant to pause, too.</summary>
    private const double Slip = 0.5;

    private readonly Label whose = new("", Plain(21)) { Wraps = true };
    private MatchButtons buttons = null!;
    private int told;

    /// <summary>The other device wants it so.</summary>
    private bool obeys;

    private static Rounds Rounds => Rounds.Instance;

    protected override void OnStart()
    {
        buttons = World.Find<MatchButtons>()!;
        buttons.PausePanel.Panel.Need<Place>().Size += new Vector2(0, 60);
        buttons.PausePanel.Panel.Add(new SceneObject("Whose") { new Place(370, 56), whose }.At(Anchor.Bottom, 0, 14));
        buttons.PauseChanged.Add(Tell);
        Rounds.PauseChanged.Add(Obey);
        // He may have paused while this match was still on its way.
        if (Rounds.PauseWords > 0)
            Obey();
    }

    protected override void OnDestroy() => Rounds.PauseChanged.Remove(Obey);

    private void Tell(bool isPaused)
    {
        if (obeys)
            return;
        told++;
        if (isPaused)
            whose.Text = NetTexts.YourPause;
        Session.Instance.Office.Send(new PauseMessage(isPaused, !World.Input.HasFocus, Rounds.PauseWords));
    }

    /// <summary>Does what the other player has said last.</summary>
    private void Obey()
    {
        var word = Rounds.LastPause;
        if (Session.Instance.Here != 0 || word.Heard == told)
        {
            obeys = true;
            if (word.IsPaused)
            {
                whose.Text = word.IsAway ? NetTexts.AwayPause : NetTexts.OtherPause;
                buttons.Pause();
            }
            else
                buttons.Resume();
            obeys = false;
        }
        if (word.IsPaused)
            buttons.PausePanel.Ignore(Slip);
    }
}
