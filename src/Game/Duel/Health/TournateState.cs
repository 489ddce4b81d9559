namespace Brivo.Duel;

/// <summary>Spins a stunned fighter around itself; switched on only while it does.</summary>
public sealed class TournateState : Component
{
    private const float Grip = 100;

    /// <summary>Which way, and how hard.</summary>
    private float rotSide;

    public TournateState() => Enabled = false;

    /// <summary>The two halves of the torso.</summary>
    public Body Corps1 = null!, Corps2 = null!;

    /// <summary>What keeps them upright.</summary>
    public Equilibre Equil1 = null!, Equil2 = null!;

    public bool Active => Enabled;

    private Controls Controls => Object.Need<PlayerDirection>().Controls;

    public void ActivStun(float seconds)
    {
        if (Active)
            return;
        Enabled = true;
        rotSide = World.Random.Chance(0.5f) ? 500 : -500;
        Corps1.Drag = Corps2.Drag = Grip;
        Controls.Take(this, Equil1, Equil2);
        Later(RemoveStun, seconds);
    }

    public void RemoveStun()
    {
        Enabled = false;
        Corps1.Drag = Corps2.Drag = 0;
        Controls.GiveBack(this);
    }

    protected override void OnStep()
    {
        Corps1.TwistKick(rotSide * World.Time.Step);
        Corps2.TwistKick(rotSide * World.Time.Step);
    }
}
