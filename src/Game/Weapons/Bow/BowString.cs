namespace Brivo.Weapons;

/// <summary>The string of the bow with the next arrow on it; gone when the archer dies.</summary>
public sealed class BowString : Component
{
    private const int NockingSteps = 10;

    private static readonly Vector2 LeftEnd = new(-1.62f, -0.36f),
        RightEnd = new(1.62f, -0.36f);

    private readonly Line line = new()
    {
        InWorld = false,
        Width = 0.08f,
        Colour = new(0xf4, 0xee, 0xff),
    };

    private readonly SceneObject arrow = new("Nocked arrow")
    {
        new Sprite("arrow") { At = new(0, 0.78f) },
        new Sprite("arrow-feathers") { At = new(0, 0.78f) },
    };

    private HeldBow bow = null!;

    public static SceneObject Build()
    {
        var spanned = new BowString();
        return new("String") { spanned, spanned.line, spanned.arrow };
    }

    /// <summary>Where the arrow's end lies, on the bow, when the string is drawn by a share of its way.</summary>
    public static Vector2 Nock(float drawn) => new(0, LeftEnd.Y - 1.1f * drawn);

    protected override void OnCreate()
    {
        bow = Object.GetAbove<HeldBow>()!;
        line.Points.AddRange([LeftEnd, Nock(0), RightEnd]);
    }

    protected override void OnLateFrame()
    {
        if (bow.Owner.Health.IsDead)
        {
            Object.Active = false;
            return;
        }
        var nock = bow.Drawn <= 0 ? Nock(0) : Object.ToLocal(bow.DrawingHand.Object.ToWorld(HeldWeapon.Palm));
        line.Points[1] = nock;
        arrow.Active = bow.StepsSinceShot >= NockingSteps || bow.VolleyPace > 0;
        (arrow.LocalPosition, arrow.LocalRotation) = (nock, (-nock).Angle() - 90);
    }
}
