using Brivo.Match;

namespace Brivo.Net;

/// <summary>Stops a match when the other player has gone.</summary>
public sealed class LossWatch : Component
{
    private readonly FarewellPanel panel = new(static () => World.Current.Find<MatchButtons>()!.GoHome());

    /// <summary>It lies over all that the match shows.</summary>
    public static SceneObject Build()
    {
        var watch = new LossWatch();
        return new("Loss")
        {
            new Page { Walked = false },
            watch,
            watch.panel.Object,
        };
    }

    protected override void OnCreate() => Session.Instance.Ended.Add(Stop);

    /// <summary>He may have gone while the match was on its way.</summary>
    protected override void OnStart()
    {
        if (!Session.Instance.IsConnected)
            Stop(Session.Instance.LastFarewell);
    }

    protected override void OnDestroy() => Session.Instance.Ended.Remove(Stop);

    private void Stop(Farewell farewell)
    {
        World.Time.Hold(this);
        World.Find<MatchButtons>()!.PausePanel.Object.Active = false;
        panel.Show(farewell);
    }
}
