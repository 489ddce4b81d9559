using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>The string with the next bolt, and the light that shows its way the brighter the further it is drawn.</summary>
public sealed class CrossbowString : Component
{
    private const float HalfLength = 1.5f,
        EndHeight = 1.14f,
        RestHeight = 1.1f,
        DrawnHeight = 0.2f;

    private const float LightLength = 15;

    private static readonly Color Slack = new(0x6e, 0x6a, 0x90),
        Taut = new(0xf4, 0xee, 0xff);

    private readonly Line line = new()
    {
        InWorld = false,
        Width = 0.09f,
        Order = 3,
    };
    private readonly Line sightLine = new()
    {
        InWorld = false,
        StartWidth = 0.09f,
        EndWidth = 0.05f,
        Order = 3,
    };
    private readonly SceneObject bolt = new("Next bolt")
    {
        new Sprite("crossbow-bolt")
        {
            At = new(0, 0.62f),
            Size = new(0.5f, 1.3f),
            Order = 4,
        },
        new TeamTint(),
    };

    private HeldCrossbow bow = null!;

    public static SceneObject Build()
    {
        var spanned = new CrossbowString();
        return new("String") { spanned, spanned.line, spanned.sightLine, spanned.bolt };
    }

    protected override void OnCreate()
    {
        bow = Object.GetAbove<HeldCrossbow>()!;
        line.Points.AddRange([new(-HalfLength, EndHeight), new(0, RestHeight), new(HalfLength, EndHeight)]);
        sightLine.Points.AddRange([new(0, 2.1f), new(0, LightLength)]);
    }

    protected override void OnLateFrame()
    {
        if (bow.Owner.Health.IsDead)
        {
            Object.Active = false;
            return;
        }
        var drawn = bow.Drawn;
        line.Colour = Colours.Blend(Slack, Taut, drawn);
        line.Points[1] = bolt.LocalPosition = new Vector2(0, MathHelper.Lerp(RestHeight, DrawnHeight, drawn));
        var light = TeamColour.Bright[bow.Team];
        (sightLine.StartColour, sightLine.EndColour) = (
            light.Fade(bow.Direction == Vector2.Zero || bow.Owner.HoldsFire ? 0 : 0.9f * drawn * drawn),
            light.Fade(0)
        );
    }
}
