using Brivo.Fighter;

namespace Brivo.Match;

/// <summary>Keeps a winner in the picture: with nothing below to land on, he stays where he is.</summary>
public sealed class Hover : Component
{
    private PlayerDirection fighter = null!;
    private Body[] parts = [];

    protected override void OnStart()
    {
        fighter = Object.Need<PlayerDirection>();
        parts = [.. Object.GetAllBelow<Body>()];
    }

    protected override void OnStep()
    {
        if (BotSenses.HasGround(World.Physics, fighter.Belly.Position))
            return;
        fighter.GravityForce = 0;
        foreach (var part in parts)
            part.Velocity = 0.9f * part.Velocity - part.Gravity * World.Time.Step * World.Physics.Gravity;
    }
}
