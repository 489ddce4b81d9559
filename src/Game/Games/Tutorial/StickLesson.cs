namespace Brivo.Games;

/// <summary>A drawn hand that pushes a drawn stick, again and again.</summary>
public sealed class StickLesson : Component
{
    private const float Size = 140, Way = 36;

    /// <summary>Seconds from one push to the next.</summary>
    private const float Beat = 2;

    private readonly SceneObject knob = new("Knob") { Place.Fixed(Anchor.Middle, 0, 0, 60, 60), new Image("stick-knob") { Tint = TeamBlue } };
    private readonly SceneObject hand = new("Hand") { Place.Fixed(Anchor.Middle, 8, -36, 62, 78), new Image("tutorial-hand") };

    public StickLesson() => _ = new SceneObject("Stick") { this, new Place { Size = new(Size) }, new Image("stick-ring"), knob, hand };

    public Vector2 Push { get; set; }

    /// <summary>The hand goes away at the end of the push, and the stick springs back.</summary>
    public bool LetsGo { get; set; }

    private static Color TeamBlue => Fighter.TeamColour.Bright[0];

    protected override void OnFrame()
    {
        var time = (float)(World.Time.Real % Beat) / Beat;
        var push = Share(time, 0.1f, 0.3f) - Share(time, 0.8f, LetsGo ? 0.84f : 0.95f);
        var lifted = LetsGo ? Share(time, 0.78f, 0.86f) - Share(time, 0.95f, 1) : 0;
        knob.LocalPosition = Way * push * Push;
        hand.LocalPosition = LetsGo && lifted > 0 ? Way * Push + lifted * new Vector2(16, -18) : knob.LocalPosition;
        hand.LocalScale = new(1 + 0.25f * lifted);
    }

    private static float Share(float time, float from, float to) => MathHelper.SmoothStep(0, 1, Math.Clamp((time - from) / (to - from), 0, 1));
}
