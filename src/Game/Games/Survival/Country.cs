using Brivo.Arena;

namespace Brivo.Games;

/// <summary>What the same course looks like in one land or another, and what one has to look out for there besides enemies.</summary>
public sealed record Country(string English, string Vietnamese, GroundMaterial Ground)
{
    public static readonly Country Dusk = new("DUSK HILLS", "ĐỒI HOÀNG HÔN", GroundMaterial.Grass)
    {
        Sky = new(new(0.17f, 0.15f, 0.56f), new(0.98f, 0.52f, 0.45f), Moon.Half),
        Ridges = static () =>
            [
                Scenery.Ridge("meadow-far", foot: -4, height: 7, speed: 0.9f),
                Scenery.Ridge("meadow-near", foot: -5, height: 6.2f, speed: 0.8f),
            ],
        DangerTitle = static () => Texts.In("METEORS", "SAO BĂNG"),
        Danger = Meteors,
    };

    public static readonly Country Snow = new("SNOW HILLS", "ĐỒI TUYẾT", new("#ffffff", "#dff1ff", "#5f78b8", "#26305f"))
    {
        Sky = new(new(0.1f, 0.2f, 0.6f), new(0.7f, 0.85f, 1), Moon.Full),
        Ridges = static () =>
            [
                Scenery.Ridge("slope-alps", foot: -9, height: 16, speed: 0.94f, Color.White),
                Scenery.Ridge("slope-woods", foot: -14, height: 14, speed: 0.82f, Color.White),
                Scenery.Drift("slope-flake", size: 0.4f, angle: -60, speed: 3),
            ],
        DangerTitle = static () => Texts.In("SNOWBALLS", "CẦU TUYẾT"),
        Danger = static () => Visits.Of(Snowball.Build(), static ball => ball.Need<Snowball>().Form(0.8f)),
    };

    public static readonly Country Desert = new("HOT HILLS", "ĐỒI NÓNG", new("#fff0c0", "#f6c068", "#cf7a50", "#7c3a3e"))
    {
        Sky = new(new(0.24f, 0.42f, 0.86f), new(1, 0.84f, 0.6f)),
        Ridges = static () =>
            [
                Scenery.Haze(new(255, 240, 200, 230), foot: -7, height: 19, speed: 0.99f),
                Scenery.Distant("desert-sun", new(-9, 8), speed: 0.98f),
                Scenery.Ridge("buttes-far", foot: -4.4f, height: 6.2f, speed: 0.92f, new(240, 168, 150)),
                Scenery.Ridge("buttes-near", foot: -6, height: 5.6f, speed: 0.8f, new(226, 128, 96)),
            ],
        DangerTitle = static () => Texts.In("DUST DEVILS", "LỐC CÁT"),
        Danger = static () => Visits.Of(DustDevil.Build()),
    };

    public string Title => Texts.In(English, Vietnamese);

    public required Sky Sky { get; init; }

    public required Func<SceneObject[]> Ridges { get; init; }

    public required Func<SceneObject> Danger { get; init; }

    /// <summary>What players call that.</summary>
    public required Func<string> DangerTitle { get; init; }

    private static SceneObject Meteors()
    {
        var shower = Meteor.Shower(reach: 13, every: 8);
        shower.Add(new StaysWithPlayers());
        return shower;
    }
}
