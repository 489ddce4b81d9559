namespace Brivo.Fighters;

/// <summary>What somebody wears on the head, the upper and the lower body.</summary>
public readonly record struct Clothes(SkinSet Head, SkinSet UpperBody, SkinSet LowerBody)
{
    /// <summary>The whole of a set.</summary>
    public Clothes(SkinSet set)
        : this(set, set, set) { }

    /// <summary>Some of it is another one for each fight.</summary>
    public bool HasRandom => Head == SkinSet.Random || UpperBody == SkinSet.Random || LowerBody == SkinSet.Random;

    /// <summary>These clothes, with something certain wherever the choice was left to chance.</summary>
    public Clothes Drawn(Random chance)
    {
        return new(Draw(Head, Wardrobe.Heads), Draw(UpperBody, Wardrobe.UpperBodies), Draw(LowerBody, Wardrobe.LowerBodies));

        SkinSet Draw(SkinSet set, IReadOnlyList<Garment> from)
        {
            while (set == SkinSet.Random)
                set = chance.Pick(from).Set;
            return set;
        }
    }

    /// <summary>The trousers go on first and the belts last. Of two belts only the lower one shows.</summary>
    public void PutOn(Fighter fighter)
    {
        var (upper, lower) = (Wardrobe.Find(Wardrobe.UpperBodies, UpperBody), Wardrobe.Find(Wardrobe.LowerBodies, LowerBody));
        var belts = lower.Belts.Any() ? lower.Belts : upper.Belts;
        foreach (var piece in lower.Cloth.Concat(upper.Cloth).Concat(belts).Concat(Wardrobe.Find(Wardrobe.Heads, Head).Pieces))
            piece.PutOn(fighter);
    }
}
