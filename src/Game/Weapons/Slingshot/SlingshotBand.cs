using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>The rubber band between the tips of the fork, drawn back by the other hand, and the way that a star will fly.</summary>
public sealed class SlingshotBand : Component
{
    /// <summary>Points of the way, and seconds from one to the next.</summary>
    private const int TrajectoryPoints = 16;
    private const float PointInterval = 0.07f;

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
    private readonly Line trajectoryLine = new()
    {
        StartWidth = 0.16f,
        EndWidth = 0.06f,
        SortLayer = 10,
    };

    private HeldSlingshot slingshot = null!;
    private SlingshotAbility[] shots = [];

    /// <summary>The way that is shown; no points where there is none.</summary>
    public IReadOnlyList<Vector2> Trajectory => trajectoryLine.Points;

    public static SceneObject Build()
    {
        var band = new SlingshotBand();
        return new("Band") { band, band.rim, band.rubber, band.trajectoryLine };
    }

    protected override void OnCreate()
    {
        slingshot = Object.GetAbove<HeldSlingshot>()!;
        shots = slingshot.Object.GetAll<SlingshotAbility>().ToArray();
    }

    protected override void OnLateFrame()
    {
        if (slingshot.Owner.Health.IsDead)
        {
            Object.Active = false;
            return;
        }
        var (one, other) = (slingshot.Object.ToWorld(Slingshot.LeftTip), slingshot.Object.ToWorld(Slingshot.RightTip));
        var middle = Array.Exists(shots, static shot => shot.Draws)
            ? slingshot.DrawingHand.Object.ToWorld(HeldWeapon.Palm)
            : (one + other) / 2 - slingshot.Object.Up * 0.25f;
        foreach (var line in (ReadOnlySpan<Line>)[rim, rubber])
        {
            line.Points.Clear();
            line.Points.AddRange([one, middle, other]);
        }
        DrawTrajectory();
    }

    private void DrawTrajectory()
    {
        trajectoryLine.Points.Clear();
        if (!slingshot.ShowsTrajectory)
            return;
        var light = TeamColour.Bright[slingshot.Team];
        (trajectoryLine.StartColour, trajectoryLine.EndColour) = (light.Fade(0.7f), light.Fade(0));
        var (aim, pull) = (slingshot.Owner.Aim, World.Physics.Gravity * Slingshot.Weight);
        for (var i = 0; i < TrajectoryPoints; i++)
        {
            var t = PointInterval * i;
            trajectoryLine.Points.Add(slingshot.Muzzle(aim) + aim * (slingshot.ShotSpeed * t) + pull * (t * t / 2));
        }
    }
}
