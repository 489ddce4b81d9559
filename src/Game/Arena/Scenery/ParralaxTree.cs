namespace Brivo.Arena;

/// <summary>A layer of the background, with everything on it tinted in the colours of the sky.</summary>
public sealed class ParralaxTree : DefaultParallax
{
    private Line? background;

    /// <summary>False leaves the colours of the drawings.</summary>
    public bool AdaptColor { get; init; } = true;

    /// <summary>What the sum of the sky's two colours is divided by: 2 is their mean, more is darker and thinner.</summary>
    public float ratioColor { get; init; } = 2;

    protected override void OnStart()
    {
        base.OnStart();
        background = World.Shared<Backdrop>()?.Sky;
    }

    protected override void OnLateFrame()
    {
        base.OnLateFrame();
        if (AdaptColor && background.IsAlive())
            Colour(Object, new Color((background.StartColour.ToVector4() + background.EndColour.ToVector4()) / ratioColor));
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
