namespace Brivo.Arena;

/// <summary>Three who drift by behind the fight and watch it.</summary>
internal static class Penguins
{
    public static SceneObject Build(float y) =>
        new("Penguins", at: new(-16.6f, y))
        {
            new RingFollower { Waypoints = [new(-16.6f, y), new(36, y), new(-36, y)], Speed = 0.6f },
            new Sprite("penguin-floe") { At = new(0, -0.3f), Order = -191 },
            Penguin(-1.4f, 0.9f, 1.3f),
            Penguin(0.1f, 1, 1.7f),
            Penguin(1.5f, 0.65f, 0.8f),
        };

    private static SceneObject Penguin(float x, float size, float seconds)
    {
        var penguin = new SceneObject("Penguin", at: new(x, -0.1f))
        {
            new Sprite("penguin") { Order = -190 },
            new Sway { Degrees = 6, Seconds = seconds },
            new SceneObject("Wing", at: new(0.42f, 1.15f), turn: 14)
            {
                new Sprite("penguin-wing") { At = new(0, -0.45f), Order = -189 },
                new Sway { Degrees = 18, Seconds = seconds / 2 },
            },
        };
        penguin.LocalScale = new(size);
        return penguin;
    }
}
