namespace Brivo.Arena;

/// <summary>A deck that hangs from a crane like a seesaw. A second crane drops its cargo on one end, and whoever stands on the other flies.</summary>
public sealed class Harbour() : ArenaPlan(29, "Off Balance", "Chao đảo")
{
    private const float Quay = -1.2f;

    public override IReadOnlyList<Vector2> Starts { get; } = [new(-6, 0), new(6, 0), new(-16, Quay), new(16, Quay)];

    public override Sky Sky { get; } = new(new(0.235f, 0.235f, 0.98f), new(0.784f, 0.784f, 0.824f));

    public override SceneObject Build() =>
        new(Name)
        {
            Scenery.Haze(new(255, 214, 170, 210), foot: -8, height: 17, speed: 0.98f),
            Scenery.Distant("harbour-ship", new(-9, -0.3f), speed: 0.87f),
            Scenery.Ridge("harbour-cranes", foot: -4.6f, height: 9, speed: 0.86f, Color.White),
            HarbourWater.Build(-7.5f, "harbour"),
            Deck.Build(hook: 17),
            Dock.Quay(-1, Quay),
            Dock.Quay(1, Quay),
            Dock.Container("harbour-red", -21.4f, Quay + 2.8f),
            Dock.Container("harbour-blue", 21.4f, Quay + 2.8f),
            Dock.Arm(-15.6f, 8.2f),
            Dock.Arm(15.6f, 8.2f),
            Dock.Barrel(new(-1, 1.4f)),
            Dock.Barrel(new(1.4f, 1.4f)),
            Scenery.On("harbour-gull", 21.8f, Quay + 2.8f),
        };
}
