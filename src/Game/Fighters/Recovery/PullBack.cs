namespace Brivo.Fighters;

/// <summary>Pulls a fighter back who drifts away from the fight, where no gravity does, so that blows decide and not the limits of the arena.</summary>
public sealed class PullBack : Component
{
    private const float PullPerStep = 40;

    /// <summary>He comes back by himself: pulled on, he would fly out on the other side.</summary>
    private const float ReturningSpeed = 10;

    private static readonly Vector2 ArenaMiddle = new(0, 8),
        FloatingRoom = new(26, 14);

    public required Body Chest { get; init; }

    /// <summary>What it stays near to, for games that move through the world; none: the middle of the arena.</summary>
    public SceneObject? StaysNear { get; set; }

    protected override void OnStep()
    {
        if (StaysNear == null && Brawl.Here.Rules.HasGravity)
            return;
        var back = (StaysNear.IsAlive() ? StaysNear.Position : ArenaMiddle) - Chest.Position;
        var isAway = MathF.Abs(back.X) > FloatingRoom.X || MathF.Abs(back.Y) > FloatingRoom.Y;
        if (isAway && Vector2.Dot(Chest.Velocity, back.Unit()) < ReturningSpeed)
            Chest.Kick(back.Unit() * PullPerStep);
    }
}
