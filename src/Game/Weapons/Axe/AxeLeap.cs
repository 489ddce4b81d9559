namespace Brivo.Weapons;

/// <summary>Throws its owner up and slams him down with the axe, which blows up where it lands.</summary>
public sealed class AxeLeap : Ability
{
    private const int RisingSteps = 20;

    /// <summary>By then he is down, if he came from the ground. Who leapt off a height has until the end of the run.</summary>
    private const int LandingStep = 60;

    private const int FirstLiveStep = 36;

    /// <summary>A deck that slopes would hurl him far out to sea.</summary>
    private const float HighestSpeedAside = 10;

    private SceneObject blast = null!;
    private bool spent;

    /// <summary>The edge of the axe has met ground or a fighter.</summary>
    public void Touch(Vector2 at)
    {
        if (!Enabled || spent || Elapsed < FirstLiveStep)
            return;
        spent = true;
        Send(blast, at);
    }

    protected override void Make() => blast = Make(Blast.Build(2.4f, 0.142f, 450), Weapon.Body!);

    protected override void Begin()
    {
        spent = false;
        Play(Axe.Leap);
        PutInAction(Object);
        Changes.Hold(Owner.Belly, Holds.Rotation);
    }

    protected override void Step()
    {
        var aside = 150 * Owner.Direction.X;
        if (Elapsed < RisingSteps)
            Owner.Belly.Kick(new Vector2(aside, 1000) * World.Time.Step);
        else if (Elapsed > RisingSteps && (Elapsed < LandingStep || !spent))
        {
            Owner.Belly.Kick(new Vector2(aside, -300) * World.Time.Step);
            // All through the step: kicked at its beginning, the light axe would jerk to and fro on the hand.
            Weapon.Body!.Push(new Vector2(0, -500));
        }
        foreach (var part in Owner.Health.Parts)
            part.Velocity = new(Math.Clamp(part.Velocity.X, -HighestSpeedAside, HighestSpeedAside), part.Velocity.Y);
    }
}
