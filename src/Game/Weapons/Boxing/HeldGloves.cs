namespace Brivo.Weapons;

/// <summary>Holds a pair, one in each hand, and loads a second ability for whoever waits after the first is ready.</summary>
public sealed class HeldGloves : HeldWeapon
{
    private const float SecondHandSpeed = 10.6f;

    private const int StepsToSecondAbility = 150;

    protected override void Attach()
    {
        base.Attach();
        Lights = [Look(Object), Look(SecondGripJoint!.Object)];
    }

    protected override int NextAbility() => 0;

    protected override void OnStep()
    {
        base.OnStep();
        if (CooldownStepsLeft != -StepsToSecondAbility)
            return;
        AbilityNumber = 1;
        ShowReady();
    }

    protected override void Steer()
    {
        if (Owner.GroundStepsLeft >= 1 && Direction != Vector2.Zero)
            Owner.Hands[1].MoveTo(Owner.Hands[1].Position + Direction * (SecondHandSpeed * World.Time.Step));
    }

    private static Sprite Look(SceneObject glove) => glove.Find("Look")!.Need<Sprite>();
}
