using Brivo.Fighter;
using Brivo.Match;
using Brivo.Sound;
using Brivo.Weapons;

namespace Brivo.Games;

/// <summary>Brings the enemies on, counts those who fall, and ends the run with the first death of a player.</summary>
public sealed class SurvivorMapGeneration : StickmanManag
{
    /// <summary>The enemies' team, and the slot whose place they take.</summary>
    private const int Enemies = 1, Slot = 2;

    /// <summary>Seconds between two arrivals, how far from a player they come on, and how long a fallen one stays.</summary>
    private const float Pause = 2.2f, Away = 21, Rest = 2;

    /// <summary>Most at once.</summary>
    private const int Most = 4;

    private static readonly Clip Point = new("survival point", s => s.Sine(0.14f, 660).And.Sine(0.3f, 990).Volume(0.5f));

    private readonly suiveur board = new();
    private int deaths;

    /// <summary>The run's score.</summary>
    public int TimeRecord { get; private set; }

    public override IEnumerable<(string Name, double Value)> Figures => [("score", TimeRecord), ("beaten", deaths)];

    private IEnumerable<PlayerDirection> Heroes => targets.Where(static one => one.Team != Enemies);

    protected override void OnStart()
    {
        base.OnStart();
        TimeRecord = Record.Stage;
        Later(Begin, 0.1f);
        Repeat(Call, 3, Pause);
    }

    protected override void StickmanRemoved(CharHP fighter)
    {
        if (endGame)
            return;
        if (fighter.Team != Enemies)
        {
            End();
            return;
        }
        // 1, 2, 2, 3, 3, 4, 4, and so on, up to a limit.
        deaths++;
        TimeRecord += Math.Min(1 + deaths / 2, 5);
        board.Show(TimeRecord);
        soundEffectManag.Play(Point, 0.6f);
        foreach (var sprite in fighter.Object.GetAllBelow<Sprite>())
            sprite.FadeTo(0, Rest);
        Later(() => fighter.Object.Destroy(), Rest);
    }

    /// <summary>Nobody wins: there is always another enemy.</summary>
    protected override int Winner() => -1;

    private void Begin()
    {
        World.Stage.Camera!.Object.Need<FollowCamera>().Bodies.AddRange(Heroes.Select(static one => one.Chest));
        if (Heroes.FirstOrDefault() is not { } hero)
            return;
        World.Spawn(board.Build(hero));
        board.Show(TimeRecord);
    }

    /// <summary>Another enemy comes, if there is room for one.</summary>
    private void Call()
    {
        if (endGame || targets.Count(static one => one.Team == Enemies) >= Math.Min(Most, 1 + deaths / 5) || Heroes.FirstOrDefault() is not { } hero)
            return;
        var side = World.Random.Chance(0.5f) ? 1 : -1;
        var x = hero.Chest.Position.X + Away * side;
        if (x is < Course.Start + 4 or > Course.End - 4)
            x = hero.Chest.Position.X - Away * side;
        var floor = World.Physics.Ray(new(x, hero.Chest.Position.Y + 6), -Vector2.UnitY, 60, Layer.Mask(Layer.Ground))?.Point.Y ?? 0;

        var enemy = Stickman.Build(Slot);
        var fighter = enemy.Need<PlayerDirection>();
        (fighter.Health.Hp, fighter.Health.damRedu) = (Math.Min(1, 0.3f + 0.02f * deaths), 1);
        World.Spawn(enemy, new Vector2(x, floor + Stickman.HipHeight + 0.3f));
        fighter.Health.InitPlayer(Enemies, 1);
        SetColour.Paint(fighter, new(Outfit.Ink), byTeam: true);
        fighter.Drive(new BotAi { level = Math.Min(2, deaths / 8) });
        World.Random.Pick(Weapon.All).GiveTo(fighter);
    }
}
