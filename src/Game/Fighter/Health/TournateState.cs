namespace Brivo.Fighter;

/// <summary>Spins a stunned fighter around itself; switched on only while it does.</summary>
public sealed class TournateState : Component
{
    private const float Grip = 100;

    /// <summary>Which way, and how hard.</summary>
    private float rotSide;

    public TournateState() => Enabled = false;

    /// <summary>The two halves of the torso.</summary>
    public Body Chest = null!, Belly = null!;

    /// <summary>What keeps them upright.</summary>
    public Equilibre ChestBalance = null!, BellyBalance = null!;

    public bool Active => Enabled;

    private Controls Controls => Object.Need<PlayerDirection>().Controls;

    public void ActivStun(float seconds)
    {
        if (Active)
            return;
        Enabled = true;
        rotSide = World.Random.Chance(0.5f) ? 500 : -500;
        Chest.Drag = Belly.Drag = Grip;
        Controls.Take(this, ChestBalance, BellyBalance);
        Later(RemoveStun, seconds);
    }

    public void RemoveStun()
    {
        Enabled = false;
        Chest.Drag = Belly.Drag = 0;
        Controls.GiveBack(this);
    }

    protected override void OnStep()
    {
        Chest.TwistKick(rotSide * World.Time.Step);
        Belly.TwistKick(rotSide * World.Time.Step);
    }
}
