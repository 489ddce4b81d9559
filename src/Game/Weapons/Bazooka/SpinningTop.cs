using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>Hunts the nearest enemy like a top: whoever it meets spins around himself. It blows up soon after its last hit, or when it has flown for long.</summary>
public sealed class SpinningTop : Component
{
    private const float StunSeconds = 1.1f;

    private const int FlightSteps = 150;

    /// <summary>From its last hit to the end.</summary>
    private const int FuseSteps = 20;

    private const int StepsPerLook = 50;

    private const float HuntingSpeed = 11;

    /// <summary>Of the turn towards its prey that is missing, in a step.</summary>
    private const float TurningShare = 0.07f;

    private Body body = null!;
    private SceneObject picture = null!;
    private Fighter? target;
    private int stepsLeft,
        age;

    /// <summary>Hides itself when it is done.</summary>
    public required SceneObject Explosion { get; init; }

    protected override void OnCreate()
    {
        body = Object.Need<Body>();
        picture = Object.Find("Picture")!;
        Object.Weapon().Make(Explosion, body);
    }

    protected override void OnEnable() => (target, stepsLeft, age) = (null, FlightSteps + FuseSteps, 0);

    protected override void OnStep()
    {
        if (--stepsLeft <= 0)
        {
            Object.Weapon().Send(Explosion, body.Position);
            Object.Active = false;
            return;
        }
        if (age++ % StepsPerLook == 0 || !target.Fights())
            target = Enemies.Nearest(Object.Weapon().Team, body.Position);
        if (target != null)
            body.Velocity = Vector2.Lerp(body.Velocity, (target.Chest.Position - body.Position).Unit() * HuntingSpeed, TurningShare);
    }

    /// <summary>Upright it leans into its way, and its stripes run around it.</summary>
    protected override void OnFrame()
    {
        picture.Rotation = Math.Clamp(-2.5f * body.Velocity.X, -30, 30);
        picture.LocalScale = new Vector2(MathF.Sin((float)World.Time.Now * 40) < 0 ? -1 : 1, 1);
    }

    protected override void OnContactBegin(in Contact contact)
    {
        var fighter = Health.Of(contact.OtherObject);
        if (fighter == null && contact.OtherObject.Tag != Tags.WeaponPart)
            return;
        fighter?.SpinAround(StunSeconds);
        stepsLeft = FuseSteps;
    }
}
