namespace Brivo.Match;

/// <summary>Paper shreds over a winner: volleys from both sides that rain down in its colour and in white.</summary>
internal static class Confetti
{
    public static SceneObject Build(Color colour) =>
        new("Confetti") { Volley(-5, 76, colour), Volley(5, 104, colour), Volley(-6, 70, Color.White), Volley(6, 110, Color.White) };

    private static SceneObject Volley(float x, float angle, Color colour) =>
        new("Volley", at: new(x, -3), turn: angle)
        {
            new Particles("white")
            {
                Burst = 24,
                Spread = 36,
                Speed = (9, 26),
                Drag = 1.6f,
                Gravity = 0.5f,
                Size = (0.14f, 0.32f),
                Life = (1.4f, 2.6f),
                Tint = colour,
                Colours = new((0, Color.White), (0.8f, Color.White), (1, Color.Transparent)),
                SortLayer = 10,
            },
        };
}
