using Brivo.Fighter;
using Brivo.Sound;

namespace Brivo.Weapons;

/// <summary>What a weapon does when it fires: it runs for some physics steps and rests again.</summary>
/// <remarks>Whatever a run changes on the owner or the weapon, <see cref="End"/> puts back; it is called however the run ends.</remarks>
public abstract class ABILITY_CLASS : Component
{
    private bool made;
    private SceneObject? inAction;

    protected ABILITY_CLASS() => Enabled = false;

    /// <summary>The weapon that it is part of.</summary>
    public WEAPON_CLASS weapon { get; private set; } = null!;

    /// <summary>The fighter who fired it.</summary>
    public PlayerDirection Owner { get; private set; } = null!;

    /// <summary>Steps that are left of the run, this one not counted.</summary>
    public int time { get; protected set; }

    /// <summary>Steps that the run began with.</summary>
    public int TotalTime { get; private set; }

    /// <summary>The aim: where the stick pointed last when it fired.</summary>
    public Vector2 PowerHit { get; private set; }

    /// <summary>The number under which the weapon fired it.</summary>
    public int numAb { get; private set; }

    public int Team { get; private set; }

    /// <summary>Steps since it fired, this one counted.</summary>
    protected int Elapsed => TotalTime - time;

    /// <summary>Starts a run; one that is still going on ends first.</summary>
    public void activated(int duration, PlayerDirection owner, int ability, int team)
    {
        Enabled = false;
        (time, TotalTime, Owner, PowerHit, numAb, Team) = (duration, duration, owner, owner.dirPower, ability, team);
        if (!made)
            Make();
        made = true;
        Enabled = true;
        Begin();
    }

    /// <summary>Once, before the first run: makes the effects that all runs share.</summary>
    protected virtual void Make() { }

    /// <summary>At every firing.</summary>
    protected virtual void Begin() { }

    /// <summary>In every step of the run.</summary>
    protected virtual void Step() { }

    /// <summary>When the run is over or cut short.</summary>
    protected virtual void End() { }

    protected override void OnCreate() => weapon = Object.GetAbove<WEAPON_CLASS>()!;

    protected override void OnStep()
    {
        time--;
        Step();
        if (time <= 0)
            Enabled = false;
    }

    protected override void OnDisable()
    {
        Enabled = false;
        if (inAction != null)
            inAction.Layer = Layer.Weapon(Team);
        inAction = null;
        End();
    }

    /// <summary>Until the run ends, a part of the weapon also meets the arena and passes no wall.</summary>
    protected void PutInAction(SceneObject part)
    {
        inAction = part;
        part.Layer = Layer.Ability(Team);
    }

    /// <summary>Brings an effect to life, hidden and on the owner's side.</summary>
    /// <param name="link">The body that the effect belongs to.</param>
    /// <param name="under">What it moves with; none leaves it free in the scene.</param>
    protected SceneObject Make(SceneObject effect, Body link, SceneObject? under = null)
    {
        effect.Active = false;
        effect.Elsewhere = Object.Elsewhere;
        World.Spawn(effect, under);
        (effect.Get<Effect>() ?? effect.With(new Effect())).Init(link, Owner, Team);
        return effect;
    }

    /// <summary>Moves a body along the aim for this step, or against it.</summary>
    /// <param name="speed">In units a second.</param>
    protected void Drive(Body body, float speed) => body.MoveTo(body.Position + PowerHit * (speed * World.Time.Step));

    /// <summary>Takes the owner along the aim for this step. Where he stands he slides: pressed into the ground, he would be flung into the sky.</summary>
    /// <param name="speed">In units a second.</param>
    protected void DriveOwner(float speed)
    {
        var way = PowerHit * (speed * World.Time.Step);
        if (!Owner.Flying)
            way.Y = Math.Max(way.Y, 0);
        Owner.Chest.MoveTo(Owner.Chest.Position + way);
        Owner.Belly.MoveTo(Owner.Belly.Position + way);
    }

    /// <summary>Sends a shot out of a muzzle. An enemy who stands closer to the owner's chest than that gets it where he is.</summary>
    protected void Shoot(SceneObject shot, Vector2 muzzle, Vector2 velocity)
    {
        var chest = Owner.Chest.Position;
        var reach = Vector2.Dot(muzzle - chest, velocity.Unit());
        // Nor does it begin behind a wall that would stop it.
        var walls = Brawl.Here.Rules.ShotsMeetWalls ? Layer.Mask(Layer.Ground) : 0;
        var near = World.Physics.Ray(chest, velocity, reach, Layer.Enemies(Team) | walls);
        shot.Launch(near?.Point ?? muzzle, velocity);
    }

    protected static void Play(Clip? clip, float volume = 1) => soundEffectManag.Play(clip, volume);
}
