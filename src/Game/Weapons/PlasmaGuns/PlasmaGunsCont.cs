namespace Brivo.Weapons;

/// <summary>Holds a gun in each hand and points both along the aim. The plasma in them has the colour of the volley that comes next.</summary>
public sealed class PlasmaGunsCont : WEAPON_CLASS
{
    /// <summary>How much harder the stick pulls the second gun, whose arm doesn't follow it by itself.</summary>
    private const float Pull = 3;

    /// <summary>Degrees a second by which a gun turns, for each that it is off the aim.</summary>
    private const float Haste = 20;

    private Body[] guns = [];

    /// <summary>Where the shots of each gun leave.</summary>
    public required SceneObject[] Muzzles { get; init; }

    /// <summary>The plasma in each gun.</summary>
    public required Sprite[] indic { get; init; }

    /// <summary>Points an arm and its gun somewhere for this step.</summary>
    public void Point(int gun, Vector2 way)
    {
        PointArm(Owner.Hands[gun], way);
        guns[gun].TurnTo(way.Angle() - 90, Swing);
    }

    protected override void Attach()
    {
        base.Attach();
        Lights = indic;
        guns = [Rb!, Second!.Object.Need<Body>()];
    }

    protected override void Steer()
    {
        base.Steer();
        guns[1].Push(direction * (Pull * maniement * World.Time.Step));
        if (Owner.dirPower == Vector2.Zero)
            return;
        foreach (var gun in guns)
            gun.AngularVelocity = Haste * MathF.IEEERemainder(Owner.dirPower.Angle() - 90 - gun.Rotation, 360);
    }
}
