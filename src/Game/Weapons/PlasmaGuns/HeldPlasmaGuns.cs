namespace Brivo.Weapons;

/// <summary>Holds a gun in each hand and points both along the aim. The plasma in them has the colour of the volley that comes next.</summary>
public sealed class HeldPlasmaGuns : HeldWeapon
{
    /// <summary>How much harder the stick pulls the second gun, whose arm doesn't follow it by itself.</summary>
    private const float Pull = 3;

    private Body[] guns = [];

    /// <summary>Where the shots of each gun leave.</summary>
    public required SceneObject[] Muzzles { get; init; }

    /// <summary>The plasma in each gun.</summary>
    public required Sprite[] Bulbs { get; init; }

    /// <summary>Points an arm and its gun somewhere for this step.</summary>
    public void Point(int gun, Vector2 way)
    {
        PointArm(Owner.Hands[gun], way);
        guns[gun].TurnTo(way.Angle() - 90, Swing);
    }

    protected override void Attach()
    {
        base.Attach();
        Lights = Bulbs;
        guns = [Body!, SecondGripJoint!.Object.Need<Body>()];
    }

    protected override void Steer()
    {
        base.Steer();
        guns[1].Push(Direction * (Pull * SteeringForce * World.Time.Step));
        TakeAim(piece: guns[1]);
    }
}
