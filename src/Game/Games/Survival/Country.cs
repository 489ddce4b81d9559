using Brivo.Arena;

namespace Brivo.Games;

/// <summary>What the same course looks like in one land or another.</summary>
/// <param name="Arena">The number by which it has its sky.</param>
/// <param name="Danger">What one has to look out for besides enemies.</param>
public sealed record Country(int Arena, string English, string Vietnamese, Stuff Ground, Func<SceneObject[]> Ridges, Func<SceneObject> Danger)
{
    public static readonly Country Dusk = new(-11, "DUSK HILLS", "ĐỒI HOÀNG HÔN", Stuff.Grass, static () => [Scenery.Ridge("meadow-far", foot: -4, height: 7, speed: 0.9f), Scenery.Ridge("meadow-near", foot: -5, height: 6.2f, speed: 0.8f), Scenery.Under(new(74, 48, 92), top: -4.8f, speed: 0.8f)], Meteors);

    public static readonly Country Snow = new(-12, "SNOW HILLS", "ĐỒI TUYẾT", new("#ffffff", "#dff1ff", "#5f78b8", "#26305f"),
        static () => [Scenery.Ridge("slope-alps", foot: -9, height: 16, speed: 0.94f, Color.White), Scenery.Ridge("slope-woods", foot: -14, height: 14, speed: 0.82f, Color.White)],
        static () => Visits.Of(Snowball.Build(), static ball => ball.Need<Snowball>().Form(0.8f)));

    public static readonly Country Desert = new(-13, "HOT HILLS", "ĐỒI NÓNG", new("#fff0c0", "#f6c068", "#cf7a50", "#7c3a3e"),
        static () => [Scenery.Ridge("prairie-clouds", foot: 3, height: 10, speed: 0.97f, Color.White), Scenery.Ridge("prairie-near", foot: -13, height: 12, speed: 0.82f, Color.White)],
        static () => Visits.Of(DustDevil.Build()));

    public string Title => Texts.In(English, Vietnamese);

    private static SceneObject Meteors()
    {
        var shower = Meteor.Shower(reach: 13, every: 8);
        shower.Add(new Company());
        return shower;
    }
}
