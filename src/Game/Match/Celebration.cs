using Brivo.Arena;
using Brivo.Fighters;

namespace Brivo.Match;

/// <summary>Lets a winner land on the nearest ground, in front of everything, and throw up his arms.</summary>
public sealed class Celebration : Component
{
    /// <summary>Above this part of the world's drawings, and below the marks over them.</summary>
    private const int Foremost = 12;

    /// <summary>Degrees by which the arms wave, and how often a second.</summary>
    private const float Wave = 22,
        Often = 1.6f;

    private Fighter fighter = null!;
    private Body[] parts = [];

    protected override void OnStart()
    {
        fighter = Object.Need<Fighter>();
        parts = [.. Object.GetAllBelow<Body>()];
        foreach (var drawing in Object.GetAllBelow<Visual>())
            if (drawing.SortLayer < Foremost)
                drawing.SortLayer = Foremost;
        if (!BotSenses.HasGround(World.Physics, fighter.Belly.Position))
            fighter.Health.Throw(WayBack.Throw(World.Physics, fighter.Chest.Position, fighter.Chest.Position.Y - 20));
    }

    protected override void OnStep()
    {
        Cheer();
        if (BotSenses.HasGround(World.Physics, fighter.Belly.Position) || fighter.Belly.Velocity.Y > 0)
            return;
        // Nothing anywhere to land on: he stays where he is.
        fighter.ExtraGravity = 0;
        foreach (var part in parts)
            part.Velocity = 0.9f * part.Velocity - part.Gravity * World.Time.Step * World.Physics.Gravity;
    }

    private void Cheer()
    {
        var wave = Wave * MathF.Sin((float)World.Time.Now * MathF.Tau * Often);
        for (var side = 0; side < 2; side++)
        {
            var up = 180 + (side == 0 ? -1 : 1) * (24 + wave / 2);
            fighter.Arms[side].TurnTo(up, 12);
            fighter.Hands[side].TurnTo(up + wave, 12);
        }
    }
}
