using Brivo.Fighters;
using Brivo.Weapons;

namespace Brivo.Arena;

/// <summary>Knows who stands on a piece. Fighters hop, so whoever has touched it counts for a moment longer.</summary>
public sealed class Guests : Component
{
    private const float Moment = 0.4f;

    /// <summary>How far a touch may lean and still be a step.</summary>
    private const float Upright = 0.5f;

    private readonly List<Health> here = [];
    private readonly Dictionary<Health, double> seen = [];

    public IReadOnlyList<Health> Here => here;

    /// <summary>The fighter who touches the arena with this: with his body, or with what his feet wear. None for anything else.</summary>
    public static Health? Of(SceneObject part) => Health.Of(part) ?? part.Get<Sole>()?.Foot.Fighter.Health;

    protected override void OnContactBegin(in Contact contact) => Feel(contact);

    protected override void OnContactStay(in Contact contact) => Feel(contact);

    protected override void OnStep()
    {
        for (var i = here.Count - 1; i >= 0; i--)
            if (!here[i].IsAlive() || here[i].IsDead || World.Time.Now > seen[here[i]] + Moment)
                here.RemoveAt(i);
    }

    private void Feel(in Contact contact)
    {
        if (contact.Normal.Y > -Upright || Of(contact.Other.Object) is not { IsDead: false } guest)
            return;
        if (!here.Contains(guest))
            here.Add(guest);
        seen[guest] = World.Time.Now;
    }
}
