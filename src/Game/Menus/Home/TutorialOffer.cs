using Brivo.Games;
using Brivo.Kit;
using Brivo.Profile;
using static Brivo.Kit.Widgets;

namespace Brivo.Menus;

/// <summary>Offers the tutorial to whoever starts the game for the first time.</summary>
public sealed class TutorialOffer : Component
{
    private readonly PopUp panel;

    public TutorialOffer()
    {
        _ = new SceneObject("First visit")
        {
            this,
            PopUp(
                    Hue.Green,
                    Texts.NewHere,
                    640,
                    400,
                    Across(
                            26,
                            Picture("splash-runner", 96, 110),
                            Picture("button-shield", 92, 92),
                            Picture("button-jump", 92, 92),
                            Picture("button-strike", 92, 92)
                        )
                        .At(Anchor.Top, 0, -64),
                    Text(Texts.NewHereText, Plain(26), 580).At(Anchor.Middle, 0, -18),
                    Across(
                            24,
                            Button(Hue.Green, Texts.PlayIt, null, static () => Menu.Instance!.StartTutorial()).Sized(240, 88),
                            Button(Hue.Slate, Texts.NotNow, null, () => panel!.Hide()).Sized(200, 88)
                        )
                        .At(Anchor.Bottom, 0, 34)
                )
                .As(out panel),
        };
        panel.Closed.Add(Tutorial.MarkDone);
    }

    protected override void OnStart()
    {
        if (Menu.Instance!.IsFirst && World.Preferences.GetInt(StoreKey.TutorialDone) == 0 && LocalProfile.Instance.MatchesPlayed == 0)
            Menu.Instance!.PopUpQueue.Add(panel);
    }
}
