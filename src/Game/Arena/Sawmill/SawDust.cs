/*
 * Spawns a separate dust source that follows the blade only sideways, and repeats a short clip,
 * each switched by the blade's height. The blade's own movement is made elsewhere; here its
 * position is only read.
 */
namespace Brivo.Arena;

/// <summary>The dust and the song of a blade while it is above the bench.</summary>
public sealed class SawDust : Component
{
    private const float SecondsBetween = 0.5f;

    private static readonly Clip Song = new(
        "saw sings",
        s =>
            s.Saw(0.75f, 310, 330)
                .Thick(0.25f)
                .Ring(1.5f, 0.6f)
                .Band(1500, 1700, 0.7f)
                .Rise(0.2f)
                .Hold(0.25f)
                .And.Noise(0.7f)
                .Band(3800)
                .Rise(0.2f)
                .Hold(0.2f)
                .Volume(0.4f)
    );

    private readonly Particles dust = new("sawdust")
    {
        Spread = 100,
        Speed = (5, 13),
        Gravity = 1.5f,
        Life = (0.4f, 0.9f),
        Size = (0.15f, 0.32f),
        Order = 2,
    };
    private SceneObject source = null!;

    protected override void OnStart()
    {
        source = Spawn(new SceneObject("Saw dust", turn: 120) { dust }, Object.Position, 120);
        // The clip lasts about 0.75 seconds and starts anew every 0.5, so the calls overlap and
        // the song has no gaps.
        Repeat(Sing, SecondsBetween, SecondsBetween);
    }

    protected override void OnFrame()
    {
        // Height 0 is the top of the bench, where the dust has to come out however deep the blade
        // is.
        source.Position = new(Object.Position.X, 0);
        dust.Rate = Object.Position.Y > -1 ? 45 : 0;
    }

    private void Sing()
    {
        // This limit is lower than the -1 for dust, so the song begins before the dust on the way
        // up and outlasts it on the way down.
        if (Object.Position.Y > -2)
            Object.PlaySound(Song, 0.13f);
    }
}
