using Brivo.Fighters;

namespace Brivo.Arena;

/// <summary>A pencil that draws strokes, or a rubber that takes them away. The rubber hurts whom it meets at work.</summary>
public sealed class SketchTool : Component
{
    private const float SecondsBetween = 4,
        SecondsToFly = 1,
        SecondsToWork = 1.1f;

    /// <summary>The pencil sets out once the rubber is done. Earlier it would find no hole to close, lose its turn, and draw less than is rubbed out.</summary>
    private const float SecondsToFirstStroke = 2.5f,
        SecondsToFirstRub = 4;

    private static readonly Clip Scratch = new(
        "pencil draws",
        s =>
            s.Noise(1.1f)
                .Band(2600, 3400, 1.2f)
                .Tremble(13, 0.8f)
                .Hold(0.8f)
                .And.Noise(1.1f)
                .Band(700)
                .Tremble(13, 0.8f)
                .Hold(0.8f)
                .Volume(0.4f)
    );
    private static readonly Clip Rub = new(
        "rubber rubs",
        s =>
            s.Saw(1.1f, 240, 330)
                .Thick(0.3f)
                .Band(900, 1300, 2)
                .Tremble(9, 1)
                .Hold(0.8f)
                .And.Noise(1.1f)
                .Band(500)
                .Tremble(9, 1)
                .Hold(0.8f)
                .Volume(0.7f)
    );

    private static readonly HitSounds Smudge = new()
    {
        Hit = [new("smudged", s => s.Sine(0.3f, 420, 130).Drive(3).And.Noise(0.2f).Band(1200, 500).Drive(2))],
    };

    private Vector2 home;
    private Stroke? stroke;
    private bool works;

    public required Stroke[] Strokes { get; init; }

    public required bool Draws { get; init; }

    public required KillZone Blow { get; init; }

    public required Particles Crumbs { get; init; }

    public required SceneObject Warning { get; init; }

    public static SceneObject Build(string drawing, Vector2 home, Stroke[] strokes, bool draws)
    {
        var blow = new KillZone
        {
            Harm = 0.1f,
            ThrowDirection = new(-0.03f, 0.09f),
            HitSounds = Smudge,
        };
        var crumbs = new Particles("sketch-crumb")
        {
            Spread = 140,
            Speed = (2, 8),
            Gravity = 1,
            Life = (0.4f, 0.9f),
            Size = (0.2f, 0.45f),
            Tint = draws ? new(90, 90, 120) : new(255, 150, 170),
        };
        var warning = Threat.Build(Vector2.Zero, width: 8, height: 6, marked: false);
        return new("Tool's place")
        {
            new SceneObject("Tool", Layer.Lava, home)
            {
                new Circle(1.3f) { At = new(0, 0.8f), IsTrigger = true },
                new Sprite(drawing) { At = draws ? new(2.9f, 4.2f) : new(0.8f, 1.6f), Order = 8 },
                blow,
                new SketchTool
                {
                    Strokes = strokes,
                    Draws = draws,
                    Blow = blow,
                    Crumbs = crumbs,
                    Warning = warning,
                },
            },
            new SceneObject("Crumbs", turn: 90) { crumbs },
            warning,
        };
    }

    protected override void OnStart()
    {
        (home, Blow.IsOff) = (Object.Position, true);
        Repeat(Choose, Draws ? SecondsToFirstStroke : SecondsToFirstRub, SecondsBetween);
    }

    protected override void OnFrame()
    {
        if (!works)
            return;
        Object.Position = stroke!.End;
        Crumbs.Object.Position = Object.Position;
    }

    private void Choose()
    {
        // A gap in the floor is closed before anything else is drawn, and meanwhile only what lies above is rubbed out.
        var gap = Array.Exists(Strokes, one => one is { IsFloor: true, Drawn: false });
        Stroke[] open = [.. Strokes.Where(one => !one.Busy && one.Drawn != Draws && (!gap || one.IsFloor == Draws))];
        if (open.Length == 0)
            return;
        stroke = OwnRandom.Pick(open);
        stroke.Busy = true;
        Warning.Position = stroke.Object.Position + new Vector2(stroke.Width / 2, 0);
        Warning.Active = !Draws;
        Object.MoveTo(stroke.End, SecondsToFly).Ease(Ease.InOutCubic).Then(Begin);
    }

    private void Begin()
    {
        (works, Blow.IsOff, Crumbs.Rate) = (true, Draws, 30);
        Object.PlaySound(Draws ? Scratch : Rub, 0.3f);
        stroke!.Change(Draws, SecondsToWork).Then(Leave);
    }

    private void Leave()
    {
        (works, Blow.IsOff, Crumbs.Rate) = (false, true, 0);
        stroke!.Busy = Warning.Active = false;
        Object.MoveTo(home, SecondsToFly).Ease(Ease.InCubic);
    }
}
