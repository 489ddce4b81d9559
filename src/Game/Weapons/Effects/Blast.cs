using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>A blast that hurts and throws whoever is near, its owner's team spared.</summary>
public static class Blast
{
    public static readonly Clip Boom = new(
        "boom",
        s =>
            s.Sine(0.7f, 120, 28)
                .Drive(4)
                .Room(0.3f)
                .And.Noise(0.5f)
                .Low(2600, 250)
                .Drive(2)
                .Volume(0.8f)
                .And.Noise(0.06f)
                .High(1800)
                .Volume(0.5f)
    );

    /// <param name="radius">How far it reaches, in units.</param>
    /// <param name="damage">Of a full health, before the part of the body is counted.</param>
    /// <param name="force">With which it throws.</param>
    /// <param name="throwsArms">It also throws what they hold and shoot.</param>
    public static SceneObject Build(
        float radius,
        float damage,
        float force,
        Clip? sound = null,
        string core = "blast-core",
        bool throwsArms = false
    )
    {
        var blast = Fire(radius, core);
        blast.Add(new SoundOnShow(sound ?? Boom));
        blast.Add(
            new SceneObject("Hurt", Layer.Ability0)
            {
                new Circle(radius) { IsTrigger = true },
                new AreaDamage { Damage = damage },
                new PointEffector { Force = force, Mask = Layer.Movable0 | (throwsArms ? Layer.EnemiesAndArms(0) : 0) },
                new Lifetime { Steps = 4 },
            }
        );
        return blast;
    }

    /// <summary>One that belongs to nobody and spares nobody; its sound is up to what goes off.</summary>
    public static SceneObject Wild(float radius, float damage, float force)
    {
        var blast = Fire(radius, "blast-core");
        blast.Add(
            new SceneObject("Hurt")
            {
                new Circle(radius) { IsTrigger = true },
                new AreaDamage { Damage = damage },
                new PointEffector { Force = force, Mask = Layer.Everybody | Layer.Mask(Layer.Loose) },
                new Lifetime { Steps = 4 },
            }
        );
        return blast;
    }

    /// <summary>One that only pushes enemies away.</summary>
    public static SceneObject Gust(float radius, float force = 0) =>
        new("Gust")
        {
            Ring(0.2f * radius, 1.1f * radius, seconds: 0.2f),
            new SceneObject("Push", Layer.Ability0)
            {
                new Circle(radius) { IsTrigger = true },
                new PointEffector { Force = force, Mask = Layer.Movable0 },
                new Lifetime { Steps = 2 },
            },
            new RenewsParts(),
            new Lifetime { Steps = 14 },
        };

    /// <summary>A ring in the owner's colour that widens, or closes, and fades.</summary>
    public static SceneObject Ring(float from, float to, float seconds) =>
        new("Ring")
        {
            new Sprite("blast-ring") { SortLayer = 10 },
            new TeamTint(),
            new Swell
            {
                From = from,
                To = to,
                Seconds = seconds,
            },
        };

    private static SceneObject Fire(float radius, string core) =>
        new("Blast")
        {
            new RenewsParts(),
            new Lifetime { Steps = 50 },
            new Particles("puff")
            {
                Burst = 14,
                Speed = (radius, radius * 3),
                Drag = 4,
                Size = (radius * 0.2f, radius * 0.5f),
                Shrink = 0.3f,
                Life = (0.4f, 0.9f),
                SortLayer = 10,
            },
            new Particles("ray")
            {
                Burst = 18,
                Speed = (radius * 5, radius * 10),
                Drag = 5,
                Size = (0.4f, 1),
                Aligned = true,
                Gravity = 1,
                SortLayer = 10,
                Order = 1,
            },
            Ring(radius * 0.2f, radius * 1.1f, seconds: 0.35f),
            new SceneObject("Core")
            {
                new Sprite(core) { SortLayer = 10, Order = 2 },
                new Swell
                {
                    From = radius * 0.3f,
                    To = radius * 0.8f,
                    Seconds = 0.22f,
                },
            },
        };
}
