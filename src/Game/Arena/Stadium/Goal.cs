using Brivo.Fighters;

namespace Brivo.Arena;

/// <summary>A goal whose net throws out whoever lands in it; the stadium counts him.</summary>
public sealed class Goal : Component
{
    private const float Middle = 19.4f;

    private const float SecondsBetweenGoals = 1.5f;

    private static readonly HitSounds Net = new()
    {
        Hit = [new("stadium net", s => s.Noise(0.22f).Band(1500, 500).Drive(2).And.String(0.35f, 130).Volume(0.9f))],
    };

    private double next;

    public required int Side { get; init; }

    public required Scoreboard Board { get; init; }

    public required Particles Confetti { get; init; }

    /// <param name="side">−1 the left one, 1 the right.</param>
    public static SceneObject Build(int side, Scoreboard board)
    {
        var confetti = new Particles("confetti")
        {
            Spread = 70,
            Speed = (10, 24),
            Drag = 1.6f,
            Gravity = 0.7f,
            Life = (1.2f, 2.6f),
            Size = (0.25f, 0.45f),
            Order = 45,
            Colours = new((0, Color.Yellow), (0.25f, Color.HotPink), (0.5f, Color.Cyan), (0.75f, Color.Yellow), (1, Color.HotPink)),
        };
        var goal = new SceneObject("Goal", at: new(side * Middle, 0))
        {
            new Sprite("goal") { At = new(0, 3.4f), Order = -4 },
            new Sprite("goal-front") { At = new(0, 3.4f), Order = 40 },
            new SceneObject("Crossbar", Layer.Ground, tag: Tags.Ground) { new Box(4.9f, 0.5f) { At = new(0, 6.6f) } },
            new SceneObject("Net", Layer.Lava)
            {
                new Polygon(new(-1.1f, 0), new(-1.1f, 0.25f), new(1.8f, 0.25f), new(1.8f, 6.3f), new(2.3f, 6.3f), new(2.3f, 0)),
                new KillZone
                {
                    ThrowDirection = new(-0.4f * side, 0.2f),
                    Harm = 0.25f,
                    HitSounds = Net,
                },
                new Goal
                {
                    Side = side,
                    Board = board,
                    Confetti = confetti,
                },
            },
            new SceneObject("Confetti", at: new(1, 5), turn: 130) { confetti },
        };
        goal.LocalScale = new(side, 1);
        return goal;
    }

    protected override void OnContactBegin(in Contact contact)
    {
        var ball = contact.OtherObject.Get<StadiumBall>();
        if (ball == null && Guests.Of(contact.Other.Object) == null || World.Time.Now < next)
            return;
        next = World.Time.Now + SecondsBetweenGoals;
        Board.Count(Side);
        Confetti.Emit(60);
        ball?.KickOff();
    }
}
