namespace Brivo.Arena;

/// <summary>Somebody who has lost a fight, or only dives.</summary>
internal static class Floater
{
    public static SceneObject Build(Vector2 at)
    {
        var (stickman, one, two, three) = (
            Piece("floater", 0, 7.6f, 1),
            Piece("pond-bubble", -1.7f, 4.33f, 0),
            Piece("pond-bubble", -1.3f, 4.71f, 0),
            Piece("pond-bubble", -2.1f, 4.55f, 0)
        );
        return new("Floater", at: at)
        {
            new FloatingFighter
            {
                Figure = stickman,
                FirstBubble = one,
                SecondBubble = two,
                ThirdBubble = three,
            },
            stickman,
            one,
            two,
            three,
        };
    }

    private static SceneObject Piece(string drawing, float x, float y, float alpha) =>
        new(drawing, at: new(x, y))
        {
            new Sprite(drawing) { Order = -210, Alpha = alpha },
        };
}
