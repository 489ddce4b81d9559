using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>Tosses up whoever lets the bubble burst.</summary>
public sealed class TossingBubble : Component
{
    private const float TossingSpeed = 7;

    protected override void OnContactBegin(in Contact contact)
    {
        if (Health.Of(contact.OtherObject) is not { } fighter)
            return;
        foreach (var part in fighter.Parts)
            part.Velocity = new(part.Velocity.X, Math.Max(part.Velocity.Y, TossingSpeed));
    }
}
