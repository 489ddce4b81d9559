namespace Brivo.Weapons;

/// <summary>Blows a bubble around its owner, in which he floats until it has caught somebody else. It bursts in the end, and hurts whom it has caught.</summary>
public sealed class instantBigBubble : ABILITY_CLASS
{
    private SceneObject bullets = null!;

    protected override void Make() => bullets = Make(Soap.BigBubble(), weapon.Rb!);

    protected override void Begin()
    {
        Play(Soap.Swallow, 0.7f);
        Send(bullets, Owner.AtFeet);
    }

    protected override void Step()
    {
        if (time == 0 && bullets.Active)
            bullets.Need<bubbleShotSoap>().Burst();
    }

    protected override void End() => bullets.Active = false;
}
