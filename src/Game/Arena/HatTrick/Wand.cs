using Brivo.Fighters;
using Brivo.Sound;

namespace Brivo.Arena;

/// <summary>A wand that lets all fighters change places, after a roll of drums.</summary>
public sealed class Wand : Component
{
    private const float SecondsBetweenSpells = 8,
        SecondsToDrum = 1.4f;

    private static readonly Clip Roll = new(
        "drum roll",
        s => s.Noise(1.5f).Band(420, 700).Tremble(26, 0.95f).Rise(0.9f).Hold(0.4f).Drive(2)
    );
    private static readonly Clip Swap = new(
        "change places",
        s => s.Metal(1.1f, 1250).Room(0.4f).And.Noise(0.3f).High(4000, 1500).And.Sine(0.4f, 500, 1500).Volume(0.6f)
    );

    public required Particles Glitter { get; init; }

    public static SceneObject Build(Vector2 at)
    {
        var glitter = new Particles("trick-star")
        {
            Speed = (2, 8),
            Gravity = 0.4f,
            Life = (0.5f, 1),
            Size = (0.3f, 0.7f),
            SortLayer = 10,
        };
        return new("Wand", at: at)
        {
            new Sprite("trick-wand") { Order = 5 },
            new SceneObject("Tip", at: new(2.2f, 1.2f)) { glitter },
            new Wand { Glitter = glitter },
            new Sway { Degrees = 8, Seconds = 2.6f },
        };
    }

    protected override void OnStart() => Repeat(Announce, SecondsBetweenSpells - SecondsToDrum, SecondsBetweenSpells);

    private void Announce()
    {
        Glitter.Rate = 40;
        SoundEffects.Play(Roll, 0.35f);
        Later(Change, SecondsToDrum);
    }

    private void Change()
    {
        Glitter.Rate = 0;
        if (Brawl.Here.Prey is not { Count: > 1 } fighters)
            return;
        Vector2[] places = [.. fighters.Select(fighter => fighter.Chest.Position)];
        for (var i = 0; i < places.Length; i++)
        {
            fighters[i].Health.Appear(places[(i + 1) % places.Length]);
            Glitter.Emit(12);
        }
        SoundEffects.Play(Swap, 0.4f);
    }
}
