namespace Brivo.Fighters;

/// <summary>Whoever is struck flies off fast and stops soon: a blow is felt, but doesn't carry him through the arena.</summary>
public sealed class Brace : Component
{
    private const int StepsToBrace = 40;

    private const float TopSpeed = 14;

    /// <summary>The share of its speed that the body loses in a second.</summary>
    private const float Drag = 3;

    /// <summary>Before an edge he digs his heels in, and only a hard blow sends him over.</summary>
    private const float EdgeDistance = 1.5f,
        EdgeDrag = 15,
        SpeedOverEdge = 10;

    private int left;

    public required Fighter Fighter { get; init; }

    /// <summary>A blow has met him.</summary>
    public void Feel() => left = StepsToBrace;

    /// <summary>He flies on as he is thrown.</summary>
    public void LetGo() => left = 0;

    /// <summary>What is left of the kick of his own shot: standing before an edge, he lets it take him no nearer.</summary>
    public Vector2 Withstand(Vector2 kick) => NearsEdge(kick.X) ? new(0, kick.Y) : kick;

    protected override void OnStep()
    {
        if (left <= 0)
            return;
        left--;
        // A vehicle takes him along meanwhile.
        var along = new Vector2(Fighter.RidingVelocity.X, 0);
        var way = Fighter.Chest.Velocity - along;
        var speed = Math.Max(way.Length(), 0.01f);
        var keep = Math.Min(1 - Drag * World.Time.Step, TopSpeed / speed);
        var aside = speed < SpeedOverEdge && NearsEdge(way.X) ? 1 - EdgeDrag * World.Time.Step : keep;
        foreach (var part in Fighter.Health.Parts)
            part.Velocity = along + (part.Velocity - along) * new Vector2(aside, part.Velocity.Y > 0 ? keep : 1);
    }

    /// <param name="way">To the left below 0, to the right above.</param>
    private bool NearsEdge(float way) => !Fighter.Flying && Fighter.EdgeSide(EdgeDistance) * way > 0;
}
