using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>A plain shot to begin with: it hurts whom it meets and ends there in a flash. Add to it what is special about yours.</summary>
public static class Shot
{
    private static readonly HitSounds Sparks = new()
    {
        Clash = [new("spark off", s => s.Metal(0.15f, 2900).And.Sine(0.12f, 1900, 700).Drive(2))],
        Hit = [new("spark hit", s => s.Noise(0.07f).Band(2600, 900).Drive(2).And.Sine(0.13f, 420, 90).Drive(3))],
    };

    /// <param name="drawing">Pointing up; white takes the owner's colour.</param>
    /// <param name="radius">Of what hits, in units.</param>
    /// <param name="damage">Of a full health, before the part of the body is counted.</param>
    /// <param name="push">How far it throws.</param>
    /// <param name="life">Steps after which one that meets nothing is gone.</param>
    public static SceneObject Build(
        string drawing = "bolt",
        float radius = 0.25f,
        float damage = 0.09f,
        float push = 30,
        int life = 60,
        float gravity = 0,
        HitSounds? sounds = null
    )
    {
        var end = Flash("flash", radius, radius * 3.5f);
        return new("Shot", Layer.Weapon0)
        {
            new Body
            {
                Mass = radius * 0.4f,
                Gravity = gravity,
                Continuous = true,
            },
            new Circle(radius),
            new Sprite(drawing),
            new Trail
            {
                Life = 0.14f,
                StartWidth = radius * 1.6f,
                Colours = Trails.Fading(0.7f),
                Order = -1,
            },
            new TeamTint(),
            new WeaponDamage
            {
                Damage = damage,
                LimbPush = push,
                SmallLimbPush = push / 2,
                HeadPush = push * 0.6f,
                WeaponPush = 8,
                HitSounds = sounds ?? Sparks,
            },
            new MeetsWalls(),
            new Heading(),
            new EndsOnHit { EndsAtOnce = true, EndEffect = end },
            new Lifetime { Steps = life },
            end,
        };
    }

    /// <summary>A hidden drawing that swells and fades whenever it is shown.</summary>
    public static SceneObject Flash(string drawing, float from, float to, float seconds = 0.15f, Vector2 at = default) =>
        new SceneObject("Flash", at: at)
        {
            new Sprite(drawing) { SortLayer = 10 },
            new Swell
            {
                From = from,
                To = to,
                Seconds = seconds,
            },
        }.Hidden();
}
