using Brivo.Kit;
using Brivo.Menus;
using static Brivo.Kit.Widgets;

namespace Brivo.Gallery;

/// <summary>A pop-up over a page, with the controls that settings need.</summary>
internal static class PopUpLeaf
{
    public static IEnumerable<SceneObject> Build()
    {
        var popUp = PopUp(
            Hue.Blue,
            "SETTINGS",
            560,
            430,
            Down(
                    22,
                    Setting("MUSIC", Slider()),
                    Setting("SOUND", Slider()),
                    Setting("LEFT HAND", Switch()),
                    Setting("LANGUAGE", Choice(null, "English", "Tiếng Việt"))
                )
                .At(Anchor.Middle, 0, -12)
        );
        return
        [
            new HomeScenery().Build(),
            new("Page")
            {
                new Page(),
                SmallButton(Hue.Violet, "OPEN", () => popUp.Need<PopUp>().Show()).At(Anchor.TopLeft, 40, -40),
                popUp,
                new Opener(popUp.Need<PopUp>()),
            },
        ];
    }

    private sealed class Opener(PopUp popUp) : Component
    {
        protected override void OnStart() => popUp.Show();
    }
}
