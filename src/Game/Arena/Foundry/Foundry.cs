namespace Brivo.Arena;

/// <summary>A press as wide as a stage comes down on an anvil over glowing metal. It crushes who is under it, and carries up who stands on it.</summary>
public sealed class Foundry() : ArenaPlan(8, "Foundry", "Lò đúc")
{
    public override IReadOnlyList<Vector2> Starts { get; } = [new(-4.2f, 0), new(4.2f, 0), new(-15.7f, 0), new(15.7f, 0)];

    public override Sky Sky { get; } = new(new(0.161f, 0.133f, 0.133f), new(0.784f, 0.588f, 0.588f));

    public override Limits Limits { get; } = new() { Left = -55, Right = 55 };

    public override bool IsForTwoDevices => true;

    public override SceneObject Build() =>
        new(Name)
        {
            Scenery.Haze(new(255, 120, 60, 200), foot: -9, height: 20, speed: 0.98f),
            Scenery.Ridge("foundry-far", foot: -5, height: 9, speed: 0.9f, Color.White),
            Scenery.Haze(new(255, 110, 50, 130), foot: -9, height: 12, speed: 0.86f),
            Scenery.Ridge("foundry-near", foot: -5, height: 7.8f, speed: 0.7f, Color.White),
            FoundryParts.Hook(-22, 13),
            FoundryParts.Hook(10.5f, 15.5f),
            FoundryParts.Hook(24, 12),
            MoltenMetal.Build(-5),
            FoundryParts.Floor(-15.7f),
            FoundryParts.Floor(15.7f),
            FoundryParts.Catwalk(-16, 7.8f),
            FoundryParts.Catwalk(16, 7.8f),
            FoundryParts.Crucible(-26.4f, 1),
            FoundryParts.Crucible(26.4f, 1),
            Press.Build(),
            Spout.Build(-7.9f, from: 19, to: -5, delay: 4),
            Spout.Build(7.9f, from: 19, to: -5, delay: 7.5f),
            Scenery.Drift("ember", size: 0.5f, angle: 84, speed: 5),
        };
}
