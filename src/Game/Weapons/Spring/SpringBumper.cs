using Brivo.Fighters;
using Brivo.Sound;

namespace Brivo.Weapons;

/// <summary>Everything bounces off it: fighters fly, loose things too, and on the ground its owner.</summary>
public sealed class SpringBumper : Component
{
    private const float BounceSpeed = 13;

    private const int StepsBetweenLaunches = 12;

    private int restStepsLeft;

    protected override void OnStep() => restStepsLeft--;

    protected override void OnContactBegin(in Contact contact)
    {
        if (!Enabled || restStepsLeft > 0)
            return;
        var (owner, thing) = (Object.Weapon().Owner, contact.OtherObject);
        var way = (contact.Point - owner.Chest.Position).Unit();
        // Held out before him it would throw him far back, and off where he stands; a vehicle would drive on without him.
        if (thing.Layer == Layer.Ground)
            owner.Health.Throw(owner.Object.Need<Brace>().Withstand(contact.Normal * BounceSpeed) + owner.LastGround.Velocity);
        else if (Health.Of(thing) is { } fighter)
            fighter.Throw(new Vector2(way.X, Math.Max(way.Y, 0.45f)) * BounceSpeed);
        else if (contact.OtherBody is { Kind: BodyKind.Dynamic } loose)
            loose.Sweep(way * BounceSpeed);
        else
            return;
        restStepsLeft = StepsBetweenLaunches;
        SoundEffects.Play(Spring.Boing, 0.8f);
    }
}
