using Brivo.Kit;
using Brivo.Profile;
using Brivo.Services;
using static Brivo.Kit.Widgets;

namespace Brivo.Menus;

/// <summary>What becomes of what the player does here, and whether he agrees where there is something to agree to. It asks by itself once.</summary>
public sealed class PrivacyPanel : Component
{
    private readonly PopUp panel;
    private readonly Label text = new("", Plain(26)) { Wraps = true };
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
                    320,
                    new SceneObject("Text") { new Place(), text },
                    Across(
                            24,
                            Button(Hue.Slate, Texts.No, null, () => Answer(false)).Sized(210, 80),
                            Button(Hue.Green, Texts.Yes, null, () => Answer(true)).Sized(210, 80)
                        )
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

    protected override void OnStart()
    {
        if (!Services.NeedsAnswer || Services.Agreed != null)
            return;
        Fill();
        Menu.Instance!.PopUpQueue.Add(panel);
    }

    private void Fill()
    {
        answers.Active = Services.NeedsAnswer;
        text.Object.Within(50, Services.NeedsAnswer ? 124 : 30, 50, 50);
        text.Text = !Services.NeedsAnswer
            ? Texts.PrivacyText
            : Services.Agreed switch
            {
                true => Texts.Agreed,
                false => Texts.Refused,
                _ => Texts.MayTell,
            };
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
