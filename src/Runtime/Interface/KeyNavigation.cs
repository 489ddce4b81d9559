namespace Brivo.Runtime;

/// <summary>Keys and pads on the pages: they walk from control to control, press one, and go back.</summary>
internal sealed class KeyNavigation(World world)
{
    private const float FirstRepeat = 0.4f;
    private const float NextRepeat = 0.12f;

    /// <summary>Page units by which neighbours may lie over each other.</summary>
    private const float Overlap = 12;

    private readonly List<Stop> stops = [];
    private Control? selected;
    private Control? pressed;
    private Vector2? lastCentre;
    private Vector2 pushed;
    private double repeatAt;
    private bool confirming;
    private bool goingBack;
    private bool turning;

    /// <summary>Where keys begin that find nothing selected; enter presses it at once.</summary>
    private Control? first;

    /// <summary>What is pressed there should be chosen: enter first shows where one is, and the next counts after a rest.</summary>
    private bool isChoice;

    /// <summary>The real time at which enter showed where one is; before that, the one at which a play ended that keys have steered.</summary>
    private double shownAt;

    /// <summary>What enter or escape has pressed last, and when; never once the keys have led elsewhere.</summary>
    private (Control? Control, bool IsBack, double Time) last = (null, false, double.NegativeInfinity);

    public Control? Selected => selected is { Running: true } ? selected : null;

    public void Select(Control? control)
    {
        if (selected == control)
            return;
        LetGo(meant: false);
        selected = control;
        if (control == null)
            return;
        control.Object.Parent?.GetAbove<ScrollView>()?.Reveal(control.Object);
        lastCentre = Place.On(control.Object).Centre;
    }

    /// <summary>A finger hides the selection, and the keys go on from where it was; a text field under it gets them at once.</summary>
    public void Touched(Control? control)
    {
        Select(control is { WantsText: true, Usable: true } ? control : null);
        if (control != null)
            lastCentre = Place.On(control.Object).Centre;
    }

    /// <summary>The mouse goes over a control: what it could press is the only one that stands out.</summary>
    public void PassedOver(Control control)
    {
        if (control != selected && pressed == null && Selected is { WantsText: false })
            Select(null);
    }

    /// <summary>It can be pressed, and nothing modal lies over it.</summary>
    public bool Reaches(Control control)
    {
        FindStops();
        return stops.Exists(stop => stop.Control == control);
    }

    /// <summary>What has ended is kept no longer: the rest of its scene would hang on it.</summary>
    public void ForgetEnded()
    {
        stops.Clear();
        (selected, pressed, first, isChoice) = (selected.OrNone(), pressed.OrNone(), first.OrNone(), false);
        last.Control = last.Control.OrNone();
    }

    public void BeginAt(Control? control, double? ended)
    {
        (first, isChoice, shownAt) = (control, control == null && ended != null, ended ?? 0);
        // Whoever selects nothing yet doesn't go on from where he was before.
        if (selected == null)
            lastCentre = null;
        // A direction that is held already doesn't walk: it was meant for something else.
        repeatAt = double.MaxValue;
    }

    public void Advance()
    {
        if (selected is { Destroyed: false, Running: false })
            SelectNearest();
        var input = world.Input;
        var writer = Selected is { WantsText: true } ? selected : null;
        writer?.Type(input.Typed);
        var (confirmed, confirms) = (confirming, input.Held(Key.Enter) || input.Held(Key.Space) || Pads(PadButton.A));
        // With alt, enter and space are meant for the window.
        var isForWindow = input.Held(Key.LeftAlt) || input.Held(Key.RightAlt);
        confirming = confirms;
        // Whoever is called away has let go of nothing.
        if (!confirms)
            LetGo(meant: input.HasFocus);
        else if (!confirmed && writer == null && !isForWindow)
            Press();
        if (input.Pressed(Key.Escape) || Pads(PadButton.Start) && !goingBack)
            GoBack(everywhere: true);
        else if (Pads(PadButton.B) && !goingBack)
            GoBack(everywhere: false);
        goingBack = Pads(PadButton.Start) || Pads(PadButton.B);
        var (before, after) = (Pads(PadButton.LeftShoulder), Pads(PadButton.RightShoulder));
        if (input.Pressed(Key.Tab))
            Turn(input.Held(Key.LeftShift) || input.Held(Key.RightShift) ? -1 : 1);
        else if ((before || after) && !turning)
            Turn(before ? -1 : 1);
        turning = before || after;
        if (Push() is var push && push != Vector2.Zero)
            Step(push);
    }

    private void Press()
    {
        if (isChoice && !world.Input.HaveRestedSince(shownAt))
            return;
        if (Selected == null)
        {
            Next(1);
            shownAt = world.Time.Real;
            if (Selected != first)
                return;
        }
        if (Selected is { } found && Reaches(found) && !IsDoubled(found, isBack: false))
        {
            pressed = found;
            found.KeyDown();
        }
    }

    private void LetGo(bool meant)
    {
        var held = pressed;
        pressed = null;
        held?.KeyUp(meant);
    }

    /// <param name="everywhere">Also on pages that keys and pads don't walk on.</param>
    private void GoBack(bool everywhere)
    {
        if (Selected is { WantsText: true })
        {
            Select(null);
            return;
        }
        FindStops();
        // A press beside an open list closes it, though nobody walks there.
        var found = stops
            .FindLast(stop =>
                stop.Control is Button { IsBack: true }
                && (stop.Walked || everywhere || stop.Control.Object.GetAbove<Group>() is { Modal: true })
            )
            .Control;
        if (found is Button back && !IsDoubled(back, isBack: true))
            back.Click();
    }

    /// <summary>Whoever presses twice at once means what the first press has found, and not what came of it.</summary>
    private bool IsDoubled(Control found, bool isBack)
    {
        var now = world.Time.Real;
        if (found != last.Control && isBack == last.IsBack && now - last.Time < Pages.Doubled)
            return true;
        last = (found, isBack, now);
        return false;
    }

    /// <summary>Somebody leads on from here.</summary>
    private void Turn(int step)
    {
        last.Time = double.NegativeInfinity;
        Next(step);
    }

    private void Next(int step)
    {
        FindStops();
        stops.RemoveAll(static stop => !stop.Walked);
        if (stops.Count == 0)
            return;
        var now = stops.FindIndex(stop => stop.Control == Selected);
        var next = now < 0 ? Math.Max(0, stops.FindIndex(stop => stop.Control == first)) : (now + step + stops.Count) % stops.Count;
        Select(stops[next].Control);
    }

    private void Step(Vector2 direction)
    {
        last.Time = double.NegativeInfinity;
        FindStops();
        if (Selected is { } current && stops.Exists(stop => stop.Control == current) && current.Nudge(direction))
            return;
        if (Selected is null && lastCentre is null)
        {
            Next(1);
            return;
        }
        var start = stops.Find(stop => stop.Control == Selected);
        if (start.Under is { } card)
            start = stops.Find(stop => stop.Control == card);
        if (start.Control is null)
            start = start with { Placement = new(lastCentre!.Value, Vector2.Zero) };
        var best = Nearest(start, direction, start.List) ?? (start.List == null ? null : Nearest(start, direction, null));
        // A long list is left at its sides, too, for what stands over it.
        if (best == null && start.List is { } list && direction.X != 0)
        {
            var edge = new Vector2(start.Placement.Centre.X, Place.On(list.Object).Bounds.High.Y);
            best = Nearest(start with { Placement = new(edge, Vector2.Zero) }, Vector2.UnitY, null);
        }
        if (best != null)
            Select(best);
        else if (Selected == null)
            Next(1);
        // A slider has the arrows to its sides for itself: what stands there comes after what lies above or below.
        else if (direction.X == 0 && Selected is Slider)
            Next(direction.Y > 0 ? -1 : 1);
    }

    /// <param name="list">Only in that one; none: anywhere, but of other lists only what is seen.</param>
    private Control? Nearest(in Stop start, Vector2 direction, ScrollView? list)
    {
        var (best, least) = (default(Control), float.PositiveInfinity);
        foreach (var stop in stops)
            if (
                stop is { Walked: true, Under: null }
                && stop.Control != start.Control
                && (list == null ? stop.List == null || Place.On(stop.List.Object).Contains(stop.Placement.Centre) : stop.List == list)
                && Way(start.Placement, stop.Placement, direction, anyColumn: list != null) is var way
                && way < least
            )
                (best, least) = (stop.Control, way);
        return best;
    }

    /// <summary>What was selected has been put away: else enter would press what the page begins with.</summary>
    private void SelectNearest()
    {
        FindStops();
        Select(
            stops
                .Where(static stop => stop.Walked)
                .Select(static stop => stop.Control)
                .MinBy(control => Vector2.DistanceSquared(Place.On(control.Object).Centre, lastCentre!.Value))
        );
    }

    /// <summary>How far something lies that way, from edge to edge; what stands beside it seems farther. Infinite where it lies elsewhere.</summary>
    /// <param name="anyColumn">The next row may be too short to have anything right above or below.</param>
    private static float Way(in Placement from, in Placement to, Vector2 direction, bool anyColumn)
    {
        var offset = to.Centre - from.Centre;
        var along = Vector2.Dot(offset, direction);
        var ((fromLow, fromHigh), (toLow, toHigh)) = (from.Bounds, to.Bounds);
        var gap = Vector2.Max(toLow - fromHigh, fromLow - toHigh);
        var (ahead, beside) = direction.X != 0 ? (gap.X, gap.Y) : (gap.Y, gap.X);
        var across = (offset - along * direction).Length();
        var isAstray = beside > Math.Max(ahead, Overlap) && !(anyColumn && direction.X == 0);
        if (along <= 1 || isAstray || ahead < -Overlap && across > along)
            return float.PositiveInfinity;
        return Math.Max(0, ahead) + 8 * Math.Max(0, beside) + 0.1f * across;
    }

    /// <summary>One of the four directions, when it is pushed anew or its repeat is due.</summary>
    private Vector2 Push()
    {
        var input = world.Input;
        var push = input.Push(Key.Left, Key.Right, Key.Down, Key.Up);
        foreach (var pad in input.Pads)
            push += pad.Left;
        var flat = MathF.Abs(push.X) >= MathF.Abs(push.Y);
        var way =
            push.Length() < 0.5f ? Vector2.Zero
            : flat ? new Vector2(MathF.Sign(push.X), 0)
            : new Vector2(0, MathF.Sign(push.Y));
        var fresh = way != pushed;
        pushed = way;
        if (way == Vector2.Zero || !fresh && world.Time.Real < repeatAt)
            return Vector2.Zero;
        repeatAt = world.Time.Real + (fresh ? FirstRepeat : NextRepeat);
        return way;
    }

    private bool Pads(PadButton held)
    {
        foreach (var pad in world.Input.Pads)
            if (pad.Held(held))
                return true;
        return false;
    }

    /// <summary>Finds the controls that can be reached now, in the order of the pages.</summary>
    private void FindStops()
    {
        stops.Clear();
        foreach (var overlay in world.Stage.Overlays)
            if (overlay is Page page)
                FindStops(page.Object, page.Placement, page.Walked, null, null);
    }

    private void FindStops(SceneObject thing, in Placement placement, bool walked, Control? under, ScrollView? list)
    {
        if (!thing.ActiveInTree)
            return;
        if (thing.Get<Group>() is { Modal: true })
        {
            stops.Clear();
            (walked, under, list) = (true, null, null);
        }
        if (thing.Get<Control>() is { Usable: true } control && !placement.Gone)
        {
            stops.Add(new Stop(control, placement, walked && !control.Skipped, under, list));
            if (!control.Skipped)
                under ??= control;
        }
        list = thing.Get<ScrollView>() ?? list;
        for (var i = 0; i < thing.Children.Count; i++)
            FindStops(thing.Children[i], Place.In(placement, thing.Children[i]), walked, under, list);
    }

    /// <param name="Under">What it lies on, as a switch does on a card: arrows pass it by, and tab comes to it.</param>
    /// <param name="List">What scrolls it.</param>
    private readonly record struct Stop(Control Control, Placement Placement, bool Walked, Control? Under, ScrollView? List);
}
