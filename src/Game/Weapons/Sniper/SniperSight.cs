using Brivo.Fighter;

namespace Brivo.Weapons;

/// <summary>Shows what the next bullet will hit, while the rifle is ready and aimed.</summary>
public sealed class SniperSight : Component
{
    private const float Reach = 40;

    private readonly Line beam = new() { Width = 0.05f, SortLayer = 10 };
    private readonly SceneObject viseur = new("Mark") { new Sprite("sniper-sight") { Size = new(1.1f), SortLayer = 10, Order = 1 }, new SpriteColTeam() };

    private SniperCont rifle = null!;

    /// <summary>Where bullets leave.</summary>
    public required SceneObject Muzzle { get; init; }

    public static SceneObject Build(SceneObject muzzle)
    {
        var sight = new SniperSight { Muzzle = muzzle };
        return new("Sight") { sight, sight.beam, sight.viseur };
    }

    protected override void OnCreate() => rifle = Object.GetAbove<SniperCont>()!;

    protected override void OnLateFrame()
    {
        beam.Points.Clear();
        viseur.Active = rifle.Ready && rifle.direction != Vector2.Zero && !rifle.Owner.Health.death;
        if (!viseur.Active)
            return;
        var (from, aim) = (Muzzle.Position, rifle.Owner.dirPower);
        var end = World.Physics.Ray(from, aim, Reach, Layer.Enemies(rifle.Team) | Layer.Mask(Layer.Ground, Layer.Loose))?.Point ?? from + aim * Reach;
        beam.Points.AddRange([from, end]);
        var light = TeamColour.Bright[rifle.Team];
        (beam.StartColour, beam.EndColour) = (light.Fade(0.15f), light.Fade(0.8f));
        (viseur.Position, viseur.Rotation) = (end, 0);
    }
}
