using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>Turns a weapon or an effect, made for team 0, to its owner's team: each time anew from what the template says.</summary>
internal sealed class TeamSide
{
    private readonly (SceneObject Part, int Layer)[] parts;
    private readonly WeaponDamage[] pieces;
    private readonly AreaDamage[] areas;
    private readonly (Effector Push, int Mask)[] pushes;
    private readonly TeamTint[] colours;
    private readonly Rim[] rims;

    public TeamSide(SceneObject root)
    {
        parts = root.Tree().Select(part => (part, part.Layer)).ToArray();
        pieces = All<WeaponDamage>(root).ToArray();
        areas = All<AreaDamage>(root).ToArray();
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

    public void Turn(Fighter owner)
    {
        var team = owner.Team;
        foreach (var (part, layer) in parts)
            part.Layer = Layer.ForTeam(layer, team);
        foreach (var piece in pieces)
        {
            piece.Owner = owner;
            piece.PrepareBurst(owner);
        }
        foreach (var area in areas)
            area.Owner = owner;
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
