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

    /// <summary>How far before a shot it stops, so that it knocks nothing back to its owner.</summary>
    private const float Before = 0.6f;

    private SceneObject wind = null!,
        draught = null!;
    private int outStepsLeft;

    /// <summary>It is out after somebody or his weapon, and minds nothing else; from shot to shot it is at once.</summary>
    private bool leaps;

    /// <summary>Where it has struck back a shot, seen from its owner. There it stays for a moment.</summary>
    private Vector2? post;

    private HeldYoyo HeldYoyo => (HeldYoyo)Weapon;

    /// <summary>Something has come near.</summary>
    public void Catch(Body intruder)
    {
        if (!Enabled || leaps)
            return;
        var (yoyo, way, enemy) = (Weapon.Body!, (intruder.Position - Owner.Chest.Position).Unit(), Health.Of(intruder.Object));
        leaps = enemy != null || IsHeld(intruder.Object);
        Play(Yoyo.Swat, 0.7f);
        draught.Stream(true);
        (outStepsLeft, HeldYoyo.FreeLength) = (OutwardSteps, StringLength * Owner.Object.Scale.Y);
        Changes.Set(Trait.Gravity, yoyo, 0);
        enemy?.Shove(way * ShoveSpeed);
        post = null;
        if (leaps || intruder.Object.Layer is Layer.Loose or Layer.Ground && intruder.Velocity.Length() <= LooseSpeed)
        {
            yoyo.Velocity = (intruder.Position - yoyo.Position) * LeapFactor;
            return;
        }
        intruder.Sweep(way * Math.Max(ReturnSpeed, intruder.Velocity.Length()));
        yoyo.Position = intruder.Position - way * Before;
        post = yoyo.Position - Owner.Chest.Position;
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
        if (post is { } place)
        {
            Weapon.Body!.Velocity = Vector2.Zero;
            Weapon.Body.MoveTo(Owner.Chest.Position + place);
        }
        if (outStepsLeft > 0 && --outStepsLeft == 0)
            Recall();
    }

    protected override void End()
    {
        wind.Active = false;
        draught.Stream(false);
        Recall();
    }

    /// <summary>A piece of a weapon that somebody has in his hand; portals take what he has thrown.</summary>
    private static bool IsHeld(SceneObject piece) =>
        piece.GetAbove<HeldWeapon>() != null && piece.Get<Teleportable>() is not { Enabled: true };

    private void Recall()
    {
        (leaps, post, HeldYoyo.FreeLength) = (false, null, 0);
        Changes.PutBack(Weapon.Body!, Trait.Gravity);
    }
}
