using Brivo.Sound;

namespace Brivo.Arena;

/// <summary>Spins its reels every few seconds. Three alike let it rain; otherwise it was nothing.</summary>
public sealed class SlotMachine : Component
{
    private const float SecondsToRest = 4.5f,
        SecondsToSpin = 1.3f,
        SecondsBetweenReels = 0.5f;
    private const float Space = 5.3f;

    /// <summary>The share of spins that end with three alike.</summary>
    private const float Luck = 0.75f;

    private static readonly Clip Whirr = new(
        "reels spin",
        s =>
            s.Noise(2.2f)
                .Band(1100, 700)
                .Tremble(24, 0.9f)
                .Hold(1.4f)
                .And.Triangle(2.2f, 420, 300)
                .Tremble(24, 0.9f)
                .Hold(1.4f)
                .Volume(0.5f)
    );
    private static readonly Clip Stop = new("reel stops", s => s.Metal(0.3f, 760).And.Triangle(0.09f, 240, 110).Drive(3));
    private static readonly Clip Jingle = new(
        "jackpot",
        s =>
            s.Square(0.12f, 784)
                .Low(4200)
                .And.Square(0.12f, 988)
                .At(0.11f)
                .Low(4200)
                .And.Square(0.12f, 1175)
                .At(0.22f)
                .Low(4200)
                .And.Square(0.6f, 1568)
                .At(0.33f)
                .Vibrato(8, 0.4f)
                .Low(4200)
                .And.Metal(1, 1900)
                .At(0.33f)
                .Volume(0.5f)
    );
    private static readonly Clip Pity = new(
        "no luck",
        s =>
            s.Saw(0.3f, 311, 293)
                .Low(1100)
                .And.Saw(0.3f, 277, 262)
                .At(0.3f)
                .Low(1100)
                .And.Saw(0.8f, 233, 208)
                .At(0.6f)
                .Vibrato(6, 0.5f)
                .Low(1100)
    );

    private int[] result = [];
    private int stopped;

    public required Reel[] Reels { get; init; }

    public required PrizeRain[] Prizes { get; init; }

    public required SceneObject Lever { get; init; }

    public static SceneObject Build(Vector2 middle)
    {
        var reels = new Reel[3];
        for (var i = 0; i < reels.Length; i++)
            reels[i] = new()
            {
                Strip = new("jackpot-reel")
                {
                    At = new((i - 1) * Space, 0),
                    Size = new(4.6f, 5),
                    Tiled = true,
                    Order = -299,
                },
            };
        var lever = new SceneObject("Lever", at: new(11.6f, -1))
        {
            new Sprite("jackpot-lever") { At = new(0, 2.6f), Order = -302 },
        };
        PrizeRain[] prizes = [Coin.Rain(), Heart.Rain(), JackpotBomb.Rain()];
        return new("Machine", at: middle)
        {
            new Sprite("jackpot-machine") { Order = -301 },
            reels.Select(reel => reel.Strip),
            reels,
            prizes,
            lever,
            new Sprite("jackpot-glass") { Order = -298 },
            new SceneObject("Roof", Layer.Ground, tag: Tags.Ground)
            {
                new Box(6, 0.6f) { At = new(0, 5.8f) },
                new OneWay(),
            },
            new SlotMachine
            {
                Reels = reels,
                Prizes = prizes,
                Lever = lever,
            },
        };
    }

    protected override void OnStart() => Later(Pull, 2);

    private void Pull()
    {
        var chance = OwnRandom;
        var first = chance.Range(0, Prizes.Length);
        result = chance.Chance(Luck) ? [first, first, first] : [first, first, (first + chance.Range(1, Prizes.Length)) % Prizes.Length];
        Lever.TurnTo(-70, 0.25f).Then(() => Lever.TurnTo(0, 0.5f));
        foreach (var reel in Reels)
            reel.Spins = true;
        SoundEffects.Play(Whirr, 0.2f);
        stopped = 0;
        Repeat(Halt, SecondsToSpin, SecondsBetweenReels);
    }

    private void Halt()
    {
        Reels[stopped].Show(result[stopped]);
        SoundEffects.Play(Stop, 0.35f);
        if (++stopped < Reels.Length)
            return;
        Cancel(Halt);
        Later(Pull, SecondsToRest);
        var won = result[1] == result[2];
        SoundEffects.Play(won ? Jingle : Pity, 0.5f);
        if (won)
            Prizes[result[0]].Pour();
    }
}
