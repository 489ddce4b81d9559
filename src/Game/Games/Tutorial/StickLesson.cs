using Brivo.Fighters;

namespace Brivo.Games;

/// <summary>A drawn stick that is pushed again and again, and a hand that does so on the player's own until he takes it.</summary>
public sealed class StickLesson : Component
{
    private const float Size = 140,
        Way = 36;

    private const float SecondsBetweenPushes = 2;

    /// <summary>From the knob's middle to that of the hand whose finger lies on it.</summary>
    private static readonly Vector2 Grip = new(8, -36);

    private readonly SceneObject knob = new("Knob")
    {
        Place.Fixed(Anchor.Middle, 0, 0, 60, 60),
        new Image("stick-knob") { Tint = TeamColour.Bright[0] },
    };
    private Joystick? own;

    public StickLesson() =>
        _ = new SceneObject("Stick")
        {
            this,
            new Place { Size = new(Size) },
            new Image("stick-ring"),
            knob,
        };

    /// <summary>Belongs on the page itself, as the player's stick lies somewhere else.</summary>
    public SceneObject Hand { get; } =
        new("Hand")
        {
            new Place
            {
                AnchorMin = Anchor.BottomLeft,
                AnchorMax = Anchor.BottomLeft,
                Size = new(62, 78),
            },
            new Group { Solid = false },
            new Image("tutorial-hand"),
        };

    /// <summary>Zero: there is nothing to show.</summary>
    public Vector2 Push { get; set; }

    /// <summary>The hand goes away at the end of the push, and the stick springs back.</summary>
    public bool LetsGo { get; set; }

    protected override void OnFrame()
    {
        var time = (float)(World.Time.Real % SecondsBetweenPushes) / SecondsBetweenPushes;
        var push = Share(time, 0.1f, 0.3f) - Share(time, 0.8f, LetsGo ? 0.84f : 0.95f);
        var lifted = LetsGo ? Share(time, 0.78f, 0.86f) - Share(time, 0.95f, 1) : 0;
        knob.LocalPosition = Way * push * Push;
        Hand.Active = Push != Vector2.Zero && (own ??= World.Find<Joystick>()) is { IsTouched: false };
        if (!Hand.Active)
            return;
        var ring = Place.On(own!.Object);
        var scale = ring.Right.Length() * ring.Size.X / Size;
        var at = lifted > 0 ? Way * Push + lifted * new Vector2(16, -18) : knob.LocalPosition;
        Hand.LocalPosition = ring.Centre + scale * (at + Grip);
        Hand.LocalScale = new(scale * (1 + 0.25f * lifted));
    }

    private static float Share(float time, float from, float to) =>
        MathHelper.SmoothStep(0, 1, Math.Clamp((time - from) / (to - from), 0, 1));
}
