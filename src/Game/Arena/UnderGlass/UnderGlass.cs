namespace Brivo.Arena;

/// <summary>The arena of the tutorial: a garden in a jar on a window sill, where nothing can happen to anybody. It fits into the picture of a camera that rests.</summary>
public sealed class UnderGlass() : ArenaPlan(Arenas.Tutorial, "Under Glass", "Dưới mặt kính")
{
    private const float Lawn = -4.6f;

    public override IReadOnlyList<Vector2> Starts { get; } = [new(-7, Lawn), new(12, Lawn), new(-13, Lawn), new(7, 1.6f)];

    public override Sky Sky { get; } = new(new(0.4f, 0.69f, 1), new(1, 0.91f, 0.8f));

    public override Limits Limits { get; } = Limits.None;

    public override SceneObject Build() =>
        new(Name)
        {
            JarRoom.Window(),
            Cat.Build(new(-11.6f, 1.4f)),
            Jar.Build(Lawn),
            Jar.Pencil(new(7.4f, 1.2f)),
            Jar.Acorn(new(-1.4f, 2.2f)),
            Scenery.On("glass-fern", -16.6f, Lawn),
            Scenery.On("glass-fern", 16.4f, Lawn),
            Scenery.On("daisy", -14.9f, Lawn),
            Scenery.On("daisy", -3.4f, Lawn),
            Scenery.On("daisy", 10.6f, Lawn),
            Scenery.On("daisy", 14.2f, Lawn),
            Butterfly.Build(new(12, 4)),
        };
}
