using Brivo.Fighters;

namespace Brivo.Arena;

/// <summary>An express that passes in one direction, comes back in the other and then rests for a while out of sight.</summary>
public sealed class Train : Component
{
    private const float Way = 120,
        Speed = 12;
    private const int Steps = (int)(2 * Way / Speed * 50);
    private const float Half = 20.2f,
        Roof = 16;
    private const float Hearing = 80;

    private static readonly HitSounds Crash = new()
    {
        Hit =
        [
            new(
                "train hits",
                s => s.Sine(0.4f, 180, 45).Drive(5).And.Metal(0.5f, 210).Volume(0.7f).And.Noise(0.12f).Low(2400).Volume(0.8f)
            ),
        ],
    };

    private static readonly Clip Rattle = new(
        "train rattles",
        s => s.Noise(0.8f).Low(320).Drive(2).Tremble(5).Hold(0.8f).And.Noise(0.07f).Band(1100).And.Noise(0.07f).Band(900).At(0.13f)
    );

    private static readonly Clip Bell = new("station bell", s => s.Metal(0.9f, 640).Echo(0.32f, 0.72f).Room(0.2f));

    private Shuttle mover = null!;
    private SoundSource source = null!;
    private bool near;

    /// <summary>Both its fronts, for as long as they are dangerous.</summary>
    public required SceneObject Danger { get; init; }

    public required Sprite[] Lights { get; init; }

    /// <summary>What lies before it, in both directions.</summary>
    public required SceneObject[] Ahead { get; init; }

    /// <summary>Rings when the train comes near.</summary>
    public required SceneObject Signal { get; init; }

    /// <param name="rail">The height of its track.</param>
    /// <param name="rest">Steps until it comes, and for which it is away between two rounds.</param>
    public static SceneObject Build(float rail, Color paint, SceneObject signal, int rest)
    {
        var danger = new SceneObject("Danger") { Front(-1), Front(1) }.Hidden();
        Sprite[] lights = [Light(-1), Light(1)];
        SceneObject[] ahead = [Before(-1), Before(1)];
        return new SceneObject("Train", Layer.Ground, new(-Way, rail), tag: Tags.Ground)
        {
            // One shape for all of it would let limbs that rest on its roof through: the solver takes its floor for the nearer side.
            new Box(2 * Roof, 3.9f) { At = new(0, 2.15f) },
            Nose(-1),
            Nose(1),
            new Sprite("express")
            {
                At = new(0, 2.1f),
                Tint = paint,
                Order = 8,
            },
            new Sprite("express-trim") { At = new(0, 2.1f), Order = 9 },
            lights,
            danger,
            ahead,
            new SoundSource
            {
                Clip = Rattle,
                Loop = true,
                PlayOnEnable = true,
                Volume = 0,
            },
            new Train
            {
                Danger = danger,
                Lights = lights,
                Ahead = ahead,
                Signal = signal,
            },
        }.Moved(
            new Shuttle
            {
                FirstVelocity = new(Speed, 0),
                FirstSteps = Steps,
                SecondVelocity = new(-Speed, 0),
                SecondSteps = Steps,
                RestSteps = rest,
            }
        );
    }

    protected override void OnCreate() => (mover, source) = (Object.Need<Shuttle>(), Object.Need<SoundSource>());

    protected override void OnStep()
    {
        (Ahead[0].Active, Ahead[1].Active) = (mover.Phase == ShuttlePhase.SecondWay, mover.Phase == ShuttlePhase.FirstWay);
        var before = near;
        near = MathF.Abs(Object.Position.X) <= Hearing;
        if (near && !before)
            Signal.PlaySound(Bell, 0.6f);
    }

    protected override void OnFrame()
    {
        (Lights[0].Enabled, Lights[1].Enabled) = (mover.Phase == ShuttlePhase.SecondWay, mover.Phase == ShuttlePhase.FirstWay);
        source.Volume = Lights[0].InView || Lights[1].InView ? 0.35f : 0;
    }

    private static Polygon Nose(int side) =>
        new(
            new(side * Roof, 0.2f),
            new(side * Half, 0.2f),
            new(side * (Half - 0.2f), 1.9f),
            new(side * 18.4f, 3.4f),
            new(side * Roof, 4.1f)
        );

    private static SceneObject Front(int side) =>
        new("Front", Layer.Lava)
        {
            new Box(1.4f, 3) { At = new(side * (Half - 0.3f), 1.7f), IsTrigger = true },
            new KillZone
            {
                ThrowDirection = new(0.02f * side, 0.27f),
                Harm = 0.2f,
                Crushes = (float.PositiveInfinity, 1.5f),
                HitSounds = Crash,
            },
        };

    /// <summary>Nobody outruns it, but one can jump onto its roof.</summary>
    private static SceneObject Before(int side)
    {
        var ahead = Threat.Build(new(side * (Half + 8), 0), width: 16, height: 4, marked: false);
        ahead.Add(new EscapeHint { WayOut = new(0.1f * side, 0.99f) });
        return ahead;
    }

    private static Sprite Light(int side) =>
        new("headlight")
        {
            At = new(side * (Half + 3.9f), 1.7f),
            FlipX = side < 0,
            Order = 7,
        };
}
