using System.Collections;
using Brivo.Fighters;

namespace Brivo.Arena;

/// <summary>A bird, huge from in here. It hovers outside the bubble, looks in, and stabs through the skin.</summary>
public sealed class Hummingbird : Component
{
    private const float SecondsToFirstStab = 4,
        SecondsToRest = 4.5f,
        SecondsToLook = 1.5f,
        SecondsToStab = 0.3f,
        SecondsInside = 0.35f,
        SecondsToReturn = 0.5f;

    /// <summary>From the skin of the bubble.</summary>
    private const float WaitingDistance = 34,
        HoveringDistance = 5.6f,
        BeakDepth = 11;

    private static readonly HitSounds Prick = new()
    {
        Hit =
        [
            new("bird pricks", s => s.Triangle(0.1f, 1900, 700).Drive(2).And.Noise(0.05f).High(2600).And.Sine(0.2f, 260, 90).Volume(0.6f)),
        ],
    };

    private static readonly Clip Hum = new(
        "hummingbird",
        s =>
            s.Saw(1.5f, 92, 104)
                .Thick(0.4f)
                .Tremble(38, 0.9f)
                .Band(500, 700, 0.8f)
                .Rise(0.3f)
                .Hold(0.7f)
                .And.Sine(0.12f, 2600, 3600)
                .At(0.7f)
                .Volume(0.5f)
                .And.Sine(0.1f, 3000, 2300)
                .At(0.9f)
                .Volume(0.5f)
    );

    /// <summary>Where it can come from: radians on the skin.</summary>
    private static readonly float[] Places = [0.35f, 2.79f, 1.2f, 1.94f, 0.05f, 3.09f];

    public required SceneObject Danger { get; init; }

    public static SceneObject Build()
    {
        var danger = new SceneObject("Threat", Layer.Lava)
        {
            new Box(17, 3.4f) { At = new(13, 0), IsTrigger = true },
        }.Hidden();
        return new SceneObject("Hummingbird", at: new(0, 60))
        {
            new SceneObject("Beak", Layer.Lava, new(3.4f, 0), tag: Tags.Hazard)
            {
                new Capsule(4.4f, 0.5f) { IsTrigger = true },
                new KillZone
                {
                    Harm = 0.15f,
                    Speed = 30,
                    HitSounds = Prick,
                },
            },
            new Sprite("hummingbird") { At = new(1.1f, 0), Order = 42 },
            new SceneObject("Wing", at: new(-1, 0.3f), turn: 60)
            {
                new Sprite("hummingbird-wing") { At = new(0, 1.7f), Order = 43 },
                new Sway { Degrees = 38, Seconds = 0.12f },
            },
            danger,
            new Hummingbird { Danger = danger },
        }.Moved();
    }

    protected override void OnStart() => Run(Visit());

    private IEnumerator Visit()
    {
        yield return Wait.Seconds(SecondsToFirstStab);
        while (true)
        {
            var turn = OwnRandom.Pick(Places);
            var place = BubbleSkin.Middle + BubbleSkin.At(turn);
            var inwards = (BubbleSkin.Middle - place).Unit();
            Object.LocalScale = new(1, inwards.X < 0 ? -1 : 1);
            Object.Position = place - inwards * WaitingDistance;
            Object.Rotation = MathHelper.ToDegrees(MathF.Atan2(inwards.Y, inwards.X));
            Object.PlaySound(Hum, 0.5f);
            Fly(place - inwards * HoveringDistance, 0.7f, Ease.OutCubic);
            Danger.Active = true;
            yield return Wait.Seconds(SecondsToLook);
            Fly(place + inwards * (BeakDepth - 5.6f), SecondsToStab, Ease.InCubic);
            yield return Wait.Seconds(SecondsToStab + SecondsInside);
            Danger.Active = false;
            Fly(place - inwards * HoveringDistance, SecondsToReturn, Ease.OutCubic);
            yield return Wait.Seconds(SecondsToReturn);
            Fly(place - inwards * WaitingDistance, 1.2f, Ease.InCubic);
            yield return Wait.Seconds(SecondsToRest);
        }
    }

    private void Fly(Vector2 to, float seconds, Ease ease)
    {
        var from = Object.Position;
        World
            .Tweens.Value(Object, "flight", () => 0, 1, seconds, share => Object.TravelTo(Vector2.Lerp(from, to, share)))
            .InSteps()
            .Ease(ease);
    }
}
