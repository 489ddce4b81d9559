using Brivo.Sound;

namespace Brivo.Weapons;

/// <summary>Follows the ground, up walls and over seams, until it ends, and lets spikes grow behind it, the closer the slower it is.</summary>
public sealed class IcePath : Component
{
    /// <summary>How far it looks ahead and into the ground.</summary>
    private const float Ahead = 0.4f, Deep = 1.2f;

    /// <summary>From this sum on a spike grows; each step adds a ninth of the squared speed within these bounds.</summary>
    private const int TimeScan = 110, Least = 25, Most = 58;

    private Body rb = null!;
    private SceneObject[] spykes = [];
    private Vector2 dir;
    private float speed;
    private int time;

    /// <summary>Away from the ground on which it runs.</summary>
    public Vector2 Up { get; set; } = Vector2.UnitY;

    protected override void OnCreate()
    {
        rb = Object.Need<Body>();
        spykes = Object.Weapon().Make(Mace.Spike, 16);
    }

    protected override void OnEnable()
    {
        (time, speed) = (TimeScan, 0);
        soundEffectManag.Play(Mace.Smash);
    }

    protected override void OnStep()
    {
        if (Object.Weapon().Copied)
            return;
        if (speed == 0)
            (dir, speed) = (rb.Velocity.Unit(), rb.Velocity.Length());
        if (time >= TimeScan)
            scanGround();
        time += Math.Clamp((int)(speed * speed) / 9, Least, Most);
        Follow(speed * World.Time.Step);
    }

    private void Follow(float way)
    {
        var (at, ground) = (rb.Position + Up * Ahead, Layer.Mask(Layer.Ground, Layer.Loose));
        if ((World.Physics.Ray(at, dir, way + Ahead, ground) ?? World.Physics.Ray(at, -Up, Deep, ground)) is not { } found)
        {
            Object.Active = false;
            return;
        }
        // Into a wall it runs up.
        var along = new Vector2(found.Normal.Y, -found.Normal.X);
        dir = Vector2.Dot(along, dir + Up * 0.5f) < 0 ? -along : along;
        (Up, rb.Position, rb.Velocity) = (found.Normal, found.Point, dir * speed);
    }

    private void scanGround()
    {
        time = 0;
        if (spykes.Free() is { } spike)
            Object.Weapon().Send(spike, rb.Position, turn: Up.Angle() - 90);
    }
}
