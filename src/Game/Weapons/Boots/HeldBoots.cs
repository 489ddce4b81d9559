using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>Holds a boot on each foot, which makes long strides of short ones. Their trails are white while they rest.</summary>
public sealed class HeldBoots : HeldWeapon
{
    private const float LegDegreesPerSecond = 520;

    private readonly Changes worn = new();

    protected override void Attach()
    {
        base.Attach();
        Lights = [.. Object.GetAllBelow<Trail>()];
        foreach (var stride in Owner.Strides)
            worn.Set(Trait.StrideSpeed, stride, LegDegreesPerSecond);
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        worn.End();
    }
}
