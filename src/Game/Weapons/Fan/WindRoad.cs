namespace Brivo.Weapons;

/// <summary>Lays pieces of wind behind a storm, which is over once it has none left.</summary>
public sealed class WindRoad : Component
{
    private const int Pieces = 10;

    public const float PieceDistance = 2.4f;

    private SceneObject[] pieces = [];
    private Vector2? last;
    private int laid;

    protected override void OnCreate() => pieces = Object.Weapon().Make(Fan.RoadPiece, Pieces);

    protected override void OnEnable() => (last, laid) = (null, 0);

    protected override void OnStep()
    {
        last ??= Object.Position;
        var way = Object.Position - last.Value;
        if (way.Length() < PieceDistance)
            return;
        if (laid == Pieces)
        {
            Object.Active = false;
            return;
        }
        Object.Weapon().Send(pieces[laid++], last.Value + way / 2, turn: way.Angle() - 90);
        last = Object.Position;
    }
}
