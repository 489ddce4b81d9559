using Brivo.Kit;
using Brivo.Profile;
using static Brivo.Kit.Widgets;

namespace Brivo.Menus;

/// <summary>Asks for the language on the very first start. That of the device is marked, and stays if nobody chooses.</summary>
public sealed class LanguageOffer : Component
{
    /// <summary>In both, as nobody knows yet which.</summary>
    public const string Title = "LANGUAGE · NGÔN NGỮ";

    private readonly PopUp panel;

    public LanguageOffer()
    {
        _ = new SceneObject("Language")
        {
            this,
            PopUp(
                    Hue.Purple,
                    Title,
                    640,
                    250,
                    Across(24, Speak("English", vietnamese: false), Speak("Tiếng Việt", vietnamese: true)).At(Anchor.Middle, 0, -14)
                )
                .As(out panel),
        };
        panel.Closed.Add(() => Choose(Texts.Vietnamese));
    }

    protected override void OnStart()
    {
        if (Menu.Instance!.IsFirst && !World.Preferences.Has(StoreKey.Language) && LocalProfile.Instance.MatchesPlayed == 0)
            Menu.Instance!.PopUpQueue.Add(panel);
    }

    private SceneObject Speak(string name, bool vietnamese) =>
        SmallButton(vietnamese == Texts.Vietnamese ? Hue.Green : Hue.Slate, name, () => Choose(vietnamese)).Sized(260, 84);

    private void Choose(bool vietnamese)
    {
        var isOther = vietnamese != Texts.Vietnamese;
        World.Preferences.Set(StoreKey.Language, vietnamese ? 0 : 1);
        World.Preferences.Flush();
        if (isOther)
            World.Scenes.Load(MenuScene.Number);
        else if (panel.Object.Active)
            panel.Hide();
    }
}
