using Brivo.Fighters;
using Brivo.Match;

namespace Brivo.Games;

/// <summary>An arrow over the ball, towards the goal, while a player of its team stands where a shot goes there.</summary>
public sealed class ShotMark : Component
{
    private readonly int team;
    private readonly Sprite arrow;

    private ShotMark(int team)
    {
        this.team = team;
        arrow = new("survival-pointer")
        {
            FlipX = FootballReferee.GoalOf(team) < 0,
            Tint = TeamColour.Bright[team],
            SortLayer = 10,
        };
    }

    public static SceneObject Build(int team)
    {
        var mark = new ShotMark(team);
        return new("Shot mark") { mark, mark.arrow };
    }

    protected override void OnLateFrame()
    {
        var referee = (FootballReferee)Referee.Instance!;
        var ball = referee.Ball.Object.Position;
        // Both have room there.
        Object.Position = ball + new Vector2(0, 3 - team);
        arrow.Enabled = !referee.IsOver && referee.Living.Exists(player => player.Team == team && FootballBot.IsLinedUp(player, ball));
    }
}
