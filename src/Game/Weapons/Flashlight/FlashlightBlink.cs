namespace Brivo.Weapons;

/// <summary>Dazzles: the light stands still for a moment, then it blinks and follows the stick.</summary>
public sealed class FlashlightBlink : Ability
{
    private const int SteadySteps = 20,
        BlinkSteps = 10;

    private SceneObject cone = null!;

    protected override void Make() => cone = Make(Flashlight.Cone(), Weapon.Body!, Weapon.Object);

    protected override void Begin()
    {
        Play(Flashlight.Blink, 0.8f);
        FreeWrist();
        cone.Active = true;
    }

    protected override void Step()
    {
        if (Elapsed > SteadySteps)
            AimAnew();
        Weapon.Point(Aim);
        if (Elapsed >= SteadySteps && Elapsed % BlinkSteps == 0)
            cone.Active = !cone.Active;
    }

    protected override void End() => cone.Active = false;
}
