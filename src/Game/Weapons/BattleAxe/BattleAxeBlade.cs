namespace Brivo.Weapons;

/// <summary>The blade of the battle axe: tells the throw what it meets.</summary>
public sealed class BattleAxeBlade : Component
{
    private BattleAxeThrow axeThrow = null!;

    protected override void OnCreate() => axeThrow = Object.GetAbove<BattleAxeThrow>()!;

    protected override void OnContactBegin(in Contact contact) => axeThrow.Touch(contact.Point);

    /// <summary>Whom it touches already when it is thrown.</summary>
    protected override void OnContactStay(in Contact contact) => axeThrow.Touch(contact.Point);
}
