using Brivo.Sound;

namespace Brivo.Weapons;

/// <summary>Follows the ground, up walls and over seams, until it ends, and lets spikes grow behind it, the closer the slower it is.</summary>
public sealed class IcePath : Component
{
    private const float LookAhead = 0.4f,
        LookDown = 1.2f;

    /// <summary>At which a spike comes up; each step adds a ninth of the squared speed.</summary>
    private const int FullGrowth = 110;

    private const int LeastGrowth = 25,
        MostGrowth = 58;

    private Body body = null!;
    private SceneObject[] spikes = [];
    private Vector2 direction;
    private float speed;
    private int growth;

    /// <summary>Away from the ground on which it runs.</summary>
    public Vector2 Up { get; set; } = Vector2.UnitY;

    protected override void OnCreate()
    {
        body = Object.Need<Body>();
        spikes = Object.Weapon().Make(Mace.Spike, 16);
    }

    protected override void OnEnable()
    {
        (growth, speed) = (FullGrowth, 0);
        SoundEffects.Play(Mace.Smash);
    }

    protected override void OnStep()
    {
        if (Object.Weapon().Copied)
            return;
        if (speed == 0)
            (direction, speed) = (body.Velocity.Unit(), body.Velocity.Length());
        if (growth >= FullGrowth)
            GrowSpike();
        growth += Math.Clamp((int)(speed * speed) / 9, LeastGrowth, MostGrowth);
        Follow(speed * World.Time.Step);
    }

    private void Follow(float way)
    {
        var (at, ground) = (body.Position + Up * LookAhead, Layer.Mask(Layer.Ground, Layer.Loose));
        if ((World.Physics.Ray(at, direction, way + LookAhead, ground) ?? World.Physics.Ray(at, -Up, LookDown, ground)) is not { } found)
        {
            Object.Active = false;
            return;
        }
        // Into a wall it runs up.
        var along = new Vector2(found.Normal.Y, -found.Normal.X);
        direction = Vector2.Dot(along, direction + Up * 0.5f) < 0 ? -along : along;
        (Up, body.Position, body.Velocity) = (found.Normal, found.Point, direction * speed);
    }

    private void GrowSpike()
    {
        growth = 0;
        if (spikes.Free() is { } spike)
            Object.Weapon().Send(spike, body.Position, turn: Up.Angle() - 90);
    }
}
