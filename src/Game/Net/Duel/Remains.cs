using Brivo.Fighters;
using Brivo.Match;

namespace Brivo.Net;

/// <summary>Whoever is knocked out lies where he fell for a while, and then is gone.</summary>
public sealed class Remains : Component
{
    private const float Seconds = 9;

    protected override void OnStart()
    {
        foreach (var player in MatchOpening.Instance!.Players)
            player?.Need<Health>().BodyStays = true;
        Brawl.Here.Fell.Add(fighter => Later(() => fighter.Object.Active = false, Seconds));
    }
}
