using Brivo.Fighters;
using Brivo.Sound;

namespace Brivo.Weapons;

/// <summary>Lies in wait until a fighter or a weapon touches it, and blows up three steps later.</summary>
public sealed class Trap : Component
{
    private static readonly Color SetOffTint = new(0xff, 0x4a, 0x56);

    private const int Delay = 3;

    private static readonly Clip Click = new(
        "mine click",
        s => s.Square(0.05f, 1900).And.Square(0.05f, 2600).At(0.05f).And.Metal(0.08f, 3100)
    );

    private int stepsSinceTouch;

    public bool IsSetOff { get; private set; }

    /// <summary>White while it waits.</summary>
    public required Sprite Light { get; init; }

    /// <summary>Its blast, which hides itself when it is done.</summary>
    public required SceneObject Explosion { get; init; }

    public Clip? TouchSound { get; init; }

    /// <summary>A mine that lies where it falls, for half a minute at most.</summary>
    public static SceneObject Build()
    {
        var lamp = new Sprite("mine-lamp") { At = new(0, 0.35f), Order = 1 };
        return new("Mine", Layer.Ability0)
        {
            new Body
            {
                Mass = 1.2f,
                AngularDrag = 6,
                Continuous = true,
            },
            new Box(1.5f, 0.4f) { Friction = 1 },
            new Sprite("mine") { At = new(0, 0.02f) },
            lamp,
            new Trap
            {
                Light = lamp,
                Explosion = Blast.Build(2.4f, 0.18f, 200),
                TouchSound = Click,
            },
            new Lifetime { Steps = 1500 },
        };
    }

    protected override void OnCreate() => Object.Weapon().Make(Explosion, Object.Need<Body>());

    protected override void OnEnable()
    {
        (IsSetOff, stepsSinceTouch, Light.Tint) = (false, 0, Color.White);
        Explosion.Active = false;
    }

    protected override void OnStep()
    {
        if (IsSetOff && ++stepsSinceTouch >= Delay)
            Object.Weapon().Send(Explosion, Object.Position);
        if (Explosion.Active)
            Object.Active = false;
    }

    protected override void OnContactBegin(in Contact contact)
    {
        var other = contact.OtherObject;
        if (!Layer.IsBody(other.Layer) && other.Tag != Tags.WeaponPart)
            return;
        SoundEffects.Play(TouchSound, 0.4f);
        (IsSetOff, Light.Tint) = (true, SetOffTint);
    }
}
