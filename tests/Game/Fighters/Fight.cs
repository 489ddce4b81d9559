using Brivo.Fighters;
using Brivo.Games;
using Brivo.Match;
using Brivo.Profile;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Fighters;

/// <summary>Fighters on plain ground, without weapons, bots or a match page.</summary>
internal sealed class Fight : IDisposable
{
    private readonly World.Visit visit;

    /// <param name="teams">One fighter for each.</param>
    public Fight(params int[] teams)
    {
        World = BrivoGame.Create();
        visit = World.Enter();
        World.Spawn(new SceneObject("Ground", Layer.Ground, new(0, -1), tag: Tags.Ground) { new Box(200, 2) });
        Match = World.Spawn(new SceneObject("Match") { new Referee { Record = Record(teams) } }).Need<Referee>();
        for (var slot = 0; slot < teams.Length; slot++)
        {
            Fighters.Add(World.Fighter(new(8 * slot, FighterTemplate.HipHeight), slot, teams[slot]));
        }
        World.Play(0.1f);
    }

    public World World { get; }

    public Referee Match { get; }

    public List<Health> Fighters { get; } = [];

    public static LocalProfile Game => LocalProfile.Instance;

    /// <summary>Pushes a fighter's stick for a moment and lets go, which fires the weapon.</summary>
    public void Fire(Health fighter, Vector2 aim)
    {
        fighter.Fighter.Push(aim);
        World.Frame(0.02f);
        fighter.Fighter.Push(Vector2.Zero);
        World.Frame(0.02f);
    }

    /// <summary>Lets a fighter stand on something heavy that lies loose.</summary>
    public void PutOnParcel(Fighter fighter)
    {
        World.Spawn(
            new SceneObject("Parcel", Layer.Loose, new(0, 1), tag: Tags.Ground)
            {
                new Body { Mass = 200 },
                new Box(8, 2),
            }
        );
        Teleport.Move(fighter, new(0, 2 + FighterTemplate.HipHeight + 1));
    }

    /// <summary>Brings an effect to life as if a fighter's weapon had sent it.</summary>
    public SceneObject Send(SceneObject effect, Fighter owner, Vector2 at, Vector2 velocity)
    {
        var weapon = owner.Object.GetBelow<HeldWeapon>() ?? Weapon.Find("sword")!.GiveTo(owner);
        weapon.Make(effect, weapon.Body!);
        effect.Restart(at);
        if (effect.Get<Body>() is { } body)
            body.Velocity = velocity;
        return effect;
    }

    public static MatchRecord Record(params int[] teams) =>
        new()
        {
            Game = GamePlan.The<Duel>(),
            Mode = teams.Length,
            LineUp = [.. Enumerable.Range(0, 4).Select(slot => slot < teams.Length ? new Entrant { Team = teams[slot] } : null)],
        };

    public void Dispose()
    {
        visit.Dispose();
        World.Dispose();
    }
}
