namespace Brivo.Arena;

/// <summary>On the roofs of two lorries and a car at full speed. They drift apart and together, and signs over the road sweep off who doesn't jump.</summary>
public sealed class NightDrive() : ArenaPlan(28, "Night Drive", "Xa lộ đêm")
{
    private const float Road = -6.6f;

    public override IReadOnlyList<Vector2> Starts { get; } = [new(-7.5f, 0), new(7.5f, 0), new(-16, 0), new(16, 0)];

    public override Sky Sky { get; } = new(new(0.067f, 0.196f, 0.824f), new(0.784f, 0.392f, 0.824f));

    public override Clip? Music => Sound.Music.Road;

    public override SceneObject Build() =>
        new(Name)
        {
            Scenery.Night(new(30, 16, 92), foot: 4, height: 22),
            Scenery.Distant("drive-sun", new(0, 6), speed: 0.97f),
            Scenery.Ridge("drive-mountains", foot: -3.4f, height: 5.6f, speed: 0.93f, Color.White),
            Passing("drive-city", new(0, -0.2f), height: 8, speed: 6, order: -420),
            Passing("drive-palms", new(0, -1.2f), height: 12, speed: 22, order: -410),
            Highway.Build(Road),
            Traffic.Lorry(-12, Road),
            Traffic.Coach(12, Road),
            Traffic.Car(0, Road),
            Traffic.Drone(-12.5f, 8),
            Traffic.Drone(12.5f, 8),
            Gantry.Build(Road),
            new SceneObject("Wind", at: new(70, 5), turn: 180)
            {
                new Particles("ray")
                {
                    Aligned = true,
                    Rate = 14,
                    Spread = 16,
                    Speed = (50, 75),
                    Life = (1.8f, 2.4f),
                    Size = (0.7f, 2),
                    Order = -3,
                    Colours = new((0, new(255, 255, 255, 70)), (1, new(255, 255, 255, 40))),
                },
            },
        };

    private static SceneObject Passing(string drawing, Vector2 at, float height, float speed, int order) =>
        new(drawing, at: at)
        {
            new BackgroundScroller { Speed = speed },
            new Sprite(drawing)
            {
                Size = new(Sea.Width, height),
                Tiled = true,
                Order = order,
            },
        };
}
