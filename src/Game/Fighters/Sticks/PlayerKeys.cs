namespace Brivo.Fighters;

/// <summary>The keys and pads that push the sticks: WASD and the first pad for one player, arrows and the second pad for the other.</summary>
internal static class PlayerKeys
{
    /// <param name="alone">The only person at the keyboard has all of them.</param>
    public static Vector2 Push(PlayerInput hands, bool second, bool alone)
    {
        var (own, other) = second ? (Second(hands), First(hands)) : (First(hands), Second(hands));
        return own == Vector2.Zero && alone ? other : own;
    }

    /// <summary>The buttons of whoever steers with a stick and buttons: on the right of the keyboard, or on the first pad.</summary>
    public static void Press(PlayerInput hands, Fighter fighter)
    {
        Press(FighterButton.Attack, Key.J, PadButton.X);
        Press(FighterButton.Jump, Key.K, PadButton.A);
        Press(FighterButton.Shield, Key.L, PadButton.B);

        void Press(FighterButton button, Key key, PadButton padButton)
        {
            if (hands.Pressed(key) || hands.Pads[0].Pressed(padButton))
                fighter.Press(button);
            else if (hands.Released(key) || hands.Pads[0].Released(padButton))
                fighter.Press(button, down: false);
        }
    }

    private static Vector2 First(PlayerInput hands) => Push(hands.Push(Key.A, Key.D, Key.S, Key.W), hands.Pads[0]);

    private static Vector2 Second(PlayerInput hands) => Push(hands.Push(Key.Left, Key.Right, Key.Down, Key.Up), hands.Pads[1]);

    private static Vector2 Push(Vector2 keys, Pad pad) => keys == Vector2.Zero ? pad.Left : keys;
}
