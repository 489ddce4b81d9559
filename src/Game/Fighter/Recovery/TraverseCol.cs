namespace Brivo.Fighter;

/// <summary>Lets a part of the body slip through other stickmen after it has knocked against them for long, and loses its balance to weapons.</summary>
public sealed class TraverseCol : Component
{
    /// <summary>The balance that weapons disturb.</summary>
    public Equilibre ChestBalance = null!, BellyBalance = null!;

    /// <summary>Keeps slipping through for good.</summary>
    public bool AiPart;

    private int layer;
    private int invincib;

    protected override void OnStep()
    {
        if (Object.Layer == Layer.Passing && invincib > 0 && --invincib == 0 && !AiPart)
            Object.Layer = layer;
    }

    protected override void OnContactBegin(in Contact contact)
    {
        var other = contact.Other.Object;
        if (Layer.IsBody(other.Layer))
            SlipThrough();
        if (other.Tag != Tags.WeaponPart)
            return;
        var shock = Math.Min(340, contact.RelativeVelocity.LengthSquared() / 29 + 136);
        ChestBalance.stun += shock;
        BellyBalance.stun += shock;
    }

    private void SlipThrough()
    {
        invincib += 20;
        if (invincib <= 69 || Object.Layer == Layer.Passing)
            return;
        layer = Object.Layer;
        Object.Layer = Layer.Passing;
    }
}
