namespace Brivo.Bench;

/// <summary>A stickman as a bare heap of bodies and hinges, for measuring and for testing what a heap must bear.</summary>
public static class BareRagdoll
{
    /// <summary>A limb: its size (a round one has no height), its place and mass, and the hinge to the limb that carries it.</summary>
    public readonly record struct Limb(
        string Name,
        Vector2 Size,
        Vector2 At,
        float Mass,
        string? Carrier = null,
        Vector2 Pin = default,
        float Swing = 0
    );

    public static IReadOnlyList<Limb> Limbs { get; } =
    [
        new("lower torso", new(0.55f, 0.9f), new(0, 0.45f), 4),
        new("upper torso", new(0.6f, 0.9f), new(0, 1.3f), 4, "lower torso", new(0, 0.87f), 25),
        new("head", new(0.6f, 0), new(0, 2.35f), 1, "upper torso", new(0, 1.78f), 30),
        .. Pair("leg", new(0.4f, 1.1f), new(0, -0.55f), 0.8f, "lower torso", Vector2.Zero, 50),
        .. Pair("foot", new(0.36f, 1.1f), new(0, -1.6f), 0.6f, "leg", new(0, -1.08f), 60),
        .. Pair("arm", new(0.34f, 1), new(0, 1.1f), 0.5f, "upper torso", new(0, 1.58f), 0),
        .. Pair("hand", new(0.32f, 1), new(0, 0.15f), 0.04f, "arm", new(0, 0.62f), 140),
    ];

    /// <param name="layer">One whose colliders don't touch each other.</param>
    public static SceneObject Build(int layer)
    {
        var doll = new SceneObject("ragdoll");
        foreach (var limb in Limbs)
        {
            var part = new SceneObject(limb.Name, layer) { LocalPosition = limb.At };
            part.Add(new Body { Mass = limb.Mass });
            part.Add(limb.Size.Y == 0 ? new Circle(limb.Size.X) : new Box(limb.Size.X, limb.Size.Y));
            if (limb.Carrier != null)
            {
                var carrier = doll.Find(limb.Carrier)!.Need<Body>();
                part.Add(
                    new Hinge
                    {
                        Other = carrier,
                        Anchor = limb.Pin - limb.At,
                        Limited = limb.Swing > 0,
                        Min = -limb.Swing,
                        Max = limb.Swing,
                    }
                );
            }
            doll.Add(part);
        }
        return doll;
    }

    private static IEnumerable<Limb> Pair(string name, Vector2 size, Vector2 at, float mass, string carrier, Vector2 pin, float swing)
    {
        foreach (var side in (string[])["left", "right"])
            yield return new($"{side} {name}", size, at, mass, carrier is "leg" or "arm" ? $"{side} {carrier}" : carrier, pin, swing);
    }
}
