using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>Flies to the nearest enemy, never quite straight.</summary>
public sealed class Firefly : Component
{
    private const float Speed = 11;

    /// <summary>Of the turn towards its prey that is missing, in a step.</summary>
    private const float TurningShare = 0.07f;

    private const float StrayDegrees = 40,
        StrayPace = 7;

    private Body body = null!;

    protected override void OnCreate() => body = Object.Need<Body>();

    protected override void OnStep()
    {
        var way = Enemies.Nearest(Object.Weapon().Team, body.Position) is { } prey ? prey.Chest.Position - body.Position : body.Velocity;
        var stray = StrayDegrees * MathF.Sin(Brawl.Here.Age * StrayPace + body.Mass * Object.Position.Y);
        body.Velocity = Vector2.Lerp(body.Velocity, way.Unit().Turned(stray) * Speed, TurningShare);
    }
}
