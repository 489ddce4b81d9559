using Brivo.Kit;
using Brivo.Profile;
using static Brivo.Kit.Widgets;

namespace Brivo.Menus;

/// <summary>The landscapes that can lie behind the menu, small and alive. The chosen one is seen there at once.</summary>
public sealed class BackgroundRow : Component
{
    private readonly Menu menu;
    private readonly Slab[] slabs = new Slab[2];
    private readonly WorldView[] pictures = [new(), new()];
    private readonly SceneObject price;
    private bool seen;

    public BackgroundRow(Menu menu)
    {
        this.menu = menu;
        _ = new SceneObject("Backgrounds")
        {
            this,
            new Place(),
            new Column { Gap = 14 },
            Card(0, Texts.Sunset),
            Card(1, Texts.NorthernLights),
        };
        slabs[1]
            .Object.Add(
                new SceneObject("Price")
                {
                    Place.Fixed(Anchor.TopRight, 10, 10, 132, 54),
                    new Plate(Hue.Ink, 27),
                    Across(6, Picture("coin", 38, 38), Text($"{Price.Background.Coins}", Words(28))).At(Anchor.Middle),
                }.As(out price)
            );
    }

    private static LocalProfile Own => LocalProfile.Instance;

    protected override void OnEnable()
    {
        Refresh();
        if (seen)
            return;
        seen = true;
        for (var number = 0; number < pictures.Length; number++)
        {
            var shown = number;
            pictures[number].Show(() => HomeScenery.Picture(shown));
        }
    }

    private void Choose(int number)
    {
        if (!menu.Acquire(menu.Unlocks.Backgrounds, number, Price.Background))
            return;
        Own.Background.Value = number;
        Refresh();
    }

    private void Refresh()
    {
        for (var number = 0; number < slabs.Length; number++)
            slabs[number].Hue = number == Own.Background.Value ? Hue.Green : Hue.Purple;
        price.Active = !menu.Unlocks.Backgrounds[1];
    }

    private SceneObject Card(int number, string title)
    {
        var slab = slabs[number] = new(Hue.Purple);
        return new(title)
        {
            new Place { Size = new(380, 238) },
            Click(() => Choose(number)),
            slab,
            slab.Content(
                new SceneObject("Picture")
                {
                    new Place
                    {
                        AnchorMin = new(0, 1),
                        AnchorMax = Vector2.One,
                        Pivot = Anchor.Top,
                        At = new(0, -4),
                        Size = new(-8, 170),
                    },
                    pictures[number],
                },
                Text(title, Words(24)).At(Anchor.Bottom, 0, 4)
            ),
        };
    }
}
