namespace Brivo.Fighters;

public sealed partial class Health
{
    public bool IsStunned => stuns > 0;

    /// <summary>Half as large again, slower, and hurt a little less, until the change ends.</summary>
    public void Grow(Changes changes)
    {
        changes.Scale(Trait.DamageTaken, this, 0.8f);
        changes.Scale(Trait.HandSpeed, Fighter, 0.75f);
        Resize(changes, 1.5f);
    }

    /// <summary>Three quarters of the size and mass for some seconds.</summary>
    public void Shrink(float seconds)
    {
        var small = new Changes();
        Resize(small, 0.75f);
        foreach (var part in Parts)
            small.Scale(Trait.Mass, part, 0.75f);
        Later(small.End, seconds);
    }

    /// <summary>Another random size for every part of the body and the weapon.</summary>
    public void Mutate()
    {
        // The second piece of a pair hangs below the first, and doesn't grow with it.
        foreach (var (part, size) in Object.GetAllBelow<Body>().ConvertAll(static body => (body.Object, body.Object.Scale.Y)))
            part.LocalScale *= World.Random.Range(0.8f, 2) * (size / part.Scale.Y);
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

    private void EndParalysis()
    {
        if (--paralyses > 0)
            return;
        foreach (var part in Object.GetAllBelow<Body>(withInactive: true))
            part.LetGo(paralysed);
    }

    /// <summary>Takes the controls away for some seconds.</summary>
    public void Stun(float seconds)
    {
        stuns++;
        Later(EndStun, seconds);
        Fighter.Controls.Take(stunned, AllControls);
        Fighter.Collapse();
    }

    private void EndStun()
    {
        if (--stuns == 0)
            Fighter.Controls.GiveBack(stunned);
    }

    /// <summary>Spins the fighter around itself for some seconds.</summary>
    public void SpinAround(float seconds) => SpinStun.Begin(seconds);

    /// <summary>Freezes the fighter in its pose for some physics steps.</summary>
    public void Freeze(int steps) => FrozenPose.Freeze(steps);

    private void Resize(Changes changes, float size)
    {
        foreach (var part in Parts)
            changes.Set(Trait.Size, part.Object, part.Object.LocalScale * size);
    }
}
