using Brivo.Games;
using Brivo.Profile;

namespace Brivo.Weapons;

/// <summary>Holds the sword. In the tutorial its charge waits for the last step, and firing it ends that step.</summary>
public sealed class SwordCont : WEAPON_CLASS
{
    /// <summary>Seconds of the tutorial's last step before the sword begins to charge.</summary>
    private const float CanAttack = 1;

    private float waited;

    protected override bool Waiting => GameManager.instance.TutCall && waited <= CanAttack;

    protected override void OnStep()
    {
        if (TutData.Instance?.TutValue == TutData.Fire)
            waited += World.Time.Step;
        base.OnStep();
    }

    protected override void activePower(int ability)
    {
        base.activePower(ability);
        if (GameManager.instance.TutCall)
            TutData.Instance?.NextTut();
    }
}
