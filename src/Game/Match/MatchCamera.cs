using Brivo.Fighters;

namespace Brivo.Match;

/// <summary>Keeps the living fighters of a match in the picture.</summary>
public sealed class MatchCamera : Component
{
    private enum View
    {
        None,
        HumanAndBot,
        Pair,
        Group,
    }

    private const float NormalSize = 11.69f;

    /// <summary>At this distance two fighters get the normal size.</summary>
    private const float NormalDistance = 16.9f;

    /// <summary>Fighters stand this far below the middle, so that the ground doesn't fill the picture; a group needs the room above it, too.</summary>
    private const float Lift = 3,
        GroupLift = 1;

    /// <summary>Room between an opponent of normal size and the picture's edge.</summary>
    private const float Margin = 3;

    /// <summary>At once where somebody would be lost, calmly where there is only more room.</summary>
    private const float WideningSpeed = 8,
        NarrowingSpeed = 2;

    private const float GroupRoomX = 12,
        GroupRoomY = 11;

    private const float SeenGroundDepth = 10,
        SeenGroundHeight = 1.6f;

    /// <summary>It turns to another goal in a moment: at once, it would lurch whenever somebody flies past a ledge, or falls out of a group.</summary>
    private const float TurningSpeed = 12;

    private View view;

    /// <summary>Where it is going.</summary>
    private Vector2? goal;

    /// <summary>A person is no nearer to the middle than his bot.</summary>
    public bool TreatsAlike { get; init; }

    /// <summary>The least and the most that it shows: half of the picture's height. In a narrower window than most have it shows as much across, or somebody would be lost.</summary>
    public (float Least, float Most) Sizes { get; init; } = (0, float.PositiveInfinity);

    /// <summary>The fighters that it follows, where it follows one or two; the first is the person among them.</summary>
    public Fighter? First { get; private set; }

    public Fighter? Second { get; private set; }

    /// <summary>The picture's height against its width.</summary>
    private float HeightToWidth => World.Input.Screen.Y / World.Input.Screen.X;

    private Camera Lens => Object.Need<Camera>();

    protected override void OnCreate() => Brawl.Here.Fell.Add(_ => ChooseView());

    protected override void OnStart()
    {
        Lens.Size = NormalSize;
        Later(ChooseView, 0.05f);
    }

    /// <summary>Chooses the view by who lives.</summary>
    private void ChooseView()
    {
        var living = Brawl.Here.Living;
        view = living.Count switch
        {
            < 2 => View.None,
            2 => !TreatsAlike && IsPersonHere(living[0]) ^ IsPersonHere(living[1]) ? View.HumanAndBot : View.Pair,
            _ => View.Group,
        };
        if (living.Count == 0)
            return;
        var second = living[Math.Min(1, living.Count - 1)];
        (First, Second) = view == View.HumanAndBot && IsPersonHere(second) ? (second, living[0]) : (living[0], second);
    }

    protected override void OnFrame()
    {
        switch (view)
        {
            case View.HumanAndBot:
                // In a high and narrow window both would be small, with nothing but air behind the person.
                var weight = HeightToWidth > 1 ? 1 : 5;
                Follow(
                    (weight * Place(First!) + Place(Second!)) / (weight + 1) + new Vector2(0, Lift),
                    NormalSize + (Distance() - NormalDistance) / 5
                );
                break;
            case View.Pair:
                Follow((Place(First!) + Place(Second!)) / 2 + new Vector2(0, Lift), NormalSize + (Distance() - NormalDistance) / 4);
                break;
            case View.Group when Brawl.Here.Living is { Count: > 0 } living:
                var (low, high) = Around(living);
                var room = high - low + new Vector2(GroupRoomX, GroupRoomY);
                Follow((low + high) / 2 + new Vector2(0, GroupLift), Math.Max(room.Y, room.X * HeightToWidth) / 2);
                break;
        }
    }

    /// <summary>Glides to a place and a size, so that a change of view is no cut.</summary>
    private void Follow(Vector2 focus, float size)
    {
        // Who jumps, jumps off something.
        if (Ground() is { } ground)
            focus.Y = Math.Min(focus.Y, ground - SeenGroundHeight + size);
        focus = Vector2.Lerp(goal ?? focus, focus, Math.Min(1, TurningSpeed * World.Time.Delta));
        goal = focus;
        if (view != View.Group)
            size = Math.Max(size, Needed(focus, Second!));
        // Whoever leaps is quicker than the picture, and is in it all the same.
        foreach (var fighter in Brawl.Here.Living)
            size = Math.Max(size, Needed(Object.Position, fighter));
        size = Math.Clamp(size, Sizes.Least, Sizes.Most * Math.Max(1, HeightToWidth * 16 / 9));
        Object.Position += (focus - Object.Position) * (3 * World.Time.Delta);
        Lens.Size += (size - Lens.Size) * Math.Min(1, (size > Lens.Size ? WideningSpeed : NarrowingSpeed) * World.Time.Delta);
    }

    /// <summary>The size that shows a fighter in a picture around a place.</summary>
    private float Needed(Vector2 focus, Fighter fighter)
    {
        var (here, margin) = (Place(fighter) - focus, Margin * fighter.Object.Scale.Y);
        // Where he is once the picture has widened.
        var soon = here + fighter.Belly.Velocity / WideningSpeed;
        var (x, y) = (Math.Max(MathF.Abs(here.X), MathF.Abs(soon.X)), Math.Max(MathF.Abs(here.Y), MathF.Abs(soon.Y)));
        return Math.Max(y + margin, (x + margin) * HeightToWidth);
    }

    /// <summary>The height of the ground that is nearest below anybody, while it is near.</summary>
    private float? Ground()
    {
        float? highest = null;
        foreach (var fighter in Brawl.Here.Living)
            if (
                World.Physics.Ray(
                    Place(fighter),
                    -Vector2.UnitY,
                    SeenGroundDepth + FighterTemplate.HipHeight * fighter.Object.Scale.Y,
                    Layer.Mask(Layer.Ground)
                )
                    is { } hit
                && !(hit.Point.Y <= highest)
            )
                highest = hit.Point.Y;
        return highest;
    }

    private float Distance() => Vector2.Distance(Place(First!), Place(Second!));

    private static bool IsPersonHere(Fighter fighter) => fighter is { Kind: 0, Object.Elsewhere: false };

    private static Vector2 Place(Fighter fighter) => fighter.Belly.Position;

    private static (Vector2 Low, Vector2 High) Around(List<Fighter> fighters)
    {
        var (low, high) = (fighters[0].Chest.Position, fighters[0].Chest.Position);
        foreach (var fighter in fighters)
        {
            low = Vector2.Min(low, fighter.Chest.Position);
            high = Vector2.Max(high, fighter.Chest.Position);
        }
        return (low, high);
    }
}
