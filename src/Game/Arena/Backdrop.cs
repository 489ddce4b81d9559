using Brivo.Fighters;

namespace Brivo.Arena;

/// <summary>What every fight has around it: the sky with its moon, and the four limits that throw back or kill. Part of the match scene.</summary>
public sealed class Backdrop : Component
{
    private const float Thickness = 20,
        Length = 400,
        GlowDepth = 7;

    private static readonly Color Danger = new(255, 120, 200);

    private static readonly HitSounds Zap = new()
    {
        Hit =
        [
            new("limit low", s => s.Saw(0.3f, 900, 70).Drive(3).And.Noise(0.25f).Band(3000, 600)),
            new("limit high", s => s.Saw(0.25f, 1300, 110).Drive(3).And.Noise(0.2f).Band(4000, 900)),
        ],
    };

    private Camera? camera;
    private (float Low, float High)? span;

    /// <summary>The colours of the sky: it starts at the top.</summary>
    public required Line Gradient { get; init; }

    public required SceneObject FullMoon { get; init; }

    public required SceneObject HalfMoon { get; init; }

    /// <summary>Left, right, ceiling, floor.</summary>
    public required SceneObject[] Limits { get; init; }

    public static SceneObject Build()
    {
        // Measured in half heights of the view.
        var sky = new Line
        {
            InWorld = false,
            Points = { new(0, 1), new(0, -1) },
            Width = 100,
            RoundEnds = false,
            SortLayer = -10,
            Order = -2000,
        };
        var (fullMoon, halfMoon) = (MoonOf("Full moon", "full-moon"), MoonOf("Half moon", "half-moon"));
        SceneObject[] limits =
        [
            Glowing(Limit("Left limit", new(-Thickness / 2, 0), new(Thickness, Length), new(0.3f, 0.1f)), -Vector2.UnitX),
            Glowing(Limit("Right limit", new(Thickness / 2, 0), new(Thickness, Length), new(-0.3f, 0.1f)), Vector2.UnitX),
            Glowing(Limit("Ceiling", new(0, Thickness / 2), new(Length, Thickness), new(0, -0.3f)), Vector2.UnitY),
            Glowing(new("Floor") { HalfFloor("Left half", -1), HalfFloor("Right half", 1) }, -Vector2.UnitY),
        ];
        return new("Backdrop")
        {
            new Backdrop
            {
                Gradient = sky,
                FullMoon = fullMoon,
                HalfMoon = halfMoon,
                Limits = limits,
            },
            new SceneObject("Sky") { sky, fullMoon, halfMoon },
            limits,
        };
    }

    public void Show(Sky sky, Limits limits)
    {
        (Gradient.StartColour, Gradient.EndColour, Gradient.Enabled) = (sky.Top, sky.Bottom, !sky.IsHidden);
        span = sky.Span;
        FullMoon.Active = sky.Moon == Moon.Full;
        HalfMoon.Active = sky.Moon == Moon.Half;
        Place(0, limits.Left, Vector2.UnitX);
        Place(1, limits.Right, Vector2.UnitX);
        Place(2, limits.Ceiling, Vector2.UnitY);
        Place(3, limits.Floor, Vector2.UnitY);
    }

    /// <summary>Once the fight is over, nobody has to be warned of them, and they would lie in the closing picture.</summary>
    public void FadeLimits()
    {
        foreach (var limit in Limits)
            limit.Need<Line>().FadeTo(0, 0.5f);
    }

    protected override void OnCreate() => World.Share(this);

    protected override void OnStart() => camera = World.Stage.Camera;

    protected override void OnLateFrame()
    {
        if (!camera.IsAlive())
            return;
        var (sky, centre) = (Gradient.Object, camera.Object.Position);
        if (span is var (low, high))
        {
            sky.Position = new(centre.X, (low + high) / 2);
            sky.LocalScale = new(camera.Size, (high - low) / 2);
        }
        else
        {
            sky.Position = centre;
            sky.LocalScale = new(camera.Size);
        }
    }

    private static SceneObject MoonOf(string name, string drawing) =>
        new(name)
        {
            new Sprite(drawing)
            {
                At = new(0.95f, 0.55f),
                Size = new(0.42f),
                SortLayer = -10,
                Order = -1999,
            },
        };

    /// <param name="side">−1 for the left one, 1 for the right.</param>
    private static SceneObject HalfFloor(string name, int side) =>
        Limit(name, new(side * Length / 4, -Thickness / 2), new(Length / 2, Thickness), new(side * 0.03f, 0.45f), throwsToGround: true);

    private static SceneObject Limit(string name, Vector2 middle, Vector2 size, Vector2 direction, bool throwsToGround = false)
    {
        var sparks = new Particles("ray")
        {
            Aligned = true,
            Speed = (12, 40),
            Size = (0.9f, 2),
            Drag = 6,
            Tint = Danger,
            SortLayer = 10,
        };
        return new(name, Layer.Lava)
        {
            new Box(size.X, size.Y) { At = middle },
            new KillZone
            {
                ThrowDirection = direction,
                ThrowsToGround = throwsToGround,
                HitSounds = Zap,
                Spray = sparks,
            },
            new SceneObject("Sparks") { sparks },
        };
    }

    /// <summary>Shows where a limit begins in the open sky, before somebody finds out.</summary>
    private static SceneObject Glowing(SceneObject limit, Vector2 outwards)
    {
        limit.Add(
            new Line
            {
                InWorld = false,
                Points = { Vector2.Zero, outwards * GlowDepth },
                Width = Length,
                RoundEnds = false,
                StartColour = Danger.Fade(0.6f),
                EndColour = Danger.Fade(0),
                SortLayer = -9,
            }
        );
        return limit;
    }

    private void Place(int side, float? edge, Vector2 axis)
    {
        Limits[side].Active = edge != null;
        if (edge is { } at)
            Limits[side].Position = axis * at;
    }
}
