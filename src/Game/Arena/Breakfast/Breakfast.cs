namespace Brivo.Arena;

/// <summary>On a breakfast table, as seen by the toast. The toaster throws out who stands on it, the jelly bounces, and somebody has a fork. Whoever eats the muffin on the shelf grows.</summary>
public sealed class Breakfast() : ArenaPlan(40, "Breakfast", "Bữa sáng")
{
    public override IReadOnlyList<Vector2> Starts { get; } = [new(-6, 0), new(6, 0), new(-18, 0), new(18, 0)];

    public override Sky Sky { get; } = new(new(0.31f, 0.227f, 0.31f), new(0.471f, 0.259f, 0.259f)) { Span = (-0.3f, 28.1f) };

    public override SceneObject Build() =>
        new(Name)
        {
            Scenery.Wall("kitchen-wall", foot: -8, height: 28, speed: 0.9f),
            Kitchen.Table(),
            Kitchen.Chair(-1),
            Kitchen.Chair(1),
            Kitchen.Shelf(0, 10.4f),
            Kitchen.Muffin(new(0, 11.3f)),
            Toaster.Build(-11.6f),
            Kitchen.Pancakes(11.6f),
            Kitchen.Cereal("kitchen-cereal-red", -21.4f),
            Kitchen.Cereal("kitchen-cereal-blue", 21.4f),
            Kitchen.Jelly(0),
            Fork.Build(),
        };
}
