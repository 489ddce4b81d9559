using Brivo.Fighter;

namespace Brivo.Weapons;

/// <summary>For a while the yo-yo leaps at whatever comes near its owner: it strikes shots back and pushes enemies away.</summary>
public sealed class createWindProtection : ABILITY_CLASS
{
    /// <summary>Steps that it stays out.</summary>
    private const int Out = 10;

    /// <summary>How far the string lets it leap around somebody of the usual size.</summary>
    private const float Leash = 5;

    /// <summary>The speed that it gives to enemies, and at least to what it strikes back, in units a second.</summary>
    private const float Shove = 6, Back = 18;

    private SceneObject obj = null!;
    private int away;

    private YoyoCont yoyo => (YoyoCont)weapon;

    /// <summary>How much faster than the way is long it leaps.</summary>
    public float speedLaunch { get; init; } = 9;

    /// <summary>Something has come near.</summary>
    public void Catch(Body intruder)
    {
        if (!Enabled || away > 0)
            return;
        var (rb, way) = (weapon.Rb!, (intruder.Position - Owner.Chest.Position).Unit());
        Play(Yoyo.Swat, 0.7f);
        (away, yoyo.Free) = (Out, Leash * Owner.Object.Scale.Y);
        Changes.Set(Trait.Gravity, rb, 0);
        rb.Velocity = (intruder.Position - rb.Position) * speedLaunch;
        if (CharHP.Of(intruder.Object) is { } enemy)
            enemy.Shove(way * Shove);
        else if (intruder.Object.GetAbove<WEAPON_CLASS>() == null)
            (rb.Position, intruder.Velocity) = (intruder.Position, way * Math.Max(Back, intruder.Velocity.Length()));
    }

    protected override void Make()
    {
        obj = Make(Yoyo.Guard(), weapon.Rb!);
        obj.Need<windProtection>().Guard = this;
    }

    protected override void Begin()
    {
        Play(Yoyo.Guarding, 0.8f);
        away = 0;
        obj.LocalScale = new Vector2(Owner.Object.Scale.Y);
        Send(obj, Owner.Chest.Position);
    }

    protected override void Step()
    {
        obj.Position = Owner.Chest.Position;
        if (away > 0 && --away == 0)
            Recall();
    }

    protected override void End()
    {
        obj.Active = false;
        Recall();
    }

    private void Recall()
    {
        yoyo.Free = 0;
        Changes.PutBack(weapon.Rb!, Trait.Gravity);
    }
}
