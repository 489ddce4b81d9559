namespace Brivo.Fighters;

/// <summary>One drawing of a look or of a piece of clothing. It has no weight and stops no blow.</summary>
/// <param name="X">Its centre against that of the part that wears it.</param>
public sealed record LookPiece(string Drawing, float X, float Y)
{
    /// <summary>What wears it; of limbs both.</summary>
    public BodyPart On { get; init; } = BodyPart.Head;

    /// <summary>Lies behind the whole fighter.</summary>
    public bool Behind { get; init; }

    /// <summary>Faces where the fighter points; drawn for one who points to the right.</summary>
    public bool Turns { get; init; }

    /// <summary>How it looks from the side, drawn for one who goes to the right; none: it is always seen from the front.</summary>
    public string? Side { get; init; }

    /// <summary>Small pieces of that drawing come off it, in the colour of the head; none: nothing does.</summary>
    public string? Bits { get; init; }

    public bool HasHeadColour { get; init; }

    /// <summary>It has a tone that goes with the colour of the head.</summary>
    public bool IsAccent { get; init; }

    /// <summary>What a drawing in white and greys is dyed with.</summary>
    public Color Dye { get; init; } = Color.White;

    /// <summary>It lies within what it is sewn on, whose rim is enough for both.</summary>
    public bool IsTrim { get; init; }

    /// <summary>It gives way to a belt that is worn lower.</summary>
    public bool IsBelt { get; init; }

    /// <summary>The point by which it hangs, and around which it swings; none: it sits firmly.</summary>
    public Vector2? Hinge { get; init; }

    public void PutOn(Fighter fighter)
    {
        foreach (var wearer in Wearers(fighter))
            PutOn(fighter, wearer);
        if (On == BodyPart.Head)
            fighter.HatHeight = Math.Max(fighter.HatHeight, Y + Drawings.SizeOf(Drawing).Y / 2);
    }

    /// <summary>Whatever a fighter wears is gone at once.</summary>
    public static void TakeOffAll(Fighter fighter)
    {
        foreach (var worn in fighter.Object.GetAllBelow<Worn>(withInactive: true))
        {
            worn.Object.SetParent(null);
            worn.Object.Destroy();
        }
        fighter.HatHeight = 0;
    }

    private Body[] Wearers(Fighter fighter) =>
        On switch
        {
            BodyPart.Chest => [fighter.Chest],
            BodyPart.Belly => [fighter.Belly],
            BodyPart.Arms => fighter.Arms,
            BodyPart.Hands => fighter.Hands,
            BodyPart.Legs => fighter.Legs,
            BodyPart.Feet => fighter.Feet,
            BodyPart.FrontFoot => [fighter.Feet[0]],
            BodyPart.BackFoot => [fighter.Feet[1]],
            _ => [fighter.Head],
        };

    private void PutOn(Fighter fighter, Body wearer)
    {
        var (ink, head) = (wearer.Object.Need<Sprite>(), fighter.Head.Object.Need<Sprite>());
        var rim = wearer.Object.GetBelow<FighterRim>(withInactive: true)!.Object;
        var (edge, at) = (rim.Need<Sprite>(), Hinge ?? Vector2.Zero);
        var sprite = new Sprite(Drawing)
        {
            At = new Vector2(X, Y) - at,
            Order = Behind ? edge.Order - 1 : ink.Order,
            Tint = Dye,
        };
        var worn = new SceneObject("Look", at: at) { new Worn(), sprite };
        // The team's colour runs around what covers the fighter's own rim.
        if (rim.Active && !IsTrim)
            worn.Add(new Rim(sprite) { Order = Behind ? edge.Order - 2 : edge.Order, Tint = edge.Tint });
        if (HasHeadColour || IsAccent)
            worn.Add(
                new SkinTint
                {
                    Head = head,
                    Piece = sprite,
                    IsAccent = IsAccent,
                }
            );
        if (Bits != null)
            wearer.Object.Add(Shed(Bits, head, edge));
        if (Side != null)
            worn.Add(
                new SideView
                {
                    Fighter = fighter,
                    Piece = sprite,
                    Side = Side,
                }
            );
        if (Turns)
            worn.Add(new Facing { Fighter = fighter });
        if (Hinge != null)
            worn.Add(new Swing { Wearer = wearer, Rest = sprite.At });
        wearer.Object.Add(worn);
    }

    /// <summary>What comes off a head: it rises, stays behind whoever runs, and has his rim, too.</summary>
    private static SceneObject Shed(string drawing, Sprite head, Sprite edge)
    {
        var bits = new Particles(drawing)
        {
            Rate = 12,
            Radius = 0.7f,
            Spread = 200,
            Speed = (0.6f, 1.8f),
            Gravity = -0.2f,
            Drag = 1.5f,
            Life = (0.6f, 1.1f),
            Size = (0.18f, 0.3f),
            Shrink = 0.3f,
            Colours = new((0, Color.White), (0.7f, Color.White), (1, Color.Transparent)),
            Upright = true,
            Rim = edge.Object.Active ? edge.Tint : null,
            Order = edge.Order - 1,
        };
        return new("Bits", turn: 90)
        {
            new Worn(),
            bits,
            new SkinTint { Head = head, Piece = bits },
        };
    }
}

/// <summary>Marks what a fighter wears.</summary>
internal sealed class Worn : Component;

/// <summary>The parts of the body that wear something.</summary>
public enum BodyPart
{
    Head,
    Chest,
    Belly,
    Arms,
    Hands,
    Legs,
    Feet,
    FrontFoot,
    BackFoot,
}
