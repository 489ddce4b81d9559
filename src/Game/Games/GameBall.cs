using Brivo.Arena;
using Brivo.Fighters;
using Brivo.Match;

namespace Brivo.Games;

/// <summary>A ball for games: it bounces, never outruns the eye, and shows whose it is.</summary>
public abstract class GameBall : Component
{
    protected const float Radius = 0.95f;

    private static readonly Clip KickSound = new(
        "ball kicked",
        s => s.Sine(0.26f, 175, 135).Hold(0.03f).Drive(2).And.Sine(0.2f, 430, 380).Volume(0.6f).And.Noise(0.02f).Band(1600).Volume(0.5f)
    );
    private static readonly Clip BounceSound = new(
        "ball bounces",
        s => s.Sine(0.12f, 150, 90).Drive(2).And.Noise(0.03f).Low(900).Volume(0.5f)
    );

    private readonly Sprite sprite;
    private readonly Trail trail = new() { Life = 0.35f, StartWidth = 1.3f };

    protected GameBall(string drawing) => sprite = new(drawing) { Size = new(2 * Radius), Order = 2 };

    public Body Body { get; private set; } = null!;

    /// <summary>Where it begins.</summary>
    public Vector2 Spot { get; private set; }

    protected abstract float MaxSpeed { get; }

    /// <param name="gravity">Against that of other things.</param>
    protected SceneObject Build(Vector2 spot, float gravity, float drag) =>
        new("Ball", Layer.Loose, spot)
        {
            new Circle(Radius) { Bounce = 0.75f, Friction = 0.3f },
            new Body
            {
                Mass = 0.6f,
                Drag = drag,
                AngularDrag = 0.6f,
                Gravity = gravity,
                Continuous = true,
            },
            trail,
            sprite,
            this,
        };

    /// <summary>Somebody touches it, with his body or his weapon.</summary>
    protected abstract void Touched(Fighter player, in Contact contact);

    protected override void OnStart()
    {
        (Body, Spot) = (Object.Need<Body>(), Object.Position);
        ShowTeam(null);
        // Nobody is pushed off his podium by it.
        Referee.Instance!.Decided.Add(() => Object.Layer = Layer.Passing);
    }

    protected override void OnStep()
    {
        if (Body.Velocity.Length() is var speed && speed > MaxSpeed)
            Body.Velocity *= MaxSpeed / speed;
    }

    protected override void OnContactBegin(in Contact contact)
    {
        var strength = contact.RelativeVelocity.LengthSquared();
        if (Layer.TeamOf(contact.OtherObject.Layer) >= 0 && contact.OtherObject.GetAbove<Fighter>() is { } player)
            Touched(player, contact);
        else
            Object.PlaySound(BounceSound, Math.Min(strength / 400, 0.7f));
    }

    protected void SoundKick(in Contact contact) =>
        Object.PlaySound(KickSound, Math.Clamp(contact.RelativeVelocity.LengthSquared() / 500, 0.1f, 0.6f));

    /// <param name="team">None: it is nobody's.</param>
    protected void ShowTeam(int? team)
    {
        var colour = team is { } whose ? TeamColour.Bright[whose] : Color.White;
        sprite.Tint = Colours.Blend(Color.White, colour, 0.45f);
        trail.Colours = new((0, colour.Fade(0.6f)), (1, colour.Fade(0)));
    }
}
