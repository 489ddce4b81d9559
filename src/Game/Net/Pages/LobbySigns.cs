using Brivo.Kit;
using Brivo.Menus;
using static Brivo.Kit.Widgets;

namespace Brivo.Net;

/// <summary>Stands on the page where two players on two devices set their match up, and tells them of each other. Whoever turns away from that page leaves the other one.</summary>
public sealed class LobbySigns : Component
{
    private readonly Label[] signs = [new("", Words(30)), new("", Words(30))];
    private readonly Label waiting = new("", Words(22));
    private readonly Toggle bars;

    public LobbySigns() =>
        _ = new SceneObject("Lobby")
        {
            this,
            Place.Fill(),
            Across(14, Text(RuleTexts.HealthBars, Words(21)), Switch(static on => Rounds.Choices.ShowsHealth = on).As(out bars))
                .At(Anchor.TopRight, -98, -26)
                .InTall(Anchor.TopRight, -128, -30, 1.4f),
            Sign(signs[0]).At(Anchor.TopLeft, 4, -134).InTall(Anchor.TopLeft, 80, -832, 1.5f),
            Sign(signs[1]).At(Anchor.TopRight, -4, -134).InTall(Anchor.TopRight, -80, -832, 1.5f),
            new SceneObject("Waiting") { new Place(460, 28), waiting }
                .At(Anchor.Bottom, 0, 194)
                .InTall(Anchor.Bottom, 0, 574, 1.4f),
        };

    private static Rounds Rounds => Rounds.Instance;

    private static int Here => Session.Instance.Here;

    private static Button Go => Menu.Instance!.SetUp.Start.Button;

    protected override void OnCreate() => Rounds.Changed.Add(Refresh);

    protected override void OnStart()
    {
        foreach (var sign in signs)
        {
            sign.Object.LocalScale = new(0.9f);
            sign.Object.ScaleTo(1.1f, 1).Loop(backAndForth: true);
        }
        bars.On = Rounds.Choices.ShowsHealth;
        Refresh();
    }

    protected override void OnDisable()
    {
        // Where a match opens, the page is there to the end.
        if (Object.Parent is { Active: false })
        {
            Go.Open = true;
            Rounds.Close();
        }
        Object.Destroy();
    }

    protected override void OnDestroy() => Rounds.Changed.Remove(Refresh);

    private void Refresh()
    {
        for (var slot = 0; slot < 2; slot++)
        {
            signs[slot].Text =
                Rounds.IsReady(slot) ? NetTexts.Ready
                : slot == Here ? NetTexts.You
                : "";
            signs[slot].Lettering = Words(30) with { Colour = Rounds.IsReady(slot) ? Hue.Green.Light : Color.White };
        }
        waiting.Text = Rounds.IsReady(Here) ? NetTexts.Waiting : "";
        Go.Open = !Rounds.IsReady(Here) && Rounds.Current == null;
    }

    private static SceneObject Sign(Label label) =>
        new("Sign")
        {
            new Place(300, 44),
            new SceneObject("Words") { Place.Fill(), label },
        };
}
