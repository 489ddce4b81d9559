using Brivo.Fighter;

namespace Brivo.Weapons;

/// <summary>A crab that has landed and scuttles after the nearest enemy, wherever he runs.</summary>
public sealed class redCara : carapace
{
    /// <summary>Steps after which it looks around again.</summary>
    private const int Pace = 50;

    /// <summary>In units a second, and how much of that it gains in a step.</summary>
    private const float Scuttle = 13, Haste = 0.9f;

    private PlayerDirection? target;
    private int age;

    /// <summary>Its legs, made for the right.</summary>
    public required SceneObject sp { get; init; }

    protected override void OnEnable()
    {
        (target, age) = (null, 0);
        rb.Hold(this, Holds.Rotation);
        rb.Rotation = 0;
    }

    protected override void OnDisable() => rb.Release(this);

    protected override void OnStep()
    {
        base.OnStep();
        if (age++ % Pace == 0)
            target = Prey.Nearest(Object.Weapon().Team, rb.Position);
        if (!target.Fights())
            return;
        var side = MathF.Sign(target.Chest.Position.X - rb.Position.X);
        rb.Velocity = new Vector2(Math.Clamp(rb.Velocity.X + side * Haste, -Scuttle, Scuttle), rb.Velocity.Y);
        // It trips along on its toes.
        sp.LocalScale = new Vector2(side < 0 ? -1 : 1, 1 + 0.2f * MathF.Sin(age * 0.9f));
    }
}
