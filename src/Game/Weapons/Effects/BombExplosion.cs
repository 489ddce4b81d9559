using Brivo.Sound;

namespace Brivo.Weapons;

/// <summary>A bomb whose fuse burns faster with every touch. It is gone when its blast is over.</summary>
public sealed class BombExplosion : Component
{
    private Visual[] looks = [];
    private Collider[] shape = [];
    private Body body = null!;
    private int time;
    private bool explose;

    /// <summary>Length of the fuse, in steps.</summary>
    public int timeToDesactive { get; init; } = 150;

    /// <summary>Touches leave its fuse alone.</summary>
    public bool MegaBomb { get; init; }

    /// <summary>Every touch takes much more of the fuse.</summary>
    public bool InstaExplose { get; init; }

    /// <summary>A hidden part of the bomb; it hides itself when it is done.</summary>
    public required SceneObject Explosion { get; init; }

    /// <summary>A part that shows while the fuse burns.</summary>
    public SceneObject? Fumer { get; init; }

    public Clip? PowerAbilityEXPLOSE { get; init; }

    /// <summary>The share of the fuse that has burnt.</summary>
    public float Burnt => explose ? 1 : (float)time / timeToDesactive;

    protected override void OnCreate()
    {
        body = Object.Need<Body>();
        looks = Object.GetAll<Visual>().ToArray();
        shape = Object.GetAll<Collider>().ToArray();
    }

    protected override void OnEnable()
    {
        (time, explose) = (0, false);
        Explosion.Active = false;
        Show(true);
    }

    protected override void OnStep()
    {
        if (!explose && ++time >= timeToDesactive)
            GoOff();
        else if (explose && !Explosion.Active)
            Object.Active = false;
    }

    protected override void OnContactBegin(in Contact contact)
    {
        var other = contact.OtherObject;
        var ground = other.Tag == Tags.Ground;
        if (!MegaBomb && !(ground && other.Layer == Layer.Ground))
            Burn(InstaExplose ? 20 : 2);
        if (ground && InstaExplose)
            Burn(10);
    }

    protected override void OnDisable() => body.Release(this);

    /// <summary>So many times as much of the fuse has burnt.</summary>
    private void Burn(int times) => time = Math.Min(time * times, timeToDesactive);

    private void GoOff()
    {
        explose = true;
        soundEffectManag.Play(PowerAbilityEXPLOSE);
        Show(false);
        // The blast stays where the bomb was.
        body.Hold(this, Holds.All);
        Explosion.LocalPosition = Vector2.Zero;
        Explosion.Active = true;
    }

    private void Show(bool on)
    {
        foreach (var look in looks)
            look.Enabled = on;
        foreach (var piece in shape)
            piece.Enabled = on;
        if (Fumer != null)
            Fumer.Active = on;
    }
}
