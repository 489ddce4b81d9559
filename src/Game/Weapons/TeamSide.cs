using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>Turns a weapon or an effect, made for team 0, to its owner's team: each time anew from what the template says.</summary>
internal sealed class TeamSide
{
    private readonly (SceneObject Part, int Layer)[] parts;
    private readonly (WeaponDamage Piece, bool ForEnemies)[] pieces;
    private readonly (AreaDamage Area, bool ForEnemies)[] areas;
    private readonly (Effector Push, int Mask)[] pushes;
    private readonly TeamTint[] colours;
    private readonly Rim[] rims;

    public TeamSide(SceneObject root)
    {
        parts = root.Tree().Select(part => (part, part.Layer)).ToArray();
        pieces = All<WeaponDamage>(root).Select(piece => (piece, piece is { HitsOnlyMarkedTeams: true, HitsAmber: true })).ToArray();
        // Where one area means enemies, all that follow it do.
        var enemies = false;
        areas = All<AreaDamage>(root).Select(area => (area, enemies |= area is { HitsAmber: true, HitsBlue: false })).ToArray();
        pushes = All<Effector>(root).Select(push => (push, push.Mask)).ToArray();
        colours = All<TeamTint>(root).ToArray();
        // In a scrum it must be plain whose weapon that is. Light and water without a body have no edge.
        rims =
            pieces.Length == 0 && All<Body>(root).Count == 0
                ? []
                : All<Sprite>(root)
                    .Where(static sprite => sprite.SortLayer == 0)
                    .Select(static sprite => sprite.Object.With(new Rim(sprite) { Order = Math.Min(sprite.Order, 0) - 2 }))
                    .ToArray();
        foreach (var part in root.Tree())
            if (part.Tag == "" && part.Layer is Layer.Weapon0 or Layer.Ability0)
                part.Tag = Tags.WeaponPart;
    }

    public void Turn(Fighter owner, int team)
    {
        foreach (var (part, layer) in parts)
            part.Layer = Layer.ForTeam(layer, team);
        foreach (var (piece, forEnemies) in pieces)
        {
            (piece.Team, piece.Owner) = (team, owner);
            piece.PrepareBurst(owner);
            if (forEnemies)
                (piece.HitsBlue, piece.HitsAmber, piece.HitsGreen, piece.HitsPink) = (team != 0, team != 1, team != 2, team != 3);
        }
        foreach (var (area, forEnemies) in areas)
        {
            area.Owner = owner;
            if (forEnemies)
                (area.HitsBlue, area.HitsAmber, area.HitsGreen, area.HitsPink) = (team != 0, team != 1, team != 2, team != 3);
        }
        foreach (var (push, mask) in pushes)
            push.Mask = Layer.MaskForTeam(mask, team);
        foreach (var part in colours)
            part.ForTeam(team);
        foreach (var rim in rims)
            rim.Tint = TeamColour.Bright[team];
    }

    private static List<T> All<T>(SceneObject root)
        where T : class => root.GetAllBelow<T>(withInactive: true);
}
