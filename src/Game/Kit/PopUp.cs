namespace Brivo.Kit;

/// <summary>A panel over a darkened page. Nothing else can be reached while it is open.</summary>
public sealed class PopUp : Component
{
    private const float Growing = 0.62f;
    private const float Shrinking = 0.4f;

    /// <summary>Whoever plays with keys goes back there.</summary>
    private Control? before;

    /// <summary>What grows and shrinks.</summary>
    public required SceneObject Panel { get; init; }

    /// <summary>What darkens the page.</summary>
    public required Group Shade { get; init; }

    public Signal Closed { get; } = new();

    /// <summary>How large it grows: in a high and narrow window there is room for more.</summary>
    private float Full => World.Pages.Tall ? Math.Clamp(1160 / Panel.Need<Place>().Size.X, 1, 1.7f) : 1;

    public void Show()
    {
        Object.Active = true;
        before = World.Pages.Selected;
        if (before != null)
            World.Pages.Select(Panel.GetBelow<Control>());
        Panel.LocalScale = Vector2.Zero;
        Panel.ScaleTo(Full, Growing).Ease(Ease.OutCubic).InRealTime();
        Fade(1, Growing / 2);
    }

    public void Hide()
    {
        if (World.Pages.Selected != null)
            World.Pages.Select(before);
        Panel
            .ScaleTo(0, Shrinking)
            .Ease(Ease.InBack)
            .InRealTime()
            .Then(() =>
            {
                Object.Active = false;
                Closed.Tell();
            });
        Fade(0, Shrinking);
    }

    private void Fade(float to, float seconds) =>
        World.Tweens.Value(Shade, "alpha", () => Shade.Alpha, to, seconds, alpha => Shade.Alpha = alpha).InRealTime();
}
