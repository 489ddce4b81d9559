using Brivo.Fighter;

namespace Brivo.Weapons;

/// <summary>What the lantern sends out: fireflies, a glare, or a blade of moonlight.</summary>
public sealed class LampAbilities : ABILITY_CLASS
{
    /// <summary>Steps for which it glares.</summary>
    public const int Bright = 60;

    /// <summary>Degrees from one firefly to the next.</summary>
    private const float Fan = 45;

    private SceneObject[] flies = [];
    private SceneObject glare = null!, moonlight = null!;

    /// <summary>Where the light is.</summary>
    public required SceneObject Light { get; init; }

    /// <summary>Of the fireflies at first, and of the moonlight, in units a second.</summary>
    public float fireSpeed { get; init; } = 9;

    public float laserSpeed { get; init; } = 22;

    protected override void Make()
    {
        flies = weapon.Make(Lamp.Fly, 3);
        (glare, moonlight) = (Make(Lamp.Glare(), weapon.Rb!, Light), Make(Lamp.Moonlight(), weapon.Rb!));
    }

    protected override void Begin()
    {
        Play(numAb switch { 0 => Lamp.Swarm, 1 => Lamp.Shine, _ => Lamp.Moon }, 0.8f);
        var start = Owner.Chest.Position + PowerHit * 1.5f;
        if (numAb == 1)
        {
            glare.Active = true;
            Changes.Set(Trait.Tint, weapon.sp!, Color.White);
        }
        else if (numAb == 2)
            Shoot(moonlight, start, PowerHit * laserSpeed);
        else
            for (var i = 0; i < flies.Length; i++)
                Send(flies[i], start, PowerHit.Turned((i - 1) * Fan) * fireSpeed);
    }

    protected override void End() => glare.Active = false;
}
