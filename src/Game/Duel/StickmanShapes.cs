namespace Brivo.Duel;

// Stands in until the stickman's own files are here; they replace this file.

public sealed class PlayerDirection : Component
{
    public int Team { get; set; }

    public int Type { get; set; }
}

public sealed class Equilibre : Component;
