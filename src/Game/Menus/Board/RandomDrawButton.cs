using Brivo.Kit;
using static Brivo.Kit.Widgets;

namespace Brivo.Menus;

/// <summary>Tells whether a thing can come up at random, and switches that. Whoever has come to the card by keys reads which one leads on to it.</summary>
public sealed class RandomDrawButton : Component
{
    private readonly Func<bool> isIn;
    private readonly Disc disc;
    private readonly SceneObject key;
    private readonly Label keyName = new("", new(18, Hue.Ink) { Weight = Weight.Bold });

    private RandomDrawButton(Func<bool> isIn, SceneObject die)
    {
        (this.isIn, disc) = (isIn, die.Need<Disc>());
        die.Add(
            new SceneObject("Key")
            {
                new Place
                {
                    AnchorMin = Anchor.Left,
                    AnchorMax = Anchor.Left,
                    Pivot = Anchor.Right,
                    At = new(-3, 2),
                    Size = new(44, 26),
                },
                new Plate(Color.White, 8) { Rim = 2 },
                new SceneObject("Name") { Place.Fill(4), keyName },
            }
                .Hidden()
                .As(out key)
        );
        die.Add(this);
    }

    /// <param name="put">Puts it into the draw, or takes it out, unless nothing would be left there.</param>
    public static SceneObject Build(Func<bool> isIn, Action<bool> put)
    {
        var die = RoundButton(
                "icon-dice",
                () =>
                {
                    var wanted = !isIn();
                    put(wanted);
                    if (isIn() != wanted)
                        Menu.Instance!.Refuse(Texts.LastInDraw);
                }
            )
            .Sized(44, 44);
        return new RandomDrawButton(isIn, die).Object;
    }

    protected override void OnFrame()
    {
        disc.Hue = isIn() ? Hue.Green : Hue.Slate;
        key.Active = Object.Parent?.Get<Control>() is { Selected: true };
        keyName.Text = World.Input.PrefersPad ? "RB" : "TAB";
    }
}
