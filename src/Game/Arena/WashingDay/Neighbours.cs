using Brivo.Fighters;

namespace Brivo.Arena;

/// <summary>The house behind. Again and again somebody opens a window, aims and throws a flower pot.</summary>
public sealed class Neighbours : Component
{
    private const float SecondsBetweenPots = 3.2f,
        SecondsToAim = 0.9f,
        SecondsToFly = 0.85f;

    private static readonly Vector2[] Windows = [new(-4.2f, 4.2f), new(4.2f, 4.2f), new(-4.2f, 11.4f), new(4.2f, 11.4f)];

    private static readonly Clip Grumble = new(
        "neighbour grumbles",
        s =>
            s.Saw(0.16f, 190, 240)
                .Band(700, 1100, 3)
                .And.Saw(0.16f, 240, 170)
                .At(0.18f)
                .Band(1000, 600, 3)
                .And.Saw(0.3f, 210, 130)
                .At(0.38f)
                .Band(800, 500, 3)
    );

    public required SceneObject Somebody { get; init; }

    public required FlowerPot Pot { get; init; }

    public static SceneObject Build()
    {
        var somebody = new SceneObject("Somebody") { new Sprite("washing-neighbour") { Order = -299 } }.Hidden();
        var pot = FlowerPot.Build().Hidden();
        return new("House behind")
        {
            new Sprite("washing-house-behind")
            {
                At = new(0, 3.2f),
                Tiled = true,
                Beyond = (0, 30),
                Order = -300,
            },
            somebody,
            pot,
            new Neighbours { Somebody = somebody, Pot = pot.Need<FlowerPot>() },
        };
    }

    protected override void OnStart() => Repeat(Open, 2, SecondsBetweenPots);

    private void Open()
    {
        Somebody.Restart(OwnRandom.Pick(Windows));
        Somebody.LocalScale = new(1, 0.2f);
        Somebody.ScaleTo(1, 0.25f).Ease(Ease.OutBack);
        Somebody.PlaySound(Grumble, 0.3f);
        Later(Throw, SecondsToAim);
    }

    private void Throw()
    {
        if (Brawl.Here.Prey is { Count: > 0 } fighters)
            Pot.Throw(Somebody.Position, OwnRandom.Pick(fighters).Chest.Position, SecondsToFly);
        Later(Close, 0.5f);
    }

    private void Close() => Somebody.Active = false;
}
