using Brivo.Kit;
using Brivo.Services;
using static Brivo.Kit.Widgets;

namespace Brivo.Menus;

/// <summary>Tells each player once what there is to tell all of them.</summary>
public sealed class Announcement : Component
{
    private readonly PopUp panel;
    private readonly Label text = new("", Plain(25)) { Wraps = true };
    private readonly SceneObject more;

    public Announcement()
    {
        _ = new SceneObject("Announcement")
        {
            this,
            PopUp(
                    Hue.Blue,
                    Texts.News,
                    680,
                    400,
                    new SceneObject("Text") { Place.Fixed(Anchor.Top, 0, -64, 580, 210), text },
                    Button(Hue.Green, Texts.ReadMore, null, () => Menu.Instance!.Browse(Settings.NewsAddress!))
                        .Sized(240, 88)
                        .At(Anchor.Bottom, 0, 32)
                        .As(out more)
                )
                .As(out panel),
        };
        panel.Closed.Add(() =>
        {
            World.Preferences.Set(StoreKey.NewsRead, text.Text);
            World.Preferences.Flush();
        });
    }

    private static ServiceSettings Settings => GameServices.Instance.Settings;

    protected override void OnStart()
    {
        text.Text = Settings.News(Texts.Vietnamese);
        more.Active = Settings.NewsAddress != null;
        if (text.Text != "" && text.Text != World.Preferences.GetText(StoreKey.NewsRead))
            Menu.Instance!.PopUpQueue.Add(panel);
    }
}
