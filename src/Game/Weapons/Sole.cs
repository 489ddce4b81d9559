using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>What is worn under a foot: that feels the ground through it, and stands on it as on its own sole.</summary>
public class Sole : Component
{
    /// <summary>The foot that wears it.</summary>
    public Footing Foot { get; set; } = null!;

    protected override void OnContactBegin(in Contact contact)
    {
        Foot.Touch(contact);
        // A blade that runs along the ground hurts the foot through it, and so does whatever else is dangerous in an arena.
        if (AreaDamage.Of(contact.Other) is { Owner: null } danger)
            danger.Touch(Foot.Object);
    }

    protected override void OnContactStay(in Contact contact) => Foot.Stay(contact);

    protected override void OnContactEnd(in Contact contact) => Foot.Leave(contact);
}
