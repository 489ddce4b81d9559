namespace Brivo.Runtime;

/// <summary>The running tweens of one world.</summary>
/// <remarks>
/// A tween that begins ends the older ones of the same property, also those that still wait; they don't call back.
/// All tweens of an object end with it.
/// </remarks>
public sealed class Tweens
{
    private readonly World world;
    private readonly List<Tween> running = [];

    internal Tweens(World world) => this.world = world;

    /// <summary>Changes a value over time.</summary>
    /// <param name="owner">The object or component that it belongs to.</param>
    /// <param name="what">Names the property, so that the next tween of it takes over. "scale" takes over from "scale.x" too.</param>
    public Tween Value(object owner, string what, Func<float> from, float to, float seconds, Action<float> set)
    {
        var start = 0f;
        return Add(new Tween(owner, what, seconds, () => start = from(), share => set(start + (to - start) * share)));
    }

    public Tween Vector(object owner, string what, Func<Vector2> from, Vector2 to, float seconds, Action<Vector2> set)
    {
        var start = Vector2.Zero;
        return Add(new Tween(owner, what, seconds, () => start = from(), share => set(start + (to - start) * share)));
    }

    public Tween Colour(object owner, string what, Func<Color> from, Color to, float seconds, Action<Color> set)
    {
        var start = Color.White;
        return Add(new Tween(owner, what, seconds, () => start = from(), share => set(Colours.Blend(start, to, share))));
    }

    internal void Advance(float play, float real) => Advance(play, real, stepped: false);

    internal void Step(float seconds) => Advance(seconds, seconds, stepped: true);

    private void Advance(float play, float real, bool stepped)
    {
        // What a tween's end sets off begins with the next frame.
        var count = running.Count;
        for (var i = 0; i < count; i++)
        {
            var tween = running[i];
            if (tween.Stepped != stepped)
                continue;
            try
            {
                if (tween.Advance(play, real))
                    for (var older = 0; older < i; older++)
                        if (running[older].Owner == tween.Owner && Covers(tween.What, running[older].What))
                            running[older].Stop();
                tween.Apply();
            }
            catch (Exception fault) when (world.Forgives(fault))
            {
                tween.Stop();
            }
        }
        running.RemoveAll(static tween => tween.Done);
    }

    private static bool Covers(string what, string other) =>
        other.StartsWith(what, StringComparison.Ordinal) && (other.Length == what.Length || other[what.Length] == '.');

    private Tween Add(Tween tween)
    {
        running.Add(tween);
        return tween;
    }
}
