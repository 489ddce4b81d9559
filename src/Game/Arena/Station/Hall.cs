namespace Brivo.Arena;

/// <summary>The glass hall behind the tracks, with a clock that tells how long the match has lasted.</summary>
internal static class Hall
{
    public static SceneObject Build(Vector2 middle) =>
        new("Hall", at: middle)
        {
            new Parallax { Speed = 0.15f, ZoomShare = 0 },
            new Sprite("station-hall") { Order = -400 },
            new SceneObject("Clock", at: new(0, 8))
            {
                new Sprite("station-clock") { Order = -399 },
                Hand(0.62f, seconds: 3600),
                Hand(0.9f, seconds: 60),
            },
        };

    private static SceneObject Hand(float size, float seconds)
    {
        var hand = new SceneObject("Hand")
        {
            new Sprite("clock-hand") { Order = -398 },
            new ClockHand { Seconds = seconds },
        };
        hand.LocalScale = new(size);
        return hand;
    }
}
