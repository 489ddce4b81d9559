using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>Kicks whomever and whatever it hits along its way, and takes a moment to tighten again.</summary>
public sealed class SpringBullet : Component
{
    private const float KickSpeed = 10;

    private const int StepsPerKick = 10;

    private int stepsToTighten;
    private Vector2 way;

    protected override void OnEnable() => stepsToTighten = 0;

    protected override void OnStep()
    {
        stepsToTighten--;
        way = Object.Need<Body>().Velocity.Unit();
    }

    protected override void OnContactBegin(in Contact contact)
    {
        if (stepsToTighten > 0 || contact.OtherBody is not { Kind: BodyKind.Dynamic } thing)
            return;
        stepsToTighten = StepsPerKick;
        var kick = new Vector2(way.X, Math.Max(way.Y, 0.3f)) * KickSpeed;
        if (Health.Of(contact.OtherObject) is { } fighter)
            fighter.Throw(kick);
        else
            thing.Sweep(kick);
    }
}
