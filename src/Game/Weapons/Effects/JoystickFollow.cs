namespace Brivo.Weapons;

/// <summary>Lets a shot fly wherever its owner's stick points. It fades after a while, and breaks at the second weapon that it meets.</summary>
public sealed class JoystickFollow : Component
{
    /// <summary>Steps until it begins to fade.</summary>
    private const int Bright = 130;

    private const float Fading = 0.02f;

    private Body rb = null!;
    private Visual[] looks = [];
    private float speed;
    private int count;
    private int hp;

    /// <summary>Degrees from where its drawing points to its way.</summary>
    public float angleRot { get; init; }

    /// <summary>Its picture, upright while it flies to the right.</summary>
    public required SceneObject Picture { get; init; }

    /// <summary>Told when weapons have broken it.</summary>
    public Action? Broken { get; set; }

    protected override void OnCreate() => rb = Object.Need<Body>();

    protected override void OnEnable()
    {
        (count, speed, hp) = (0, 10, 2);
        looks = Picture.GetAllBelow<Visual>().ToArray();
        Show(1);
    }

    protected override void OnStep()
    {
        var aim = Object.Weapon().Owner.dirPower;
        rb.Push(aim * speed);
        speed += 0.5f;
        rb.Drag = rb.Velocity.LengthSquared() / 100;
        if (rb.Velocity != Vector2.Zero)
            rb.Rotation = rb.Velocity.Angle() - angleRot;
        if (MathF.Abs(aim.X) > 0.05f)
            Picture.LocalScale = new Vector2(1, MathF.Sign(aim.X));
        if (++count <= Bright)
            return;
        var left = 1 - (count - Bright) * Fading;
        Show(left);
        if (left <= 0)
            Object.Active = false;
    }

    protected override void OnContactBegin(in Contact contact)
    {
        var other = contact.OtherObject;
        if (Layer.IsBody(other.Layer))
            contact.OtherBody?.Push(rb.Velocity);
        if (other.Tag != Tags.WeaponPart || --hp > 0 || !Object.Active)
            return;
        Object.Active = false;
        Broken?.Invoke();
    }

    private void Show(float alpha)
    {
        foreach (var look in looks)
            look.Alpha = alpha;
    }
}
