namespace Brivo.Kit;

/// <summary>Knows which hands go on fighting after the last blow: a finger that comes down where it steered, and a pad's buttons that were in use, again and again without a rest.</summary>
public sealed class FightHands : Component
{
    /// <summary>Real seconds without a press that are a rest, and for which somebody goes on at most.</summary>
    private const double Rest = 0.7,
        Longest = 5;

    /// <summary>Page units from one press of a finger to the next that means the same.</summary>
    private const float Reach = 150;

    private readonly List<(Vector2 At, double Time)> fingers = [];
    private double buttons = double.NegativeInfinity,
        end = double.PositiveInfinity;

    private double Now => World.Time.Real;

    /// <summary>The last blow has fallen: whoever begins to press something now doesn't mean the fight.</summary>
    public void End() => end = Now;

    /// <summary>What they do would press this.</summary>
    public bool GoOnAt(SceneObject thing)
    {
        var (low, high) = Place.On(thing).Bounds;
        foreach (var (at, time) in fingers)
            if (GoesOn(time) && Vector2.Distance(at, Vector2.Clamp(at, low, high)) < Reach)
                return true;
        return GoesOn(buttons);
    }

    protected override void OnFrame()
    {
        foreach (var touch in World.Input.Touches)
            Press(touch.Position / World.Pages.Scale);
        foreach (var pad in World.Input.Pads)
            if ((pad.Held(PadButton.A) || pad.Held(PadButton.B)) && (Now < end || GoesOn(buttons)))
                buttons = Now;
    }

    private bool GoesOn(double last) => Now - last < Rest && Now - end < Longest;

    private void Press(Vector2 at)
    {
        for (var i = 0; i < fingers.Count; i++)
            if (Vector2.Distance(fingers[i].At, at) < Reach && (Now < end || GoesOn(fingers[i].Time)))
            {
                fingers[i] = (at, Now);
                return;
            }
        if (Now < end)
            fingers.Add((at, Now));
    }
}
