using Brivo.Kit;
using Brivo.Profile;
using Brivo.Services;
using static Brivo.Kit.Widgets;

namespace Brivo.Menus;

/// <summary>What becomes of what the player does here, and whether he agrees where there is something to agree to. It asks by itself once.</summary>
public sealed class PrivacyPanel : Component
{
    private readonly PopUp panel;
    private readonly Label text = new("", Plain(24)) { Wraps = true };
    private readonly SceneObject answers;

    public PrivacyPanel()
    {
        _ = new SceneObject("Consent")
        {
            this,
            PopUp(
                    Hue.Slate,
                    Texts.Privacy,
                    640,
                    340,
                    new SceneObject("Text") { Place.Fixed(Anchor.Top, 0, -56, 540, 150), text },
                    Across(24, SmallButton(Hue.Slate, Texts.No, () => Answer(false)), SmallButton(Hue.Green, Texts.Yes, () => Answer(true)))
                        .At(Anchor.Bottom, 0, 36)
                        .As(out answers)
                )
                .As(out panel),
        };
        // Whoever closes the question hasn't agreed.
        panel.Closed.Add(() =>
        {
            if (Services.NeedsAnswer && Services.Agreed == null)
                Remember(false);
        });
    }

    private static GameServices Services => GameServices.Instance;

    public void Show()
    {
        Fill();
        panel.Show();
    }

    private void Fill()
    {
        answers.Active = Services.NeedsAnswer;
        text.Text = !Services.NeedsAnswer
            ? Texts.PrivacyText
            : Services.Agreed switch
            {
                true => Texts.Agreed,
                false => Texts.Refused,
                _ => Texts.MayTell,
            };
    }

    protected override void OnStart()
    {
        if (!Services.NeedsAnswer || Services.Agreed != null)
            return;
        Fill();
        Menu.Instance!.PopUpQueue.Add(panel);
    }

    private void Answer(bool agreed)
    {
        Remember(agreed);
        panel.Hide();
    }

    private void Remember(bool agreed)
    {
        Services.Agreed = agreed;
        World.Preferences.Flush();
        LocalProfile.Instance.StartAdverts();
    }
}
