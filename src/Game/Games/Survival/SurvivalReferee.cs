using System.Collections;
using Brivo.Arena;
using Brivo.Fighters;
using Brivo.Kit;
using Brivo.Match;
using Brivo.Sound;

namespace Brivo.Games;

/// <summary>Brings the enemies on in waves, with a breath in between, counts those who fall, and ends the run with the first death of a player.</summary>
public sealed class SurvivalReferee : Referee
{
    private const float SecondsToFirstWave = 2,
        SecondsToFirstEnemy = 1.2f,
        SecondsBetweenEnemies = 1,
        SecondsAfterWave = 4;

    /// <summary>Whoever has less health is in need.</summary>
    public const float Need = 0.35f;

    private const int MostAtOnce = 4;

    private const float EnemyDistance = 20;

    /// <summary>So far outside the picture nothing of an enemy is seen.</summary>
    private const float Hidden = 2;

    /// <summary>Enemies farther from all players, and so far outside the picture, come on anew.</summary>
    private const float LostDistance = 34,
        LostOutside = LostDistance - EnemyDistance;

    private static readonly Clip Point = new("survival point", s => s.Sine(0.14f, 660).And.Sine(0.3f, 990).Volume(0.5f));
    private static readonly Clip Horn = new(
        "wave comes",
        s =>
            s.Saw(0.9f, 147)
                .Thick(0.3f)
                .Low(900, 500)
                .Rise(0.08f)
                .Hold(0.4f)
                .Room(0.4f)
                .And.Saw(0.9f, 220)
                .Thick(0.3f)
                .Low(900, 500)
                .Rise(0.08f)
                .Hold(0.4f)
                .Volume(0.6f)
    );

    private const float FloatingHeight = 8;

    private readonly FloatingScore scoreboard = new();
    private readonly List<ReturningEnemy> enemies = [];
    private readonly HealingHeart heart = new();
    private readonly SceneObject best = Widgets.Text("", Widgets.Words(30));
    private int beaten,
        bestBefore;
    private bool helped;

    /// <summary>Where all float, however far the players get; none where gravity keeps them down.</summary>
    private SceneObject? middle;

    public int Score { get; private set; }

    /// <summary>More than ever before.</summary>
    public bool IsRecord => bestBefore > 0 && Score > bestBefore;

    /// <summary>From 1.</summary>
    public int WaveNumber { get; private set; }

    /// <summary>Who has ended the run; none where the land did.</summary>
    public EnemyKind? Killer { get; private set; }

    /// <summary>The slot of the player whose death has ended it.</summary>
    public int BeatenSlot { get; private set; }

    public override IEnumerable<(string Name, double Value)> Figures => [("score", Score), ("wave", WaveNumber), ("beaten", beaten)];

    private int Fighting => enemies.Count(static unit => unit.Fights);

    private IEnumerable<Fighter> Heroes => Living.Where(static one => one.Team != ReturningEnemy.Team);

    /// <summary>None for players, and for nobody.</summary>
    public EnemyKind? KindOf(Fighter? enemy) => enemy == null ? null : enemies.Find(unit => unit.Fighter == enemy)?.Kind;

    protected override void OnStart()
    {
        base.OnStart();
        (Score, WaveNumber, bestBefore) = (Record.Score, Record.Stage, World.Saves.Get(StoreKey.BestSurvival, 0));
        World.Spawn(heart.Object);
        World.Spawn(EdgeArrow.Build(Hue.Pink.Face, () => heart.Object.Active && !IsOver ? heart.Object.Position : null));
        Later(Begin, 0.1f);
        Run(Rounds());
        Repeat(Gather, 1, 1);
    }

    protected override void FighterFell(Health fighter)
    {
        if (IsOver)
            return;
        if (fighter.Team != ReturningEnemy.Team)
        {
            (Killer, BeatenSlot) = (KindOf(fighter.Killer), Array.IndexOf(MatchOpening.Instance!.Players, fighter.Object));
            FollowCamera.TurnTo(fighter.Fighter.Chest);
            End();
            return;
        }
        beaten++;
        var worth = enemies.Find(unit => unit.Fighter == fighter.Fighter)!.Die();
        Score += worth;
        // Whoever leaves before the end has reached it, too.
        World.Saves.Raise(StoreKey.BestSurvival, Score);
        best.Need<Label>().Text = SurvivalTexts.Best(Math.Max(bestBefore, Score));
        scoreboard.Show(Score);
        FloatingScore.Rise($"+{worth}", fighter.Fighter.OverHead(1.5f));
        SoundEffects.Play(Point, 0.6f);
    }

    /// <summary>Nobody wins: there is always another wave.</summary>
    protected override int Winner() => -1;

    protected override bool IsGlad(Fighter fighter) => fighter.Team == ReturningEnemy.Team;

    /// <summary>The picture shows the beaten player on the ground, and there is ground below everybody: whoever a booster has thrown up comes down to him.</summary>
    protected override Celebration Gladness() => new() { FallingReach = 60 };

    private void Begin()
    {
        if (!Brawl.Here.Rules.HasGravity)
            World.Spawn(middle = new("Middle", at: new(0, FloatingHeight)) { new StaysWithPlayers() });
        foreach (var one in Heroes)
        {
            KeepNear(one);
            one.Health.BodyStays = true;
            if (Heroes.FirstOrDefault(other => other != one) is { } friend)
                one.Object.Add(new StaysWithFriend { Fighter = one, Friend = friend });
        }
        FollowCamera.Frame(Heroes.Select(static one => one.Chest));
        ShowBest();
        if (Heroes.FirstOrDefault() is not { } hero)
            return;
        World.Spawn(scoreboard.Build(hero));
        scoreboard.Show(Score);
    }

    /// <summary>What there is to beat stands in a corner. In the end it is among the figures of the run.</summary>
    private void ShowBest()
    {
        best.Need<Label>().Text = SurvivalTexts.Best(bestBefore);
        World.Spawn(best.At(Anchor.TopLeft, 32, -36).InTall(Anchor.TopLeft, 32, -44, 1.5f), Banners.Instance!.Object);
        Decided.Add(() => best.Active = false);
    }

    private IEnumerator Rounds()
    {
        yield return Wait.Seconds(SecondsToFirstWave);
        while (!IsOver)
        {
            var wave = EnemyWave.Of(++WaveNumber, Heroes.Count(), World.Random);
            helped = false;
            Announce(wave);
            yield return Wait.Seconds(SecondsToFirstEnemy);
            var (called, untilNext) = (0, 0f);
            while (!IsOver && (called < wave.Kinds.Count || Fighting > 0))
            {
                var hasRoom = Fighting == 0 || untilNext <= 0 && Fighting < MostAtOnce;
                if (called < wave.Kinds.Count && hasRoom)
                {
                    Call(wave.Kinds[called++], wave.Skill);
                    untilNext = wave.Haste;
                }
                yield return Wait.Seconds(SecondsBetweenEnemies);
                untilNext -= SecondsBetweenEnemies;
            }
            OfferHeart();
            yield return Wait.Seconds(SecondsAfterWave);
        }
    }

    private void Announce(EnemyWave wave)
    {
        Banners.Instance?.Say(SurvivalTexts.Wave(WaveNumber), 92, Color.White, 1.2f, WordsHeight);
        if (wave.News is { } news)
            Banners.Instance?.Say($"{news.Title}!", 60, news.Colour, 1.4f, 186);
        SoundEffects.Play(Horn, 0.5f);
    }

    /// <summary>Somebody of that kind comes, if one is resting the same as before.</summary>
    private void Call(EnemyKind kind, int skill)
    {
        var unit = enemies.Find(one => one.Kind == kind && one.Fighter == null);
        if (unit == null)
        {
            enemies.Add(unit = new ReturningEnemy { Kind = kind });
            World.Spawn(new SceneObject(kind.English) { unit });
            World.Spawn(EdgeArrow.Build(kind.Colour, () => unit.Fights && !IsOver ? unit.Fighter!.Chest.Position : null));
        }
        // A run begins with a fight.
        unit.Come(Edge(), skill, atOnce: WaveNumber == Record.Stage + 1);
        KeepNear(unit.Fighter!);
    }

    private void KeepNear(Fighter fighter) => fighter.Chest.Object.Need<PullBack>().StaysNear = middle;

    /// <summary>The ground just outside the picture, on a side with room for it.</summary>
    private Vector2 Edge()
    {
        var (low, high) = (Heroes.Min(static hero => hero.Chest.Position.X), Heroes.Max(static hero => hero.Chest.Position.X));
        // It lags behind whoever runs, and is wider where two are in it.
        var view = World.Stage.Camera!.View;
        var (left, right) = (low - Away(low - view.Left), high + Away(view.Right - high));
        var x = World.Random.Chance(0.5f) ? right : left;
        if (x is < Course.Start + 4 or > Course.End - 4)
            x = left + right - x;
        var nearest = Heroes.MinBy(hero => MathF.Abs(hero.Chest.Position.X - x))!;
        var above = new Vector2(x, nearest.Chest.Position.Y + 6);
        return above with { Y = World.Physics.GroundBelow(above, 60)?.Y ?? 0 };

        static float Away(float edge) => Math.Max(edge + Hidden, EnemyDistance);
    }

    /// <summary>Enemies who have lost the players come on anew, or a wave would never end. Once in a wave, whoever is in need finds a heart.</summary>
    private void Gather()
    {
        if (!helped && Heroes.Any(static hero => hero.Health.Amount < Need))
        {
            helped = true;
            OfferHeart();
        }
        foreach (var unit in enemies)
            if (
                !IsOver
                && unit.Fights
                && Heroes.All(hero => Vector2.Distance(hero.Chest.Position, unit.Fighter!.Chest.Position) > LostDistance)
                && !World.Stage.Camera!.View.Grow(LostOutside).Contains(unit.Fighter!.Chest.Position)
            )
                unit.Move(Edge());
    }

    /// <summary>Hangs a heart up near the players, unless one still waits for them.</summary>
    private void OfferHeart()
    {
        // It leaves nobody who is on his way to it while the other one is farther off.
        if (!IsOver && Heroes.MinBy(hero => Vector2.Distance(hero.Chest.Position, heart.Object.Position)) is { } hero)
            heart.Come(hero.Chest.Position);
    }
}
