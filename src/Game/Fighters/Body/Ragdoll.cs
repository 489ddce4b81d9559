namespace Brivo.Fighters;

/// <summary>The body of a stickman: eleven limbs and the pins between them, measured from the hip.</summary>
internal sealed class Ragdoll
{
    public readonly Limb Head = new("Head", Tags.Head, 2.35f, 2.35f, (1.2f, 1.2f), 1);
    public readonly Limb Chest = new("Chest", Tags.Limb, 1.5f, 0.87f, (0.6f, 0.54f), 4);
    public readonly Limb Belly = new("Belly", Tags.Limb, 0.87f, 0.05f, (0.54f, 0.48f), 4);
    public readonly Limb[] Arms = Pair(side => new Limb($"{side} arm", Tags.Limb, 1.58f, 0.62f, (0.36f, 0.32f), 0.5f));
    public readonly Limb[] Hands = Pair(side => new Limb($"{side} hand", Tags.SmallLimb, 0.62f, -0.3f, (0.32f, 0.32f), 0.04f));
    public readonly Limb[] Legs = Pair(side => new Limb($"{side} leg", Tags.Limb, 0, -1.08f, (0.46f, 0.38f), 0.8f));
    public readonly Limb[] Feet = Pair(side => new Limb($"{side} foot", Tags.SmallLimb, -1.08f, -2, (0.38f, 0.36f), 0.6f));

    public readonly Hinge Waist;
    public readonly Hinge Shoulder;
    public readonly Hinge[] Hips;
    public readonly Hinge[] Knees;

    /// <param name="order">Where its drawings begin: first all rims, then limb by limb from back to front.</param>
    public Ragdoll(int order)
    {
        Waist = Chest.Pin(Belly, 0.87f, 25);
        Head.Pin(Chest, 1.78f, 30);
        Hips = [Legs[0].Pin(Belly, 0, 50), Legs[1].Pin(Belly, 0, 50)];
        Knees = [Feet[0].Pin(Legs[0], -1.08f, 40), Feet[1].Pin(Legs[1], -1.08f, 40)];
        Shoulder = Arms[0].Pin(Chest, 1.58f);
        Arms[1].Pin(Chest, 1.58f);
        foreach (var (hand, arm) in Hands.Zip(Arms))
            hand.Pin(arm, 0.62f, 140);
        All = [Chest, Belly, Head, .. Legs, .. Feet, .. Arms, .. Hands];
        Trunk = [Head, Chest, Belly];
        Limb[] asInColourCode = [.. Trunk, .. Arms, .. Hands, .. Legs, .. Feet];
        for (var i = 0; i < asInColourCode.Length; i++)
            asInColourCode[i].Object.Add(new ColouredPart { Index = i });
        Limb[] fromTheBack = [Arms[1], Hands[1], Legs[1], Feet[1], Legs[0], Feet[0], Belly, Chest, Head, Arms[0], Hands[0]];
        for (var i = 0; i < fromTheBack.Length; i++)
        {
            fromTheBack[i].Rim.Order = order;
            fromTheBack[i].Ink.Order = fromTheBack[i].Edge.Order = order + 1 + i;
        }
    }

    /// <summary>The chest first, the hands last.</summary>
    public Limb[] All { get; }

    public Limb[] Trunk { get; }

    private static Limb[] Pair(Func<string, Limb> build) => [build("Front"), build("Back")];
}
