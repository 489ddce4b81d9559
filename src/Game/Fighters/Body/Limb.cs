namespace Brivo.Fighters;

/// <summary>A limb of a stickman: an upright bone with round ends from joint to joint, its body and its drawings.</summary>
internal sealed class Limb
{
    private const float RimWidth = 0.14f;

    /// <param name="top">Height of its upper end over the hip.</param>
    /// <param name="bottom">Height of its lower end.</param>
    /// <param name="width">At the upper and at the lower end.</param>
    public Limb(string name, string tag, float top, float bottom, (float Top, float Bottom) width, float mass)
    {
        var length = top - bottom;
        var girth = (width.Top + width.Bottom) / 2;
        Body = new Body { Mass = mass };
        Ink = new Sprite(LimbDrawing.Shape(length, width.Top, width.Bottom)) { Tint = Color.Black };
        Edge = new Sprite(LimbDrawing.Light(length, width.Top, width.Bottom));
        Rim = new Sprite(LimbDrawing.Shape(length, width.Top, width.Bottom, RimWidth));
        Object = new SceneObject(name, Layer.Body0, new Vector2(0, (top + bottom) / 2), tag: tag)
        {
            Body,
            length > 0 ? new Capsule(girth, length + girth) : new Circle(girth / 2),
            Ink,
            Edge,
            new SceneObject($"{name} rim") { new FighterRim(), Rim },
        };
    }

    public SceneObject Object { get; }

    public Body Body { get; }

    /// <summary>Takes the player's colour.</summary>
    public Sprite Ink { get; }

    public Sprite Edge { get; }

    /// <summary>Takes the team's colour.</summary>
    public Sprite Rim { get; }

    /// <summary>Ties it to another limb at a height over the hip.</summary>
    public Hinge Pin(Limb to, float height, float? bend = null)
    {
        var hinge = new Hinge { Other = to.Body, Anchor = new Vector2(0, height) - Object.LocalPosition };
        if (bend is { } degrees)
            hinge.Limit(-degrees, degrees);
        Object.Add(hinge);
        return hinge;
    }
}
