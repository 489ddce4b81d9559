/*
 * Builds a yeti with two arms and three reusable snowballs, then sends the balls off on a timer.
 * Build hands the same arms and balls both to the component and to the scene tree, so Take acts on
 * the objects that are in the scene. Each Take needs a free ball, and without one that turn is
 * skipped.
 */
namespace Brivo.Arena;

/// <summary>Lives on the top of the slope, lifts a snowball over his head now and then, and lets it roll.</summary>
public sealed class Yeti : Component
{
    private const float SecondsToFirstBall = 3.5f,
        SecondsBetweenBalls = 5.5f,
        SecondsToLift = 1;

    private const float HangingArmDegrees = 0,
        RaisedArmDegrees = 165;

    private static readonly Vector2 OverHead = new(0.6f, 6.4f);

    private static readonly Clip Roar = new(
        "yeti roars",
        s =>
            s.Saw(0.9f, 120, 70)
                .Thick(0.4f)
                .Vibrato(11, 2)
                .Band(600, 350, 0.9f)
                .Drive(3)
                .Rise(0.12f)
                .Hold(0.2f)
                .Room(0.3f)
                .And.Noise(0.8f)
                .Band(800, 400)
                .Rise(0.1f)
                .Volume(0.4f)
    );

    public required SceneObject[] Arms { get; init; }

    public required SceneObject[] Balls { get; init; }

    public static SceneObject Build(Vector2 feet)
    {
        SceneObject[] arms = [Arm(-1.1f, -45), Arm(1.3f, -40)];
        // Three balls are the most that can be out at once. They hang beside the yeti, not under
        // it.
        SceneObject[] balls = [Snowball.Build(), Snowball.Build(), Snowball.Build()];
        return new("Yeti's place", at: feet)
        {
            new SceneObject("Yeti")
            {
                new Sprite("yeti") { At = new(0, 2.5f), Order = -42 },
                new Yeti { Arms = arms, Balls = balls },
                arms,
            },
            balls,
        };
    }

    protected override void OnStart() => Repeat(Take, SecondsToFirstBall, SecondsBetweenBalls);

    private void Take()
    {
        // With all balls in use nothing happens, not even the roar; the next try comes 5.5 seconds
        // later.
        if (Balls.Free() is not { } ball)
            return;
        Object.PlaySound(Roar, 0.4f);
        ball.Restart(Object.Position + OverHead);
        ball.Need<Snowball>().Form(SecondsToLift);
        // The arms rise in 0.6 s, wait 0.5 s and sink in 0.5 s, so they hang again after about 1.6
        // s, well before the next turn.
        foreach (var arm in Arms)
            arm.TurnTo(RaisedArmDegrees, SecondsToLift * 0.6f)
                .Ease(Ease.OutBack)
                .Then(() => arm.TurnTo(HangingArmDegrees, 0.5f).After(SecondsToLift * 0.5f));
    }

    private static SceneObject Arm(float x, int order) =>
        new("Arm", at: new(x, 3.7f))
        {
            new Sprite("yeti-arm") { At = new(0, -1.1f), Order = order },
        };
}
