using Brivo.Kit;

namespace Brivo.Menus;

/// <summary>Lets a button do its work at once when it goes down, and again and again, faster and faster, while it stays down.</summary>
public sealed class RepeatingButton(Action step) : Component
{
    /// <summary>Physics steps from the first time to the second.</summary>
    private const int FirstInterval = 25;

    /// <summary>By which each interval is shorter than the one before.</summary>
    private const int Haste = 5;
    private const int LeastInterval = 10;

    private Button button = null!;
    private int interval;
    private int left;

    /// <summary>The arrow at one side of a row of things, of which one is seen.</summary>
    /// <param name="way">−1 to the one before, 1 to the next.</param>
    public static SceneObject Arrow(Menu menu, int way, Action step)
    {
        var arrow = Widgets.RoundButton(way < 0 ? "icon-previous" : "icon-next");
        arrow.Add(
            new RepeatingButton(() =>
            {
                menu.Play(MenuSounds.Step, 0.5f);
                step();
            })
        );
        return arrow.At(way < 0 ? Anchor.Left : Anchor.Right, 24 * way, 12);
    }

    /// <summary>The thing beside one of a row; after the last comes the first.</summary>
    public static T Beside<T>(T[] row, T one, int way) => row[(Array.IndexOf(row, one) + way + row.Length) % row.Length];

    protected override void OnCreate()
    {
        button = Object.Need<Button>();
        button.WentDown.Add(() =>
        {
            (interval, left) = (FirstInterval, FirstInterval);
            step();
        });
    }

    protected override void OnStep()
    {
        if (!button.Pressed || --left > 0)
            return;
        interval = Math.Max(LeastInterval, interval - Haste);
        left = interval;
        step();
    }
}
