namespace Brivo.Duel;

public sealed partial class CharHP
{
    /// <summary>Half as large again, slower, and hurt a little less.</summary>
    public void Bigger()
    {
    }

    public void BiggerReverse()
    {
    }

    public void BiggerReverseTimer(float seconds) => Later(BiggerReverse, seconds);

    /// <summary>Three quarters of the size and mass.</summary>
    public void Smaller()
    {
    }

    public void SmallerReverse()
    {
    }

    public void SmallerReverseTimer(float seconds) => Later(SmallerReverse, seconds);

    /// <summary>Another random size for every part of the body.</summary>
    public void Mutate()
    {
    }

    /// <summary>Stiffens every joint for some seconds.</summary>
    public void ParalyseReverseTimer(float seconds, bool stopVelocity)
    {
    }

    public void ParalyseReverse()
    {
    }

    /// <summary>Takes the controls away for some seconds.</summary>
    public void stunAct(float seconds)
    {
    }

    public void RemoveStun()
    {
    }

    /// <summary>Spins the fighter around itself for some seconds.</summary>
    public void StunTurnante(float seconds) => stunTurn?.ActivStun(seconds);

    /// <summary>Freezes the fighter in its pose for some physics steps.</summary>
    public void congelat(int steps) => congel?.ActivCongel(steps);
}
