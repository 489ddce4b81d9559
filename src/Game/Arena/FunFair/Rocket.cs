using Brivo.Weapons;

namespace Brivo.Arena;

/// <summary>Fireworks that nobody has cordoned off: a rocket climbs to where its mark burns, and bursts there.</summary>
public sealed class Rocket : Component
{
    private const float SecondsBetweenRockets = 3.4f,
        SecondsToClimb = 1.5f,
        Bottom = -14,
        Radius = 4.2f;

    private static readonly Color[] Colours = [new(255, 90, 130), new(255, 214, 80), new(90, 230, 255), new(150, 255, 140)];

    private static readonly Clip Whistle = new(
        "rocket whistles",
        s => s.Sine(1.4f, 500, 1900).Vibrato(18, 0.3f).And.Noise(1.4f).Band(2400, 4200).Volume(0.4f)
    );
    private static readonly Clip Bang = new(
        "fireworks",
        s => s.Sine(0.4f, 150, 36).Drive(4).Room(0.4f).And.Noise(0.9f).At(0.12f).High(2600).Tremble(21, 0.9f).Volume(0.5f)
    );

    private SceneObject blast = null!;

    public required Particles Stars { get; init; }

    public required SceneObject Flight { get; init; }

    public required SceneObject Mark { get; init; }

    public static SceneObject Build()
    {
        var stars = new Particles("fair-star")
        {
            Speed = (6, 22),
            Drag = 2,
            Gravity = 0.5f,
            Life = (0.7f, 1.5f),
            Size = (0.35f, 0.8f),
            SortLayer = 10,
        };
        var flight = new SceneObject("Rocket")
        {
            new Sprite("fair-rocket") { Order = 4 },
            new SceneObject("Fire", at: new(0, -1), turn: -90)
            {
                new Particles("ember")
                {
                    Rate = 50,
                    Spread = 30,
                    Speed = (3, 9),
                    Size = (0.3f, 0.7f),
                },
            },
        }.Hidden();
        var mark = new SceneObject("Mark", Layer.Lava)
        {
            new Circle(Radius) { IsTrigger = true },
            new Sprite("fair-mark") { Order = 6 },
            new TurningScenery { Speed = 90 },
        }.Hidden();
        return new("Fireworks")
        {
            flight,
            mark,
            new SceneObject("Stars") { stars },
            new Rocket
            {
                Stars = stars,
                Flight = flight,
                Mark = mark,
            },
        };
    }

    protected override void OnCreate() => blast = Spawn(Blast.Wild(Radius, damage: 0.35f, force: 420).Hidden(), Vector2.Zero);

    protected override void OnStart() => Repeat(Launch, 2.5f, SecondsBetweenRockets);

    private void Launch()
    {
        Mark.Restart(new(OwnRandom.Range(-15f, 15f), OwnRandom.Range(2f, 14f)));
        Flight.Restart(new(Mark.Position.X, Bottom));
        Flight.MoveTo(Mark.Position, SecondsToClimb).Ease(Ease.OutCubic).Then(Burst);
        Flight.PlaySound(Whistle, 0.2f);
    }

    private void Burst()
    {
        Mark.Active = Flight.Active = false;
        blast.Restart(Mark.Position);
        Stars.Object.Position = Mark.Position;
        Stars.Tint = OwnRandom.Pick(Colours);
        Stars.Emit(70);
        Object.PlaySound(Bang, 0.5f);
        Stars.Jolt(0.3f);
    }
}
