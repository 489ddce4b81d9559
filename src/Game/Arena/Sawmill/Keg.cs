/*
 * Build puts together a rolling keg with a hidden blast, a warning mark and a TimeBomb that does
 * the counting. The Keg component only watches that bomb: each frame it places the mark, signals
 * the last seconds, and shuts itself off once the blast is active. Wood and Around must be the
 * same objects that Build adds to the keg.
 */
using Brivo.Sound;
using Brivo.Weapons;

namespace Brivo.Arena;

/// <summary>A keg of powder that rolls about, counts down and shakes everything when it goes off. In its last seconds it glows and beeps.</summary>
public sealed class Keg : Component
{
    private const int Last = 5;
    private const float Radius = 8,
        Damage = 1,
        Force = 800;

    private static readonly Color Glow = new(255, 120, 90);

    private TimeBomb bomb = null!;
    /// <summary>
    /// Starts at the highest int so that the first count below 5 passes as new.
    /// </summary>
    private int told = int.MaxValue;

    public required Sprite Wood { get; init; }

    public required SceneObject Around { get; init; }

    public static SceneObject Build(Vector2 at)
    {
        var wood = new Sprite("mill-keg");
        var count = new WorldText("")
        {
            Height = 0.85f,
            Upright = true,
            Tint = new(255, 224, 120),
            Order = 1,
        };
        var around = Threat.Build(Vector2.Zero, 2 * Radius, Radius, marked: false);
        var blast = Blast.Wild(Radius, Damage, Force).Hidden();
        return new("Keg", Layer.Loose, at)
        {
            new Body { Mass = 2, AngularDrag = 0.4f },
            new Circle(0.98f) { Friction = 0.6f, Bounce = 0.2f },
            wood,
            count,
            blast,
            around,
            new TimeBomb
            {
                Explosion = blast,
                Countdown = count,
                BlastSound = Blast.Boom,
            },
            new Keg { Wood = wood, Around = around },
        };
    }

    protected override void OnStart() => bomb = Object.Need<TimeBomb>();

    protected override void OnFrame()
    {
        var left = bomb.SecondsLeft;
        Around.Active = left < Last;
        (Around.Position, Around.Rotation) = (Object.Position - new Vector2(0, 1), 0);
        if (bomb.Explosion.Active)
        {
            Wood.Jolt(1.5f);
            // Switching the component off keeps the jolt to one time and stops the next frame from
            // showing the mark again.
            Enabled = Around.Active = false;
        }
        else if (left < Last && left < told)
        {
            // A count lasts many frames; remembering it gives one beep and one glow for each of 4,
            // 3, 2 and so on.
            told = left;
            Wood.Tint = Glow;
            Wood.ColourTo(Color.White, 0.8f);
            Object.PlaySound(CommonSounds.Beep, 0.5f);
        }
    }
}
