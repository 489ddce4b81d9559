using Brivo.Fighters;

namespace Brivo.Arena;

/// <summary>A mouth with two jaws. It trembles when somebody lingers in it, snaps shut, chews, and spits out.</summary>
public sealed class Flytrap : Component
{
    private const float SecondsToNotice = 0.7f;

    private const float SecondsToTremble = 0.55f,
        SecondsToChew = 0.9f,
        SecondsFull = 1.4f;

    private const float OpenDegrees = 50,
        ShutDegrees = 7;

    private const float Spit = 17,
        Harm = 0.08f;

    private static readonly Vector2 BiteSize = new(5, 4.6f),
        BiteMiddle = new(0, 2.4f);

    private static readonly Clip Snap = new(
        "flytrap snaps",
        s => s.Noise(0.06f).Band(1400).Drive(3).And.Triangle(0.16f, 210, 70).Drive(3).And.Noise(0.3f).At(0.04f).Low(800, 200).Volume(0.6f)
    );
    private static readonly Clip Spew = new(
        "flytrap spits",
        s => s.Saw(0.4f, 90, 260).Low(900).Drive(2).And.Noise(0.3f).Band(500, 1900).Rise(0.05f).And.Sine(0.2f, 200, 620).At(0.08f)
    );
    private static readonly Clip Creak = new("flytrap trembles", s => s.Triangle(0.55f, 150, 290).Tremble(22, 0.9f).Drive(2).Rise(0.1f));

    private readonly List<Health> prey = [];
    private Guests guests = null!;
    private float time,
        lean = OpenDegrees;

    private Mood mood;

    private enum Mood
    {
        Waits,
        Trembles,
        Chews,
        Rests,
    }

    public required SceneObject Left { get; init; }

    public required SceneObject Right { get; init; }

    public required SceneObject Danger { get; init; }

    /// <param name="at">The middle of its tongue, on which one stands.</param>
    /// <param name="stem">Grows out of the depth and not out of the ground.</param>
    public static SceneObject Build(Vector2 at, bool stem)
    {
        var (left, right, danger) = (Jaw(1), Jaw(-1), Threat.Build(Vector2.Zero, BiteSize.X, BiteSize.Y, marked: false));
        var trap = new SceneObject("Flytrap", Layer.Ground, at, tag: Tags.Ground)
        {
            new Polygon(new(-3.2f, -0.5f), new(-2.2f, 0), new(2.2f, 0), new(3.2f, -0.5f), new(1.6f, -0.9f), new(-1.6f, -0.9f))
            {
                Friction = 0.8f,
            },
            new Sprite("flytrap-base") { At = new(0, -0.5f), Order = 3 },
            new Guests(),
            new Flytrap
            {
                Left = left,
                Right = right,
                Danger = danger,
            },
            left,
            right,
            danger,
        };
        if (stem)
            trap.Add(new Sprite("flytrap-stem") { At = new(0, -5), Order = -20 });
        return trap;
    }

    protected override void OnStart() => guests = Object.Need<Guests>();

    protected override void OnStep()
    {
        time += World.Time.Step;
        switch (mood)
        {
            case Mood.Waits when guests.Here.Count == 0:
                time = 0;
                break;
            case Mood.Waits when time > SecondsToNotice:
                Danger.Active = true;
                Become(Mood.Trembles, Creak);
                break;
            case Mood.Trembles when time > SecondsToTremble:
                Catch();
                Become(Mood.Chews, Snap);
                break;
            case Mood.Chews when time > SecondsToChew || prey.Count == 0:
                LetGo();
                break;
            case Mood.Chews:
                foreach (var fighter in prey)
                    fighter.Throw(8 * (Object.Position + BiteMiddle - fighter.Chest.Position));
                break;
            case Mood.Rests when time > SecondsFull:
                Become(Mood.Waits, null);
                break;
        }
    }

    protected override void OnFrame()
    {
        var now = (float)World.Time.Now;
        var (goal, haste, shiver) = mood switch
        {
            Mood.Waits => (OpenDegrees + 3 * MathF.Sin(now * 1.3f + Object.Position.X), 5f, 0f),
            Mood.Trembles => (OpenDegrees + 8, 9f, 4f),
            Mood.Chews => (ShutDegrees + 9, 34f, 9f),
            _ => (ShutDegrees, 12f, 0f),
        };
        lean += (goal - lean) * Math.Min(1, haste * World.Time.Delta);
        var turn = lean + shiver * MathF.Sin(now * 42);
        (Left.LocalRotation, Right.LocalRotation) = (turn, -turn);
    }

    private void Become(Mood next, Clip? sound)
    {
        (mood, time) = (next, 0);
        Object.PlaySound(sound, 0.45f);
    }

    private void Catch()
    {
        Danger.Active = false;
        foreach (var part in World.Physics.InBox(Object.Position + new Vector2(0, BiteSize.Y / 2), BiteSize, mask: Layer.Everybody))
            if (Health.Of(part.Object) is { IsDead: false } fighter && !prey.Contains(fighter))
                prey.Add(fighter);
        foreach (var fighter in prey)
            fighter.Stun(SecondsToChew);
    }

    private void LetGo()
    {
        foreach (var fighter in prey)
        {
            fighter.Throw(new(OwnRandom.Range(-4f, 4f), Spit));
            fighter.Fighter.FallAnew();
            fighter.Hurt(Harm, null, Object);
        }
        Become(Mood.Rests, prey.Count > 0 ? Spew : null);
        prey.Clear();
    }

    private static SceneObject Jaw(int side) =>
        new("Jaw", at: new(-0.5f * side, 0))
        {
            new Sprite("flytrap-jaw")
            {
                At = new(-0.7f * side, 2.7f),
                FlipX = side < 0,
                Order = side > 0 ? -10 : 12,
            },
        };
}
