using Brivo.Kit;
using Brivo.Match;
using static Brivo.Kit.Widgets;

namespace Brivo.Net;

/// <summary>Where one player pauses, both devices rest, and both read whose pause it is. Where a pause and its end cross, the host decides.</summary>
public sealed class SharedPause : Component
{
    private readonly Label whose = new("", Plain(21)) { Wraps = true };
    private MatchButtons buttons = null!;
    private int told,
        heard;

    /// <summary>The other device wants it so.</summary>
    private bool obeys;

    private static Session Session => Session.Instance;

    protected override void OnStart()
    {
        buttons = World.Find<MatchButtons>()!;
        buttons.PausePanel.Panel.Need<Place>().Size += new Vector2(0, 60);
        buttons.PausePanel.Panel.Add(
            new SceneObject("Whose")
            {
                new Place { Size = new(370, 56) },
                whose,
            }.At(Anchor.Bottom, 0, 14)
        );
        buttons.PauseChanged.Add(Tell);
        Session.Office.Read<PauseMessage>(Take);
    }

    protected override void OnDestroy() => Session.Office.Forget<PauseMessage>();

    private void Tell(bool isPaused)
    {
        if (obeys)
            return;
        told++;
        whose.Text = NetTexts.YourPause;
        Session.Office.Send(new PauseMessage(isPaused, !World.Input.HasFocus, heard));
    }

    private void Take(PauseMessage word)
    {
        heard++;
        if (Session.Here == 0 && word.Heard != told)
            return;
        whose.Text = word.IsAway ? NetTexts.AwayPause : NetTexts.OtherPause;
        obeys = true;
        if (word.IsPaused)
            buttons.Pause();
        else
            buttons.Resume();
        obeys = false;
    }
}
