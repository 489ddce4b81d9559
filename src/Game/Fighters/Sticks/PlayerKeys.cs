namespace Brivo.Fighters;

/// <summary>The keys and pads that push the sticks: WASD and the first pad for one player, arrows and the second pad for the other.</summary>
internal static class PlayerKeys
{
    public static readonly StickKeys Letters = new(Key.W, Key.A, Key.S, Key.D),
        Arrows = new(Key.Up, Key.Left, Key.Down, Key.Right);

    /// <summary>Whoever steers with a stick and buttons has these: on the right of the keyboard, or on the pad in his hands.</summary>
    private static readonly (FighterButton Button, Key Key, PadButton PadButton)[] Buttons =
    [
        (FighterButton.Attack, Key.J, PadButton.X),
        (FighterButton.Jump, Key.K, PadButton.A),
        (FighterButton.Shield, Key.L, PadButton.B),
    ];

    public static Key[] ForButtons(bool hasShield = true) =>
        [.. Buttons.Where(one => hasShield || one.Button != FighterButton.Shield).Select(static one => one.Key)];

    /// <summary>What the player reads on a key, or on the button that does the same on the pad in his hands.</summary>
    public static string NameOf(PlayerInput hands, Key key) =>
        hands.PrefersPad && OnPad(key) is { } button ? button.ToString() : hands.TextOn(key);

    public static bool Holds(PlayerInput hands, Key key) =>
        hands.Held(key) || OnPad(key) is { } button && (hands.Pads[0].Held(button) || hands.Pads[1].Held(button));

    /// <param name="alone">The only person at the keyboard has all of them.</param>
    public static Vector2 Push(PlayerInput hands, bool second, bool alone)
    {
        var (own, other) = second ? (Second(hands), First(hands)) : (First(hands), Second(hands));
        return own == Vector2.Zero && alone ? other : own;
    }

    /// <summary>A key with which he steers is down, also where two cancel each other out.</summary>
    /// <inheritdoc cref="Push(PlayerInput, bool, bool)"/>
    public static bool AreHeld(PlayerInput hands, bool second, bool alone) =>
        (alone || !second) && Letters.AreHeld(hands) || (alone || second) && Arrows.AreHeld(hands);

    /// <summary>Hands the buttons on to the fighter.</summary>
    public static void Press(PlayerInput hands, Fighter fighter)
    {
        foreach (var (button, key, padButton) in Buttons)
            if (hands.Pressed(key) || hands.Pads[0].Pressed(padButton) || hands.Pads[1].Pressed(padButton))
                fighter.Press(button);
            else if (hands.Released(key) || hands.Pads[0].Released(padButton) || hands.Pads[1].Released(padButton))
                fighter.Press(button, down: false);
    }

    /// <summary>None: the key pushes the stick.</summary>
    private static PadButton? OnPad(Key key)
    {
        foreach (var (_, own, button) in Buttons)
            if (own == key)
                return button;
        return null;
    }

    private static Vector2 First(PlayerInput hands) => Push(Letters.Push(hands), hands.Pads[0]);

    private static Vector2 Second(PlayerInput hands) => Push(Arrows.Push(hands), hands.Pads[1]);

    private static Vector2 Push(Vector2 keys, Pad pad) => keys == Vector2.Zero ? pad.Left : keys;
}
