namespace Brivo.Weapons;

/// <summary>Holds the chain of the flail, and reels it in after a throw.</summary>
public sealed class HeldFlail : HeldWeapon
{
    public const float RestLength = 2.3f;

    private const float DraggingDistanceSquared = 60,
        ReeledPerStep = 0.3f;

    private SceneObject? tether;
    private Chain chain = null!;

    /// <summary>Holds the head to the limb.</summary>
    public Rod ChainRod => (Rod)GripJoint!;

    protected override void Attach()
    {
        base.Attach();
        tether = Spawn(Flail.Tether(), Vector2.Zero);
        chain = tether.GetBelow<Chain>()!;
    }

    protected override void OnStep()
    {
        var away = Body!.Position - Owner.Belly.Position;
        if (away.LengthSquared() > DraggingDistanceSquared)
            Owner.Belly.Push(70 * away);
        base.OnStep();
        if (!Abilities[0].Enabled && ChainRod.Length > RestLength)
            ChainRod.Length = Math.Max(RestLength, ChainRod.Length.Value - ReeledPerStep);
    }

    protected override void OnLateFrame()
    {
        var (hand, grip) = (HoldingLimb.Object, tether!.Children[0]);
        (grip.Position, grip.Rotation) = (hand.ToWorld(Flail.GripAt), hand.Rotation + 180);
        chain.Hang(hand.ToWorld(Flail.GripEnd), Object.Position, ChainRod.Length!.Value);
    }

    /// <summary>The dead let go: the chain is gone and the head falls.</summary>
    protected override void OnDisable()
    {
        base.OnDisable();
        if (tether != null && Owner.Health.Amount <= 0)
            tether.Active = ChainRod.Enabled = false;
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        tether?.Destroy();
    }
}
