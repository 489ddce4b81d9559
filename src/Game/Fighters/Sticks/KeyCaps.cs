using Brivo.Kit;

namespace Brivo.Fighters;

/// <summary>Keys that steer a fighter, drawn as they lie on a keyboard's row, or the buttons of a pad in their place. They go down with the player's own.</summary>
/// <param name="keys">Left to right; arrows are drawn as such.</param>
public sealed class KeyCaps(params Key[] keys) : Graphic
{
    private const float Cap = 30,
        Gap = 4;

    private static readonly Lettering Letter = new(20, Hue.Ink);

    public static SceneObject Build(params Key[] keys) =>
        new("Keys") { new Place(keys.Length * (Cap + Gap) - Gap, Cap + 4), new KeyCaps(keys) };

    protected override void Paint(Painter painter, Area area)
    {
        for (var i = 0; i < keys.Length; i++)
        {
            var down = PlayerKeys.Holds(World.Input, keys[i]) ? 4 : 0;
            var cap = new Area(area.Left + i * (Cap + Gap), area.Top - Cap - down, Cap, Cap);
            painter.Box(cap with { Bottom = area.Bottom, Height = cap.Top - area.Bottom }, Hue.Slate.Face, 8);
            painter.Box(cap, Color.White, 8);
            if (Way(keys[i]) is var way && way == Vector2.Zero)
                painter.Text(PlayerKeys.NameOf(World.Input, keys[i]), cap.Centre, Letter);
            else
                Arrow(painter, cap.Centre, way);
        }
    }

    private static void Arrow(Painter painter, Vector2 centre, Vector2 way)
    {
        var (tip, side) = (centre + 8 * way, 7 * new Vector2(-way.Y, way.X));
        painter.Line(centre - 8 * way, tip, 4, Hue.Ink);
        painter.Line(tip, centre + way + side, 4, Hue.Ink);
        painter.Line(tip, centre + way - side, 4, Hue.Ink);
    }

    private static Vector2 Way(Key key) =>
        key switch
        {
            Key.Left => -Vector2.UnitX,
            Key.Right => Vector2.UnitX,
            Key.Up => Vector2.UnitY,
            Key.Down => -Vector2.UnitY,
            _ => Vector2.Zero,
        };
}
