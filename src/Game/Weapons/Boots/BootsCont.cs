using Brivo.Fighter;

namespace Brivo.Weapons;

/// <summary>Holds a boot on each foot, which makes long strides of short ones. Their trails are white while they rest.</summary>
public sealed class BootsCont : WEAPON_CLASS
{
    /// <summary>How fast they let the legs swing, in degrees a second.</summary>
    private const float Haste = 520;

    private readonly Changes worn = new();

    public override Color CoolingTint => Color.White;

    protected override void Attach()
    {
        base.Attach();
        Lights = [.. Object.GetAllBelow<Trail>()];
        for (var i = 0; i < Owner.Feet.Length; i++)
        {
            worn.Set(Trait.StrideSpeed, Owner.Strides[i], Haste);
            (i == 0 ? hj! : Second!).Object.Need<BootsCol>().Foot = Owner.Footing[i];
        }
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        worn.End();
    }
}
