using System.Globalization;
using Brivo.Kit;
using static Brivo.Kit.Widgets;

namespace Brivo.Match;

/// <summary>The rounds that each team has won so far, in its colour, and what there is to say about that.</summary>
public sealed class Standings : Component
{
    public const float Height = 116;

    /// <summary>Rounds without a break that are worth a word.</summary>
    private const int Series = 3;

    private readonly SceneObject teams = Across(16).At(Anchor.Bottom);
    private readonly Label words = new("", Words(24));

    public SceneObject Build() =>
        new("Standings")
        {
            this,
            new Place(360, Height),
            new SceneObject("Words") { Place.Fixed(Anchor.Top, 0, 0, 360, 32), words },
            teams,
        };

    /// <summary>The rounds of both sides, small, each at its edge of the picture.</summary>
    public static SceneObject Aside() => new("Rounds") { Place.Fill(), Side(0), Side(1) };

    protected override void OnEnable()
    {
        var match = MatchButtons.CurrentMatch;
        int[] playing = [.. match.LineUp.OfType<Entrant>().Select(static entrant => entrant.Team).Distinct()];
        var most = playing.Max(match.TeamWins);
        words.Text =
            match.WinStreak.Rounds >= Series ? Texts.InARow(match.WinStreak.Rounds)
            : most > 0 && playing.Count(team => match.TeamWins(team) == most) > 1 ? Texts.NeckAndNeck
            : Texts.RoundsWon;
        teams.Refill(
            playing.Select(team => new SceneObject("Team")
            {
                new Place(78, 74),
                new Slab(Hue.Teams[team], 18, 0),
                new Label(match.TeamWins(team).ToString(CultureInfo.InvariantCulture), Words(42)),
            })
        );
    }

    private static SceneObject Side(int team)
    {
        var number = new Label("", Words(34));
        var (edge, inwards) = team == 0 ? (Anchor.Left, 20) : (Anchor.Right, -20);
        return new SceneObject("Side")
        {
            Place.Fixed(edge, inwards, 214, 76, 84),
            new SceneObject("Words") { Place.Fixed(Anchor.Top, 0, 0, 110, 24), new Label(Texts.Rounds, Words(18)) },
            new SceneObject("Team")
            {
                Place.Fixed(Anchor.Bottom, 0, 0, 58, 54),
                new Slab(Hue.Teams[team], 14, 0),
                number,
                new RoundCount { Team = team, Number = number },
            },
        }.InTall(edge, 2 * inwards, 110, 1.8f, growth: 1.3f);
    }

    /// <summary>Keeps a number at the rounds that a team has won.</summary>
    private sealed class RoundCount : Component
    {
        public required int Team { get; init; }

        public required Label Number { get; init; }

        protected override void OnStart()
        {
            Write();
            Referee.Instance!.Decided.Add(Write);
        }

        private void Write()
        {
            var wins = MatchButtons.CurrentMatch.TeamWins(Team).ToString(CultureInfo.InvariantCulture);
            if (Number.Text is not "" && Number.Text != wins)
            {
                Object.LocalScale = new(1.6f);
                Object.ScaleTo(1, 0.5f).Ease(Ease.OutBack);
            }
            Number.Text = wins;
        }
    }
}
