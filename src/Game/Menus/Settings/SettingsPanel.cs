using Brivo.Kit;
using Brivo.Profile;
using Brivo.Services;
using static Brivo.Kit.Widgets;

namespace Brivo.Menus;

/// <summary>What a player sets once: the language, and how he holds the controls. The way out of the game is here, too.</summary>
public sealed class SettingsPanel : Component
{
    private readonly PopUp ParamPanel, QuitWindow;
    private readonly ParamGDPR privacy = new();
    private readonly Dropdown language;
    private readonly SceneObject hands, foot;
    private readonly Toggle leftStick, buttons, fullScreen, frameRate;

    public SettingsPanel() => _ = new SceneObject("Settings")
    {
        this,
        PopUp(Hue.Purple, Texts.Settings, 660, 560,
            Down(14,
                Setting(Texts.Language, Choice(LanguageChange, "Tiếng Việt", "English").As(out language)),
                Setting(Texts.LeftStick, Switch(OnJoystickPositionClicked).As(out leftStick)),
                Setting(Texts.StickAndButtons, Switch(ChooseButtons).As(out buttons)).As(out hands),
                Setting(Texts.FullScreen, Switch(on => GameServices.Instance.FullScreen = on).As(out fullScreen)),
                Setting(Texts.FrameRate, Switch(on => World.Preferences.Set(StoreKey.ShowFrameRate, on ? 1 : 0)).As(out frameRate)),
                Across(14,
                    SmallButton(Hue.Green, Texts.Tutorial, static () => Game.TutorialCall()).Sized(188, 68),
                    SmallButton(Hue.Slate, Texts.Privacy, () => privacy.ShowGDPRMenu()).Sized(188, 68),
                    SmallButton(Hue.Red, Texts.Quit, quitButton).Sized(188, 68))).At(Anchor.Top, 0, -54),
            Across(16, Text(Texts.Version(CheckUpdate.Own), Plain(19))).At(Anchor.Bottom, 0, 14).As(out foot)).As(out ParamPanel),
        privacy.Object,
        PopUp(Hue.Red, Texts.Leave, 560, 240,
            Across(24,
                SmallButton(Hue.Green, Texts.No, () => QuitWindow!.Hide()),
                SmallButton(Hue.Red, Texts.Yes, () => GameServices.Instance.Quit())).At(Anchor.Middle, 0, -14)).As(out QuitWindow),
    };

    private static GameManager Game => GameManager.instance;

    private static int Spoken => Texts.Vietnamese ? 0 : 1;

    /// <summary>Opens the settings.</summary>
    public void Param()
    {
        language.Value = Spoken;
        leftStick.On = Game.LeftUser;
        buttons.On = Game.DoubleHand;
        frameRate.On = World.Preferences.GetInt(StoreKey.ShowFrameRate) != 0;
        ParamPanel.Show();
    }

    protected override void OnStart()
    {
        var settings = GameServices.Instance.Settings;
        hands.Active = settings.TwoHandSystem;
        Link(Texts.Terms, settings.TermsAddress);
        Link(Texts.PrivacyPolicy, settings.PrivacyAddress);
    }

    /// <summary>A key switches it, too.</summary>
    protected override void OnFrame() => fullScreen.On = GameServices.Instance.FullScreen;

    /// <summary>Asks whether the player really wants to go.</summary>
    public void quitButton() => QuitWindow.Show();

    private void Link(string text, Uri? address)
    {
        if (address != null)
            foot.Add(Line(text, 210, () => MenuManager.Instance!.Browse(address)));
    }

    private static void ChooseButtons(bool on)
    {
        Game.DoubleHand = on;
        Game.SaveParam();
    }

    private static void OnJoystickPositionClicked(bool left)
    {
        Game.LeftUser = left;
        Game.SaveParam();
    }

    /// <summary>The menu opens anew, with all its texts in the other language.</summary>
    private void LanguageChange(int choice)
    {
        if (choice == Spoken)
            return;
        World.Preferences.Set(StoreKey.Language, choice);
        World.Preferences.Flush();
        World.Scenes.Load(MenuScene.Number);
    }
}
