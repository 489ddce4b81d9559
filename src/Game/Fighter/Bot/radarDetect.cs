namespace Brivo.Fighter;

/// <summary>What a piece of a radar's beam has met.</summary>
internal enum Echo { None, Ground, Danger, Enemy }

/// <summary>A bot that sees by a beam that turns around it. It goes where the beam has met the least, and straight at any enemy whom it has touched.</summary>
public sealed class radarDetect : Driver
{
    private const int Sectors = 20, Pieces = 6;

    /// <summary>What speaks for each direction, by what the beam has met there.</summary>
    private readonly int[] radarVisual = [.. Enumerable.Repeat(1, Sectors)];

    /// <summary>Echoes of the sector that the beam is in, the nearest first.</summary>
    private readonly Echo[] percLine = new Echo[Pieces];

    private SceneObject beam = null!;
    private int radarXPos;

    /// <summary>Between two choices the beam has to go around.</summary>
    private bool chosen;

    private Vector2 newDir;
    private PlayerDirection? Follow;

    /// <summary>It has an enemy, until the beam has gone around.</summary>
    private bool FollowAI;

    /// <summary>Degrees by which the beam turns in a step.</summary>
    public float rotSpeed { get; init; } = 8;

    internal void Hear(int piece, Echo echo, SceneObject thing)
    {
        percLine[piece] = echo;
        if (echo == Echo.Enemy)
            Follow = thing.GetAbove<PlayerDirection>();
    }

    protected override void OnStart()
    {
        beam = Spawn(new SceneObject("Radar")
        {
            Enumerable.Range(0, Pieces).Select(piece => new SceneObject("Beam", at: new((piece + 0.5f) * DetectAITest.Length, 0)) { new DetectAITest { Piece = piece, sourceRadar = this, Team = Fighter.Team } }),
        }, Fighter.Chest.Position, parent: Object);
        beam.LocalScale = Vector2.One / Object.Scale;
    }

    protected override void OnStep()
    {
        if (Fighter.Health.death)
        {
            beam.Active = false;
            return;
        }
        if (FollowAI && Follow is { Health.death: false } && Follow.IsAlive())
            newDir = Follow.Chest.Position - Fighter.Chest.Position;
        Fighter.Push(newDir);
        beam.Position = Fighter.Chest.Position;
        beam.Rotation = (beam.Rotation + rotSpeed) % 360;
        if ((int)(beam.Rotation * Sectors / 360) is var sector && sector != radarXPos)
            Enter(sector);
        if (beam.Rotation > 180)
            chosen = false;
        else if (beam.Rotation < 90 && !chosen)
            Choose();
    }

    private void Enter(int sector)
    {
        for (var piece = 0; piece < Pieces; piece++)
            radarVisual[radarXPos] += percLine[piece] switch
            {
                Echo.Ground => piece - Pieces,
                Echo.Danger => 5 * piece - 30,
                Echo.Enemy => 30 - 5 * piece,
                _ => 0,
            };
        FollowAI |= Array.IndexOf(percLine, Echo.Enemy) >= 0;
        Array.Clear(percLine);
        radarXPos = sector;
    }

    /// <summary>One of the directions for which most speaks.</summary>
    private void Choose()
    {
        var best = 0;
        for (var sector = 1; sector < Sectors; sector++)
            if (radarVisual[sector] > radarVisual[best] || radarVisual[sector] == radarVisual[best] && World.Random.Chance(0.5f))
                best = sector;
        newDir = Vector2.UnitX.Turned(best * 360 / Sectors);
        (FollowAI, chosen) = (false, true);
        Array.Fill(radarVisual, 1);
        Array.Clear(percLine);
    }
}
