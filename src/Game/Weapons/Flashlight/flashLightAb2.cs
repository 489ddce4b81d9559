using Brivo.Fighter;

namespace Brivo.Weapons;

/// <summary>Dazzles: the light stands still for a moment, then it blinks and follows the stick.</summary>
public sealed class flashLightAb2 : ABILITY_CLASS
{
    /// <summary>Steps in which it stands, and between two changes after that.</summary>
    private const int Steady = 20, Blink = 10;

    private SceneObject obj = null!;

    protected override void Make() => obj = Make(Flashlight.Cone(), weapon.Rb!, weapon.Object);

    protected override void Begin()
    {
        Play(Flashlight.Blink, 0.8f);
        FreeWrist();
        obj.Active = true;
    }

    protected override void Step()
    {
        if (Elapsed > Steady)
            AimAnew();
        weapon.Point(PowerHit);
        if (Elapsed >= Steady && Elapsed % Blink == 0)
            obj.Active = !obj.Active;
    }

    protected override void End() => obj.Active = false;
}
