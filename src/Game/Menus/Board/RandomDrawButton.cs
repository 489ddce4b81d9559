using Brivo.Kit;
using static Brivo.Kit.Widgets;

namespace Brivo.Menus;

/// <summary>A die that tells whether a thing can come up at random, and switches that. Whoever has come to the card by keys reads which one leads on to it.</summary>
public sealed class RandomDrawButton : Component
{
    private readonly Func<bool> isIn;
    private readonly Disc disc;
    private readonly SceneObject key;
    private readonly Label keyName = new("", new(18, Hue.Ink) { Weight = Weight.Bold });

    /// <param name="put">Puts it into the draw, or takes it out, unless nothing would be left there.</param>
    public RandomDrawButton(Func<bool> isIn, Action<bool> put)
    {
        this.isIn = isIn;
        var die = RoundButton("icon-dice", Switch, width: 44).As(out disc);
        die.Add(this);
        die.Add(
            new SceneObject("Key")
            {
                Place.Fixed(Anchor.Left, -47, 2, 44, 26),
                new Plate(Color.White, 8) { Rim = 2 },
                new SceneObject("Name") { Place.Fill(4), keyName },
            }
                .Hidden()
                .As(out key)
        );

        void Switch()
        {
            var wanted = !isIn();
            put(wanted);
            if (isIn() != wanted)
                Menu.Instance!.Refuse(Texts.LastInDraw);
        }
    }

    protected override void OnFrame()
    {
        disc.Hue = isIn() ? Hue.Green : Hue.Slate;
        key.Active = Object.Parent?.Get<Control>() is { Selected: true };
        keyName.Text = World.Input.PrefersPad ? "RB" : "TAB";
    }
}
