using Brivo.Kit;
using static Brivo.Kit.Widgets;

namespace Brivo.Net;

/// <summary>Says why two devices don't play together any more, and leads home.</summary>
public sealed class FarewellPanel : Component
{
    private readonly Label why = new("", Plain(26)) { Wraps = true };
    private readonly PopUp panel;

    /// <param name="goHome">What happens once it has been read.</param>
    public FarewellPanel(Action goHome)
    {
        _ = new SceneObject("Farewell")
        {
            this,
            PopUp(
                    Hue.Red,
                    NetTexts.Over,
                    600,
                    320,
                    new SceneObject("Why") { Place.Fixed(Anchor.Top, 0, -64, 500, 90), why },
                    Button(Hue.Green, NetTexts.Home, "icon-home", Leave).At(Anchor.Bottom, 0, 40)
                )
                .As(out panel),
        };
        panel.Closed.Add(goHome);
    }

    public void Show(Farewell farewell)
    {
        why.Text = NetTexts.Why(farewell, Session.Instance.Here);
        panel.Show();
    }

    private void Leave() => panel.Hide();
}
