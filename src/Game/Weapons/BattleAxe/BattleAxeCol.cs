namespace Brivo.Weapons;

/// <summary>The blade of the battle axe: tells the throw what it meets.</summary>
public sealed class BattleAxeCol : Component
{
    private BattleAxeLaunch LaunchAbility = null!;

    protected override void OnCreate() => LaunchAbility = Object.GetAbove<BattleAxeLaunch>()!;

    protected override void OnContactBegin(in Contact contact) => LaunchAbility.Touch(contact.Point);
}
