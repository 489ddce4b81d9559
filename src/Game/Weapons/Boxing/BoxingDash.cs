namespace Brivo.Weapons;

/// <summary>Lunges with both gloves along the aim; then each shoots its fist out on a spring.</summary>
public sealed class BoxingDash : Ability
{
    private const float LungeSpeed = 16;

    /// <summary>The second follows in the next.</summary>
    private const int FirstPunchStep = 10;

    private const float DegreesPerStep = 15;

    /// <summary>His fists are to strike, and not his body to push anybody out of the arena.</summary>
    private const float LeastDistance = 2.2f;

    /// <summary>The share of that for somebody who lives on another device: he gives way there, and is seen to do so later.</summary>
    private const float Late = 0.25f;

    private readonly SceneObject[] fists = new SceneObject[2];
    private Body[] gloves = [];

    protected override void Make()
    {
        gloves = [Weapon.Body!, Weapon.SecondGripJoint!.Object.Need<Body>()];
        for (var i = 0; i < gloves.Length; i++)
            fists[i] = Make(Boxing.Fist(), gloves[i]);
    }

    protected override void Begin() => Play(Boxing.Lunge, 0.8f);

    protected override void Step()
    {
        foreach (var hand in Owner.Hands)
            HeldWeapon.PointArm(hand, Aim, DegreesPerStep);
        if (Elapsed < FirstPunchStep)
        {
            var reach = LeastDistance * Owner.Object.Scale.Y;
            if (
                World.Physics.Ray(Owner.Chest.Position, Aim, reach, Layer.Enemies(Team)) is { } enemy
                && (!enemy.Collider.Object.Elsewhere || Vector2.Distance(enemy.Point, Owner.Chest.Position) < Late * reach)
            )
                return;
            Drive(gloves[0], LungeSpeed);
            Drive(gloves[1], LungeSpeed);
            Slide(LungeSpeed);
        }
        else if (Elapsed < FirstPunchStep + gloves.Length)
        {
            var next = Elapsed - FirstPunchStep;
            Shoot(fists[next], gloves[next].Object.ToWorld(new(0, 0.5f)), Aim * 40);
        }
        else if (!fists[0].Active && !fists[1].Active)
            Finish();
    }

    protected override void End()
    {
        foreach (var fist in fists)
            fist.Active = false;
    }
}
