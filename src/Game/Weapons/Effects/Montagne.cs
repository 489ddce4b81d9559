using Brivo.Sound;

namespace Brivo.Weapons;

/// <summary>A mountain that grows out of nothing whenever it is shown, fast at first.</summary>
public sealed class Montagne : Component
{
    private static readonly Clip Rumble = new("mountain",
        s => s.Noise(0.7f).Low(900, 200).Drive(3).Tremble(19, 0.5f).And.Sine(0.6f, 60, 130).Drive(3).And.Metal(0.5f, 2300).At(0.06f).Volume(0.3f).Room(0.2f));

    private Body rb = null!;
    private float taille;

    /// <summary>Its size in the end, against its drawing.</summary>
    public float Full { get; init; } = 1;

    /// <summary>The share of what is missing that each step adds.</summary>
    public float Haste { get; init; } = 0.18f;

    /// <summary>Its width against its height.</summary>
    public float Width { get; init; } = 1;

    /// <summary>Throws it out of the ground.</summary>
    public void push() => rb.KickOwn(new Vector2(0, 500));

    /// <summary>Throws it off a weapon.</summary>
    public void lowPush() => rb.KickOwn(new Vector2(0, 125));

    protected override void OnCreate() => rb = Object.Need<Body>();

    protected override void OnEnable()
    {
        taille = 0;
        Grow();
        soundEffectManag.Play(Rumble);
    }

    protected override void OnStep() => Grow();

    protected override void OnDisable()
    {
        Cancel(push);
        Cancel(lowPush);
    }

    private void Grow()
    {
        taille += (Full - taille) * Haste;
        Object.LocalScale = new Vector2(taille * Width, taille);
    }
}
