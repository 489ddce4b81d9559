using System.Collections.Concurrent;
using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>A weapon on a page with all its parts, ready to be fired. What is long lies across its rectangle.</summary>
/// <param name="team">In whose colour it is shown.</param>
public sealed class WeaponPicture(Weapon weapon, int team = 0) : Graphic
{
    /// <summary>Against its width.</summary>
    private const float Long = 1.5f;

    private const float LyingDegrees = -50;

    /// <summary>It may reach beyond the rectangle, as its corners are empty.</summary>
    private const float LyingScale = 1.2f;

    /// <summary>Taken from a copy that was built once, for team 0.</summary>
    private static readonly ConcurrentDictionary<Weapon, Part[]> Known = new();

    private readonly Part[] parts = Known.GetOrAdd(weapon, static weapon => [.. PartsOf(weapon)]);

    protected override void Paint(Painter painter, Area area)
    {
        var bounds = Area.Around([.. parts.SelectMany(static part => part.Corners)]);
        var isLong = bounds.Height > Long * bounds.Width;
        var turn = isLong ? LyingDegrees : 0;
        var lying = Area.Around([.. parts.SelectMany(static part => part.Corners).Select(corner => corner.Turned(turn))]);
        var scale = Math.Min(area.Width / lying.Width, area.Height / lying.Height) * (isLong ? LyingScale : 1);
        foreach (var part in parts)
            painter.Drawing(
                part.Drawing,
                Area.Around(area.Centre + (part.Centre.Turned(turn) - lying.Centre) * scale, part.Size * scale),
                part.Tint == TeamColour.Bright[0] ? TeamColour.Bright[team] : part.Tint,
                part.Angle + turn
            );
    }

    /// <summary>From back to front. Where a weapon has a picture of its own, as one that comes in pairs, it is that.</summary>
    private static IEnumerable<Part> PartsOf(Weapon weapon)
    {
        if (weapon.Picture != weapon.Name)
            return [new(weapon.Picture, Vector2.Zero, Drawings.SizeOf(weapon.Picture), 0, Color.White)];
        var whole = weapon.Build();
        var held = whole.Need<HeldWeapon>();
        var ready = held.Data.ReadyColours is [var first, ..] ? first : TeamColour.Bright[0];
        foreach (
            var light in held
                .Lights.Append(held.ReadySprite)
                .Concat(whole.GetAllBelow<ChargeBar>().Select(static bar => bar.Object.Get<Sprite>()))
        )
            light?.Tint = ready;
        foreach (var part in whole.GetAllBelow<TeamTint>())
            part.ForTeam(0);
        // A boot stands on its sole, and so not as it hangs from the leg.
        whole.LocalRotation = held.Takes == Limbs.Feet ? 180 : 0;
        return whole
            .GetAllBelow<Sprite>()
            .Where(static sprite => sprite is { SortLayer: 0, Drawing: not "", Alpha: > 0 })
            .OrderBy(static sprite => sprite.Order)
            .Select(static sprite => new Part(
                sprite.Drawing,
                sprite.Object.ToWorld(sprite.At),
                (sprite.Size ?? Drawings.SizeOf(sprite.Drawing)) * sprite.Object.Scale,
                sprite.Object.Rotation + sprite.Angle,
                sprite.Tint
            ));
    }

    private readonly record struct Part(string Drawing, Vector2 Centre, Vector2 Size, float Angle, Color Tint)
    {
        public IEnumerable<Vector2> Corners
        {
            get
            {
                var (centre, right, up) = (Centre, new Vector2(Size.X / 2, 0).Turned(Angle), new Vector2(0, Size.Y / 2).Turned(Angle));
                return [centre - right - up, centre + right - up, centre + right + up, centre - right + up];
            }
        }
    }
}
