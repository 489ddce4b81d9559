using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>Gives whatever its object shows, drawings, particles and trails, the colour of the team.</summary>
public sealed class TeamTint : Component
{
    public void ForTeam(int team)
    {
        foreach (var visual in Object.GetAll<Visual>())
            visual.Tint = TeamColour.Bright[team];
    }
}
