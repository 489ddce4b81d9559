using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>A crab that has landed and scuttles after the nearest enemy, wherever he runs.</summary>
public sealed class Crab : FlyingShell
{
    private const int StepsPerLook = 50;

    private const float HighestSpeed = 13,
        SpeedPerStep = 0.9f;

    private Fighter? target;
    private int age;

    /// <summary>Its legs, made for the right.</summary>
    public required SceneObject Legs { get; init; }

    protected override void OnEnable()
    {
        (target, age) = (null, 0);
        Body.Hold(this, Holds.Rotation);
        Body.Rotation = 0;
    }

    protected override void OnDisable() => Body.LetGo(this);

    protected override void OnStep()
    {
        base.OnStep();
        if (age++ % StepsPerLook == 0)
            target = Enemies.Nearest(Object.Weapon().Team, Body.Position);
        if (!target.Fights())
            return;
        var side = MathF.Sign(target.Chest.Position.X - Body.Position.X);
        Body.Velocity = new Vector2(Math.Clamp(Body.Velocity.X + side * SpeedPerStep, -HighestSpeed, HighestSpeed), Body.Velocity.Y);
        // It trips along on its toes.
        Legs.LocalScale = new Vector2(side < 0 ? -1 : 1, 1 + 0.2f * MathF.Sin(age * 0.9f));
    }
}
