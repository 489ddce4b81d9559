namespace Brivo.Fighters;

/// <summary>Whoever is struck flies off fast and stops soon: a blow is felt, but doesn't carry him through the arena.</summary>
public sealed class Brace : Component
{
    /// <summary>Steps after a blow in which he braces himself.</summary>
    private const int Length = 40;

    /// <summary>The share of its speed that the body loses in a second, and the speed that no blow exceeds.</summary>
    private const float Drag = 3,
        Fastest = 14;

    /// <summary>Before an edge as near as this he digs his heels in, and loses so much more; a blow that makes him this fast sends him over all the same.</summary>
    private const float EdgeDistance = 1.5f,
        EdgeDrag = 15,
        TooFast = 10;

    private int left;

    public required Fighter Fighter { get; init; }

    /// <summary>A blow has met him.</summary>
    public void Feel() => left = Length;

    /// <summary>He flies on as he is thrown.</summary>
    public void LetGo() => left = 0;

    protected override void OnStep()
    {
        if (left <= 0)
            return;
        left--;
        var speed = Math.Max(Fighter.Chest.Velocity.Length(), 0.01f);
        var keep = Math.Min(1 - Drag * World.Time.Step, Fastest / speed);
        var aside = speed < TooFast && NearsEdge() ? 1 - EdgeDrag * World.Time.Step : keep;
        foreach (var part in Fighter.Health.Parts)
            part.Velocity *= new Vector2(aside, part.Velocity.Y > 0 ? keep : 1);
    }

    private bool NearsEdge() => !Fighter.Flying && Fighter.EdgeSide(EdgeDistance) * Fighter.Chest.Velocity.X > 0;
}
