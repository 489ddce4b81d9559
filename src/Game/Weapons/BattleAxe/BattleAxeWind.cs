namespace Brivo.Weapons;

/// <summary>Calls a gale that draws whoever is ahead to its owner, who carries it along.</summary>
public sealed class BattleAxeWind : ABILITY_CLASS
{
    private SceneObject Flow = null!;

    protected override void Make() => Flow = Make(BattleAxe.Wind(), weapon.Rb!);

    protected override void Begin()
    {
        Play(BattleAxe.Gale);
        Send(Flow, Owner.Chest.Position, turn: PowerHit.Angle());
    }

    protected override void Step() => Flow.Position = Owner.Chest.Position;

    protected override void End() => Flow.Active = false;
}
