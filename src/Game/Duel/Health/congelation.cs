namespace Brivo.Duel;

/// <summary>Keeps a frozen fighter stiff in its pose; switched on only while it does.</summary>
public sealed class congelation : Component
{
    public required CharHP charData { get; set; }

    /// <summary>Physics steps until it thaws.</summary>
    public int TimeCongel { get; private set; }

    public void ActivCongel(int steps)
    {
    }
}
