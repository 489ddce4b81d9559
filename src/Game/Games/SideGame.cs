using Brivo.Match;

namespace Brivo.Games;

/// <summary>One of several games behind the same door. It says itself where it is played.</summary>
/// <param name="number">Its place among them, from 0.</param>
public abstract class SideGame(Door door, int number) : GamePlan
{
    public override IReadOnlyList<Door> Doors { get; } = [door];

    public override int Number => number;

    public override bool PlayersChooseArena => false;

    public override Clip Music(MatchRecord match) => Sound.Music.Games;
}
