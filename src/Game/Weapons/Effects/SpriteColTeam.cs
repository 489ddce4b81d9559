namespace Brivo.Weapons;

/// <summary>Gives the drawings of its object the colour of the team.</summary>
public sealed class SpriteColTeam : COLOR_WEAPON
{
    public ColorSheme colTeam { get; init; } = ColorSheme.Teams;

    public override void InitColor(int team)
    {
        foreach (var sprite in Object.GetAll<Sprite>())
            sprite.Tint = colTeam.Colors[team];
    }
}
