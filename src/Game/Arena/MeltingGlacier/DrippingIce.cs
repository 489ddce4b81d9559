namespace Brivo.Arena;

/// <summary>Lets a piece of ice be heard and seen while it melts.</summary>
public sealed class DrippingIce : Component
{
    private static readonly Clip Crack = new(
        "ice cracks",
        s =>
            s.Noise(0.06f)
                .High(1800)
                .Drive(3)
                .And.Noise(0.05f)
                .At(0.16f)
                .High(2400)
                .Drive(3)
                .And.Noise(0.5f)
                .At(0.2f)
                .Band(900, 260)
                .Drive(2)
                .And.Triangle(0.3f, 2100, 900)
                .Ring(2.3f, 2)
                .Volume(0.5f)
    );

    private bool melting;

    public required Particles Drops { get; init; }

    protected override void OnFrame()
    {
        if (!melting && Object.LocalScale.Y < 1)
        {
            melting = true;
            Drops.Rate = 26;
            Object.PlaySound(Crack, 0.35f);
        }
        else if (melting && Object.LocalScale.X == 0)
            Object.Active = false;
    }
}
