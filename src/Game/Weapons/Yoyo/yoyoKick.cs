using Brivo.Fighter;

namespace Brivo.Weapons;

/// <summary>Flings the yo-yo, which holds on to the first thing that it meets. Along its string its owner comes flying, foot first.</summary>
public sealed class yoyoKick : ABILITY_CLASS
{
    /// <summary>Steps in which it flies free, and from the catch to the leap.</summary>
    private const int Flight = 20, prepTime = 7;

    /// <summary>How far the string lets it fly, and how near the kick lands.</summary>
    private const float Leash = 14, Near = 1.9f;

    private SceneObject kickPush = null!;
    private SceneObject? caught;
    private Vector2 place;
    private Pose flying = new();
    private int attackTImer;

    private YoyoCont yoyo => (YoyoCont)weapon;

    /// <summary>Of the throw and of the kick, in units a second.</summary>
    public float speedLaunch { get; init; } = 32;

    public float speed { get; init; } = 21;

    /// <summary>With which it pulls on whom it holds, in units a second.</summary>
    public float speedGrabPlayer { get; init; } = 4;

    protected override void Make() => kickPush = Make(Yoyo.Kick(), weapon.Rb!);

    protected override void Begin()
    {
        Play(Yoyo.Fling);
        (caught, attackTImer, yoyo.Free) = (null, 0, Leash);
        PutInAction(weapon.Object);
        Changes.Set(Trait.Gravity, weapon.Rb!, 0);
        // It hangs near the ground, and would hold on to that.
        (weapon.Rb!.Position, weapon.Rb.Velocity) = (Owner.Chest.Position + PowerHit, PowerHit * speedLaunch);
    }

    protected override void Step()
    {
        if (caught == null)
        {
            WEAPON_CLASS.PointArm(weapon.rbAttached, PowerHit);
            if (Elapsed > Flight)
                Finish();
            return;
        }
        if (!caught.IsAlive() || !caught.ActiveInTree)
        {
            Finish();
            return;
        }
        var rb = weapon.Rb!;
        (rb.Position, rb.Velocity) = (caught.ToWorld(place), Vector2.Zero);
        var way = rb.Position - Owner.Chest.Position;
        Strike(flying, 25);
        if (CharHP.Of(caught) is { } prey)
            prey.Throw(-way.Unit() * speedGrabPlayer);
        else if (caught.GetAbove<Body>() is { Kind: BodyKind.Dynamic } loose)
            loose.Push(Owner.dirPower * (60 * loose.Mass));
        if (++attackTImer <= prepTime)
            return;
        Dash(speed, way.Unit());
        if (way.Length() > Near * Owner.Object.Scale.Y && time > 1)
            return;
        Send(kickPush, rb.Position);
        Finish();
    }

    protected override void End() => yoyo.Free = 0;

    protected override void OnContactBegin(in Contact contact)
    {
        // Where he stands it has to leave the ground first.
        if (!Enabled || caught != null || contact.OtherObject.Layer == Layer.Ground && Elapsed < 4)
            return;
        Play(Yoyo.Latch, 0.8f);
        caught = contact.OtherObject;
        place = caught.ToLocal(weapon.Rb!.Position);
        Changes.Set(Trait.Layer, weapon.Object, Layer.Passing);
        var aim = Pose.Towards(PowerHit);
        flying = new() { Lean = -0.5f * aim, Leg = (aim, aim), OtherLeg = (aim - 20, aim - 110), Arm = (aim - 30, aim - 10), OtherArm = (aim - 160, aim - 120) };
    }
}
