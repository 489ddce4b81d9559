namespace Brivo.Fighters;

/// <summary>Shows a piece of a look from the side while the fighter goes there, and from the front once he has stopped.</summary>
internal sealed class SideView : Component
{
    /// <summary>How far the stick must be pushed to a side.</summary>
    private const float Sure = 0.1f;

    /// <summary>Seconds for which he looks on: nobody turns his head to and fro whenever he strikes.</summary>
    private const double Calm = 1;

    private string front = "";
    private double went = double.MinValue;

    public required Fighter Fighter { get; init; }

    public required Sprite Piece { get; init; }

    /// <summary>The drawing for one who goes to the right.</summary>
    public required string Side { get; init; }

    protected override void OnCreate() => front = Piece.Drawing;

    protected override void OnFrame()
    {
        if (MathF.Abs(Fighter.Direction.X) > Sure)
            went = World.Time.Now;
        Piece.Drawing = World.Time.Now - went < Calm ? Side : front;
    }
}
