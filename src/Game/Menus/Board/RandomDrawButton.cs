using Brivo.Kit;
using static Brivo.Kit.Widgets;

namespace Brivo.Menus;

/// <summary>Tells whether a thing can come up at random, and switches that.</summary>
public sealed class RandomDrawButton : Component
{
    private readonly Func<bool> isIn;
    private readonly Disc disc;

    private RandomDrawButton(Func<bool> isIn, Disc disc) => (this.isIn, this.disc) = (isIn, disc);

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
        die.Add(new RandomDrawButton(isIn, die.Need<Disc>()));
        return die;
    }

    protected override void OnFrame() => disc.Hue = isIn() ? Hue.Green : Hue.Slate;
}
