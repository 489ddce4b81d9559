namespace Brivo.Duel;

/// <summary>Spins a stunned fighter; switched on only while it does.</summary>
public sealed class TournateState : Component
{
    public bool Active { get; private set; }

    public required Body Corps1 { get; init; }

    public required Body Corps2 { get; init; }

    public required Equilibre Equil1 { get; init; }

    public required Equilibre Equil2 { get; init; }

    public void ActivStun(float seconds)
    {
    }

    public void RemoveStun()
    {
    }
}
