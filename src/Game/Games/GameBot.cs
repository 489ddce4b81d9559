using Brivo.Fighters;

namespace Brivo.Games;

/// <summary>A bot that knows what a mini-game is about: it looks around a few times a second, and pushes the stick of its fighter as a person would.</summary>
public abstract class GameBot(params (float SecondsPerThought, float PauseChance, float MostDegreesOff, float SecondsPerShot)[] levels)
    : Driver
{
    /// <summary>Whoever gets no farther than this for longer than his patience is stuck.</summary>
    private const float Room = 1.5f;

    private Vector2 place;
    private double since;
    private double next,
        ready;
    private bool aims;

    /// <summary>0 to 2.</summary>
    public required int Level
    {
        get;
        init => field = Math.Clamp(value, 0, 2);
    }

    protected virtual float SecondsUntilStuck => 2;

    /// <summary>Seconds for which it has got nowhere.</summary>
    protected float Rest => (float)(World.Time.Now - since);

    /// <summary>How steeply it pushes where it is stuck, for each unit to a side.</summary>
    protected virtual float Rise => 0.5f;

    /// <summary>It may fire again.</summary>
    protected bool Ready => World.Time.Now > ready;

    protected sealed override void OnStep()
    {
        if (aims)
        {
            // Letting go of the stick fires.
            aims = false;
            Fighter.Push(Vector2.Zero);
            return;
        }
        // Who has begun a jump goes through with it.
        if (World.Time.Now < next || Fighter.Crouch > 0)
            return;
        next = World.Time.Now + levels[Level].SecondsPerThought;
        if (IsStuck())
            Fighter.Push(new Vector2(World.Random.Chance(0.5f) ? -1 : 1, Rise).Unit());
        else if (World.Random.Chance(levels[Level].PauseChance))
            Fighter.Nudge(Vector2.Zero);
        else
            Think();
    }

    /// <summary>It hasn't got anywhere for a while: then it tries any other way.</summary>
    private bool IsStuck()
    {
        var here = Fighter.Chest.Position;
        if (Vector2.Distance(here, place) > Room)
            (place, since) = (here, World.Time.Now);
        return Rest > SecondsUntilStuck;
    }

    /// <summary>Decides what it does until the next thought.</summary>
    protected abstract void Think();

    /// <summary>Pushes the stick, not quite where it should.</summary>
    protected void Go(Vector2 way) =>
        Fighter.Push(way.Unit().Turned(World.Random.Range(-levels[Level].MostDegreesOff, levels[Level].MostDegreesOff)));

    /// <summary>Turns the weapon without a step.</summary>
    /// <param name="up">From −1 to 1.</param>
    protected void Swing(float side, float up) => Fighter.Nudge(Fighter.OnGuard(side, 0.65f * up));

    /// <summary>Aims, and fires in the next step.</summary>
    protected void Fire(Vector2 aim)
    {
        (aims, ready) = (true, World.Time.Now + levels[Level].SecondsPerShot);
        Go(aim);
    }
}
