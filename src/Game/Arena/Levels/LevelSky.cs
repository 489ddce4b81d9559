namespace Brivo.Arena;

/// <summary>Gives the sky the colours of a level.</summary>
public sealed class LevelSky : Component
{
    public required (Color Top, Color Bottom) Sky { get; init; }

    protected override void OnStart() => Show(World, Sky);

    public static void Show(World world, (Color Top, Color Bottom) sky)
    {
        if (world.Shared<Backdrop>() is { } backdrop)
            (backdrop.Gradient.StartColour, backdrop.Gradient.EndColour) = sky;
        // Higher than the sky is painted there is more of its upper colour.
        world.Stage.Camera?.Background = sky.Top;
    }
}
