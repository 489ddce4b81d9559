using Brivo.Kit;
using Brivo.Tools;
using static Brivo.Kit.Widgets;

namespace Brivo.Gallery;

/// <summary>Every sound of the game as a button.</summary>
internal static class SoundsLeaf
{
    public static IEnumerable<SceneObject> Build()
    {
        var source = new SoundSource();
        return
        [
            new("Sounds")
            {
                new Page(),
                new Plate(Hue.Night.Face, 0),
                source,
                Scroll(
                        1240,
                        650,
                        Cells(
                            5,
                            236,
                            64,
                            8,
                            Catalogue
                                .Of(typeof(BrivoGame).Assembly)
                                .Select(clip => SmallButton(Hue.Teal, clip.Name, () => source.PlayOnce(clip)))
                        )
                    )
                    .At(Anchor.Top, 0, -12),
            },
        ];
    }
}
