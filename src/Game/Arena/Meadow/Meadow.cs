namespace Brivo.Arena;

/// <summary>Where a new player starts: wide ground with an edge to fall from, and two ledges to fight down from.</summary>
public sealed class Meadow() : ArenaPlan(21, "Meadow")
{
    public override SceneObject Build() => new(Name)
    {
        Ground.Grass(0, 0, 40, 6),
        Ground.Grass(-11, 5, 7),
        Ground.Grass(11, 5, 7),
    };
}
