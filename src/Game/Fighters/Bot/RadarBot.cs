namespace Brivo.Fighters;

/// <summary>What a piece of a radar's beam has met.</summary>
internal enum Echo
{
    None,
    Ground,
    Danger,
    Enemy,
}

/// <summary>A bot that sees by a beam that turns around it. It goes where the beam has met the least, and straight at any enemy whom it has touched.</summary>
public sealed class RadarBot : Driver
{
    private const int Sectors = 20,
        Pieces = 6;

    /// <summary>What speaks for each direction, by what the beam has met there.</summary>
    private readonly int[] votes = [.. Enumerable.Repeat(1, Sectors)];

    /// <summary>Echoes of the sector that the beam is in, the nearest first.</summary>
    private readonly Echo[] echoes = new Echo[Pieces];

    private SceneObject beam = null!;
    private int currentSector;

    /// <summary>Between two choices the beam has to go around.</summary>
    private bool chosen;

    private Vector2 heading;
    private Fighter? followed;

    /// <summary>It has an enemy, until the beam has gone around.</summary>
    private bool hasEnemy;

    /// <summary>Degrees by which the beam turns in a step.</summary>
    public float TurnPerStep { get; init; } = 8;

    internal void Hear(int piece, Echo echo, SceneObject thing)
    {
        echoes[piece] = echo;
        if (echo == Echo.Enemy)
            followed = thing.GetAbove<Fighter>();
    }

    protected override void OnStart()
    {
        beam = Spawn(
            new SceneObject("Radar")
            {
                Enumerable
                    .Range(0, Pieces)
                    .Select(piece => new SceneObject("Beam", at: new((piece + 0.5f) * RadarBeamPiece.Length, 0))
                    {
                        new RadarBeamPiece
                        {
                            Number = piece,
                            Radar = this,
                            Team = Fighter.Team,
                        },
                    }),
            },
            Fighter.Chest.Position,
            parent: Object
        );
        beam.LocalScale = Vector2.One / Object.Scale;
    }

    /// <summary>Whoever no longer steers looks for nobody: his beam would stand still in the closing picture.</summary>
    protected override void OnDisable()
    {
        if (beam.IsAlive())
            beam.Active = false;
    }

    protected override void OnStep()
    {
        beam.Active = !Fighter.Health.IsDead;
        if (!beam.Active)
            return;
        if (hasEnemy && followed is { Health.IsDead: false } && followed.IsAlive())
            heading = followed.Chest.Position - Fighter.Chest.Position;
        Fighter.Push(heading);
        beam.Position = Fighter.Chest.Position;
        beam.Rotation = (beam.Rotation + TurnPerStep) % 360;
        if ((int)(beam.Rotation * Sectors / 360) is var sector && sector != currentSector)
            Enter(sector);
        if (beam.Rotation > 180)
            chosen = false;
        else if (beam.Rotation < 90 && !chosen)
            Choose();
    }

    private void Enter(int sector)
    {
        for (var piece = 0; piece < Pieces; piece++)
            votes[currentSector] += echoes[piece] switch
            {
                Echo.Ground => piece - Pieces,
                Echo.Danger => 5 * piece - 30,
                Echo.Enemy => 30 - 5 * piece,
                _ => 0,
            };
        hasEnemy |= Array.IndexOf(echoes, Echo.Enemy) >= 0;
        Array.Clear(echoes);
        currentSector = sector;
    }

    /// <summary>One of the directions for which most speaks.</summary>
    private void Choose()
    {
        var best = 0;
        for (var sector = 1; sector < Sectors; sector++)
            if (votes[sector] > votes[best] || votes[sector] == votes[best] && World.Random.Chance(0.5f))
                best = sector;
        heading = Vector2.UnitX.Turned(best * 360 / Sectors);
        (hasEnemy, chosen) = (false, true);
        Array.Fill(votes, 1);
        Array.Clear(echoes);
    }
}
