using Brivo.Fighters;
using Brivo.Match;

namespace Brivo.Games;

/// <summary>An arrow over the ball, running towards the goal, while a player of its team stands where a shot goes there.</summary>
public sealed class ShotMark : Component
{
    private const float Height = 1.9f;

    /// <summary>From the middle of the ball to the first chevron, and from each to the next: the other team's arrow has its place on the other side.</summary>
    private const float Aside = 0.55f,
        Distance = 0.6f;

    /// <summary>How many times a second a light runs through it.</summary>
    private const float Pace = 1.8f;

    /// <summary>How fast it comes and goes: the share of its size that is missing, in a second.</summary>
    private const float Growth = 14;

    private readonly Sprite[] chevrons =
    [
        .. Enumerable
            .Range(0, 3)
            .Select(static place => new Sprite("shot-chevron")
            {
                At = new(Aside + Distance * place, 0),
                Size = new(0.85f, 1.02f),
                // No face is hidden by it.
                Order = FighterTemplate.Behind + place,
            }),
    ];

    public required int Team { get; init; }

    /// <summary>From 0 to 1.</summary>
    public float Size { get; private set; }

    public static SceneObject Build(int team)
    {
        var mark = new ShotMark { Team = team };
        return new("Shot mark") { mark, mark.chevrons };
    }

    protected override void OnLateFrame()
    {
        var referee = (FootballReferee)Referee.Instance!;
        var ball = referee.Ball.Object.Position;
        var isDue = referee.IsInPlay && referee.Living.Exists(player => player.Team == Team && FootballBot.IsLinedUp(player, ball));
        Size += ((isDue ? 1 : 0) - Size) * Math.Min(1, Growth * World.Time.Delta);
        Object.Position = ball + new Vector2(0, Height);
        Object.LocalScale = Size * new Vector2(FootballReferee.GoalOf(Team), 1);
        for (var place = 0; place < chevrons.Length; place++)
        {
            var light = 0.5f + 0.5f * MathF.Cos(MathF.Tau * (Pace * (float)World.Time.Now - (float)place / chevrons.Length));
            chevrons[place].Tint = Colours.Blend(TeamColour.Bright[Team], Color.White, 0.75f * light);
        }
    }
}
