using Brivo.Fighters;
using Brivo.Kit;
using Brivo.Match;

namespace Brivo.Games;

/// <summary>Tells all who play that something has happened which counts: a word in the colour of who did it, and a jolt.</summary>
internal static class Shout
{
    private const float Jolt = 0.6f;

    /// <summary>A mistake, where blows do no harm: it costs health, and lights up.</summary>
    /// <param name="by">The team that did it to him; none: he did it himself.</param>
    public static void Penalty(Fighter fighter, float cost, string words, int? by = null)
    {
        fighter.Object.Get<HurtFlash>()?.Show();
        fighter.Health.Pay(cost);
        if (Referee.Instance is { IsOver: false })
            Out(words, by ?? fighter.Team);
    }

    /// <param name="height">Over the middle of the picture.</param>
    public static void Out(string words, int team, float height = 190)
    {
        Banners.Instance?.Say(words, 120, Hue.Teams[team].Light, 0.5f, height);
        Brawl.Here.Shaken.Tell(Jolt);
    }
}
