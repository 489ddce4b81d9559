namespace Brivo.Fighter;

public sealed partial class CharHP
{
    public bool stun => stuns > 0;

    /// <summary>Half as large again, slower, and hurt a little less.</summary>
    public void Bigger()
    {
        if (damRedu > 0.1f)
            damRedu = 0.8f;
        Fighter.speed *= 0.75f;
        Resize(1.5f, 1);
    }

    public void BiggerReverse()
    {
        if (damRedu > 0.1f)
            damRedu = 1;
        Fighter.speed /= 0.75f;
        Resize(1 / 1.5f, 1);
    }

    public void BiggerReverseTimer(float seconds) => Later(BiggerReverse, seconds);

    /// <summary>Three quarters of the size and mass.</summary>
    public void Smaller() => Resize(0.75f, 0.75f);

    public void SmallerReverse()
    {
        if (damRedu > 0.1f)
            damRedu = 1;
        Resize(1 / 0.75f, 1 / 0.75f);
    }

    public void SmallerReverseTimer(float seconds) => Later(SmallerReverse, seconds);

    /// <summary>Another random size for every part of the body and the weapon.</summary>
    public void Mutate()
    {
        foreach (var part in Object.GetAllBelow<Body>())
            part.Object.LocalScale *= World.Random.Range(0.8f, 2);
    }

    /// <summary>Stiffens every joint for some seconds.</summary>
    public void ParalyseReverseTimer(float seconds, bool stopVelocity)
    {
        paralyses++;
        Later(ParalyseReverse, seconds);
        foreach (var part in Object.GetAllBelow<Body>())
        {
            part.Hold(paralysed, Holds.Rotation);
            if (stopVelocity)
                part.Velocity = Vector2.Zero;
        }
    }

    public void ParalyseReverse()
    {
        paralyses = Math.Max(paralyses - 1, 0);
        if (paralyses > 0)
            return;
        foreach (var part in Object.GetAllBelow<Body>(withInactive: true))
            part.Release(paralysed);
    }

    /// <summary>Takes the controls away for some seconds.</summary>
    public void stunAct(float seconds)
    {
        stuns++;
        Later(RemoveStun, seconds);
        Fighter.Controls.Take(stunned, scriptRemove);
        Fighter.Collapse();
    }

    public void RemoveStun()
    {
        stuns = Math.Max(stuns - 1, 0);
        if (stuns == 0)
            Fighter.Controls.GiveBack(stunned);
    }

    /// <summary>Spins the fighter around itself for some seconds.</summary>
    public void StunTurnante(float seconds) => stunTurn?.ActivStun(seconds);

    /// <summary>Freezes the fighter in its pose for some physics steps.</summary>
    public void congelat(int steps) => congel?.ActivCongel(steps);

    private void Resize(float size, float mass)
    {
        foreach (var part in Object.GetAllBelow<Body>())
        {
            if (part.Object.Tag == Tags.WeaponPart)
                continue;
            part.Object.LocalScale *= size;
            part.Mass *= mass;
        }
    }
}
