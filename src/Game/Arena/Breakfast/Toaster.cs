namespace Brivo.Arena;

/// <summary>Glows, rings, and shoots two slices of toast up, with whoever is on them.</summary>
public sealed class Toaster : Component
{
    private const float SecondsBetweenShots = 6,
        SecondsToHeat = 1.6f;
    private const float Throw = 17;

    private const float ToastHeight = 4.6f;

    /// <summary>Never so far that somebody gets under the toast.</summary>
    private const float Jump = 3;

    private static readonly Color Cold = new(90, 50, 60),
        Hot = new(255, 130, 60);

    private static readonly Clip Tick = new(
        "toaster ticks",
        s =>
            s.Triangle(0.04f, 1900, 1200)
                .And.Triangle(0.04f, 1900, 1200)
                .At(0.4f)
                .And.Triangle(0.04f, 1900, 1200)
                .At(0.8f)
                .And.Triangle(0.04f, 1900, 1200)
                .At(1.2f)
    );
    private static readonly Clip Ding = new(
        "toaster",
        s => s.Metal(0.9f, 2100).High(900).And.String(0.3f, 130).Drive(3).And.Sine(0.2f, 180, 620).Volume(0.8f)
    );

    public required SceneObject Toast { get; init; }

    public required Guests Guests { get; init; }

    public required Sprite Wires { get; init; }

    public static SceneObject Build(float x)
    {
        var (guests, wires) = (
            new Guests(),
            new Sprite("kitchen-wires")
            {
                At = new(0, 2.3f),
                Tint = Cold,
                Order = 3,
            }
        );
        var toast = new SceneObject("Toast", Layer.Ground, new(0, ToastHeight), tag: Tags.Ground)
        {
            new Box(4.4f, 4.5f) { At = new(0, -2.25f) },
            new Sprite("kitchen-toast") { At = new(0, -2.25f), Order = 1 },
            guests,
        }.Moved();
        return new("Toaster", Layer.Ground, new(x, 0), tag: Tags.Ground)
        {
            new Polygon(new(-3.4f, 0), new(-3.4f, 3.4f), new(-2.9f, 4), new(2.9f, 4), new(3.4f, 3.4f), new(3.4f, 0)),
            new Sprite("kitchen-toaster") { At = new(0, 2.1f), Order = 2 },
            wires,
            toast,
            new Toaster
            {
                Toast = toast,
                Guests = guests,
                Wires = wires,
            },
        };
    }

    protected override void OnStart() => Repeat(Glow, 2, SecondsBetweenShots);

    private void Glow()
    {
        Wires.ColourTo(Hot, SecondsToHeat);
        Object.PlaySound(Tick, 0.6f);
        Later(Shoot, SecondsToHeat);
    }

    private void Shoot()
    {
        Wires.ColourTo(Cold, 0.8f);
        Object.PlaySound(Ding, 0.5f);
        foreach (var guest in Guests.Here)
            guest.Throw(new(OwnRandom.Range(2f, 7f), Throw));
        Toast.TravelLocalYTo(ToastHeight + Jump, Jump / Throw).Ease(Ease.Linear).Then(Sink);
    }

    private void Sink() => Toast.TravelLocalYTo(ToastHeight, 1.2f).Ease(Ease.InOutCubic);
}
