using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>What is worn under a foot: that feels the ground through it, and stands on it as on its own sole.</summary>
public class Sole : Component
{
    /// <summary>For so long it lets the foot through to what hurts.</summary>
    private const float SecondsOpen = 0.05f;

    private readonly Changes changes = new();

    /// <summary>The foot that wears it.</summary>
    public Footing Foot { get; set; } = null!;

    protected override void OnContactBegin(in Contact contact)
    {
        Foot.Touch(contact);
        if (contact.OtherObject.Layer != Layer.Lava)
            return;
        changes.Set(Trait.On, Object.Need<Collider>(), false);
        Later(changes.End, SecondsOpen);
    }

    protected override void OnContactStay(in Contact contact) => Foot.Stay(contact);

    protected override void OnContactEnd(in Contact contact) => Foot.Leave(contact);
}
