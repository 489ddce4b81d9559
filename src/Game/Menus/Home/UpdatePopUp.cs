using Brivo.Kit;
using Brivo.Services;
using static Brivo.Kit.Widgets;

namespace Brivo.Menus;

/// <summary>Tells of a newer version of the game, once a run.</summary>
public sealed class UpdatePopUp : Component
{
    private readonly PopUp panel;

    public UpdatePopUp() => _ = new SceneObject("Update")
    {
        this,
        PopUp(Hue.Green, Texts.NewVersion, 600, 280,
            Text(Texts.NewVersionText, Plain(24), 500).At(Anchor.Middle, 0, 30),
            SmallButton(Hue.Green, Texts.GetIt, () =>
            {
                GameServices.Instance.OpenStorePage?.Invoke();
                panel!.Hide();
            }).At(Anchor.Bottom, 0, 34)).As(out panel),
    };

    protected override void OnFrame()
    {
        if (GameServices.Instance.TakeNewVersion() != null)
            MenuManager.Instance!.Ask(panel);
    }
}
