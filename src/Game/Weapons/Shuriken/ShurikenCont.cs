namespace Brivo.Weapons;

/// <summary>Holds the star. Three throws, then the fire: what comes next is seen on it.</summary>
public sealed class ShurikenCont : WEAPON_CLASS
{
    private const int Throws = 3;

    /// <summary>What was fired since the last fire.</summary>
    private int fired;

    /// <summary>The star itself, which glows instead while the fire is next.</summary>
    public required Sprite spBase { get; init; }

    /// <summary>Shown while a throw is next, and while the fire is.</summary>
    public required SceneObject[] indic { get; init; }

    protected override int NextAbility() => fired < Throws ? 0 : 1;

    protected override void activePower(int ability)
    {
        fired = ability == 0 ? fired + 1 : 0;
        base.activePower(ability);
    }

    protected override void ShowReady()
    {
        (indic[0].Active, indic[1].Active) = (AbilityActive == 0, AbilityActive == 1);
        spBase.Enabled = AbilityActive == 0;
    }

    protected override void ShowCooling()
    {
        indic[0].Active = indic[1].Active = false;
        spBase.Enabled = true;
    }
}
