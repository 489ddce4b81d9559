namespace Brivo.Profile;

/// <summary>What the player has chosen for the matches of the local game: he chooses among what he owns, and finds it again the next time.</summary>
internal sealed class LocalChoices : MatchChoices
{
    private readonly LocalProfile own;

    public LocalChoices(LocalProfile own)
    {
        this.own = own;
        (Players[0].Kind, Players[1].Kind) = (0, 1);
    }

    public override Unlockables Unlocks => own.Unlocks;

    /// <summary>Those that the player has, less those that he took out.</summary>
    public override IReadOnlyList<int> RandomWeapons() =>
        [.. base.RandomWeapons().Where(number => Unlocks.Weapons[number - 1] && Unlocks.RandomWeapons[number - 1])];

    public override bool IsInDraw(int arena) => Unlocks.InDraw(arena);

    /// <summary>Who wants a random one of none is told so.</summary>
    public override bool MaySwitchDraw(int arena) => true;

    public override void Save() => own.SaveChoices();

    protected override void StoreDraw(int arena, bool isIn) => Unlocks.RandomArenas.Put(arena, isIn);
}
