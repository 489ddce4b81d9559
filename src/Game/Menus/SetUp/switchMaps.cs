namespace Brivo.Menus;

/// <summary>Lets a button do its work at once when it goes down, and again and again, faster and faster, while it stays down.</summary>
public sealed class switchMaps(Action step) : Component
{
    /// <summary>Physics steps from one time to the next: at first, by how many fewer each time, and at least.</summary>
    private const int TIME_CLICK_MAX = 25, Faster = 5, Least = 10;

    private Button button = null!;
    private int interval;
    private int left;

    protected override void OnCreate()
    {
        button = Object.Need<Button>();
        button.WentDown.Add(() =>
        {
            (interval, left) = (TIME_CLICK_MAX, TIME_CLICK_MAX);
            step();
        });
    }

    protected override void OnStep()
    {
        if (!button.Pressed || --left > 0)
            return;
        interval = Math.Max(Least, interval - Faster);
        left = interval;
        step();
    }
}
