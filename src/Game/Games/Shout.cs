using Brivo.Fighters;
using Brivo.Kit;
using Brivo.Match;

namespace Brivo.Games;

/// <summary>Tells all who play that something has happened which counts: a word in the colour of whom it concerns, and a jolt.</summary>
internal static class Shout
{
    private const float Jolt = 0.6f;

    /// <summary>A mistake, where blows do no harm: it costs health, and lights up.</summary>
    public static void Penalty(Fighter fighter, float cost, string words)
    {
        fighter.Object.Get<HurtFlash>()?.Show();
        fighter.Health.Pay(cost);
        if (Referee.Instance is { IsOver: false })
            Out(words, fighter.Team);
    }

    /// <param name="height">Over the middle of the picture.</param>
    public static void Out(string words, int team, float height = 190)
    {
        Banners.Instance?.Say(words, 120, Hue.Teams[team].Light, 0.5f, height);
        Brawl.Here.Shaken.Tell(Jolt);
    }
}
