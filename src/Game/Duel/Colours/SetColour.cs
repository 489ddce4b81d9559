namespace Brivo.Duel;

/// <summary>Paints the fighters of a match, by team or by each player's own choice.</summary>
public sealed class SetColour : Component
{
    /// <summary>The 11 coloured body sprites of each slot's fighter, in the order of the colour code.</summary>
    public required Sprite[][] Parts { get; init; }

    /// <summary>At least two of the present players are on one team.</summary>
    public bool teamGame { get; private set; }

    public void checkTeam()
    {
    }

    public void setColor()
    {
    }
}
