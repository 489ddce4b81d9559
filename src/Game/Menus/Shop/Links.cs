using Brivo.Kit;
using Brivo.Services;
using static Brivo.Kit.Widgets;

namespace Brivo.Menus;

/// <summary>Pages outside the game, each behind a button. Before one opens in the browser, the player reads where it leads.</summary>
public sealed class Links : Component
{
    private static readonly Hue[] Colours = [Hue.Red, Hue.Pink, Hue.Blue, Hue.Violet, Hue.Teal];

    private readonly Menu menu;
    private readonly PopUp panel;
    private readonly Label address = new("", Plain(26));
    private Uri? chosen;

    public Links(Menu menu, IReadOnlyList<Link> links)
    {
        (this.menu, IsEmpty) = (menu, links.Count == 0);
        _ = new SceneObject("Links") { this, new Place(), new CardGrid(480, 84), links.Select(Line) };
        Question = PopUp(
                Hue.Blue,
                Texts.OpensInBrowser,
                640,
                260,
                new SceneObject("Address") { Place.Fixed(Anchor.Middle, 0, 42, 560, 50), address },
                Button(Hue.Green, Texts.OpenIt, null, Open).Sized(240, 88).At(Anchor.Bottom, 0, 32)
            )
            .As(out panel);
    }

    /// <summary>There is no such page.</summary>
    public bool IsEmpty { get; }

    /// <summary>Lies over the whole page.</summary>
    public SceneObject Question { get; }

    private SceneObject Line(Link link, int place)
    {
        var slab = new Slab(Colours[place % Colours.Length], 18, 0.8f);
        var name = link.Name.ToUpperInvariant();
        return new(name)
        {
            new Place(),
            Click(() => Ask(link.Address)),
            slab,
            slab.Content(
                new SceneObject("Name") { Place.Fill(56), new Label(name, Words(34)) },
                Picture("icon-out", 38, 38).At(Anchor.Right, -14, 0)
            ),
        };
    }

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
