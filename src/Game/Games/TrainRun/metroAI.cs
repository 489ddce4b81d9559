using Brivo.Fighter;
using Brivo.Match;
using Brivo.Weapons;

namespace Brivo.Games;

/// <summary>Rides as long as the board has energy, and steers around what it sees ahead.</summary>
public sealed class metroAI : Driver
{
    /// <summary>Of each level: seconds between two looks, and how far it sees.</summary>
    private static readonly (float Look, float Sight)[] Levels = [(0.8f, 14), (0.45f, 22), (0.18f, 32)];

    private const float Enough = 0.5f;

    /// <summary>Degrees, in the order in which they are tried.</summary>
    private static readonly int[] Headings = [0, 25, -25, 50, -50, 80, -80];

    private double next = 1.2;

    /// <summary>0 to 2.</summary>
    public required int Level { get; init; }

    protected override void OnStep()
    {
        if (StickmanManag.Instance is not MetroManager { endGame: false } || World.Time.Now < next || Fighter.Object.GetBelow<overBoardCont>() is not { } board)
            return;
        var (look, sight) = Levels[Math.Clamp(Level, 0, 2)];
        next = World.Time.Now + look;
        if (!board.stance && board.energy > Enough && Fighter.direction != Vector2.Zero)
        {
            Fighter.Push(Vector2.Zero);
            next = World.Time.Now + 0.1f;
            return;
        }
        var heading = Headings.FirstOrDefault(degrees => IsFree(degrees, sight));
        Fighter.Push(Vector2.UnitX.Turned(heading == 0 ? World.Random.Range(-8f, 8f) : heading));
    }

    /// <summary>As wide as the rider is.</summary>
    private bool IsFree(int degrees, float sight)
    {
        var (from, way) = (Fighter.Belly.Position, Vector2.UnitX.Turned(degrees));
        return World.Physics.Ray(from + new Vector2(0, 2.4f), way, sight, Layer.Mask(Layer.Ground)) == null && World.Physics.Ray(from - new Vector2(0, 2.2f), way, sight, Layer.Mask(Layer.Ground)) == null;
    }
}
