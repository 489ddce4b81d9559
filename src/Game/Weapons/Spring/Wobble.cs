namespace Brivo.Weapons;

/// <summary>Lets the bumper lag behind the swing and tremble after it. Only the eye is fooled: what hits is where it always is.</summary>
public sealed class Wobble : Component
{
    private const float Stiffness = 620,
        Damping = 9,
        LongestStretch = 0.8f;

    private static readonly Vector2 GripEnd = new(0, 0.3f),
        BumperBack = new(0, -0.2f);

    private readonly Coil coil = new()
    {
        Turns = 9,
        Width = 0.33f,
        Wire = 0.15f,
    };

    private SceneObject head = null!;
    private Vector2 offset,
        speed,
        before;

    protected override void OnCreate()
    {
        Object.Add(coil);
        (head, before) = (Object.Find("Head")!, Object.ToWorld(Spring.BumperAt));
    }

    protected override void OnLateFrame()
    {
        var (rest, seconds) = (Object.ToWorld(Spring.BumperAt), Math.Min(World.Time.Delta, 0.02f));
        // What the grip moves, the bumper first stays behind.
        offset += before - rest;
        before = rest;
        speed += (-Stiffness * offset - Damping * speed) * seconds;
        offset = (offset + speed * seconds).AtMost(LongestStretch);
        head.Position = rest + offset;
        var foot = Object.ToWorld(GripEnd);
        head.Rotation = (head.Position - foot).Angle() - 90;
        coil.Lay(foot, head.ToWorld(BumperBack));
    }
}
