using Brivo.Fighter;

namespace Brivo.Weapons;

/// <summary>Draws in whoever is before the poles, and hurls him away once he has touched the magnet. Its owner sinks slowly meanwhile.</summary>
public sealed class polariseMagnet : ABILITY_CLASS
{
    /// <summary>Steps from the touch until the poles turn, and in which they then push.</summary>
    private const int Turns = 10, Push = 16;

    private static readonly Color[] colCh = [new(0x6c, 0xb4, 0xff), new(0xff, 0x62, 0x50)];

    private SceneObject flow = null!, attract = null!, reject = null!;
    private AreaEffector aef = null!;
    private bool contact;

    /// <summary>How hard it draws, and how hard it pushes.</summary>
    public float powerMagn { get; init; } = 48;

    protected override void Make()
    {
        flow = Make(Magnet.Poled(), weapon.Rb!, weapon.Object);
        (aef, attract, reject) = (flow.Need<AreaEffector>(), flow.Find("Attract")!, flow.Find("Reject")!);
    }

    protected override void Begin()
    {
        Play(Magnet.Attire, 0.8f);
        contact = false;
        Pole(draws: true);
        flow.Active = true;
    }

    protected override void Step()
    {
        if (contact && time == Push)
            Pole(draws: false);
        if (weapon.PartEquipped < 2)
            WEAPON_CLASS.PointArm(weapon.rbAttached, Owner.dirPower);
        weapon.Rb!.TurnTo(Owner.dirPower.Angle() - 90, WEAPON_CLASS.Swing);
        var body = Owner.Belly;
        if (body.Velocity.Y < 0)
            body.Velocity *= new Vector2(1, 0.5f);
    }

    protected override void End() => flow.Active = false;

    protected override void OnContactBegin(in Contact contact)
    {
        if (!Enabled || this.contact || CharHP.Of(contact.OtherObject) == null)
            return;
        Play(Magnet.Repousse);
        (this.contact, time) = (true, Push + Turns);
    }

    private void Pole(bool draws)
    {
        (attract.Active, reject.Active) = (draws, !draws);
        aef.Force = draws ? -powerMagn : powerMagn * 2;
        flow.Need<Sprite>().Tint = colCh[draws ? 0 : 1];
    }
}
