using Brivo.Kit;
using static Brivo.Kit.Widgets;

namespace Brivo.Gallery;

/// <summary>The eases as dots that run to and fro.</summary>
internal static class EasesLeaf
{
    private const float Way = 700;

    public static IEnumerable<SceneObject> Build() =>
        [new("Eases") { new Page(), new Plate(Hue.Night.Face, 0), Down(14, Enum.GetValues<Ease>().Select(Lane)).At(Anchor.Top, 0, -24) }];

    private static SceneObject Lane(Ease ease) =>
        new(ease.ToString())
        {
            new Place(1100, 50),
            new SceneObject("Name")
            {
                Place.Fixed(Anchor.Left, 0, 0, 180, 40),
                new Label(ease.ToString(), Plain(22) with { Align = Align.Left }),
            },
            new SceneObject("Lane") { Place.Fixed(Anchor.Left, 260, 0, Way + 40, 8), new Plate(Hue.Purple.Lip, 4) },
            new SceneObject("Dot")
            {
                Place.Fixed(Anchor.Left, 260, 0, 40, 40),
                new Plate(Hue.Amber.Face, 20) { Rim = 5 },
                new Runner(ease),
            },
        };

    private sealed class Runner(Ease ease) : Component
    {
        protected override void OnStart() => Object.MoveLocalTo(new Vector2(Way, 0), 1.4f).Ease(ease).Loop(backAndForth: true);
    }
}
