using Brivo.Sound;

namespace Brivo.Weapons;

/// <summary>Lies in wait until a fighter or a weapon touches it, and blows up three steps later.</summary>
public sealed class Trap : Component
{
    private const int Delay = 3;

    private int timeDisapear;

    /// <summary>It has been set off.</summary>
    public bool Etat { get; private set; }

    /// <summary>White while it waits.</summary>
    public required Sprite sp { get; init; }

    public Color ColorGrenade { get; init; } = new(0xff, 0x4a, 0x56);

    /// <summary>A hidden part of the trap, shown in its place; it hides itself when it is done.</summary>
    public required SceneObject Explose { get; init; }

    public Clip? PowerAbility { get; init; }

    protected override void OnEnable()
    {
        (Etat, timeDisapear, sp.Tint) = (false, 0, Color.White);
        Explose.SetParent(null);
    }

    protected override void OnStep()
    {
        if (!Etat || ++timeDisapear < Delay)
            return;
        Object.Active = false;
        Explose.Restart(Object.Position);
    }

    protected override void OnContactBegin(in Contact contact)
    {
        var other = contact.OtherObject;
        if (!Layer.IsBody(other.Layer) && other.Tag != Tags.WeaponPart)
            return;
        soundEffectManag.Play(PowerAbility, 0.2f);
        (Etat, sp.Tint) = (true, ColorGrenade);
    }
}
