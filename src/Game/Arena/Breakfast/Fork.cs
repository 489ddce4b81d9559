using Brivo.Fighters;

namespace Brivo.Arena;

/// <summary>Picks somebody, and stabs where he has just been.</summary>
public sealed class Fork : Component
{
    private const float SecondsBetweenStabs = 4.6f,
        SecondsToWarn = 0.9f;

    private const float HoveringHeight = 14.4f;

    private const float SecondsToStab = 0.12f,
        SecondsInTable = 0.7f,
        SecondsToReturn = 0.8f;

    private static readonly HitSounds Tines = new()
    {
        Hit = [new("fork stabs", s => s.Metal(0.5f, 1500).And.Noise(0.07f).Band(2600).Drive(3).And.Sine(0.2f, 200, 60).Drive(4))],
    };

    private static readonly Clip Twang = new("fork sticks", s => s.Metal(1.1f, 520).Tremble(19, 0.6f).And.Triangle(0.1f, 190, 70).Drive(5));

    public required SceneObject Mark { get; init; }

    public required KillZone Zone { get; init; }

    public static SceneObject Build()
    {
        var mark = Threat.Build(Vector2.Zero, width: 4, height: 7);
        var zone = new KillZone
        {
            Speed = 10,
            Harm = 0.12f,
            HitSounds = Tines,
        };
        return new("Fork's place")
        {
            mark,
            new SceneObject("Fork", Layer.Lava, new(0, HoveringHeight))
            {
                new Box(2.6f, 9) { At = new(0, 4.6f), IsTrigger = true },
                new Sprite("kitchen-fork") { At = new(0, 9), Order = 12 },
                zone,
                new Fork { Mark = mark, Zone = zone },
            },
        };
    }

    protected override void OnStart()
    {
        Zone.IsOff = true;
        Repeat(Choose, 2.6f, SecondsBetweenStabs);
    }

    private void Choose()
    {
        if (Brawl.Here.Prey is not { Count: > 0 } fighters)
            return;
        var above = OwnRandom.Pick(fighters).Chest.Position + new Vector2(0, 1);
        if (World.Physics.GroundBelow(above, 50) is not { } ground)
            return;
        (Mark.Position, Mark.Active) = (ground, true);
        Object.MoveTo(new(ground.X, HoveringHeight), 0.7f * SecondsToWarn);
        Later(Strike, SecondsToWarn);
    }

    private void Strike()
    {
        Zone.IsOff = false;
        Object.MoveLocalYTo(Mark.Position.Y - 0.5f, SecondsToStab).Ease(Ease.Linear).Then(Stick);
    }

    private void Stick()
    {
        (Zone.IsOff, Mark.Active) = (true, false);
        Object.PlaySound(Twang, 0.4f);
        Mark.Need<Sprite>().Jolt(0.4f);
        Object.MoveLocalYTo(HoveringHeight, SecondsToReturn).After(SecondsInTable).Ease(Ease.InCubic);
    }
}
