using Brivo.Sound;

namespace Brivo.Weapons;

/// <summary>Holds the rifle in both hands, always where its owner aims. What its bullet hits shortens the reload.</summary>
public sealed class HeldSniper : HeldWeapon
{
    private const int StepsAfterHead = 5;
    private const float LimbDivisor = 1.4f,
        WeaponDivisor = 1.1f;

    /// <summary>Thrown out at every reload; it hides itself when it is done.</summary>
    public required SceneObject Shell { get; init; }

    /// <summary>The bullet has hit. A rifle that is ready stays so, and one that is not yet is reloaded in a step at the earliest, so that it shows.</summary>
    /// <param name="tag">Of what it has hit.</param>
    public void Reward(string tag)
    {
        if (CooldownStepsLeft <= 1)
            return;
        CooldownStepsLeft = tag switch
        {
            Tags.Head => Math.Min(CooldownStepsLeft, StepsAfterHead),
            Tags.WeaponPart => Math.Max(1, (int)(CooldownStepsLeft / WeaponDivisor)),
            _ => Math.Max(1, (int)(CooldownStepsLeft / LimbDivisor)),
        };
    }

    protected override void ShowReady()
    {
        base.ShowReady();
        if (CooldownSteps == 0)
            return;
        SoundEffects.Play(Sniper.Recharge, 0.6f);
        Shell.Flash();
    }
}
