using Brivo.Fighters;

namespace Brivo.Arena;

/// <summary>A key that gives way under feet and sounds. Struck by the tune it jumps up, with whoever stands on it; a loud one hurts.</summary>
public sealed class PianoKey : Component
{
    private const float PressedHeight = -0.22f,
        RaisedHeight = 1,
        ThrowingSpeed = 14;

    /// <summary>A key faster than those whom it throws would throw them twice, and out of the arena.</summary>
    private const float SecondsToRise = 0.1f;

    private const float NoteHeight = 16,
        SecondsToFall = 1.8f;

    private const float SecondsToRest = 0.35f;

    private static readonly Color Loud = new(255, 70, 90);

    private static readonly HitSounds Fortissimo = new()
    {
        Hit = [new("piano fortissimo", s => s.String(0.9f, 98).Drive(4).And.String(0.9f, 104).Drive(3).And.Sine(0.3f, 160, 50).Drive(3))],
    };

    private Guests guests = null!;
    private double next;
    private bool loud;

    public required Clip Sound { get; init; }

    public required Color Colour { get; init; }

    /// <summary>Comes down to tell when the key is struck.</summary>
    public required SceneObject Note { get; init; }

    /// <summary>Makes bots leave the key.</summary>
    public required SceneObject Warning { get; init; }

    /// <summary>Hurts and throws; on for the moment of a loud stroke.</summary>
    public required SceneObject Blow { get; init; }

    public static SceneObject Build(float x, Clip sound, Color colour)
    {
        var note = new SceneObject("Note") { new Sprite("piano-note") { Order = -10 } }.Hidden();
        var warning = Threat.Build(Vector2.Zero, width: 2.4f, height: 5, marked: false);
        var blow = new SceneObject("Blow", Layer.Lava)
        {
            new Box(2.3f, 2.4f) { At = new(0, 1.8f), IsTrigger = true },
            new KillZone
            {
                ThrowDirection = new(-0.01f * MathF.Sign(x), 0.09f),
                Harm = 0.12f,
                HitSounds = Fortissimo,
            },
        }.Hidden();
        return new("Key's place", at: new(x, 0))
        {
            new SceneObject("Key", Layer.Ground, tag: Tags.Ground)
            {
                new Box(2.5f, 6.4f) { At = new(0, -3.2f) },
                new Sprite("piano-key") { At = new(0, -3.2f) },
                new Guests(),
                new PianoKey
                {
                    Sound = sound,
                    Colour = colour,
                    Note = note,
                    Warning = warning,
                    Blow = blow,
                },
            }.Moved(),
            note,
            warning,
            blow,
        };
    }

    public void Announce(bool loud)
    {
        if (Note.Active)
            return;
        this.loud = loud;
        Note.Need<Sprite>().Tint = loud ? Loud : Colour;
        Note.LocalPosition = new(0, NoteHeight);
        Note.Active = true;
        Warning.Active = loud;
        Note.MoveLocalYTo(0.3f, SecondsToFall).Ease(Ease.Linear).Then(Strike);
    }

    protected override void OnCreate() => guests = Object.Need<Guests>();

    protected override void OnContactBegin(in Contact contact)
    {
        if (World.Time.Now < next)
            return;
        next = World.Time.Now + SecondsToRest;
        Object.PlaySound(Sound, 0.16f);
        Object.TravelLocalYTo(PressedHeight, 0.06f).Then(Return);
    }

    private void Strike()
    {
        Note.Active = Warning.Active = false;
        next = World.Time.Now + SecondsToRest;
        Object.PlaySound(Sound, loud ? 0.5f : 0.35f);
        Blow.Active = loud;
        if (loud)
            Later(Fade, 0.1f);
        else
            foreach (var guest in guests.Here)
                guest.Throw(new(-MathF.Sign(Object.Position.X) * OwnRandom.Range(0, 4f), ThrowingSpeed));
        Object.TravelLocalYTo(RaisedHeight, SecondsToRise).Ease(Ease.Linear).Then(Return);
    }

    private void Fade() => Blow.Active = false;

    private void Return() => Object.TravelLocalYTo(0, 0.3f);
}
