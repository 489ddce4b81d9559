namespace Brivo.Weapons;

/// <summary>Blows a bubble around its owner, in which he floats until it has caught somebody else. It bursts in the end, and hurts whom it has caught.</summary>
public sealed class SoapBigBubble : Ability
{
    private SceneObject bubble = null!;

    protected override bool EndsWithFight => true;

    protected override void Make() => bubble = Make(Soap.BigBubble(), Weapon.Body!);

    protected override void Begin()
    {
        Play(Soap.Swallow, 0.7f);
        Send(bubble, Owner.AtFeet);
    }

    protected override void Step()
    {
        if (StepsLeft == 0 && bubble.Active)
            bubble.Need<CarryingBubble>().Burst();
    }

    protected override void End() => bubble.Active = false;
}
