namespace Brivo.Duel;

/// <summary>Keeps the list of living fighters and decides when a round is over.</summary>
public sealed partial class StickmanManag : Component
{
    /// <summary>That of the running match; none outside one.</summary>
    public static StickmanManag? Instance => World.Current.Shared<StickmanManag>();

    /// <summary>The living, in the order in which they joined.</summary>
    public List<PlayerDirection> targets { get; } = [];

    /// <summary>Of the first living fighter at the last death; −1 is a draw.</summary>
    public int WinningTeam { get; private set; } = -1;

    /// <summary>The round is decided.</summary>
    public bool endGame { get; private set; }

    protected override void OnCreate() => World.Share(this);

    /// <summary>Called right after a dead fighter was taken out of the list.</summary>
    public void StickmanRemoved()
    {
    }
}
