using Brivo.Kit;
using Brivo.Profile;
using static Brivo.Kit.Widgets;

namespace Brivo.Menus;

/// <summary>Tells whether a thing can come up at random, and switches that.</summary>
public static class RandomDrawButton
{
    /// <param name="mayLeave">Something is left to draw without it.</param>
    public static SceneObject Build(Flags drawn, int index, Func<bool>? mayLeave = null)
    {
        SceneObject die = null!;
        die = RoundButton(
                "icon-dice",
                () =>
                {
                    if (drawn[index] && mayLeave?.Invoke() == false)
                        return;
                    drawn.Put(index, !drawn[index]);
                    Show();
                }
            )
            .Sized(44, 44);
        Show();
        return die;

        void Show() => die.Need<Disc>().Hue = drawn[index] ? Hue.Green : Hue.Slate;
    }
}
