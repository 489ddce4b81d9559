namespace Brivo.Weapons;

/// <summary>Holds the boomerang, pulls it back to the hand when it flies, and draws whether the next throw is a mega throw.</summary>
public sealed class HeldBoomerang : HeldWeapon
{
    public const float ReturnStrength = 0.55f;

    /// <summary>Failed draws make the next ones better: one in this many wins at first.</summary>
    private const int Chances = 10;

    private const float MegaSize = 1.5f;

    /// <summary>Where a wing is held; the other one on the other side.</summary>
    private static readonly Vector2 Wing = new(0.804f, -0.32f);

    /// <summary>Of how many draws one wins.</summary>
    private int drawsPerMega = Chances;

    /// <summary>Factor of that; a throw sets it anew.</summary>
    public float ReturnFactor { get; set; } = 1;

    /// <summary>The next throw, or the one that flies, is a mega throw.</summary>
    public bool IsMega { get; private set; }

    /// <summary>A throw may become a mega throw.</summary>
    public bool Grows { get; init; } = true;

    public required SceneObject Storm { get; init; }

    /// <summary>From the boomerang to the hand.</summary>
    public Vector2 Way => HoldingLimb.Position - Body!.Position;

    /// <summary>Squared, from the hand to the boomerang.</summary>
    public float SquaredDistance => Way.LengthSquared();

    private bool Flies => Abilities[0].Enabled;

    /// <summary>It is back in the hand: whatever the cooldown says, it can be thrown again.</summary>
    public void Catch()
    {
        Grip();
        CooldownStepsLeft = 1;
    }

    protected override void Attach()
    {
        Face(1);
        base.Attach();
    }

    protected override int NextAbility()
    {
        var mega = Grows && !Owner.HoldsFire && Luck.Range(0, drawsPerMega) == 0;
        drawsPerMega = mega ? Chances : Math.Max(drawsPerMega - 1, 1);
        if (mega != IsMega)
            Object.LocalScale *= mega ? MegaSize : 1 / MegaSize;
        Storm.Active = IsMega = mega;
        return 0;
    }

    protected override void Steer()
    {
        if (!Flies && MathF.Abs(Direction.X) > 0.1f)
            Face(MathF.Sign(Direction.X));
        Body!.Push(ReturnFactor * ReturnStrength * SquaredDistance / 60 * Way);
    }

    /// <summary>Turns its bend to a side, 1 for the right.</summary>
    protected override void Face(int side)
    {
        GripJoint!.Anchor = new Vector2(side * Wing.X, Wing.Y);
        ((Hinge)GripJoint).Limit(30 * side, 30 * side);
    }
}
