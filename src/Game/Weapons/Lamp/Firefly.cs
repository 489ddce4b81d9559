using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>Flies to the nearest enemy, never quite straight.</summary>
public sealed class Firefly : Component
{
    /// <summary>In units a second, and the share of the way to it that each step turns.</summary>
    private const float Speed = 11,
        Turn = 0.07f;

    /// <summary>Degrees by which it strays, and how fast to and fro.</summary>
    private const float Stray = 40,
        Pace = 7;

    private Body body = null!;

    protected override void OnCreate() => body = Object.Need<Body>();

    protected override void OnStep()
    {
        var way = Enemies.Nearest(Object.Weapon().Team, body.Position) is { } prey ? prey.Chest.Position - body.Position : body.Velocity;
        var stray = Stray * MathF.Sin(Brawl.Here.Age * Pace + body.Mass * Object.Position.Y);
        body.Velocity = Vector2.Lerp(body.Velocity, way.Unit().Turned(stray) * Speed, Turn);
    }
}
