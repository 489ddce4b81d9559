using Brivo.Fighters;

namespace Brivo.Arena;

/// <summary>The whirlwind itself. Whoever gets into it turns around it, higher and higher, and is thrown out above.</summary>
public sealed class Whirlwind : Component
{
    private const float FarthestAside = 15,
        SecondsThereAndBack = 26;

    private const float Height = 14,
        Foot = 1.5f,
        Widening = 0.3f;

    private const float ClimbingSpeed = 7,
        TurnsPerSecond = 1.1f,
        Grip = 0.3f;

    private const float Harm = 0.06f,
        Respite = 2;

    private static readonly Vector2 Throw = new(14, 8);

    private static readonly Clip Howl = new(
        "whirlwind",
        s =>
            s.Noise(2.6f)
                .Band(420, 760, 2.5f)
                .Rise(0.8f)
                .Hold(0.8f)
                .Tremble(3, 0.4f)
                .And.Noise(2.6f)
                .Low(300)
                .Rise(0.8f)
                .Hold(0.8f)
                .Volume(0.8f)
    );
    private static readonly Clip Whoosh = new(
        "whirlwind throws",
        s => s.Noise(0.5f).Band(500, 3200).Rise(0.2f).And.Sine(0.4f, 260, 760).Rise(0.1f).Volume(0.4f)
    );

    private readonly List<Rider> riders = [];
    private readonly Mercy mercy = new();
    private float time;

    public required SceneObject[] Rings { get; init; }

    public required SceneObject[] Planks { get; init; }

    /// <summary>Something loose that it takes along as well.</summary>
    public required Body Loose { get; init; }

    public static SceneObject Build(Body loose)
    {
        SceneObject[] rings = [.. Enumerable.Range(0, 24).Select(Ring)];
        SceneObject[] planks = [Plank("prairie-door", 6.2f), Plank("prairie-roof", 11.4f)];
        return new("Whirlwind")
        {
            new SceneObject("Funnel")
            {
                new SceneObject("Danger", Layer.Lava)
                {
                    new Box(3.6f, 9) { At = new(0, 4.5f), IsTrigger = true },
                },
                new SceneObject("Dust", at: new(0, 0.3f), turn: 90)
                {
                    new Particles("puff")
                    {
                        Rate = 26,
                        Spread = 170,
                        Speed = (2, 8),
                        Drag = 2,
                        Life = (0.5f, 1.1f),
                        Size = (0.6f, 1.5f),
                        Tint = new(226, 190, 130),
                        Order = 14,
                    },
                },
                rings,
                new Whirlwind
                {
                    Rings = rings,
                    Planks = planks,
                    Loose = loose,
                },
            },
            planks,
        };
    }

    protected override void OnStart() => Repeat(Blow, 0.5f, 2.1f);

    protected override void OnStep()
    {
        time += World.Time.Step;
        Object.Position = new(FarthestAside * MathF.Cos(time * MathF.Tau / SecondsThereAndBack), 0);
        for (var i = 0; i < Planks.Length; i++)
            Planks[i].TravelTo(new(Object.Position.X + 8.5f * MathF.Sin(time * 0.75f + 2.4f * i), Planks[i].Position.Y));
        foreach (var fighter in Brawl.Here.Prey)
            if (!mercy.Spares(fighter.Health) && Holds(fighter.Chest) && !Carries(fighter.Health))
                riders.Add(new(fighter.Health.Parts, fighter.Health, time));
        if (Holds(Loose) && !Carries(null))
            riders.Add(new([Loose], null, time));
        for (var i = riders.Count - 1; i >= 0; i--)
            if (!Turn(riders[i]))
                riders.RemoveAt(i);
    }

    /// <param name="fighter">None for what is loose.</param>
    private bool Carries(Health? fighter)
    {
        foreach (var rider in riders)
            if (rider.Fighter == fighter)
                return true;
        return false;
    }

    protected override void OnFrame()
    {
        for (var i = 0; i < Rings.Length; i++)
        {
            var turn = time * 5 + i / 2 * 0.9f;
            Rings[i].LocalPosition = new(0.045f * i * MathF.Sin(time * 1.7f + i / 2 * 0.35f), Rings[i].LocalPosition.Y);
            Rings[i].LocalRotation = 3 * MathF.Sin(turn);
        }
    }

    private void Blow() => Object.PlaySound(Howl, 0.22f);

    private bool Holds(Body body)
    {
        var way = body.Position - Object.Position;
        return way.Y < Height - 2 && MathF.Abs(way.X) < Foot + Widening * way.Y;
    }

    /// <summary>Takes somebody along for one step; false when he is out of it.</summary>
    private bool Turn(Rider rider)
    {
        var body = rider.Parts[0];
        if (!body.IsAlive())
            return false;
        var (height, turn) = (body.Position.Y, (time - rider.Since) * TurnsPerSecond * MathF.Tau);
        if (height > Height)
        {
            Release(rider, MathF.Cos(turn) > 0 ? 1 : -1);
            return false;
        }
        var place = Object.Position.X + (Foot + Widening * height) * MathF.Sin(turn);
        var velocity = new Vector2(5 * (place - body.Position.X), ClimbingSpeed);
        foreach (var part in rider.Parts)
            part.Velocity = Vector2.Lerp(part.Velocity, velocity, Grip);
        return true;
    }

    private void Release(Rider rider, int side)
    {
        var velocity = Throw * new Vector2(side, 1);
        Object.PlaySound(Whoosh, 0.4f);
        if (rider.Fighter is not { } fighter)
        {
            rider.Parts[0].Velocity = velocity;
            return;
        }
        fighter.Throw(velocity);
        fighter.Fighter.FallAnew();
        fighter.Hurt(Harm, null, Object);
        mercy.Spare(fighter, Respite);
    }

    private static SceneObject Ring(int number)
    {
        var (height, front) = (0.7f + number / 2 * 1.42f + number % 2 * 0.4f, number % 2 == 0);
        return new("Ring", at: new(0, height))
        {
            new Sprite("twister-ring")
            {
                Size = new(2 * (Foot + Widening * height) + 0.6f, 1.9f + 0.07f * height),
                Order = front ? 13 : -30,
                Alpha = front ? 0.3f : 1,
            },
        };
    }

    private static SceneObject Plank(string drawing, float top) => Ground.Board(0, top, 5.6f, new(drawing) { At = new(0, -0.25f) }).Moved();

    /// <param name="Parts">His body, the chest first.</param>
    private sealed record Rider(Body[] Parts, Health? Fighter, float Since);
}
