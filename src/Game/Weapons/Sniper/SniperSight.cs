using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>Shows what the next bullet will hit, while the rifle is ready and aimed.</summary>
public sealed class SniperSight : Component
{
    private const float Reach = 40;

    private readonly Line beam = new() { Width = 0.05f, SortLayer = 10 };
    private readonly SceneObject mark = new("Mark")
    {
        new Sprite("sniper-sight")
        {
            Size = new(1.1f),
            SortLayer = 10,
            Order = 1,
        },
        new TeamTint(),
    };

    private HeldSniper rifle = null!;

    /// <summary>Where its beam begins.</summary>
    public required SceneObject Muzzle { get; init; }

    public static SceneObject Build(SceneObject muzzle)
    {
        var sight = new SniperSight { Muzzle = muzzle };
        return new("Sight") { sight, sight.beam, sight.mark };
    }

    protected override void OnCreate() => rifle = Object.GetAbove<HeldSniper>()!;

    protected override void OnLateFrame()
    {
        beam.Points.Clear();
        mark.Active = rifle.Ready && rifle.Direction != Vector2.Zero && !rifle.Owner.Health.IsDead;
        if (!mark.Active)
            return;
        var (from, aim) = (Muzzle.Position, rifle.Owner.Aim);
        var end =
            World.Physics.Ray(from, aim, Reach, Layer.Enemies(rifle.Team) | Layer.Mask(Layer.Ground, Layer.Loose))?.Point
            ?? from + aim * Reach;
        beam.Points.Add(from);
        beam.Points.Add(end);
        var light = TeamColour.Bright[rifle.Team];
        (beam.StartColour, beam.EndColour) = (light.Fade(0.15f), light.Fade(0.8f));
        (mark.Position, mark.Rotation) = (end, 0);
    }
}
