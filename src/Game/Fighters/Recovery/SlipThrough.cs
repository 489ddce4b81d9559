namespace Brivo.Fighters;

/// <summary>Lets a part of the body slip through other stickmen after it has knocked against them for long, and loses its balance to weapons.</summary>
public sealed class SlipThrough : Component
{
    private readonly Changes slip = new();
    private int slipTime;

    /// <summary>It slips through because it was jostled. Others may let it pass as well, for reasons of their own.</summary>
    private bool slips;

    public required Fighter Fighter { get; init; }

    protected override void OnStep()
    {
        if (slips && --slipTime <= 0)
            Stand();
    }

    protected override void OnContactBegin(in Contact contact)
    {
        var other = contact.Other.Object;
        if (Layer.IsBody(other.Layer))
            Jostle();
        // A copy may never get as far as the body: what it meets on its own device is told.
        if (other.Tag == Tags.WeaponPart && !other.Elsewhere)
            Reel(contact.RelativeVelocity);
    }

    /// <summary>A weapon has met it.</summary>
    /// <param name="speed">How fast they met.</param>
    public void Reel(Vector2 speed)
    {
        var shock = Math.Min(340, speed.LengthSquared() / 29 + 136);
        foreach (var balance in Fighter.Balance)
            balance.Disturb(shock);
    }

    /// <summary>It no longer slips through: its time is over, or on another device it doesn't, and something has struck it there.</summary>
    public void Stand()
    {
        if (!slips)
            return;
        slips = false;
        slip.End();
    }

    private void Jostle()
    {
        slipTime += 20;
        if (slipTime <= 69 || Object.Layer == Layer.Passing)
            return;
        slips = true;
        slip.Set(Trait.Layer, Object, Layer.Passing);
    }
}
