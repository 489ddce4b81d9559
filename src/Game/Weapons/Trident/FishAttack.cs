namespace Brivo.Weapons;

/// <summary>Calls a fish out of the ground between its owner's feet.</summary>
public sealed class FishAttack : Ability
{
    private const float LeapSpeed = 6;

    private const int LeapStep = 10;

    private const float AboveFeet = 0.8f;

    private SceneObject[] fishes = [];
    private SceneObject splash = null!;

    protected override void Make()
    {
        fishes = Weapon.Make(Trident.Fish, 2);
        splash = Make(Trident.Splash(), Weapon.Body!);
    }

    protected override void Step()
    {
        // The trident calls it with a blow on the ground.
        Strike(
            new()
            {
                Lean = 10,
                Arm = (30, 10),
                OtherArm = (50, 20),
                Leg = (35, 0),
                OtherLeg = (-25, -35),
                Weapon = Elapsed < LeapStep / 2 ? 180 : 20,
            },
            30
        );
        if (Elapsed == LeapStep)
            CallFish();
    }

    private void CallFish()
    {
        Play(Trident.Leap);
        Send(splash, Owner.AtFeet);
        if (fishes.Free() is { } fish)
            Send(fish, Owner.AtFeet + new Vector2(0, AboveFeet), new(0, LeapSpeed));
    }
}
