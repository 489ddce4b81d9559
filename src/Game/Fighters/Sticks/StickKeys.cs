namespace Brivo.Fighters;

/// <summary>Four keys that push a stick.</summary>
internal sealed record StickKeys(Key Up, Key Left, Key Down, Key Right)
{
    public Key[] All => [Up, Left, Down, Right];

    public Vector2 Push(PlayerInput hands) => hands.Push(Left, Right, Down, Up);

    /// <summary>One of them is down, also where two cancel each other out.</summary>
    public bool AreHeld(PlayerInput hands) => hands.Held(Up) || hands.Held(Left) || hands.Held(Down) || hands.Held(Right);

    /// <summary>The key that pushes to one of the four sides.</summary>
    public Key Towards(Vector2 side) =>
        side.X > 0 ? Right
        : side.X < 0 ? Left
        : side.Y > 0 ? Up
        : Down;
}
