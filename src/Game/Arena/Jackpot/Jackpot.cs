namespace Brivo.Arena;

/// <summary>Before a slot machine that nobody can stop. Three coins, hearts or bombs: what it shows comes down on everybody.</summary>
public sealed class Jackpot() : ArenaPlan(33, "Jackpot", "Trúng lớn")
{
    private const float Card = 7;

    public override IReadOnlyList<Vector2> Starts { get; } = [new(-6, 0), new(6, 0), new(-15, Card), new(15, Card)];

    public override Sky Sky { get; } = new(new(0.8f, 0.1f, 0.3f), new(0.196f, 0.745f, 0.196f));

    public override Clip? Music => Sound.Music.Games;

    public override SceneObject Build() =>
        new(Name)
        {
            Scenery.Wall("jackpot-hall", foot: -8, height: 26, speed: 0.9f),
            SlotMachine.Build(new(0, 7)),
            Casino.Counter(),
            Casino.Chips(-22.6f, 2.4f),
            Casino.Chips(22.6f, 2.4f),
            Casino.Card("jackpot-card-red", -15, Card),
            Casino.Card("jackpot-card-black", 15, Card),
        };
}
