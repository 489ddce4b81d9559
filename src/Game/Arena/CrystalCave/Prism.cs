using System.Collections;
using Brivo.Fighters;

namespace Brivo.Arena;

/// <summary>Turns sunlight into a ray that the cave's walls throw on. It is faint at first, so that everybody sees its way; then it burns.</summary>
public sealed class Prism : Component
{
    private const float SecondsToFirstRay = 3,
        SecondsToRest = 2.6f,
        SecondsToAim = 1.5f,
        SecondsToBurn = 0.8f;

    private const int RayParts = 5;
    private const float MostDegreesAside = 66;

    private const float Width = 1.1f,
        Farthest = 60;

    private static readonly HitSounds Scorch = new()
    {
        Hit = [new("ray burns", s => s.Saw(0.25f, 1400, 300).Drive(3).Band(2200, 900).And.Noise(0.35f).High(3000).Volume(0.6f))],
    };

    private static readonly Clip Ring = new(
        "prism rings",
        s => s.Metal(1.5f, 1568).Rise(0.5f).Volume(0.5f).And.Sine(1.5f, 784, 1568).Rise(1.1f).Vibrato(9, 0.3f).Room(0.4f)
    );
    private static readonly Clip Blaze = new(
        "prism blazes",
        s =>
            s.Saw(0.9f, 392, 388)
                .Thick(0.3f)
                .Low(3600)
                .Hold(0.4f)
                .And.Metal(1.2f, 2093)
                .Volume(0.5f)
                .And.Noise(0.7f)
                .High(5000)
                .Volume(0.25f)
    );

    public required SceneObject[] Rays { get; init; }

    /// <summary>The light where each ray meets a wall.</summary>
    public required Sprite[] Flares { get; init; }

    public static SceneObject Build(Vector2 at)
    {
        SceneObject[] rays = [.. Enumerable.Range(0, RayParts).Select(_ => Ray())];
        Sprite[] flares = [.. rays.Select(ray => ray.With(new Sprite("cave-flare") { Order = FighterTemplate.Behind }))];
        return new("Prism", at: at)
        {
            new Sprite("cave-sunbeam") { At = new(0.5f, 3.4f), Order = -31 },
            new SceneObject("Crystal")
            {
                new Sprite("cave-prism") { Order = 31 },
                new Sway { Degrees = 6, Seconds = 5 },
            },
            new Prism { Rays = rays, Flares = flares },
            rays,
        };
    }

    protected override void OnStart() => Run(Shine());

    private IEnumerator Shine()
    {
        yield return Wait.Seconds(SecondsToFirstRay);
        while (true)
        {
            Throw(OwnRandom.Range(-MostDegreesAside, MostDegreesAside));
            Object.PlaySound(Ring, 0.3f);
            Show(burns: false);
            yield return Wait.Seconds(SecondsToAim);
            Object.PlaySound(Blaze, 0.4f);
            Show(burns: true);
            yield return Wait.Seconds(SecondsToBurn);
            foreach (var ray in Rays)
                ray.Active = false;
            yield return Wait.Seconds(SecondsToRest);
        }
    }

    /// <summary>Lays the rays from wall to wall.</summary>
    private void Throw(float angle)
    {
        var (from, way) = (Object.Position, (-Vector2.UnitY).Turned(angle));
        for (var i = 0; i < RayParts; i++)
        {
            var ray = Rays[i];
            var hit = World.Physics.Ray(from + 0.1f * way, way, Farthest, Layer.Mask(Layer.Ground));
            var to = hit?.Point ?? from + Farthest * way;
            ray.Position = (from + to) / 2;
            ray.Rotation = MathHelper.ToDegrees(MathF.Atan2(way.Y, way.X));
            var length = Vector2.Distance(from, to);
            ray.Need<Box>().Size = new(length, Width);
            ray.Need<Sprite>().Size = new(length, 2 * Width);
            Flares[i].At = new(length / 2, 0);
            (from, way) = (to, hit is { } wall ? Vector2.Reflect(way, wall.Normal) : way);
        }
    }

    private void Show(bool burns)
    {
        for (var i = 0; i < RayParts; i++)
        {
            Rays[i].Active = false;
            Rays[i].Need<KillZone>().IsOff = !burns;
            Rays[i].Need<Sprite>().Alpha = Flares[i].Alpha = burns ? 1 : 0.22f;
            Rays[i].Active = true;
        }
    }

    private static SceneObject Ray() =>
        new SceneObject("Ray", Layer.Lava)
        {
            new Box(1, Width) { IsTrigger = true },
            new Sprite("cave-ray") { Order = FighterTemplate.Behind },
            new KillZone
            {
                ThrowDirection = new(0, 0.07f),
                Harm = 0.12f,
                HitSounds = Scorch,
            },
        }.Hidden();
}
