namespace Brivo.Weapons;

/// <summary>Lets a shot fly wherever its owner's stick points. It fades after a while, and breaks at the second weapon that it meets.</summary>
public sealed class SteeredShot : Steered
{
    private const int BrightSteps = 130;

    private const float Fading = 0.02f;

    private Visual[] looks = [];
    private int steps;
    private int hitsLeft;

    /// <summary>Weapons don't break it; it ends when it touches a fighter for the second time.</summary>
    public bool BreaksOnFighters { get; init; }

    /// <summary>Told when weapons have broken it.</summary>
    public Action? Broken { get; set; }

    protected override void OnEnable()
    {
        base.OnEnable();
        (steps, hitsLeft) = (0, 2);
        looks = Picture.GetAllBelow<Visual>().ToArray();
        Show(1);
    }

    protected override void OnStep()
    {
        base.OnStep();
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
            contact.OtherBody?.Push(Body.Velocity);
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
