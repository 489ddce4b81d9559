namespace Brivo.Weapons;

/// <summary>Gathers light at two tips and sends a wave off each: both ahead from two sabers, ahead and back from a joined one.</summary>
public sealed class SaberWaves : Ability
{
    private const int WaveStep = 39;

    private const float ShotSpeed = 30,
        RecoilSpeed = 3;

    private SceneObject[] waves = [],
        glows = [],
        flashes = [];
    private Pose ready = new();

    private bool IsJoined => ((HeldSabers)Weapon).IsJoined;

    protected override void Make()
    {
        waves = Weapon.Make(Saber.Crescent, 2);
        glows = Weapon.Make(Saber.Glow, 2);
        flashes = Weapon.Make(static () => Shot.Flash("flash", 0.5f, 1.5f), 2);
    }

    protected override void Begin()
    {
        Play(Saber.Gather, 0.7f);
        var aim = Pose.Towards(Aim);
        ready = IsJoined
            ? new()
            {
                Lean = -8,
                Arm = (aim, aim),
                OtherArm = (aim - 180, aim - 180),
                Leg = (35, 5),
                OtherLeg = (-30, -45),
                Weapon = aim,
            }
            : new()
            {
                Lean = 12,
                Arm = (aim + 12, aim),
                OtherArm = (aim - 25, aim - 12),
                Leg = (50, -5),
                OtherLeg = (-35, -60),
            };
    }

    protected override void Step()
    {
        if (Elapsed > WaveStep)
            return;
        Strike(ready, 20);
        Vector2[] tips =
        [
            Weapon.Object.ToWorld(new(0, Saber.TipAt)),
            IsJoined ? Weapon.Object.ToWorld(new(0, -Saber.TipAt)) : Weapon.SecondGripJoint!.Object.ToWorld(new(0, Saber.TipAt)),
        ];
        for (var i = 0; i < tips.Length; i++)
            if (Elapsed == 1)
                Send(glows[i], tips[i]);
            else
                glows[i].Position = tips[i];
        if (Elapsed < WaveStep)
            return;
        Play(Saber.Wave);
        for (var i = 0; i < tips.Length; i++)
        {
            glows[i].Active = false;
            var way = i == 1 && IsJoined ? -Aim : Aim;
            Send(flashes[i], tips[i]);
            Shoot(waves[i], tips[i], way * ShotSpeed);
            Owner.Belly.Velocity -= way * RecoilSpeed;
        }
    }

    protected override void End()
    {
        foreach (var glow in glows)
            glow.Active = false;
    }
}
