namespace Brivo.Fighters;

/// <summary>Spins a stunned fighter around itself; switched on only while it does.</summary>
public sealed class SpinStun : Component
{
    private const float TorsoDrag = 100;

    /// <summary>Which way, and how hard.</summary>
    private float twist;

    public SpinStun() => Enabled = false;

    private Fighter Fighter => Object.Need<Fighter>();

    public void Begin(float seconds)
    {
        if (Enabled)
            return;
        Enabled = true;
        twist = World.Random.Chance(0.5f) ? 500 : -500;
        Fighter.Chest.Drag = Fighter.Belly.Drag = TorsoDrag;
        Fighter.Controls.Take(this, Fighter.Balance);
        Later(End, seconds);
    }

    private void End()
    {
        Enabled = false;
        Fighter.Chest.Drag = Fighter.Belly.Drag = 0;
        Fighter.Controls.GiveBack(this);
    }

    protected override void OnStep()
    {
        Fighter.Chest.TwistKick(twist * World.Time.Step);
        Fighter.Belly.TwistKick(twist * World.Time.Step);
    }
}
