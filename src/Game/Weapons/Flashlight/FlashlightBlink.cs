using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>Dazzles: the light stands still for a moment, then it blinks and follows the stick.</summary>
public sealed class FlashlightBlink : Ability
{
    /// <summary>Steps in which it stands, and between two changes after that.</summary>
    private const int Steady = 20,
        Blink = 10;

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
        if (Elapsed > Steady)
            AimAnew();
        Weapon.Point(Aim);
        if (Elapsed >= Steady && Elapsed % Blink == 0)
            cone.Active = !cone.Active;
    }

    protected override void End() => cone.Active = false;
}
