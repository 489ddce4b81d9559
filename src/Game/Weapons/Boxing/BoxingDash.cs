namespace Brivo.Weapons;

/// <summary>Lunges with both gloves along the aim; then each shoots its fist out on a spring.</summary>
public sealed class BoxingDash : ABILITY_CLASS
{
    /// <summary>The step in which the first fist leaves; the second follows in the next.</summary>
    private const int Out = 10;

    /// <summary>Degrees by which the arms turn to the aim in a step.</summary>
    private const float Swing = 15;

    private readonly SceneObject[] PropulsePunch = new SceneObject[2];
    private Body[] gloves = [];

    /// <summary>In units a second.</summary>
    public float speedDash { get; init; } = 16;

    protected override void Make()
    {
        gloves = [weapon.Rb!, weapon.Second!.Object.Need<Body>()];
        for (var i = 0; i < gloves.Length; i++)
            PropulsePunch[i] = Make(Boxing.Fist(), gloves[i]);
    }

    protected override void Begin() => Play(Boxing.Lunge, 0.8f);

    protected override void Step()
    {
        foreach (var hand in Owner.Hands)
            WEAPON_CLASS.PointArm(hand, PowerHit, Swing);
        if (Elapsed < Out)
        {
            Drive(gloves[0], speedDash);
            Drive(gloves[1], speedDash);
            DriveOwner(speedDash);
        }
        else if (Elapsed < Out + gloves.Length)
        {
            var next = Elapsed - Out;
            Shoot(PropulsePunch[next], gloves[next].Object.ToWorld(new(0, 0.5f)), PowerHit * 40);
        }
        else if (!PropulsePunch[0].Active && !PropulsePunch[1].Active)
            Finish();
    }

    protected override void End()
    {
        foreach (var fist in PropulsePunch)
            fist.Active = false;
    }
}
