using System.Reflection;
using static Brivo.Menus.Kit;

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
                new Page(), new Plate(Hue.Night.Face, 0), source,
                Scroll(1240, 650, Cells(5, 236, 64, 8, Clips().OrderBy(clip => clip.Name).Select(clip => SmallButton(Hue.Teal, clip.Name, () => source.PlayOnce(clip))))).At(Anchor.Top, 0, -12),
            },
        ];
    }

    /// <summary>The clips that the game's types keep for themselves.</summary>
    private static IEnumerable<Clip> Clips() => typeof(BrivoGame).Assembly.GetTypes()
        .Where(type => !type.ContainsGenericParameters)
        .SelectMany(type => type.GetFields(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
        .Select(field => typeof(Clip).IsAssignableFrom(field.FieldType) ? field.GetValue(null) as Clip : null)
        .OfType<Clip>().Distinct();
}
