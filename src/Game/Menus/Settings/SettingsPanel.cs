using Brivo.Kit;
using Brivo.Profile;
using Brivo.Services;
using static Brivo.Kit.Widgets;
using static Brivo.Menus.SettingControls;

namespace Brivo.Menus;

/// <summary>What a player sets once: the language, and how he holds the controls. The way out of the game is here, too.</summary>
public sealed class SettingsPanel : Component
{
    private readonly PopUp panel,
        quitQuestion;
    private readonly PrivacyPanel privacy = new();
    private readonly Dropdown language;
    private readonly SceneObject hands,
        footer;

    public SettingsPanel() =>
        _ = new SceneObject("Settings")
        {
            this,
            PopUp(
                    Hue.Purple,
                    Texts.Settings,
                    660,
                    560,
                    Scroll(
                            540,
                            348,
                            Down(
                                12,
                                Setting(Texts.Language, Choice(ChooseLanguage, Texts.Languages).As(out language)),
                                Setting(Texts.In("STICK ON THE LEFT", "CẦN ĐIỀU KHIỂN BÊN TRÁI"), Switch(Own.LeftHanded)),
                                Setting(Texts.StickAndButtons, Switch(Own.WantsButtons)).As(out hands),
                                Setting(Texts.In("FULL SCREEN (F11)", "TOÀN MÀN HÌNH (F11)"), Switch(Own.FillsScreen)),
                                Setting(Texts.In("FRAMES PER SECOND", "KHUNG HÌNH MỖI GIÂY"), Switch(Own.ShowsFrameRate))
                            )
                        )
                        .At(Anchor.Top, 20, -62),
                    Across(
                            14,
                            SmallButton(Hue.Green, Texts.Tutorial, static () => Menu.Instance!.StartTutorial()).Sized(170, 68),
                            SmallButton(Hue.Slate, Texts.Privacy, () => privacy.Show()).Sized(234, 68),
                            SmallButton(Hue.Red, Texts.Quit, AskToQuit).Sized(170, 68)
                        )
                        .At(Anchor.Bottom, 0, 68),
                    Across(2, Footnote(Texts.Version(UpdateCheck.OwnVersion, FightVersion.Number))).At(Anchor.Bottom, 0, 14).As(out footer)
                )
                .As(out panel),
            privacy.Object,
            PopUp(
                    Hue.Red,
                    Texts.Leave,
                    560,
                    240,
                    Across(
                            24,
                            Button(Hue.Green, Texts.No, null, () => quitQuestion!.Hide()).Sized(210, 88),
                            Button(Hue.Red, Texts.Yes, null, () => GameServices.Instance.Quit()).Sized(210, 88)
                        )
                        .At(Anchor.Middle, 0, -14)
                )
                .As(out quitQuestion),
        };

    private static LocalProfile Own => LocalProfile.Instance;

    /// <summary>Opens the settings.</summary>
    public void Show()
    {
        language.Value = Texts.Spoken;
        panel.Show();
    }

    /// <summary>Asks whether the player really wants to go.</summary>
    public void AskToQuit() => quitQuestion.Show();

    protected override void OnStart()
    {
        var settings = GameServices.Instance.Settings;
        hands.Active = settings.OffersButtons;
        Link(Texts.Terms, settings.TermsAddress);
        Link(Texts.PrivacyPolicy, settings.PrivacyAddress);
    }

    private void Link(string text, Uri? address)
    {
        if (address != null)
            footer.Add(Footnote(text, Click(() => Menu.Instance!.Browse(address)), new Highlight()));
    }

    /// <summary>Words of the last line, as wide as they are: so all have one size.</summary>
    private static SceneObject Footnote(string text, params IEnumerable<Component> press)
    {
        var words = Words(17);
        return new(text) { new Place(words.Measure(text).X + 20, 44), press, new Label(text, words) };
    }

    private static void ChooseLanguage(int choice)
    {
        if (choice != Texts.Spoken)
            Menu.Instance!.Speak(choice);
    }
}
