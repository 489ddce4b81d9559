using Brivo.Fighters;
using Brivo.Kit;
using Brivo.Menus;
using static Brivo.Kit.Widgets;

namespace Brivo.Net;

/// <summary>Stands on the page where two players on two devices set their match up, and tells them of each other. Whoever turns away from that page leaves the other one.</summary>
public sealed class LobbySigns : Component
{
    /// <summary>Falls on the fighters of those who are ready.</summary>
    private static readonly Color Shadow = Colours.Hex(0x7c7894);

    private readonly Label[] signs = [new("", Words(30)), new("", Words(30))];
    private readonly Label waiting = new("", Words(22));
    private readonly Toggle bars;
    private readonly Changes shadows = new();

    /// <summary>What lies in the shadow, with its red, green and blue there.</summary>
    private readonly Dictionary<Visual, (byte, byte, byte)> shaded = [];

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

    protected override void OnFrame()
    {
        if (Menu.Instance!.EquipmentBoard.Object.Active)
        {
            // Whoever chooses something else has to see it.
            shadows.End();
            shaded.Clear();
            return;
        }
        foreach (var fighter in World.FindAll<Fighter>())
            if (Rounds.IsReady(fighter.Team))
                foreach (var look in fighter.Object.GetAllBelow<Visual>())
                    Shade(look);
    }

    protected override void OnDisable()
    {
        shadows.End();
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

    private void Shade(Visual look)
    {
        // Whoever is ready may still change clothes, and those come in their own colours.
        if (shaded.TryGetValue(look, out var shade) && shade == (look.Tint.R, look.Tint.G, look.Tint.B))
            return;
        shadows.Set(Trait.Tint, look, look.Tint.Times(Shadow));
        shaded[look] = (look.Tint.R, look.Tint.G, look.Tint.B);
    }

    private static SceneObject Sign(Label label) =>
        new("Sign")
        {
            new Place(300, 44),
            new SceneObject("Words") { Place.Fill(), label },
        };
}
