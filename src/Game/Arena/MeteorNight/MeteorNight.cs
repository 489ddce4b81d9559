namespace Brivo.Arena;

/// <summary>A crater with an observatory under a shower of meteors: marks tell where they come down, and the gallery is the only roof.</summary>
public sealed class MeteorNight() : ArenaPlan(15, "Meteor Night", "Đêm sao băng")
{
    private const float Rim = 2.6f,
        Gallery = 8;

    public override IReadOnlyList<Vector2> Starts { get; } = [new(-6, 0), new(6, 0), new(-18.8f, Rim), new(18.8f, Rim)];

    public override Sky Sky { get; } = new(new(0.021f, 0, 0.678f), new(0, 0.962f, 0.032f), Moon.Half);

    public override Clip? Music => Sound.Music.Night;

    public override SceneObject Build() =>
        new(Name)
        {
            Aurora.Stars(),
            Aurora.Build(),
            Scenery.Ridge("meteor-walls", foot: -3.8f, height: 5.6f, speed: 0.93f, new(34, 60, 140)),
            Scenery.Ridge("meteor-dishes", foot: -7.4f, height: 6.4f, speed: 0.82f, new(24, 30, 92)),
            Observatory.Build(Gallery),
            Crater(),
            Satellite(-15.4f, 11, way: 1),
            Satellite(15.4f, 12, way: -1),
            Meteor.Shower(reach: 19),
        };

    /// <summary>Turns over and back: a ledge for those who jump off in time.</summary>
    private static SceneObject Satellite(float x, float y, int way) =>
        new SceneObject("Satellite", Layer.Ground, new(x, y), tag: Tags.Ground) { new Box(6.7f, 0.68f), new Sprite("satellite") }.Moved(
            new AlternatingTurn { Way = way }
        );

    private static SceneObject Crater() =>
        new("Crater", Layer.Ground, tag: Tags.Ground)
        {
            new Polygon(
                new(-22, 2.2f),
                new(-21.6f, Rim),
                new(-16.4f, Rim),
                new(-10, 0),
                new(10, 0),
                new(16.4f, Rim),
                new(21.6f, Rim),
                new(22, 2.2f),
                new(19, -3),
                new(11, -7),
                new(1, -9.8f),
                new(-9, -7.4f),
                new(-19, -3)
            ),
            new Sprite("meteor-crater") { At = new(0, -3.7f) },
        };
}
