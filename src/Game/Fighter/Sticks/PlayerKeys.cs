namespace Brivo.Fighter;

/// <summary>The keys and pads that push the sticks: WASD and the first pad for one player, arrows and the second pad for the other.</summary>
internal static class PlayerKeys
{
    /// <param name="alone">The only person at the keyboard has all of them.</param>
    public static Vector2 Push(Hands hands, bool second, bool alone)
    {
        var push = second ? Second(hands) : First(hands);
        return push == Vector2.Zero && alone ? second ? First(hands) : Second(hands) : push;
    }

    private static Vector2 First(Hands hands) => Push(hands.Push(Key.A, Key.D, Key.S, Key.W), hands.Pads[0]);

    private static Vector2 Second(Hands hands) => Push(hands.Push(Key.Left, Key.Right, Key.Down, Key.Up), hands.Pads[1]);

    private static Vector2 Push(Vector2 keys, Pad pad) => keys == Vector2.Zero ? pad.Left : keys;
}
