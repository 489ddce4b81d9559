namespace Brivo.Weapons;

/// <summary>What a weapon does when it fires: it runs for some physics steps and rests again.</summary>
public abstract class ABILITY_CLASS : Component
{
    /// <summary>Physics steps that are left of the run.</summary>
    public int time { get; private protected set; }
}
