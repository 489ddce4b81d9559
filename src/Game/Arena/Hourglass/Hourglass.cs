namespace Brivo.Arena;

/// <summary>In an hourglass. When its sand has run down, somebody turns it over, with all that is in it.</summary>
public sealed class Hourglass() : ArenaPlan(17, "Hourglass", "Đồng hồ cát")
{
    private const float Floor = -6.8f;

    public override IReadOnlyList<Vector2> Starts { get; } = [new(-5, Floor), new(5, Floor), new(-10.5f, Floor), new(10.5f, Floor)];

    public override Sky Sky { get; } = new(new(0.169f, 0.184f, 0.561f), new(0.541f, 0.384f, 0.627f)) { IsHidden = true };

    public override Limits Limits { get; } = Limits.None;

    public override bool Closed => true;

    public override SceneObject Build() =>
        new(Name)
        {
            Scenery.Wall("study-wall", foot: -21, height: 40, speed: 0.9f),
            Scenery.Haze(new(255, 190, 120, 90), foot: -10, height: 18, speed: 0.9f),
            Scenery.Distant("study-candles", new(-17, -1), speed: 0.8f),
            Scenery.Distant("study-candles", new(18.5f, -3), speed: 0.75f),
            SandGlass.Build(new(0, 5)),
            Pearl.Build(new(-1.6f, 13)),
            Pearl.Build(new(1.6f, 14)),
            Scenery.Drift("sand-grain", size: 0.25f, angle: 80, speed: 0.8f),
        };
}
