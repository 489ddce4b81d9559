using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>For a while the yo-yo leaps at whatever comes near its owner: it strikes shots back and pushes enemies away.</summary>
public sealed class YoyoGuard : Ability
{
    /// <summary>How much faster than the way is long it leaps.</summary>
    private const float LeapFactor = 9;

    private const int OutwardSteps = 10;

    /// <summary>Around somebody of the usual size.</summary>
    private const float StringLength = 5;

    private const float ShoveSpeed = 6;

    /// <summary>At least, of what it strikes back.</summary>
    private const float ReturnSpeed = 18;

    /// <summary>What is loose and slower only lies about, and stays there.</summary>
    private const float LooseSpeed = 4;

    private SceneObject wind = null!,
        draught = null!;
    private int outStepsLeft;

    /// <summary>It is out after somebody or his weapon, and minds nothing else; from shot to shot it is at once.</summary>
    private bool leaps;

    private HeldYoyo HeldYoyo => (HeldYoyo)Weapon;

    /// <summary>Something has come near.</summary>
    public void Catch(Body intruder)
    {
        if (!Enabled || leaps)
            return;
        var (yoyo, way, enemy) = (Weapon.Body!, (intruder.Position - Owner.Chest.Position).Unit(), Health.Of(intruder.Object));
        leaps =
            enemy != null || intruder.Object.GetAbove<HeldWeapon>() != null && intruder.Object.Get<Teleportable>() is not { Enabled: true };
        Play(Yoyo.Swat, 0.7f);
        draught.Stream(true);
        (outStepsLeft, HeldYoyo.FreeLength) = (OutwardSteps, StringLength * Owner.Object.Scale.Y);
        Changes.Set(Trait.Gravity, yoyo, 0);
        yoyo.Velocity = (intruder.Position - yoyo.Position) * LeapFactor;
        enemy?.Shove(way * ShoveSpeed);
        if (!leaps && (intruder.Object.Layer != Layer.Loose || intruder.Velocity.Length() > LooseSpeed))
            (yoyo.Position, intruder.Velocity) = (intruder.Position, way * Math.Max(ReturnSpeed, intruder.Velocity.Length()));
    }

    protected override void Make()
    {
        wind = Make(Yoyo.Guard(), Weapon.Body!);
        wind.Need<YoyoGuardArea>().Guard = this;
        draught = Make(Yoyo.Draught(), Weapon.Body!, Weapon.Object);
    }

    protected override void Begin()
    {
        Play(Yoyo.Guarding, 0.8f);
        (outStepsLeft, leaps) = (0, false);
        wind.LocalScale = new Vector2(Owner.Object.Scale.Y);
        Send(wind, Owner.Chest.Position);
    }

    protected override void Step()
    {
        wind.Position = Owner.Chest.Position;
        if (outStepsLeft > 0 && --outStepsLeft == 0)
            Recall();
    }

    protected override void End()
    {
        wind.Active = false;
        draught.Stream(false);
        Recall();
    }

    private void Recall()
    {
        (leaps, HeldYoyo.FreeLength) = (false, 0);
        Changes.PutBack(Weapon.Body!, Trait.Gravity);
    }
}
