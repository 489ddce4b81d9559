namespace Brivo.Weapons;

/// <summary>Splashes over each fighter through whom its object flies.</summary>
public sealed class Splashing : Component
{
    private Particles drops = null!;

    protected override void OnCreate() => drops = Object.Need<Particles>();

    protected override void OnTriggerBegin(Collider other)
    {
        if (Layer.IsBody(other.Object.Layer) && !drops.Alive)
            drops.Emit(16);
    }
}
