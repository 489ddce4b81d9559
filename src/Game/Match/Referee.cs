using Brivo.Fighters;
using Brivo.Kit;
using Brivo.Profile;
using Brivo.Services;
using Brivo.Sound;

namespace Brivo.Match;

/// <summary>Watches over the living fighters of a match, and decides when it is over and who has won.</summary>
/// <remarks>Here the last team that lives wins; a game that ends otherwise derives its own.</remarks>
public class Referee : Component
{
    /// <summary>A match that was over sooner pays nothing.</summary>
    private const float LeastPaidTime = 2.5f;

    /// <summary>Whoever dies this soon after the last opponent makes it a draw.</summary>
    private const float DrawTime = 0.04f;

    /// <summary>Wherever they cost no health at first: a match that only a fall decides could last for ever.</summary>
    private const float SecondsUntilBlowsHurt = 60;

    private Brawl brawl = null!;
    private double began;

    /// <summary>That of the running match; none outside one.</summary>
    public static Referee? Instance => World.Current.Shared<Referee>();

    public required MatchRecord Record { get; init; }

    /// <summary>The living, in the order in which they joined.</summary>
    public List<Fighter> Living => brawl.Living;

    /// <summary>The team that leads, or has won; −1 for nobody.</summary>
    public int WinningTeam { get; protected set; } = -1;

    /// <summary>The fight is over; a moment later the match is decided for good.</summary>
    public bool IsOver { get; protected set; }

    /// <summary>How the match has ended, once it is decided for good.</summary>
    public MatchResult? Result { get; private set; }

    /// <summary>The match is decided for good, and has been counted and paid.</summary>
    public Signal Decided { get; } = new();

    /// <summary>What else there is to tell of how it went, such as goals or a distance.</summary>
    public virtual IEnumerable<(string Name, double Value)> Figures => [];

    /// <summary>The word with which it ends; none where there is nothing left to say.</summary>
    public virtual string? LastWord => Texts.KnockedOut;

    /// <summary>How far above the middle of the picture large words stand.</summary>
    protected static float WordsHeight => MatchOpening.Instance!.Arena.WordsHeight;

    protected float Seconds => (float)(World.Time.Now - began);

    private static WinnerCamera? WinnerCamera => World.Current.Stage.Camera?.Object.Get<WinnerCamera>();

    protected override void OnCreate()
    {
        World.Share(this);
        brawl = Brawl.Here;
        brawl.Fell.Add(FighterFell);
    }

    protected override void OnStart()
    {
        began = World.Time.Now;
        // A game without such rules has an end of its own.
        if (Record.Game.OpenRules.Any())
            Later(LetBlowsHurt, SecondsUntilBlowsHurt);
    }

    /// <summary>A fighter has died, and is no longer among the living.</summary>
    protected virtual void FighterFell(Health fighter)
    {
        if (IsOver || Living.Count == 0)
            return;
        WinningTeam = Living[0].Team;
        if (Living.TrueForAll(one => one.Team == WinningTeam))
            End();
        else
            SoundEffects.Play(CommonSounds.Knockout);
    }

    private void LetBlowsHurt()
    {
        if (IsOver || brawl.Rules is { BlowsHurt: true, DamageFactor: >= 1 })
            return;
        brawl.Rules = brawl.Rules with { BlowsHurt = true, ShowsHealth = true, DamageFactor = Math.Max(1, brawl.Rules.DamageFactor) };
        brawl.ShowHealth();
        Banners.Instance?.Say(Texts.BlowsHurt, 92, Hue.Amber.Light, 1.2f, WordsHeight);
        SoundEffects.Play(CommonSounds.Go, 0.7f);
    }

    /// <summary>The match is over; a moment later it is decided for good.</summary>
    protected void End()
    {
        IsOver = true;
        Later(Conclude, DrawTime);
        WinnerCamera?.Dwell();
    }

    /// <summary>Decides for good what is over, unless the fight is run elsewhere. Whoever leaves doesn't wait for it.</summary>
    public void Conclude()
    {
        if (IsOver && Result == null && !brawl.Object.Elsewhere)
            Decide(Winner());
    }

    /// <summary>Who has won, now that it is decided for good; −1 for nobody.</summary>
    protected virtual int Winner() => Living.Count == 0 ? -1 : WinningTeam;

    /// <summary>Ends the match for good. Where the fight is run elsewhere, that is told from there.</summary>
    public void Decide(int winner)
    {
        (IsOver, WinningTeam) = (true, winner);
        SoundEffects.Play(CommonSounds.Knockout);
        Celebrate();
        brawl.Decided = true;
        var gains = Record.Game.Worth(Record, WinningTeam, World.Random);
        var result = new MatchResult(
            Record.WonBy(WinningTeam),
            WinningTeam,
            Seconds < LeastPaidTime ? gains with { Experience = 0, Coins = 0 } : gains
        );
        Result = result with { Gains = Record.Game.Settle(result, LocalProfile.Instance) };
        GameServices.Instance.Analytics.RoundEnded(gains.HumanPresent, gains.HumanWon);
        Decided.Tell();
    }

    /// <summary>Whoever has won is glad, and is seen from near.</summary>
    private void Celebrate()
    {
        // Whatever pulled until now, it pulls down again.
        World.Physics.Gravity = Physics.UsualGravity;
        if (Living.FindAll(fighter => fighter.Team == WinningTeam) is { Count: > 0 } winners)
            WinnerCamera?.Show(winners);
        else if (!Living.Exists(static fighter => MatchOpening.Instance?.Players.Contains(fighter.Object) == true))
            WinnerCamera?.ShowBeaten();
        else
            WinnerCamera?.Skip();
        // Nobody who was beaten hangs on a winner's weapon.
        foreach (var player in MatchOpening.Instance?.Players ?? [])
            if (player.OrNone()?.Need<Health>() is { IsDead: true } beaten)
                foreach (var shape in beaten.Object.GetAllBelow<Collider>())
                    shape.Object.Layer = Layer.Passing;
        foreach (var fighter in Living)
        {
            fighter.Push(Vector2.Zero);
            fighter.TakeStick(this);
            fighter.Controls.Take(this, fighter);
            if (IsGlad(fighter))
                fighter.Object.Add(Gladness());
        }
    }

    /// <summary>How those who are glad show it.</summary>
    protected virtual Celebration Gladness() => new();

    /// <summary>Not everybody who still stands has won: some games are lost without a fall.</summary>
    protected virtual bool IsGlad(Fighter fighter) => fighter.Team == WinningTeam;
}
