using Brivo.Fighters;
using Brivo.Weapons;

namespace Brivo.Arena;

/// <summary>A flipper. It strikes the ball at once, and whoever stays on it for a moment flies.</summary>
public sealed class Flipper : Component, IReactive
{
    private const float Length = 6.2f;
    private const float Hangs = 17,
        Strikes = 44;

    /// <summary>A tip faster than those whom it throws would throw them twice, and against the roof.</summary>
    private const float SecondsToStrike = 0.23f;

    private const float SecondsUntilStroke = 0.5f;

    private const float SecondsToRest = 0.8f;

    private static readonly Color Warning = new(255, 190, 120);
    private static readonly Clip Clack = new(
        "pinball flipper",
        s => s.Triangle(0.09f, 260, 90).Drive(4).And.Noise(0.05f).Band(2200).And.Noise(0.04f).At(0.09f).Band(1500).Volume(0.6f)
    );

    private bool busy;

    /// <summary>−1 the left one, 1 the right.</summary>
    public required int Side { get; init; }

    public required Sprite Face { get; init; }

    public required PinballScore Score { get; init; }

    public static SceneObject Build(int side, PinballScore score)
    {
        var face = new Sprite("flipper")
        {
            At = new(3.1f, 0),
            Size = new(7.25f, 1.3f),
            Order = 4,
        };
        var flipper = new SceneObject("Flipper", Layer.Ground, new(side * 9.3f, -0.55f), turn: side * Hangs, tag: Tags.Ground)
        {
            new Polygon(
                new(-0.4f, 0.3f),
                new(0, 0.5f),
                new(Length - 0.2f, 0.26f),
                new(Length, 0),
                new(Length - 0.2f, -0.26f),
                new(0, -0.5f)
            ),
            face,
            new Flipper
            {
                Side = side,
                Face = face,
                Score = score,
            },
        };
        flipper.LocalScale = new(-side, 1);
        return flipper.Moved();
    }

    /// <summary>It strikes.</summary>
    public void React()
    {
        CalmDown();
        Object.TravelTurnBy(-Side * Strikes, SecondsToStrike).Ease(Ease.Linear).Then(Return);
        Object.PlaySound(Clack, 0.6f);
        var middle = Object.ToWorld(new(Length / 2, 0.9f));
        foreach (var thing in World.Physics.InBox(middle, new(Length, 2), Object.Rotation))
            if (thing.Body is { Kind: BodyKind.Dynamic } body)
                Fling(body.Object.Holder(), body);
    }

    protected override void OnContactBegin(in Contact contact) => Feel(contact.Other.Object);

    protected override void OnContactStay(in Contact contact) => Feel(contact.Other.Object);

    private void Feel(SceneObject guest)
    {
        if (busy)
            return;
        busy = true;
        if (guest.Get<SteelBall>() != null)
        {
            this.Do();
            Later(Ready, SecondsToRest);
            return;
        }
        Face.ColourTo(Warning, SecondsUntilStroke);
        this.Do(SecondsUntilStroke);
        Later(Ready, SecondsUntilStroke + SecondsToRest);
    }

    private void Fling(Health? fighter, Body body)
    {
        var way = new Vector2(-Side * OwnRandom.Range(1f, 5f), 21);
        if (fighter == null)
            body.Velocity = way;
        else
            fighter.Throw(way);
        Score.Win(50);
    }

    private void Return() => Object.TravelTurnBy(Side * Strikes, 0.35f);

    /// <summary>On the other device it may have warned in vain, as only the host's strikes.</summary>
    private void Ready()
    {
        busy = false;
        CalmDown();
    }

    private void CalmDown() => Face.ColourTo(Color.White, 0.1f);
}
