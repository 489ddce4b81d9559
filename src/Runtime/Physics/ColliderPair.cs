namespace Brivo.Runtime;

/// <summary>Two colliders, the same whichever is named first.</summary>
internal readonly record struct ColliderPair
{
    private readonly long older;
    private readonly long newer;

    public ColliderPair(Collider one, Collider other) =>
        (older, newer) = one.Serial < other.Serial ? (one.Serial, other.Serial) : (other.Serial, one.Serial);

    public bool Has(Collider collider) => older == collider.Serial || newer == collider.Serial;
}
