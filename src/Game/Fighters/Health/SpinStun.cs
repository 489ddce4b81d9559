namespace Brivo.Fighters;

/// <summary>Spins a stunned fighter around itself; switched on only while it does.</summary>
public sealed class SpinStun : Component
{
    private const float TorsoDrag = 100;

    /// <summary>Which way, and how hard.</summary>
    private float twist;

    public SpinStun() => Enabled = false;

    public Body Chest = null!,
        Belly = null!;

    /// <summary>What keeps them upright.</summary>
    public BodyBalance ChestBalance = null!,
        BellyBalance = null!;

    public bool IsSpinning => Enabled;

    private Controls Controls => Object.Need<Fighter>().Controls;

    public void Begin(float seconds)
    {
        if (IsSpinning)
            return;
        Enabled = true;
        twist = World.Random.Chance(0.5f) ? 500 : -500;
        Chest.Drag = Belly.Drag = TorsoDrag;
        Controls.Take(this, ChestBalance, BellyBalance);
        Later(End, seconds);
    }

    public void End()
    {
        Enabled = false;
        Chest.Drag = Belly.Drag = 0;
        Controls.GiveBack(this);
    }

    protected override void OnStep()
    {
        Chest.TwistKick(twist * World.Time.Step);
        Belly.TwistKick(twist * World.Time.Step);
    }
}
