using Brivo.Kit;
using Brivo.Profile;
using static Brivo.Kit.Widgets;

namespace Brivo.Menus;

/// <summary>Asks for the language on the very first start. That of the device is marked and comes first, so enter takes it; it stays, too, if nobody chooses.</summary>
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
            PopUp(Hue.Purple, Title, 640, 250, Across(24, Speak(Texts.Spoken), Speak(1 - Texts.Spoken)).At(Anchor.Middle, 0, -14))
                .As(out panel),
        };
        panel.Closed.Add(() =>
        {
            World.Preferences.Set(StoreKey.Language, Texts.Spoken);
            World.Preferences.Flush();
        });
    }

    protected override void OnStart()
    {
        if (Menu.Instance!.IsFirst && !World.Preferences.Has(StoreKey.Language) && LocalProfile.Instance.MatchesPlayed == 0)
            Menu.Instance!.PopUpQueue.Add(panel);
    }

    private SceneObject Speak(int language) =>
        Button(language == Texts.Spoken ? Hue.Green : Hue.Slate, Texts.Languages[language], null, () => Choose(language)).Sized(264, 90);

    private void Choose(int language)
    {
        if (language == Texts.Spoken)
            panel.Hide();
        else
            Menu.Instance!.Speak(language);
    }
}
