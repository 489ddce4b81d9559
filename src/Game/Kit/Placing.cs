namespace Brivo.Kit;

/// <summary>What a page says about a part after making it: where it stands, how large it is, and who needs to know it.</summary>
public static class Placing
{
    /// <summary>Puts it at an anchor of what it stands in, the same point of its own on it, and moves it to the right and up from there.</summary>
    public static SceneObject At(this SceneObject thing, Vector2 anchor, float x = 0, float y = 0)
    {
        var place = thing.Need<Place>();
        (place.AnchorMin, place.AnchorMax, place.Pivot, place.At) = (anchor, anchor, anchor, new Vector2(x, y));
        return thing;
    }

    /// <summary>Where it stands instead, and how much larger, in a window that is clearly higher than wide.</summary>
    /// <param name="growth">How much larger it becomes at most in one that is nearly square.</param>
    /// <param name="spread">How much larger still in a high one that is broader than a phone.</param>
    public static SceneObject InTall(
        this SceneObject thing,
        Vector2 anchor,
        float x,
        float y,
        float scale = 1,
        float growth = 1,
        float spread = 1
    )
    {
        thing.Add(new TallPlace(anchor, new Vector2(x, y), scale, growth, spread));
        return thing;
    }

    /// <summary>The size of a panel there, before it grows: what is on it has to find its own place.</summary>
    public static SceneObject InTall(this SceneObject popUp, float width, float height)
    {
        popUp.Need<PopUp>().TallSize = new(width, height);
        return popUp;
    }

    /// <summary>Lets it fill what it stands in, less margins.</summary>
    public static SceneObject Within(this SceneObject thing, float left, float bottom, float right, float top)
    {
        var place = thing.Need<Place>();
        (place.AnchorMin, place.AnchorMax, place.Pivot) = (Vector2.Zero, Vector2.One, Vector2.Zero);
        (place.At, place.Size) = (new(left, bottom), new(-left - right, -bottom - top));
        return thing;
    }

    public static SceneObject Sized(this SceneObject thing, float width, float height)
    {
        thing.Need<Place>().Size = new Vector2(width, height);
        return thing;
    }

    /// <summary>Gives it to a field that will speak to it.</summary>
    public static SceneObject As(this SceneObject thing, out SceneObject known) => known = thing;

    /// <summary>Gives a component of it, or of what stands on it, to a field that will speak to it.</summary>
    public static SceneObject As<T>(this SceneObject thing, out T known)
        where T : Component
    {
        known = thing.GetBelow<T>(withInactive: true) ?? throw new InvalidOperationException($"'{thing.Name}' has no {typeof(T).Name}.");
        return thing;
    }

    /// <summary>Puts a lock on a tile, with a word on when it opens. It can still be pressed, to say more.</summary>
    public static SceneObject Locked(this SceneObject button, string opens, out SceneObject padlock)
    {
        padlock = new("Lock")
        {
            Place.Fixed(Anchor.Bottom, 0, -33, 136, 34),
            new Plate(Hue.Ink, 17),
            Widgets
                .Across(4, Widgets.Picture("icon-lock", 26, 26), Widgets.Text(opens, Widgets.Words(21) with { Colour = Hue.Amber.Light }))
                .At(Anchor.Middle),
        };
        button.Find("Content")!.Add(padlock);
        return button;
    }

    /// <summary>Puts other things into a list. Whoever walks through it with keys stays at his place there.</summary>
    /// <returns>What is in it now.</returns>
    public static IReadOnlyList<SceneObject> Refill(this SceneObject list, params IEnumerable<SceneObject> things)
    {
        var pages = World.Current.Pages;
        var selected = pages.Selected is { } control ? list.Children.ToList().IndexOf(control.Object) : -1;
        foreach (var old in list.Children)
        {
            // What is destroyed stays until the frame ends, but nobody should find it.
            old.Active = false;
            old.Destroy();
        }
        SceneObject[] fresh = [.. things];
        list.Add(fresh);
        if (selected >= 0 && selected < fresh.Length)
            pages.Select(fresh[selected].Get<Control>());
        return fresh;
    }

    /// <summary>Lets it come from somewhere else to where it stands.</summary>
    public static void SlideIn(this SceneObject thing, float x, float y, float after = 0)
    {
        thing.LocalPosition = new Vector2(x, y);
        thing.MoveLocalTo(Vector2.Zero, 0.5f).Ease(Ease.OutBack).After(after);
    }

    /// <summary>Keeps presses from it that were meant for what was there before.</summary>
    /// <param name="isDear">A press there costs coins or time.</param>
    /// <param name="ended">The real time at which that ended; none: when this comes.</param>
    /// <param name="latest">The real time from which on nobody means that any more.</param>
    public static SceneObject Guarded(
        this SceneObject thing,
        bool isDear = false,
        double? ended = null,
        double latest = double.PositiveInfinity
    )
    {
        thing.Add(new Group());
        thing.Add(new PressGuard(isDear, ended, latest));
        return thing;
    }

    /// <summary>Escape presses it too.</summary>
    public static SceneObject Back(this SceneObject button)
    {
        button.Need<Button>().IsBack = true;
        return button;
    }
}
