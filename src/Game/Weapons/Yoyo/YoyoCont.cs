using Brivo.Fighter;

namespace Brivo.Weapons;

/// <summary>Holds the string of the yo-yo, which gives way to a push and winds up again. While an ability rests, letting go of the stick flings it.</summary>
public sealed class YoyoCont : WEAPON_CLASS
{
    /// <summary>Length of the string at rest, and while the stick is pushed.</summary>
    public const float Wound = 0.8f, Swung = 2.2f;

    /// <summary>By which it gives way in a step, and by which it winds up.</summary>
    private const float Give = 0.16f, Reeling = 0.55f;

    private SceneObject? cord;
    private SceneObject sign = null!;
    private yoyoBaseAttack baseAbility = null!;
    private bool baseAbilityActive, drawn;

    /// <summary>How far the string lets it go while an ability wants it away; 0 is up to the stick.</summary>
    public float Free { get; set; }

    /// <summary>It is where the string holds it, and nothing else has it.</summary>
    public bool AtHand => Free == 0 && String.Length <= Swung;

    private Rod String => (Rod)hj!;

    protected override void Attach()
    {
        base.Attach();
        baseAbility = Object.Need<yoyoBaseAttack>();
        sign = Make(Yoyo.Sign(), Rb!, Owner.Chest.Object);
        cord = Spawn(Cord.Build(0.07f), Vector2.Zero);
        cord.Need<Cord>().Tie(Owner, rbAttached.Object, Palm, Object, Vector2.Zero);
    }

    /// <summary>After the guard always the kick, else any.</summary>
    protected override int NextAbility()
    {
        var next = drawn && AbilityActive == 0 ? 1 : Luck.Range(0, Powers);
        drawn = true;
        return next;
    }

    protected override void Steer()
    {
        base.Steer();
        var (length, wanted) = (String.Length!.Value, Free > 0 ? Free : direction == Vector2.Zero ? Wound : Swung);
        if (length <= wanted)
        {
            String.Length = Free > 0 ? Free : Math.Min(wanted, length + Give);
            return;
        }
        // It flies home by itself: the string would pull the arm along.
        var way = rbAttached.Position - Rb!.Position;
        if (length > Swung && way.Length() > Swung)
            Rb.Velocity = way.Unit() * (Reeling / World.Time.Step);
        String.Length = Math.Max(wanted, Math.Min(length, way.Length() + 0.5f) - Reeling);
    }

    protected override bool ShootsNow() =>
        Cools && AtHand && !Abilities.Any(static ability => ability.Enabled) && Fires(ref baseAbilityActive);

    protected override void ShootAgain() => baseAbility.activated(yoyoBaseAttack.Flight);

    protected override void ShowReady()
    {
        base.ShowReady();
        (baseAbilityActive, sign.Active) = (false, AbilityActive == 0);
    }

    protected override void ShowCooling()
    {
        base.ShowCooling();
        sign.Active = false;
    }

    /// <summary>The dead let go of the string.</summary>
    protected override void OnDisable()
    {
        base.OnDisable();
        if (cord != null && Owner.Health.Hp <= 0)
            sign.Active = cord.Active = String.Enabled = false;
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        cord?.Destroy();
    }
}
