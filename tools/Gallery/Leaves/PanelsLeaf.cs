using Brivo.Kit;
using static Brivo.Kit.Widgets;

namespace Brivo.Gallery;

/// <summary>What holds controls: panels, a list that scrolls, and numbers and gauges that move.</summary>
internal static class PanelsLeaf
{
    public static IEnumerable<SceneObject> Build()
    {
        var count = new Counter { Value = 1240 };
        var gauge = new Gauge(Hue.Amber.Face) { Share = 0.4f };
        return
        [
            new("Panels")
            {
                new Page(),
                new Plate(Hue.Slate.Lip, 0),
                Panel(
                        400,
                        560,
                        Banner(Hue.Teal, "A LIST", 300).At(Anchor.Top, 0, 22),
                        Scroll(
                                350,
                                430,
                                Down(8, Enumerable.Range(1, 12).Select(number => SmallButton(Hue.Slate, $"ROW {number}").Sized(320, 60)))
                            )
                            .At(Anchor.Top, 0, -78)
                    )
                    .At(Anchor.TopLeft, 40, -60),
                Panel(
                        400,
                        560,
                        Banner(Hue.Amber, "NUMBERS", 300).At(Anchor.Top, 0, 22),
                        new SceneObject("Count") { Place.Fixed(Anchor.Top, 0, -90, 300, 50), new Label("", Words(44)), count },
                        new SceneObject("Gauge") { Place.Fixed(Anchor.Top, 0, -160, 300, 16), gauge },
                        SmallButton(Hue.Green, "+ 1,000", () => (count.Value, gauge.Share) = (count.Value + 1000, gauge.Share + 0.2f))
                            .At(Anchor.Top, 0, -200),
                        Text("Words in a paragraph break at its width, and it takes the height that they need.", Plain(21), 320)
                            .At(Anchor.Top, 0, -300)
                    )
                    .At(Anchor.TopLeft, 470, -60),
            },
        ];
    }
}
