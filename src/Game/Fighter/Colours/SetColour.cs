using Brivo.Profile;

namespace Brivo.Fighter;

/// <summary>Paints the bodies of a match's fighters: by team where some fight together, else by each player's own colours.</summary>
public sealed class SetColour : Component
{
    /// <summary>The fighters by slot; none where a slot is empty.</summary>
    public required SceneObject?[] Fighters { get; init; }

    /// <summary>At least two of the present players are on one team.</summary>
    public bool teamGame { get; private set; }

    protected override void OnStart()
    {
        checkTeam();
        setColor();
    }

    public void checkTeam()
    {
        var state = GameManager.instance;
        var teams = Enumerable.Range(0, 4).Where(slot => Fighters[slot] != null).Select(slot => state.TeamPl[slot]).ToArray();
        teamGame = teams.Distinct().Count() < teams.Length;
    }

    public void setColor()
    {
        var state = GameManager.instance;
        var byTeam = state.Mode <= 4 && (teamGame || state.Mode <= 0);
        for (var slot = 0; slot < 4; slot++)
        {
            if (Fighters[slot] is not { } fighter)
                continue;
            foreach (var part in fighter.GetAllBelow<memb>(withInactive: true))
                Paint(part, byTeam ? TeamColour.Dark[state.TeamPl[slot]] : OwnColour(state.Colours[slot], part.num));
            foreach (var rim in fighter.GetAllBelow<Articulation>(withInactive: true))
                PaintRim(rim, state.Outlines[slot]);
        }
    }

    private static void PaintRim(Articulation rim, int outline)
    {
        rim.Object.Active = outline != 0;
        if (outline == 2)
            rim.Object.Need<Sprite>().Tint = Color.White;
    }

    private static Color? OwnColour(string code, int part) => part < code.Length ? ColourCode.Of(code[part]) : null;

    private static void Paint(memb part, Color? colour)
    {
        if (colour is { } one)
            part.Object.Need<Sprite>().Tint = one;
    }
}
