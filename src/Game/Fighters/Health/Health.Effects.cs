namespace Brivo.Fighters;

public sealed partial class Health
{
    public bool IsStunned => stuns > 0;

    /// <summary>Half as large again, slower, and hurt a little less.</summary>
    public void Grow()
    {
        if (DamageTaken > 0.1f)
            DamageTaken = 0.8f;
        Fighter.HandSpeed *= 0.75f;
        Resize(1.5f, 1);
    }

    public void UndoGrow()
    {
        if (DamageTaken > 0.1f)
            DamageTaken = 1;
        Fighter.HandSpeed /= 0.75f;
        Resize(1 / 1.5f, 1);
    }

    public void UndoGrowAfter(float seconds) => Later(UndoGrow, seconds);

    /// <summary>Three quarters of the size and mass.</summary>
    public void Shrink() => Resize(0.75f, 0.75f);

    public void UndoShrink()
    {
        if (DamageTaken > 0.1f)
            DamageTaken = 1;
        Resize(1 / 0.75f, 1 / 0.75f);
    }

    public void UndoShrinkAfter(float seconds) => Later(UndoShrink, seconds);

    /// <summary>Another random size for every part of the body and the weapon.</summary>
    public void Mutate()
    {
        foreach (var part in Object.GetAllBelow<Body>())
            part.Object.LocalScale *= World.Random.Range(0.8f, 2);
    }

    /// <summary>Stiffens every joint for some seconds.</summary>
    public void Paralyse(float seconds, bool stopVelocity)
    {
        paralyses++;
        Later(EndParalysis, seconds);
        foreach (var part in Object.GetAllBelow<Body>())
        {
            part.Hold(paralysed, Holds.Rotation);
            if (stopVelocity)
                part.Velocity = Vector2.Zero;
        }
    }

    public void EndParalysis()
    {
        paralyses = Math.Max(paralyses - 1, 0);
        if (paralyses > 0)
            return;
        foreach (var part in Object.GetAllBelow<Body>(withInactive: true))
            part.Release(paralysed);
    }

    /// <summary>Takes the controls away for some seconds.</summary>
    public void Stun(float seconds)
    {
        stuns++;
        Later(EndStun, seconds);
        Fighter.Controls.Take(stunned, AllControls);
        Fighter.Collapse();
    }

    public void EndStun()
    {
        stuns = Math.Max(stuns - 1, 0);
        if (stuns == 0)
            Fighter.Controls.GiveBack(stunned);
    }

    /// <summary>Spins the fighter around itself for some seconds.</summary>
    public void SpinAround(float seconds) => SpinStun?.Begin(seconds);

    /// <summary>Freezes the fighter in its pose for some physics steps.</summary>
    public void Freeze(int steps) => FrozenPose?.Freeze(steps);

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
