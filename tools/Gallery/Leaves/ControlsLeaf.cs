using Brivo.Kit;
using static Brivo.Kit.Widgets;

namespace Brivo.Gallery;

/// <summary>Every control in every state, and at the left one that works.</summary>
internal static class ControlsLeaf
{
    private const float Column = 208;

    private static readonly Func<SceneObject>[] Controls =
    [
        () => Button(Hue.Blue, "PLAY", "icon-one").Sized(196, 96),
        () => SmallButton(Hue.Green, "READY"),
        () => RoundButton("icon-sound"),
        () => With<Slider>(Slider().Sized(190, 46), slider => slider.Value = 0.6f),
        () => With<Toggle>(Switch(), toggle => toggle.On = true),
        () => Choice(null, "HUMAN", "BOT 1", "BOT 2").Sized(190, 56),
        () => With<TextField>(Field("Your name").Sized(190, 56), field => field.Text = "Mạnh"),
    ];

    public static IEnumerable<SceneObject> Build()
    {
        var page = new SceneObject("Controls") { new Page(), new Plate(Hue.Night.Face, 0) };
        page.Add(Text("Try it", Plain(20)).At(Anchor.TopLeft, 80, -16));
        foreach (var state in Enum.GetValues<ControlState>())
            page.Add(Text(state.ToString(), Plain(20)).At(Anchor.TopLeft, 80 + ((int)state + 1) * Column, -16));
        var y = 50f;
        foreach (var make in Controls)
        {
            var working = make().At(Anchor.TopLeft, 12, -y);
            page.Add(working);
            foreach (var state in Enum.GetValues<ControlState>())
            {
                var posed = make().At(Anchor.TopLeft, 12 + ((int)state + 1) * Column, -y);
                posed.Need<Face>().Posed = state;
                page.Add(posed);
            }
            y += working.Need<Place>().Size.Y + 18;
        }
        return [page];
    }

    private static SceneObject With<T>(SceneObject thing, Action<T> set)
        where T : Component
    {
        set(thing.Need<T>());
        return thing;
    }
}
