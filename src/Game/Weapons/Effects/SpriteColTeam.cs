using Brivo.Fighter;

namespace Brivo.Weapons;

/// <summary>Gives whatever its object shows, drawings, particles and trails, the colour of the team.</summary>
public sealed class SpriteColTeam : Component
{
    public Color[] colTeam { get; init; } = TeamColour.Bright;

    public void InitColor(int team)
    {
        foreach (var visual in Object.GetAll<Visual>())
            visual.Tint = colTeam[team];
    }
}
