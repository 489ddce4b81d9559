using Brivo.Duel;

namespace Brivo.Weapons;

/// <summary>Whirls the hammer around its owner, who dashes along the aim and stays upright.</summary>
public sealed class HammerRotation : ABILITY_CLASS
{
    /// <summary>Degrees that a part stretches in a step.</summary>
    private const float MostTurn = 12;

    private SceneObject flow = null!;

    /// <summary>Drives the head around.</summary>
    public float RotationSpeed { get; init; } = 9000;

    protected override void Make() => flow = Make(Hammer.Flow(), weapon.Rb!, weapon.Object);

    protected override void Begin()
    {
        Play(Hammer.Whirl);
        flow.Active = true;
        playDir.AvanceCorps.Hold(this, Holds.Rotation);
        playDir.rb2.Hold(this, Holds.Rotation);
        var body = playDir.AvanceCorps;
        var falls = body.Velocity.Y < 0;
        if (playDir.DirectionHaut != 1 && !falls)
            return;
        if (playDir.DirectionHaut != 1)
            body.Kick(new Vector2(0, -5 * body.Velocity.Y));
        body.Kick(PowerHit * 100);
    }

    protected override void Step()
    {
        var body = playDir.AvanceCorps;
        playDir.stunBras = 20;
        weapon.Rb!.Push(body.Velocity);
        if (weapon.PartEquipped < 2)
        {
            var hand = playDir.mainsR[weapon.PartEquipped].Rotation;
            Stretch(weapon.Rb, hand + 180);
            Stretch(playDir.BrasR[weapon.PartEquipped], hand);
        }
        if (playDir.DirectionHaut == 0 && body.Velocity.Y < 0)
            body.Push(new Vector2(0, -20 * body.Velocity.Y));
        weapon.Rb.PushOwn(new Vector2(MathF.Sign(PowerHit.X) * RotationSpeed * World.Time.Step, 0));
    }

    protected override void End()
    {
        flow.Active = false;
        playDir.AvanceCorps.Release(this);
        playDir.rb2.Release(this);
    }

    /// <summary>Brings arm and hammer into one line, but not so fast that the joints would part.</summary>
    private static void Stretch(Body part, float straight) =>
        part.TurnTo(part.Rotation + Math.Clamp(MathF.IEEERemainder(straight - part.Rotation, 360), -MostTurn, MostTurn));
}
