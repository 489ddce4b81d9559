namespace Brivo.Weapons;

/// <summary>Holds the chain of the flail, and reels it in after a throw.</summary>
public sealed class FlailCont : WEAPON_CLASS
{
    /// <summary>Length of the chain at rest.</summary>
    public const float Reach = 2.3f;

    /// <summary>Squared distance from which the head drags its owner along.</summary>
    private const float Far = 60;

    /// <summary>By which the chain shortens in a step.</summary>
    private const float Reeling = 0.3f;

    private SceneObject? tether;
    private Chain chain = null!;

    /// <summary>Holds the head to the limb.</summary>
    public Rod dj => (Rod)hj!;

    protected override void Attach()
    {
        base.Attach();
        tether = Spawn(Flail.Tether(), Vector2.Zero);
        chain = tether.GetBelow<Chain>()!;
    }

    protected override void OnStep()
    {
        var away = Rb!.Position - Owner.Belly.Position;
        if (away.LengthSquared() > Far)
            Owner.Belly.Push(70 * away);
        base.OnStep();
        if (!Abilities[0].Enabled && dj.Length > Reach)
            dj.Length = Math.Max(Reach, dj.Length.Value - Reeling);
    }

    protected override void OnLateFrame()
    {
        var (hand, grip) = (rbAttached.Object, tether!.Children[0]);
        (grip.Position, grip.Rotation) = (hand.ToWorld(Flail.GripAt), hand.Rotation + 180);
        chain.Hang(hand.ToWorld(Flail.GripEnd), Object.Position, dj.Length!.Value);
    }

    /// <summary>The dead let go: the chain is gone and the head falls.</summary>
    protected override void OnDisable()
    {
        base.OnDisable();
        if (tether != null && Owner.Health.Hp <= 0)
            tether.Active = dj.Enabled = false;
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        tether?.Destroy();
    }
}
