using Brivo.Fighter;

namespace Brivo.Weapons;

/// <summary>The rubber band between the tips of the fork, drawn back by the other hand, and the way that a star will fly.</summary>
public sealed class SlingBand : Component
{
    /// <summary>Points of the way, and seconds from one to the next.</summary>
    private const int maxTrajectoryPoints = 16;
    private const float timeStep = 0.07f;

    private readonly Line rim = new() { Width = 0.3f, Colour = Lettering.Ink, Order = 2 };
    private readonly Line ArcFil = new() { Width = 0.15f, Colour = new(0xd8, 0x43, 0x3f), Order = 3 };
    private readonly Line trajectoryLine = new() { StartWidth = 0.16f, EndWidth = 0.06f, SortLayer = 10 };

    private slingshotCont bow = null!;
    private SlingAbility[] shots = [];

    /// <summary>The way that is shown; no points where there is none.</summary>
    public IReadOnlyList<Vector2> Way => trajectoryLine.Points;

    public static SceneObject Build()
    {
        var band = new SlingBand();
        return new("Band") { band, band.rim, band.ArcFil, band.trajectoryLine };
    }

    protected override void OnCreate()
    {
        bow = Object.GetAbove<slingshotCont>()!;
        shots = bow.Object.GetAll<SlingAbility>().ToArray();
    }

    protected override void OnLateFrame()
    {
        if (bow.Owner.Health.death)
        {
            Object.Active = false;
            return;
        }
        var (one, other) = (bow.Object.ToWorld(Slingshot.AttachFil1), bow.Object.ToWorld(Slingshot.AttachFil2));
        var middle = Array.Exists(shots, static shot => shot.Draws) ? bow.Bras.Object.ToWorld(WEAPON_CLASS.Palm) : (one + other) / 2 - bow.Object.Up * 0.25f;
        foreach (var line in (ReadOnlySpan<Line>)[rim, ArcFil])
        {
            line.Points.Clear();
            line.Points.AddRange([one, middle, other]);
        }
        drawTrajectory();
    }

    private void drawTrajectory()
    {
        trajectoryLine.Points.Clear();
        if (!bow.showTrajectory)
            return;
        var light = TeamColour.Bright[bow.Team];
        (trajectoryLine.StartColour, trajectoryLine.EndColour) = (light.Fade(0.7f), light.Fade(0));
        var (aim, pull) = (bow.Owner.dirPower, World.Physics.Gravity * Slingshot.Weight);
        for (var i = 0; i < maxTrajectoryPoints; i++)
        {
            var t = timeStep * i;
            trajectoryLine.Points.Add(bow.Muzzle(aim) + aim * (bow.powerShot * t) + pull * (t * t / 2));
        }
    }
}
