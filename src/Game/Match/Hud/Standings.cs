using System.Globalization;
using Brivo.Kit;
using static Brivo.Kit.Widgets;

namespace Brivo.Match;

/// <summary>The rounds that each team has won so far, in its colour.</summary>
public sealed class Standings : Component
{
    public const float Height = 116;

    private readonly SceneObject teams = Across(16).At(Anchor.Bottom);

    public SceneObject Build() => new("Standings") { this, new Place { Size = new(360, Height) }, Text(Texts.RoundsWon, Words(22)).At(Anchor.Top), teams };

    protected override void OnEnable()
    {
        var match = inGameManag.Last;
        teams.Refill(match.LineUp.OfType<Entrant>().Select(static entrant => entrant.Team).Distinct().Select(team => new SceneObject("Team")
        {
            new Place { Size = new(78, 74) }, new Slab(Hue.Teams[team], 18, 0), new Label(match.TeamWins(team).ToString(CultureInfo.InvariantCulture), Words(42)),
        }));
    }
}
