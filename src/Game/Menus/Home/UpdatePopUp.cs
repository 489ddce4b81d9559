using Brivo.Kit;
using Brivo.Services;
using static Brivo.Kit.Widgets;

namespace Brivo.Menus;

/// <summary>Tells of each newer version of the game once.</summary>
public sealed class UpdatePopUp : Component
{
    private readonly PopUp panel;
    private string newest = "";

    public UpdatePopUp()
    {
        _ = new SceneObject("Update")
        {
            this,
            PopUp(
                    Hue.Green,
                    Texts.NewVersion,
                    600,
                    280,
                    Text(Texts.NewVersionText, Plain(25), 500).At(Anchor.Middle, 0, 44),
                    Button(Hue.Green, Texts.GetIt, null, GetIt).Sized(240, 88).At(Anchor.Bottom, 0, 34).As(out SceneObject way)
                )
                .As(out panel),
        };
        way.Active = Store != null;
        panel.Closed.Add(() =>
        {
            World.Preferences.Set(StoreKey.VersionTold, newest);
            World.Preferences.Flush();
        });
    }

    private static Uri? Store => GameServices.Instance.Settings.StoreAddress;

    protected override void OnFrame()
    {
        if (
            GameServices.Instance.TakeNewVersion()?.ToString() is not { } version
            || version == World.Preferences.GetText(StoreKey.VersionTold)
        )
            return;
        newest = version;
        Menu.Instance!.PopUpQueue.Add(panel);
    }

    private void GetIt()
    {
        panel.Hide();
        Menu.Instance!.Browse(Store!);
    }
}
