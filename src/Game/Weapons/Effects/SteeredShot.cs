namespace Brivo.Weapons;

/// <summary>Lets a shot fly wherever its owner's stick points. It fades after a while, and breaks at the second weapon that it meets.</summary>
public sealed class SteeredShot : Component
{
    private const int BrightSteps = 130;

    private const float Fading = 0.02f;

    private Body body = null!;
    private Visual[] looks = [];
    private float speed;
    private int steps;
    private int hitsLeft;

    /// <summary>Weapons don't break it; it ends when it touches a fighter for the second time.</summary>
    public bool BreaksOnFighters { get; init; }

    /// <summary>Its picture, upright while it flies to the right.</summary>
    public required SceneObject Picture { get; init; }

    /// <summary>Told when weapons have broken it.</summary>
    public Action? Broken { get; set; }

    protected override void OnCreate() => body = Object.Need<Body>();

    protected override void OnEnable()
    {
        (steps, speed, hitsLeft) = (0, 10, 2);
        looks = Picture.GetAllBelow<Visual>().ToArray();
        Show(1);
    }

    protected override void OnStep()
    {
        var aim = Object.Weapon().Owner.Aim;
        body.Push(aim * speed);
        speed += 0.5f;
        body.Drag = body.Velocity.LengthSquared() / 100;
        if (body.Velocity != Vector2.Zero)
            body.Rotation = body.Velocity.Angle();
        if (MathF.Abs(aim.X) > 0.05f)
            Picture.LocalScale = new Vector2(1, MathF.Sign(aim.X));
        if (++steps <= BrightSteps)
            return;
        var left = 1 - (steps - BrightSteps) * Fading;
        Show(left);
        if (left <= 0)
            Object.Active = false;
    }

    protected override void OnContactBegin(in Contact contact)
    {
        var other = contact.OtherObject;
        var isBody = Layer.IsBody(other.Layer);
        if (isBody)
            contact.OtherBody?.Push(body.Velocity);
        if (!(BreaksOnFighters ? isBody : other.Tag == Tags.WeaponPart) || --hitsLeft > 0 || !Object.Active)
            return;
        Object.Active = false;
        if (!BreaksOnFighters)
            Broken?.Invoke();
    }

    private void Show(float alpha)
    {
        foreach (var look in looks)
            look.Alpha = alpha;
    }
}
