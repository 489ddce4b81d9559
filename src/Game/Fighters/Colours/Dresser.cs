namespace Brivo.Fighters;

/// <summary>Dresses fighters anew, and paints their bodies: by team where some fight together, else by each player's own colours.</summary>
public static class Dresser
{
    /// <param name="byTeam">All of a team look the same, whatever they chose.</param>
    public static void Dress(Fighter fighter, Outfit outfit, bool byTeam)
    {
        fighter.Object.Get<HurtFlash>()?.Forget();
        foreach (var part in fighter.Object.GetAllBelow<ColouredPart>(withInactive: true))
            if ((byTeam ? TeamColour.Dark[fighter.Team] : OwnColour(outfit.Colours, part.Index)) is { } colour)
                part.Object.Need<Sprite>().Tint = colour;
        foreach (var rim in fighter.Object.GetAllBelow<FighterRim>(withInactive: true))
        {
            rim.Object.Active = outfit.Outline != 0;
            rim.Object.Need<Sprite>().Tint = outfit.Outline == 2 ? Color.White : fighter.MarkColour;
        }
        LookPiece.TakeOffAll(fighter);
        if (outfit.Clothes == default)
            Look.Find(outfit.LookNumber)?.PutOn(fighter);
        outfit.Clothes.PutOn(fighter);
    }

    /// <summary>Some of them fight together.</summary>
    public static bool HasTeams(IEnumerable<int> teams)
    {
        var seen = 0;
        foreach (var team in teams)
        {
            if ((seen & 1 << team) != 0)
                return true;
            seen |= 1 << team;
        }
        return false;
    }

    private static Color? OwnColour(string code, int part) => part < code.Length ? ColourCode.Of(code[part]) : null;
}
