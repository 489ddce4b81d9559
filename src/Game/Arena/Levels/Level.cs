namespace Brivo.Arena;

/// <summary>An arena that a player has built.</summary>
/// <param name="number">Shifts as levels come and go.</param>
/// <param name="name">That of its file.</param>
public sealed class Level(int number, string name, LevelData data) : ArenaPlan(number, name, name)
{
    /// <summary>Over all of them; <see cref="LevelSky"/> gives it the builder's colours.</summary>
    public static readonly Sky Air = new(new(0.067f, 0.589f, 1), new(0.689f, 0.981f, 0.959f)) { Span = (-12, 26) };

    public override IReadOnlyList<Vector2> Starts => data.Starts;

    public override Vector2 MiddleGround => data.MiddleGround;

    public override Sky Sky => Air;

    public override Limits Limits => Limits.None;

    public override bool IsCrowded { get; } = data.IsCrowded;

    public override SceneObject Build() =>
        new(Name)
        {
            new LevelSky { Sky = data.Sky },
            Surroundings(data.Water),
            LevelAssembler.Build(data),
            LevelTitle.Build(Name),
        };

    /// <summary>What lies around every level: a sun between clouds, towers of blocks on the horizon, and a sea.</summary>
    public static SceneObject Surroundings(int water) =>
        new("Surroundings")
        {
            Scenery.Distant("meadow-sun", new(9, 7), speed: 0.99f),
            Scenery.Ridge("washing-clouds", foot: 1, height: 7, speed: 0.97f, new(255, 255, 255, 120)),
            Scenery.Haze(new(255, 255, 255, 110), foot: -8, height: 15, speed: 0.96f),
            Scenery.Ridge("level-far", foot: -6, height: 7, speed: 0.92f),
            Scenery.Ridge("level-near", foot: -9, height: 6, speed: 0.82f),
            LevelSea.Build(water),
        };
}
