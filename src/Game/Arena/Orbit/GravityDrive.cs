using Brivo.Fighters;
using Brivo.Sound;

namespace Brivo.Arena;

/// <summary>Keeps everybody on the ground, and fails every few seconds. Red lamps and a siren tell in time.</summary>
public sealed class GravityDrive : Component
{
    private const float SecondsToWork = 7,
        SecondsToWarn = 1.5f,
        SecondsWithoutGravity = 4.5f;

    private const float RisingSpeed = 6;

    /// <summary>The share that is left after a step: nobody drifts out of sight.</summary>
    private const float SpeedKept = 0.97f;

    private static readonly Color Fine = new(80, 240, 255),
        Alarm = new(255, 60, 80);

    private static readonly Clip Siren = new(
        "gravity siren",
        s => s.Saw(0.7f, 420, 760).Low(2400).Hold(0.5f).And.Saw(0.7f, 420, 760).At(0.75f).Low(2400).Hold(0.5f)
    );
    private static readonly Clip Off = new(
        "gravity fails",
        s => s.Sine(1.6f, 240, 32).Drive(2).Room(0.4f).And.Saw(1.4f, 160, 24).Thick().Low(900, 120).Volume(0.6f)
    );
    private static readonly Clip On = new(
        "gravity returns",
        s => s.Sine(0.6f, 40, 190).Rise(0.3f).Drive(3).And.Sine(0.5f, 95, 34).At(0.5f).Drive(5)
    );

    private readonly List<(Fighter Fighter, Body[] Parts)> afloat = [];

    public required Body[] Cargo { get; init; }

    public required Sprite[] Lamps { get; init; }

    protected override void OnStart() => Return();

    protected override void OnStep()
    {
        foreach (var (fighter, parts) in afloat)
        {
            if (!fighter.IsAlive())
                continue;
            fighter.FallAnew(0);
            foreach (var part in parts)
                if (part.IsAlive())
                    part.Velocity = SpeedKept * part.Velocity - part.Gravity * World.Time.Step * World.Physics.Gravity;
        }
    }

    private void Warn()
    {
        foreach (var lamp in Lamps)
            lamp.Tint = Alarm;
        SoundEffects.Play(Siren, 0.6f);
        Later(Fail, SecondsToWarn);
    }

    private void Fail()
    {
        SoundEffects.Play(Off, 0.5f);
        foreach (var fighter in Brawl.Here.Prey)
        {
            Body[] parts = [.. fighter.Health.Object.GetAllBelow<Body>()];
            afloat.Add((fighter, parts));
            foreach (var part in parts)
                Lift(part);
        }
        foreach (var thing in Cargo)
        {
            thing.Gravity = 0;
            Lift(thing);
        }
        Later(Return, SecondsWithoutGravity);
    }

    private void Return()
    {
        foreach (var lamp in Lamps)
            lamp.Tint = Fine;
        foreach (var thing in Cargo)
            thing.Gravity = 1;
        if (afloat.Count > 0)
            SoundEffects.Play(On, 0.5f);
        afloat.Clear();
        Later(Warn, SecondsToWork);
    }

    private static void Lift(Body part)
    {
        if (part.Kind == BodyKind.Dynamic)
            part.Velocity += new Vector2(0, RisingSpeed);
    }
}
