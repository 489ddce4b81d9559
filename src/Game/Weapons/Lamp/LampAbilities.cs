using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>What the lantern sends out: fireflies, a glare, or a blade of moonlight.</summary>
public sealed class LampAbilities : Ability
{
    private const float FireflySpeed = 9,
        MoonlightSpeed = 22;

    /// <summary>The kinds.</summary>
    private const int Fireflies = 0,
        Glare = 1,
        Moonlight = 2;

    public const int GlareSteps = 60;

    private const float DegreesApart = 45;

    private SceneObject[] flies = [];
    private SceneObject glare = null!,
        moonlight = null!;

    public required SceneObject Light { get; init; }

    protected override void Make()
    {
        flies = Weapon.Make(Lamp.Fly, 3);
        (glare, moonlight) = (Make(Lamp.Glare(), Weapon.Body!, Light), Make(Lamp.Moonlight(), Weapon.Body!));
    }

    protected override void Begin()
    {
        Play(
            Kind switch
            {
                Fireflies => Lamp.Swarm,
                Glare => Lamp.Shine,
                _ => Lamp.Moon,
            },
            0.8f
        );
        var start = Owner.Chest.Position + Aim * 1.5f;
        if (Kind == Glare)
        {
            glare.Active = true;
            Changes.Set(Trait.Tint, Weapon.ReadySprite!, Color.White);
        }
        else if (Kind == Moonlight)
            Shoot(moonlight, start, Aim * MoonlightSpeed);
        else
            for (var i = 0; i < flies.Length; i++)
                Send(flies[i], start, Aim.Turned((i - 1) * DegreesApart) * FireflySpeed);
    }

    protected override void End() => glare.Active = false;
}
