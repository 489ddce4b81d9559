using Brivo.Fighter;
using Brivo.Profile;
using Brivo.Services;
using Brivo.Sound;

namespace Brivo.Match;

/// <summary>Keeps the list of living fighters, decides when a round is over, and pays for it.</summary>
public sealed class StickmanManag : Component
{
    /// <summary>A match that was over sooner pays nothing.</summary>
    private const float LeastTime = 2.5f;

    /// <summary>Whoever dies this soon after the last opponent makes it a draw.</summary>
    private const float Draw = 0.04f;

    private double began;

    /// <summary>That of the running match; none outside one.</summary>
    public static StickmanManag? Instance => World.Current.Shared<StickmanManag>();

    /// <summary>The living, in the order in which they joined.</summary>
    public List<PlayerDirection> targets { get; } = [];

    /// <summary>The team of the first living fighter at the last death; −1 for nobody.</summary>
    public int WinningTeam { get; private set; } = -1;

    /// <summary>Only one team is left.</summary>
    public bool endGame { get; private set; }

    /// <summary>What the round has paid, once it is decided for good.</summary>
    public MatchGains? Result { get; private set; }

    /// <summary>The round is decided for good, and has been counted and paid.</summary>
    public Signal Decided { get; } = new();

    private static WinCam? View => cameraDualJoystick.Instance?.Object.Get<WinCam>();

    private static GameManager Game => GameManager.instance;

    protected override void OnCreate() => World.Share(this);

    protected override void OnStart() => began = World.Time.Now;

    /// <summary>Called right after a dead fighter was taken out of the list.</summary>
    public void StickmanRemoved()
    {
        if (endGame || targets.Count == 0)
            return;
        WinningTeam = targets[0].Team;
        endGame = targets.TrueForAll(fighter => fighter.Team == WinningTeam);
        if (endGame)
        {
            if (!Object.Elsewhere)
                Later(setEndGame, Draw);
            View?.Dwell();
        }
        else
        {
            cameraDualJoystick.Instance?.CamChange();
            soundEffectManag.Play(CommonSounds.Knockout);
        }
    }

    /// <summary>The last blow counts. Where the match is run elsewhere, it is decided when it is there.</summary>
    public void setEndGame()
    {
        if (targets.Count == 0)
        {
            WinningTeam = -1;
            View?.Skip();
            cameraDualJoystick.Instance?.CamChange();
        }
        else
            cameraDualJoystick.Instance?.endGamer(targets[0].Belly.Object);
        pointVictoryCalc();
        soundEffectManag.Play(CommonSounds.Knockout);
        foreach (var fighter in targets)
        {
            fighter.Controls.Take(this, fighter, fighter.Object.Need<humCont>(), fighter.Object.Need<BotAi>());
            fighter.Push(Vector2.Zero);
            fighter.Object.Add(new Hover());
        }
        EndGameCalculation();
    }

    private void pointVictoryCalc()
    {
        for (var slot = 0; slot < 4; slot++)
            if (Game.TeamPl[slot] == WinningTeam)
                Game.VictoryPl[slot]++;
    }

    private void EndGameCalculation()
    {
        var gains = MatchGains.Of(Game.TypePl, Game.TeamPl, WinningTeam, Game.Mode, World.Random);
        Result = Game.Earn(World.Time.Now - began < LeastTime ? gains with { Experience = 0, Coins = 0 } : gains);
        GameServices.Instance.Analytics.RoundEnd(gains.HumanPresent, gains.HumanWon);
        if (Game.Mode == Modes.Boss && WinningTeam == 0)
            Game.BossBeaten();
        Decided.Tell();
    }
}
