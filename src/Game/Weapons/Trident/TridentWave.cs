using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>Raises a wave under its owner's feet, who rides it where his stick points until somebody knocks him off.</summary>
public sealed class TridentWave : Ability
{
    private const int WaveStep = 12;

    /// <summary>A loss of health that throws him off.</summary>
    private const float Knocked = 0.03f;

    private const float WaveSpeed = 12;

    private static readonly Vector2 Crest = new(0, 0.5f);

    /// <summary>So that it clears the ground.</summary>
    private static readonly Vector2 StartAboveFeet = new(0, 0.5f);

    private static readonly Pose Crouches = new()
    {
        Lean = 15,
        Arm = (150, 175),
        OtherArm = (-70, -95),
        Leg = (60, -15),
        OtherLeg = (-20, -70),
        Weapon = 150,
    };
    private static readonly Pose Surfs = new()
    {
        Lean = 8,
        Arm = (70, 95),
        OtherArm = (-75, -100),
    };

    private SceneObject wave = null!,
        splash = null!;
    private float startHealth;
    private bool knocked;

    protected override void Make()
    {
        wave = Make(Trident.Wave(), Weapon.Body!);
        splash = Make(Trident.Splash(), Weapon.Body!);
    }

    protected override void Begin()
    {
        (startHealth, knocked) = (Owner.Health.Amount, false);
        Changes.Set(Trait.On, Weapon.SecondGripJoint!, false);
    }

    protected override void Step()
    {
        if (Elapsed < WaveStep)
            Strike(Crouches, 22);
        else if (Elapsed == WaveStep)
            RaiseWave();
        else if (!knocked && Owner.Health.Amount > startHealth - Knocked)
            Surf();
        else if (!knocked)
            FallOff();
    }

    protected override void End()
    {
        if (!wave.Active)
            return;
        wave.Active = false;
        // In the end it draws back, and takes him along.
        if (StepsLeft == 0 && !knocked)
            foreach (var part in Owner.Health.Parts)
                part.Velocity *= -1;
        SlowDown();
    }

    /// <summary>The wave rolls on without him.</summary>
    private void FallOff()
    {
        knocked = true;
        Changes.End();
        SlowDown();
    }

    private void RaiseWave()
    {
        Play(Trident.Surf, 0.8f);
        Send(splash, Owner.AtFeet);
        Send(wave, Owner.AtFeet + StartAboveFeet, new Vector2(Side, Math.Max(Aim.Y, 0)) * WaveSpeed);
    }

    private void Surf()
    {
        var body = wave.Need<Body>();
        var way = Owner.Direction == Vector2.Zero ? body.Velocity.Unit() : Owner.Direction;
        body.Velocity = Vector2.Lerp(body.Velocity, way * WaveSpeed, 0.06f);
        body.TurnTo(0);
        Strike(Surfs);
        Ride(body, Crest);
    }
}
