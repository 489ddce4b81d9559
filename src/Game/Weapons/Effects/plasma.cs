using Brivo.Fighter;
using Brivo.Sound;

namespace Brivo.Weapons;

/// <summary>Sticks a shot to the first fighter that it hits; only then its time runs, and it ends in a blast.</summary>
public sealed class plasma : Component
{
    private readonly Sticking sticking = new();

    /// <summary>Counts its life while it sticks.</summary>
    public required DestroyInTime dit { get; init; }

    /// <summary>A hidden part of the shot, shown where it ends; it hides itself when it is done.</summary>
    public SceneObject? explosion { get; init; }

    public Clip? SoundEnd { get; init; }

    /// <summary>It sticks to a body.</summary>
    public bool Connect => sticking.Struck != null;

    protected override void OnCreate() => Object.Add(sticking);

    protected override void OnEnable()
    {
        dit.Enabled = false;
        explosion?.SetParent(null);
    }

    protected override void OnContactBegin(in Contact contact)
    {
        if (Connect || !Layer.IsBody(contact.Other.Object.Layer) || contact.OtherBody is not { } part)
            return;
        sticking.Stick(part);
        dit.Enabled = true;
    }

    protected override void OnDisable()
    {
        soundEffectManag.Play(SoundEnd, 0.3f);
        sticking.Loosen();
        explosion?.Show(Object.Position);
    }
}
