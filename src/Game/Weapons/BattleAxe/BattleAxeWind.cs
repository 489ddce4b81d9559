namespace Brivo.Weapons;

/// <summary>Calls a gale that draws whoever is ahead to its owner, who carries it along.</summary>
public sealed class BattleAxeWind : Ability
{
    private SceneObject wind = null!;

    protected override void Make() => wind = Make(BattleAxe.Wind(), Weapon.Body!);

    protected override void Begin()
    {
        Play(BattleAxe.Gale);
        Send(wind, Owner.Chest.Position, turn: Aim.Angle());
    }

    protected override void Step() => wind.Position = Owner.Chest.Position;

    protected override void End() => wind.Active = false;
}
