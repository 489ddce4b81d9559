using Brivo.Kit;
using Brivo.Services;
using static Brivo.Kit.Widgets;

namespace Brivo.Menus;

/// <summary>Pages outside the game, each behind a button. Before one opens in the browser, the player reads where it leads.</summary>
public sealed class LinkRow : Component
{
    private static readonly Hue[] Colours = [Hue.Red, Hue.Pink, Hue.Blue, Hue.Violet, Hue.Teal];

    private readonly Menu menu;
    private readonly PopUp panel;
    private readonly Label address = new("", Plain(26));
    private readonly Grid buttons = new(3, 328, 112) { Gap = 18 };
    private Uri? chosen;

    public LinkRow(Menu menu, IReadOnlyList<Link> links)
    {
        this.menu = menu;
        _ = new SceneObject("Links")
        {
            this,
            new Place(),
            buttons,
            links.Select(
                (link, place) => Button(Colours[place % Colours.Length], link.Name.ToUpperInvariant(), null, () => Ask(link.Address))
            ),
        };
        Question = PopUp(
                Hue.Blue,
                Texts.OpensInBrowser,
                640,
                260,
                new SceneObject("Address") { Place.Fixed(Anchor.Middle, 0, 30, 560, 50), address },
                SmallButton(Hue.Green, Texts.OpenIt, Open).Sized(220, 72).At(Anchor.Bottom, 0, 32)
            )
            .As(out panel);
    }

    /// <summary>Lies over the whole page.</summary>
    public SceneObject Question { get; }

    protected override void OnFrame() => buttons.Columns = World.Pages.Tall || Object.Children.Count <= 4 ? 2 : 3;

    private void Ask(Uri page)
    {
        chosen = page;
        address.Text = page.Host + page.AbsolutePath.TrimEnd('/');
        panel.Show();
    }

    private void Open()
    {
        panel.Hide();
        menu.Browse(chosen!);
    }
}
