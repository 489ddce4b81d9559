namespace Brivo.Fighters;

/// <summary>Shows a piece of a look from the side while the fighter goes there, and from the front while he doesn't.</summary>
internal sealed class SideView : Component
{
    /// <summary>How far the stick must be pushed there: nobody turns his head to and fro while he holds it up.</summary>
    private const float Sure = 0.1f;

    private string front = "";

    public required Fighter Fighter { get; init; }

    public required Sprite Piece { get; init; }

    /// <summary>The drawing for one who goes to the right.</summary>
    public required string Side { get; init; }

    protected override void OnCreate() => front = Piece.Drawing;

    protected override void OnFrame()
    {
        var way = Fighter.Direction.X;
        Piece.Drawing = MathF.Abs(way) < Sure ? front : Side;
        // Whoever stands on his head looks the same way.
        Piece.FlipX = way * Object.Right.X < 0;
    }
}
