namespace Brivo.Arena;

/// <summary>The falling water, and the trunks that come down with it. They set out when the fight has begun.</summary>
public sealed class Waterfall : Component
{
    private const float SecondsUntilTrunksMove = 2.5f,
        SecondsToFullSpeed = 2;

    private const float Speed = 1.8f;

    private const float TrunkDistance = 10,
        LowestHeight = -10;

    private const int Rows = 4;

    private static readonly Clip Roar = new(
        "waterfall",
        s => s.Noise(2.8f).Low(700, 900).Rise(0.7f).Hold(1.2f).And.Noise(2.8f).Band(1800).Rise(0.7f).Hold(1.2f).Volume(0.35f)
    );

    private float time;

    public required SceneObject[] Trunks { get; init; }

    public required Sprite[] Water { get; init; }

    public static SceneObject Build()
    {
        SceneObject[] trunks =
        [
            .. Enumerable
                .Range(0, Rows)
                .SelectMany(i => (SceneObject[])[Trunk(-11.2f, i * TrunkDistance), Trunk(11.2f, i * TrunkDistance - 5)]),
        ];
        Sprite[] water = [Sheet("falls-water", 1, -300), Sheet("falls-streaks", 0.8f, -299), Sheet("falls-streaks", 0.28f, 30)];
        return new("Falls")
        {
            water,
            new Waterfall { Trunks = trunks, Water = water },
            trunks,
        };
    }

    protected override void OnStart() => Repeat(Rush, 0.2f, 1.9f);

    protected override void OnStep()
    {
        time += World.Time.Step;
        var way = Speed * World.Time.Step * Math.Clamp((time - SecondsUntilTrunksMove) / SecondsToFullSpeed, 0, 1);
        foreach (var trunk in Trunks)
            if (trunk.Position.Y < LowestHeight)
                trunk.Position += new Vector2(0, Rows * TrunkDistance);
            else
                trunk.TravelTo(trunk.Position - new Vector2(0, way));
    }

    protected override void OnFrame()
    {
        for (var i = 0; i < Water.Length; i++)
            Water[i].Scroll = new(0.37f * i, -(float)(World.Time.Now * (0.45f + 0.4f * i) % 1));
    }

    private void Rush() => Object.PlaySound(Roar, 0.16f);

    private static Sprite Sheet(string drawing, float alpha, int order) =>
        new(drawing)
        {
            At = new(0, 30),
            Size = new(40, 120),
            Tiled = true,
            Alpha = alpha,
            Order = order,
        };

    private static SceneObject Trunk(float x, float top) => Ground.Board(x, top, 7.8f, new("falls-trunk") { At = new(0, -0.5f) }).Moved();
}
