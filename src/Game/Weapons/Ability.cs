using Brivo.Fighters;
using Brivo.Sound;

namespace Brivo.Weapons;

/// <summary>What a weapon does when it fires: it runs for some physics steps and rests again.</summary>
/// <remarks>
/// What a run changes by <see cref="Changes"/>, by a throw, a pose or a ride is put back by itself, however the run ends;
/// <see cref="End"/> is for the rest.
/// </remarks>
public abstract partial class Ability : Component
{
    private bool made;

    protected Ability() => Enabled = false;

    /// <summary>How many kinds of it there are. Each has a number of its own in the weapon's data, and <see cref="Kind"/> tells which one runs.</summary>
    public int Kinds { get; init; } = 1;

    public HeldWeapon Weapon { get; private set; } = null!;

    public Fighter Owner => Weapon.Owner;

    public int Team => Weapon.Team;

    /// <summary>Steps that are left of the run, this one not counted.</summary>
    public int StepsLeft { get; protected set; }

    /// <summary>Steps that the run began with.</summary>
    public int TotalSteps { get; private set; }

    /// <summary>The aim: where the stick pointed last when it fired, unless the run aims anew.</summary>
    public Vector2 Aim { get; private set; }

    /// <summary>To which side that points, 1 for the right.</summary>
    protected int Side => Aim.X < 0 ? -1 : 1;

    /// <summary>The kind that runs, from 0.</summary>
    public int Kind { get; private set; }

    /// <summary>Steps since it fired, this one counted.</summary>
    protected int Elapsed => TotalSteps - StepsLeft;

    /// <summary>What the run changes on the weapon, its owner or others until it ends.</summary>
    protected Changes Changes { get; } = new();

    /// <summary>It does more with its owner than a blow takes, and so it ends with the fight: whoever has won stands there as he always does.</summary>
    protected virtual bool EndsWithFight => false;

    /// <summary>Somebody has to decide here: what a ray meets, whom a search finds, what a lasting touch does. A copy only follows.</summary>
    protected bool Decides => !Weapon.Copied;

    /// <summary>Starts a run; one that is still going on ends first.</summary>
    public void StartRun(int duration, int kind = 0)
    {
        Enabled = false;
        (StepsLeft, TotalSteps, Aim, Kind) = (duration, duration, Owner.Aim, kind);
        Prepare();
        Enabled = true;
        Begin();
    }

    /// <summary>Makes what it sends out, before the first run.</summary>
    internal void Prepare()
    {
        if (!made)
            Make();
        made = true;
    }

    /// <summary>Once, when the weapon is given to its owner: makes the effects that all runs share.</summary>
    protected virtual void Make() { }

    /// <summary>At every firing.</summary>
    protected virtual void Begin() { }

    /// <summary>In every step of the run.</summary>
    protected virtual void Step() { }

    /// <summary>When the run is over or cut short.</summary>
    protected virtual void End() { }

    /// <summary>Takes the aim from where the stick points by now.</summary>
    protected void AimAnew() => Aim = Owner.Aim;

    /// <summary>Ends the run before its time.</summary>
    protected void Finish() => Weapon.Finish(this);

    protected override void OnCreate() => Weapon = Object.GetAbove<HeldWeapon>()!;

    protected override void OnStep()
    {
        // The run of a copy waits for the end that it is told.
        if (StepsLeft <= 0 && !Decides)
            return;
        StepsLeft--;
        HoldBack();
        if (EndsWithFight && Brawl.Here.Decided)
            Finish();
        else
            Step();
        HoldDown();
        if (!Enabled)
            PutBack();
        else if (StepsLeft <= 0)
            Finish();
    }

    protected override void OnDisable()
    {
        Enabled = false;
        PutBack();
        End();
    }

    /// <summary>All that the run has changed is as before: also what a step still did after it had ended the run. A run that goes on may give it back earlier.</summary>
    protected void PutBack()
    {
        Changes.End();
        Return();
    }

    /// <summary>Until the run ends, a part of the weapon also meets the arena and passes no wall.</summary>
    protected void PutInAction(SceneObject part) => Changes.Set(Trait.Layer, part, Layer.Ability(Team));

    /// <summary>Brings an effect to life, hidden and on the owner's side.</summary>
    /// <param name="link">The body that the effect belongs to.</param>
    /// <param name="under">What it moves with; none leaves it free in the scene.</param>
    protected SceneObject Make(SceneObject effect, Body link, SceneObject? under = null) => Weapon.Make(effect, link, under);

    /// <summary>Shows an effect at a place, or sends it on its way.</summary>
    protected void Send(SceneObject effect, Vector2 at, Vector2 velocity = default, float turn = 0) =>
        Weapon.Send(effect, at, velocity, turn);

    /// <summary>Sends a shot out of a muzzle. An enemy who stands closer to the owner's chest than that gets it where he is.</summary>
    protected void Shoot(SceneObject shot, Vector2 muzzle, Vector2 velocity) =>
        Send(shot, Decides ? Start(shot, muzzle, velocity) : muzzle, velocity);

    /// <summary>As far before the owner as a muzzle is, on the line of the aim: out of what swings, a shot would pass over whoever he aims at, or hit the ground.</summary>
    protected Vector2 OnAim(SceneObject muzzle) => Owner.Chest.Position + Aim * Vector2.Distance(Owner.Chest.Position, muzzle.Position);

    protected static void Play(Clip? clip, float volume = 1) => SoundEffects.Play(clip, volume);

    private Vector2 Start(SceneObject shot, Vector2 muzzle, Vector2 velocity)
    {
        var (chest, way) = (Owner.Chest.Position, velocity.Unit());
        var reach = Vector2.Dot(muzzle - chest, way);
        // Out of a barrel that hasn't come round yet it would begin behind him, and fly through him.
        if (reach < 0)
            muzzle -= reach * way;
        var start = World.Physics.Ray(chest, velocity, reach, Layer.Enemies(Team))?.Point ?? muzzle;
        // A muzzle reaches through the ground; what that stops would begin in it, and stay there.
        var lands = Brawl.Here.Rules.ShotsMeetWalls || shot.Layer != Layer.Weapon(Team) && shot.Get<Collider>() is { IsTrigger: false };
        return lands ? World.Physics.Line(chest, start, Layer.Mask(Layer.Ground))?.Point ?? start : start;
    }
}
