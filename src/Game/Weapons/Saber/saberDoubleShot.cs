namespace Brivo.Weapons;

/// <summary>Gathers light at two tips and sends a wave off each: both ahead from two sabers, ahead and back from a joined one.</summary>
public sealed class saberDoubleShot : ABILITY_CLASS
{
    /// <summary>The step in which the waves leave.</summary>
    private const int Leave = 39;

    private SceneObject[] Laser = [], LaserPrep = [];
    private Pose ready = new();

    /// <summary>In units a second.</summary>
    public float SpeedBullet { get; init; } = 30;

    /// <summary>How fast each wave pushes back, in units a second.</summary>
    public float recoil { get; init; } = 3;

    private bool Joined => ((SaberCont)weapon).stance;

    protected override void Make()
    {
        Laser = weapon.Make(Saber.Crescent, 2);
        LaserPrep = weapon.Make(Saber.Glow, 2);
    }

    protected override void Begin()
    {
        Play(Saber.Gather, 0.7f);
        var aim = Pose.Towards(PowerHit);
        ready = Joined
            ? new() { Lean = -8, Arm = (aim, aim), OtherArm = (aim - 180, aim - 180), Leg = (35, 5), OtherLeg = (-30, -45), Weapon = aim }
            : new() { Lean = 12, Arm = (aim + 12, aim), OtherArm = (aim - 25, aim - 12), Leg = (50, -5), OtherLeg = (-35, -60) };
    }

    protected override void Step()
    {
        if (Elapsed > Leave)
            return;
        Strike(ready, 20);
        Vector2[] tips = [weapon.Object.ToWorld(new(0, Saber.Tip)), Joined ? weapon.Object.ToWorld(new(0, -Saber.Tip)) : weapon.Second!.Object.ToWorld(new(0, Saber.Tip))];
        for (var i = 0; i < tips.Length; i++)
            if (Elapsed == 1)
                Send(LaserPrep[i], tips[i]);
            else
                LaserPrep[i].Position = tips[i];
        if (Elapsed < Leave)
            return;
        Play(Saber.Wave);
        for (var i = 0; i < tips.Length; i++)
        {
            LaserPrep[i].Active = false;
            var way = i == 1 && Joined ? -PowerHit : PowerHit;
            Shoot(Laser[i], tips[i], way * SpeedBullet);
            Owner.Belly.Velocity -= way * recoil;
        }
    }

    protected override void End()
    {
        foreach (var glow in LaserPrep)
            glow.Active = false;
    }
}
