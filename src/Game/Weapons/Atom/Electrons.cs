namespace Brivo.Weapons;

/// <summary>Lets the electrons below its object run around the atom, each on its own ring: before it on one half of the way, behind it on the other.</summary>
public sealed class Electrons : Component
{
    /// <summary>Half of a ring's length and width, as they are drawn.</summary>
    private static readonly Vector2 Ring = new(1.02f, 0.34f);

    protected override void OnFrame()
    {
        var now = (float)World.Time.Now * 7;
        for (var i = 0; i < Object.Children.Count; i++)
        {
            var (sin, cos) = MathF.SinCos(now + i * 2.4f);
            var electron = Object.Children[i];
            electron.LocalPosition = (new Vector2(cos, sin) * Ring).Turned(60 * i);
            electron.Need<Sprite>().Order = sin < 0 ? -1 : -5;
        }
    }
}
