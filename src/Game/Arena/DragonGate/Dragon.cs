using Brivo.Fighter;

namespace Brivo.Arena;

/// <summary>A dragon of light. It winds over the whole bridge once, and throws off everybody who isn't of the team that called it.</summary>
public sealed class Dragon : Component
{
    private const int Length = 16;

    /// <summary>Seconds between its call and its coming, units a second, and where it sets out.</summary>
    private const float Wait = 1, Speed = 25, Far = 48;

    private const float Apart = 1.35f, Reach = 2.4f, Harm = 0.25f;

    private static readonly Vector2 Throw = new(15, 11);

    private static readonly Clip Roar = new("dragon", s => s.Saw(1.8f, 92, 150).Thick(0.4f).Vibrato(9, 1.2f).Band(500, 900, 0.8f).Drive(3).Rise(0.3f).Hold(0.5f).Room(0.4f).And.Metal(2.4f, 98).Volume(0.5f).And.Noise(1.8f).Band(600, 2600).Rise(0.7f).Volume(0.35f));

    private readonly List<CharHP> struck = [];
    private float way;
    private int team, side, thrown;

    /// <summary>From its head to its tail.</summary>
    public required SceneObject[] Pieces { get; init; }

    public static SceneObject Build()
    {
        SceneObject[] pieces = [.. Enumerable.Range(0, Length).Select(Piece)];
        return new SceneObject("Dragon") { new Dragon { Pieces = pieces }, pieces }.Hidden();
    }

    public void Come(int forTeam)
    {
        (team, side, way) = (forTeam, World.Random.Chance(0.5f) ? 1 : -1, -Wait * Speed);
        struck.Clear();
        thrown = 0;
        foreach (var piece in Pieces)
            piece.Need<Sprite>().Tint = TeamColour.Bright[team];
        Object.Active = true;
        Place();
        Object.Say(Roar, 0.6f);
    }

    protected override void OnStep()
    {
        way += Speed * World.Time.Step;
        Place();
        foreach (var fighter in Brawl.Here.Living)
            if (fighter.Team != team && !struck.Contains(fighter.Health) && Touches(fighter.Chest.Position))
                struck.Add(fighter.Health);
        for (; thrown < struck.Count; thrown++)
        {
            struck[thrown].Throw(new(side * Throw.X, Throw.Y));
            struck[thrown].Hurt(Harm, null, Object);
        }
        if (way > 2 * Far + Length * Apart)
            Object.Active = false;
    }

    private bool Touches(Vector2 place)
    {
        foreach (var piece in Pieces)
            if (Vector2.DistanceSquared(piece.Position, place) < Reach * Reach)
                return true;
        return false;
    }

    private void Place()
    {
        for (var i = 0; i < Length; i++)
        {
            var at = way - i * Apart;
            Pieces[i].Position = new(side * (at - Far), 3.2f + 1.7f * MathF.Sin(at * 0.24f));
            Pieces[i].Rotation = side * MathHelper.ToDegrees(MathF.Atan(0.41f * MathF.Cos(at * 0.24f)));
            Pieces[i].LocalScale = new(side, 1);
        }
    }

    private static SceneObject Piece(int number)
    {
        var drawing = number switch { 0 => "dragon-head", Length - 1 => "dragon-tail", _ => "dragon-scale" };
        return new("Piece") { new Sprite(drawing) { SortLayer = 10, Order = Length - number } };
    }
}
