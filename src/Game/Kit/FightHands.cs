namespace Brivo.Kit;

/// <summary>Knows which hands go on fighting after the last blow, as they haven't rested since: a finger that comes down where it fought, and a pad's buttons.</summary>
public sealed class FightHands : Component
{
    /// <summary>Real seconds after the last blow in which somebody may still fight. By then he has seen who has won.</summary>
    private const double Longest = 3;

    /// <summary>Page units from one press of a finger to the next that means the same.</summary>
    private const float Reach = 150;

    private readonly List<(Vector2 At, double Time)> fingers = [];
    private double pads = double.NegativeInfinity;
    private double keys = double.NegativeInfinity;

    /// <summary>The real time from which on nobody means the fight.</summary>
    public double Until { get; private set; } = double.PositiveInfinity;

    /// <summary>What comes after the fight differs in its price: they are kept from it for as long as they go on, and so is whoever presses keys.</summary>
    public bool MayLose { get; set; }

    private double Now => World.Time.Real;

    private bool IsOver => Until < double.PositiveInfinity;

    /// <summary>The last blow has fallen: whoever begins to press something now doesn't mean the fight.</summary>
    public void End() => Until = Now + Longest;

    /// <summary>What they do would press this.</summary>
    public bool GoOnAt(SceneObject thing)
    {
        var (low, high) = Place.On(thing).Bounds;
        foreach (var (at, time) in fingers)
            if (GoesOn(time) && Vector2.Distance(at, Vector2.Clamp(at, low, high)) < Reach)
                return true;
        return GoesOn(pads) || MayLose && Now - keys < PlayerInput.Rest;
    }

    protected override void OnFrame()
    {
        foreach (var touch in World.Input.Touches)
            Press(touch.Position / World.Pages.Scale);
        foreach (var pad in World.Input.Pads)
            if ((pad.Held(PadButton.A) || pad.Held(PadButton.B)) && (!IsOver || GoesOn(pads)))
                pads = Now;
        if (World.Input is { Quiet: 0, Touches.IsEmpty: true })
            keys = Now;
    }

    private bool GoesOn(double last) => (MayLose || Now < Until) && Now - last < PlayerInput.Rest;

    private void Press(Vector2 at)
    {
        for (var i = 0; i < fingers.Count; i++)
            if (Vector2.Distance(fingers[i].At, at) < Reach && (!IsOver || GoesOn(fingers[i].Time)))
            {
                fingers[i] = (at, Now);
                return;
            }
        if (!IsOver)
            fingers.Add((at, Now));
    }
}
