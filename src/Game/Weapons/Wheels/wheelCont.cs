using Brivo.Fighter;

namespace Brivo.Weapons;

/// <summary>Holds a wheel under each foot, on which its owner rolls faster than he could run. Their rims are dark while they rest.</summary>
public sealed class wheelCont : WEAPON_CLASS
{
    /// <summary>With which a push rolls him along, beside his strides.</summary>
    private const float Roll = 110;

    private wheelAbility DashAttack => (wheelAbility)Abilities[0];

    /// <summary>Bots ram, and get up where they are close.</summary>
    public override Trick Trick => DashAttack.mode ? new(0, 3.5f) : base.Trick;

    public override Color CoolingTint => new(0.3f, 0.3f, 0.4f);

    protected override void Attach()
    {
        base.Attach();
        Lights = [.. new[] { hj!, Second! }.Select(wheel => wheel.Object.Find("Look")!.Find("Rim")!.Need<Sprite>())];
        for (var i = 0; i < Owner.Feet.Length; i++)
            (i == 0 ? hj! : Second!).Object.Need<wheelCol>().Foot = Owner.Footing[i];
    }

    protected override void activePower(int ability)
    {
        if (!DashAttack.mode)
        {
            base.activePower(ability);
            return;
        }
        TimeAbilityActive = TimeAbilityActiveMax = weapData.Cooldown[0];
        ShowCooling();
        DashAttack.Leave();
    }

    protected override void Steer()
    {
        if (!DashAttack.Enabled && Owner.Runs && !Owner.Flying)
            Owner.Belly.Push(new Vector2(Roll * direction.X, 0));
    }
}
