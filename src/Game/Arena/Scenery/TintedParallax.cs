namespace Brivo.Arena;

/// <summary>A layer of the background, with everything on it tinted in the mean of the sky's colours.</summary>
public sealed class TintedParallax : Parallax
{
    private Line? sky;

    /// <summary>False leaves the colours of the drawings.</summary>
    public bool TakesSkyColour { get; init; } = true;

    protected override void OnStart()
    {
        base.OnStart();
        sky = World.Shared<Backdrop>()?.Gradient;
    }

    protected override void OnLateFrame()
    {
        base.OnLateFrame();
        if (TakesSkyColour && sky.IsAlive())
            Colour(Object, new Color((sky.StartColour.ToVector4() + sky.EndColour.ToVector4()) / 2));
    }

    private static void Colour(SceneObject thing, Color tint)
    {
        for (var i = 0; i < thing.Components.Count; i++)
            if (thing.Components[i] is Sprite sprite)
                sprite.Tint = tint;
        for (var i = 0; i < thing.Children.Count; i++)
            Colour(thing.Children[i], tint);
    }
}
