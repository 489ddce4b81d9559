using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>Throws the axe. The first thing that it meets on its way out lets a shock leap off it; then it comes home.</summary>
public sealed class BattleAxeThrow : Ability
{
    private const int OutwardSteps = 25;

    private const float ThrowSpeed = 24;

    private SceneObject shock = null!;
    private bool hasShocked;

    protected override void Make() => shock = Make(BattleAxe.Shock(), Weapon.Body!);

    protected override void Begin()
    {
        Play(BattleAxe.Fling);
        hasShocked = false;
        Throw(ThrowSpeed, spin: -1000 * Side);
        Changes.Set(Trait.Gravity, Weapon.Body!, 0);
        foreach (var piece in Weapon.HurtingPieces)
            Changes.Scale(Trait.Damage, piece, 1.8f);
    }

    protected override void Step()
    {
        if (Elapsed > OutwardSteps)
            ComeHome(36, strikes: true);
    }

    protected override void OnContactBegin(in Contact contact)
    {
        if (!Enabled || Elapsed > OutwardSteps || hasShocked)
            return;
        hasShocked = true;
        Send(shock, contact.Point);
    }
}
