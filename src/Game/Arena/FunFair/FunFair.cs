namespace Brivo.Arena;

/// <summary>Under a Ferris wheel that never stops. Its cabins pass along the ground: hop on, and mind the rockets.</summary>
public sealed class FunFair() : ArenaPlan(38, "Ferris Wheel", "Vòng đu quay")
{
    private const float Stalls = 4.4f;

    public override IReadOnlyList<Vector2> Starts { get; } = [new(-10, 0), new(10, 0), new(-17.5f, Stalls), new(17.5f, Stalls)];

    public override Sky Sky { get; } = new(new(0.275f, 0.275f, 0.667f), new(0.784f, 0.588f, 0.745f));

    public override Clip? Music => Sound.Music.Fair;

    public override SceneObject Build() =>
        new(Name)
        {
            Scenery.Haze(new(255, 170, 150, 190), foot: -7, height: 16, speed: 0.98f),
            Scenery.Ridge("fair-far", foot: -5, height: 8, speed: 0.9f, Color.White),
            Scenery.Ridge("fair-sea", foot: -14.9f, height: 10, speed: 0.9f, Color.White),
            HarbourWater.Build(-8.2f, "fair"),
            BigWheel.Build(new(0, 8.8f)),
            new SceneObject("Pier", Layer.Ground, tag: Tags.Ground)
            {
                new Polygon(new(-22, 0), new(22, 0), new(22, -1.2f), new(19, -2), new(-19, -2), new(-22, -1.2f)),
                new Sprite("fair-pier") { At = new(0, -3.9f) },
            },
            Stall("fair-stall-red", -17.5f),
            Stall("fair-stall-blue", 17.5f),
            Rocket.Build(),
            Scenery.On("fair-lantern", -12.4f, 0),
            Scenery.On("fair-lantern", 12.4f, 0),
        };

    private static SceneObject Stall(string drawing, float x) =>
        new("Stall", Layer.Ground, new(x, Stalls), tag: Tags.Ground)
        {
            new Polygon(
                new(-4, -0.2f),
                new(-3.8f, 0),
                new(3.8f, 0),
                new(4, -0.2f),
                new(3.6f, -1.3f),
                new(3.6f, -Stalls),
                new(-3.6f, -Stalls),
                new(-3.6f, -1.3f)
            ),
            new Sprite(drawing) { At = new(0, -2.15f) },
        };
}
