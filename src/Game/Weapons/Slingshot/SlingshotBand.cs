using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>The rubber band between the tips of the fork, drawn back by the other hand, and the ways that its shots will fly.</summary>
public sealed class SlingshotBand : Component
{
    private const int TrajectoryPoints = 16;
    private const float SecondsPerPoint = 0.07f;

    private readonly Line rim = new()
    {
        Width = 0.3f,
        Colour = Lettering.Ink,
        Order = 2,
    };
    private readonly Line rubber = new()
    {
        Width = 0.15f,
        Colour = new(0xd8, 0x43, 0x3f),
        Order = 3,
    };
    private readonly Line[] trajectories = [Way(), Way()];

    private HeldSlingshot slingshot = null!;

    /// <summary>The ways that are shown; no points where there is none.</summary>
    public IEnumerable<IReadOnlyList<Vector2>> Trajectories => trajectories.Select(static line => line.Points);

    public static SceneObject Build()
    {
        var band = new SlingshotBand();
        return new("Band") { band, band.rim, band.rubber, band.trajectories };
    }

    protected override void OnCreate() => slingshot = Object.GetAbove<HeldSlingshot>()!;

    protected override void OnLateFrame()
    {
        if (slingshot.Owner.Health.IsDead)
        {
            Object.Active = false;
            return;
        }
        var (one, other) = (slingshot.Object.ToWorld(Slingshot.LeftTip), slingshot.Object.ToWorld(Slingshot.RightTip));
        var middle = slingshot.HoldsBand
            ? slingshot.DrawingHand.Object.ToWorld(HeldWeapon.Palm)
            : (one + other) / 2 - slingshot.Object.Up * 0.25f;
        foreach (var line in (ReadOnlySpan<Line>)[rim, rubber])
        {
            line.Points.Clear();
            line.Points.Add(one);
            line.Points.Add(middle);
            line.Points.Add(other);
        }
        DrawTrajectory();
    }

    private static Line Way() =>
        new()
        {
            StartWidth = 0.16f,
            EndWidth = 0.06f,
            SortLayer = 10,
        };

    private void DrawTrajectory()
    {
        foreach (var line in trajectories)
            line.Points.Clear();
        if (!slingshot.ShowsTrajectory)
            return;
        var light = TeamColour.Bright[slingshot.Team];
        var (start, pull) = (slingshot.Muzzle(slingshot.Owner.Aim), World.Physics.Gravity * Slingshot.Weights[slingshot.AbilityNumber]);
        var ways = slingshot.Ways;
        for (var i = 0; i < ways.Length; i++)
        {
            var (line, speed) = (trajectories[i], slingshot.Owner.Aim.Turned(ways[i]) * HeldSlingshot.ShotSpeed);
            (line.StartColour, line.EndColour) = (light.Fade(0.7f), light.Fade(0));
            for (var point = 0; point < TrajectoryPoints; point++)
            {
                var t = SecondsPerPoint * point;
                line.Points.Add(start + speed * t + pull * (t * t / 2));
            }
        }
    }
}
