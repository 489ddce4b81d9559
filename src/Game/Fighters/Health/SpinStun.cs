namespace Brivo.Fighters;

/// <summary>Spins a stunned fighter around itself; switched on only while it does.</summary>
public sealed class SpinStun : Component
{
    /// <summary>The share of its speed that his torso loses in a step, but for that of whatever carries him.</summary>
    private const float Brake = 0.8f;

    private readonly MovingGround ground = new();

    /// <summary>Which way, and how hard.</summary>
    private float twist;

    public SpinStun() => Enabled = false;

    private Fighter Fighter => Object.Need<Fighter>();

    public void Begin(float seconds)
    {
        if (Enabled)
            return;
        Enabled = true;
        ground.StandOn(Fighter.Ridden());
        twist = World.Random.Chance(0.5f) ? 500 : -500;
        Fighter.Controls.Take(this, Fighter.Balance);
        Later(End, seconds);
    }

    private void End()
    {
        Enabled = false;
        Fighter.Controls.GiveBack(this);
    }

    protected override void OnStep()
    {
        var along = ground.Velocity();
        foreach (var part in (ReadOnlySpan<Body>)[Fighter.Chest, Fighter.Belly])
        {
            part.TwistKick(twist * World.Time.Step);
            part.Velocity = Vector2.Lerp(part.Velocity, along, Brake);
        }
    }
}
