using Brivo.Arena;
using Brivo.Fighters;
using Brivo.Match;

namespace Brivo.Games;

/// <summary>The ball flies as it is kicked, and takes the colour of whoever kicked it last.</summary>
public sealed class FootballBall(bool gravity) : GameBall("stadium-ball")
{
    private const int StepsBetweenKicks = 5;

    private const float KickedShare = 0.9f,
        KickLift = 4,
        WeightlessKick = 13;

    /// <summary>The fastest that it flies from somebody towards his own goal: nobody means that, and who gets in the way of a shot has saved it.</summary>
    private const float Backwards = 6;

    /// <summary>What the glass over a goal leaves of its speed: a shot too high comes down before the goal, and doesn't fly back into the other.</summary>
    private const float Glass = 0.35f;

    private const float SecondsWithoutGoal = 20;

    /// <summary>After that the nearer goal draws it, by so much more in each second.</summary>
    private const float Pull = 0.8f;

    /// <summary>How fast it meets the glass for the crowd to groan.</summary>
    private const float Close = 12;

    private static readonly Clip Groan = new(
        "stadium groans",
        s =>
            s.Noise(1.3f)
                .Rise(0.2f)
                .Hold(0.4f)
                .Band(900, 380, 2)
                .Tremble(6, 0.25f)
                .Volume(0.9f)
                .And.Triangle(1.2f, 230, 165)
                .Rise(0.2f)
                .Vibrato(5, 2)
                .Volume(0.25f)
    );

    private double playBegan;
    private int kickStepsLeft,
        kickingTeam;
    private bool dulled;

    protected override float MaxSpeed => 32;

    public static SceneObject Build(Vector2 spot, bool gravity) =>
        new FootballBall(gravity).Build(spot, gravity ? 1.3f : 0, gravity ? 0.15f : 0.25f);

    /// <summary>Where it will be, as far as nobody and no wall is in its way.</summary>
    public Vector2 After(float seconds)
    {
        var at = Body.Position + seconds * Body.Velocity + seconds * seconds / 2 * Body.Gravity * World.Physics.Gravity;
        return new(Math.Clamp(at.X, -Pitch.BackWall, Pitch.BackWall), Math.Clamp(at.Y, Radius, Pitch.RoofHeight - Radius));
    }

    /// <summary>Nobody's again, and play begins anew.</summary>
    public void Forget()
    {
        ShowTeam(null);
        playBegan = World.Time.Now;
    }

    protected override void OnStart()
    {
        base.OnStart();
        playBegan = World.Time.Now;
    }

    protected override void OnStep()
    {
        if (--kickStepsLeft >= 0 && FootballReferee.GoalOf(kickingTeam) is var side && Body.Velocity.X * side < -Backwards)
            Body.Velocity = new(-Backwards * side, Body.Velocity.Y);
        if (dulled)
            Body.Velocity = new(Glass * Body.Velocity.X, Body.Velocity.Y);
        dulled = false;
        if ((float)(World.Time.Now - playBegan) - SecondsWithoutGoal is > 0 and var late)
            Body.Velocity +=
                Pull
                * late
                * World.Time.Step
                * (new Vector2(Math.Sign(Body.Position.X) * Pitch.BackWall, Pitch.LowHeight) - Body.Position).Unit();
        base.OnStep();
    }

    protected override void OnContactBegin(in Contact contact)
    {
        base.OnContactBegin(contact);
        // A shot is his who fired it.
        if (Layer.TeamOf(contact.OtherObject.Layer) is >= 0 and var team && Referee.Instance is FootballReferee { IsInPlay: true })
            ShowTeam(team);
        if (contact.OtherObject.Tag != Tags.Wall || MathF.Abs(contact.Normal.X) < 0.5f)
            return;
        dulled = true;
        // So near.
        if (contact.RelativeVelocity.Length() > Close && MathF.Abs(Body.Position.X) < Pitch.GoalLine)
            Object.PlaySound(Groan, 0.6f);
    }

    protected override void Touched(Fighter player, in Contact contact)
    {
        if (kickStepsLeft > 0)
            return;
        (kickStepsLeft, kickingTeam) = (StepsBetweenKicks, player.Team);
        SoundKick(contact);
        var foot = KickOf(player, contact.OtherBody);
        Body.Velocity += gravity
            ? KickedShare * foot + new Vector2(0, KickLift * Math.Min(1, foot.Length() / 10))
            : WeightlessKick * (Object.Position - contact.Point).Unit() + foot / 2;
    }

    /// <summary>A mere hand goes along with him: what flings it about, caught between ball and boot, is no kick.</summary>
    private static Vector2 KickOf(Fighter player, Body? part) =>
        part == null ? Vector2.Zero
        : player.Hands.Contains(part) ? player.Belly.Velocity
        : part.Velocity;
}
