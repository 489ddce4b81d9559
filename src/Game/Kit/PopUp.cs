namespace Brivo.Kit;

/// <summary>A panel over a darkened page. Nothing else can be reached while it is open.</summary>
public sealed class PopUp : Component
{
    private const float SecondsToGrow = 0.62f;
    private const float SecondsToShrink = 0.4f;

    /// <summary>How much larger it is at most in a high and narrow window.</summary>
    private const float Largest = 2;

    /// <summary>What a larger one leaves free at both sides together, and above and below.</summary>
    private static readonly Vector2 Free = new(120, 160);

    /// <summary>Whoever plays with keys goes back there.</summary>
    private Control? before;

    private Vector2? wideSize;

    /// <summary>Until when it takes no presses, in real time.</summary>
    private double deafUntil;

    /// <summary>At its end it is gone.</summary>
    private Tween? shrinking;

    /// <summary>What grows and shrinks.</summary>
    public required SceneObject Panel { get; init; }

    /// <summary>What darkens the page.</summary>
    public required Group Shade { get; init; }

    /// <summary>Its width and height in a high and narrow window, where what is on it stands otherwise.</summary>
    public Vector2? TallSize { get; set; }

    /// <summary>It begins to go.</summary>
    public Signal Closing { get; } = new();

    /// <summary>It is gone.</summary>
    public Signal Closed { get; } = new();

    public void Show()
    {
        // Asked for in the last frame in which it goes, it would still be gone.
        shrinking?.Stop();
        Object.Active = true;
        Ignore(0);
        before = World.Pages.Selected;
        World.Pages.Lead(Panel.GetBelow<Control>());
        Panel.LocalScale = Vector2.Zero;
        // The window may be turned while it grows.
        Panel.ScaleTo(Fit(), SecondsToGrow).Ease(Ease.OutCubic).InRealTime().Then(() => Panel.LocalScale = new(Fit()));
        Fade(1, SecondsToGrow / 2);
    }

    public void Hide()
    {
        Ignore(double.PositiveInfinity);
        Closing.Tell();
        World.Pages.Lead(before);
        shrinking = Panel
            .ScaleTo(0, SecondsToShrink)
            .Ease(Ease.InBack)
            .InRealTime()
            .Then(() =>
            {
                Object.Active = false;
                Closed.Tell();
            });
        Fade(0, SecondsToShrink);
    }

    /// <summary>Takes no presses for some seconds.</summary>
    public void Ignore(double seconds)
    {
        deafUntil = World.Time.Real + seconds;
        Listen();
    }

    protected override void OnFrame()
    {
        Listen();
        // The window may be turned, or pulled larger.
        if (World.Pages.AreResized)
            Panel.LocalScale = new(Fit());
    }

    private void Listen() => Object.Need<Group>().Listens = World.Time.Real >= deafUntil;

    /// <summary>Gives it the size that the window asks for.</summary>
    /// <returns>How large it grows: in a higher one there is room for more.</returns>
    private float Fit()
    {
        var (isTall, page, place) = (World.Pages.Tall, World.Pages.Size, Panel.Need<Place>());
        wideSize ??= place.Size;
        place.Size = (isTall ? TallSize : null) ?? wideSize.Value;
        var room = (page - Free) / place.Size;
        return Math.Clamp(Math.Min(room.X, room.Y), 1, isTall ? Largest : Math.Max(1, page.Y / Pages.Height));
    }

    private void Fade(float to, float seconds) =>
        World.Tweens.Value(Shade, "alpha", () => Shade.Alpha, to, seconds, alpha => Shade.Alpha = alpha).InRealTime();
}
