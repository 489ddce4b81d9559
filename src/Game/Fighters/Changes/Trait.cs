using System.Runtime.CompilerServices;

namespace Brivo.Fighters;

/// <summary>What can be changed for a while, by <see cref="Changes"/>.</summary>
public static class Trait
{
    // Others make these larger and smaller by a factor, and keep that when the change ends.
    public static readonly Trait<Body, float> Mass = Scaled<Body>(static body => body.Mass, static (body, to) => body.Mass = to);
    public static readonly Trait<SceneObject, Vector2> Size = Sized(Rate);
    public static readonly Trait<WeaponDamage, float> Damage = Scaled<WeaponDamage>(
        static piece => piece.Damage,
        static (piece, to) => piece.Damage = to
    );

    /// <summary>How fast a leg swings, in degrees a second.</summary>
    public static readonly Trait<Stride, float> StrideSpeed = Scaled<Stride>(static leg => leg.Speed, static (leg, to) => leg.Speed = to);

    /// <summary>The share of every damage that a fighter takes.</summary>
    public static readonly Trait<Health, float> DamageTaken = Scaled<Health>(
        static fighter => fighter.DamageTaken,
        static (fighter, to) => fighter.DamageTaken = to
    );

    /// <summary>How fast the stick moves a hand.</summary>
    public static readonly Trait<Fighter, float> HandSpeed = Scaled<Fighter>(
        static fighter => fighter.HandSpeed,
        static (fighter, to) => fighter.HandSpeed = to
    );

    /// <summary>How fast a fighter runs, as a share of the usual.</summary>
    public static readonly Trait<Fighter, float> PaceShare = Scaled<Fighter>(
        static fighter => fighter.PaceShare,
        static (fighter, to) => fighter.PaceShare = to
    );

    /// <summary>Of a piece of the arena. That knows how large it has to be: where it draws or grows the piece meanwhile, it stays so.</summary>
    public static readonly Trait<SceneObject, Vector2> LedgeSize = Sized(static (own, shown, now) => now == shown ? own : now);

    public static readonly Trait<Body, float> Gravity = new(static body => body.Gravity, static (body, to) => body.Gravity = to);
    public static readonly Trait<Body, float> AngularDrag = new(
        static body => body.AngularDrag,
        static (body, to) => body.AngularDrag = to
    );

    /// <summary>Whom a part meets; of this part alone.</summary>
    public static readonly Trait<SceneObject, int> Layer = new(static part => part.Layer, static (part, to) => part.Layer = to);

    /// <summary>How far a joint bends, in degrees; none: all around.</summary>
    public static readonly Trait<Hinge, (float Min, float Max)?> Limits = new(
        static hinge => hinge.Limited ? (hinge.Min, hinge.Max) : null,
        static (hinge, to) =>
        {
            if (to is var (min, max))
                hinge.Limit(min, max);
            else
                hinge.Limited = false;
        }
    );

    /// <summary>Where a joint holds on its own body.</summary>
    public static readonly Trait<Joint, Vector2> Anchor = new(static joint => joint.Anchor, static (joint, to) => joint.Anchor = to);

    /// <summary>How far a hit pushes a weapon, a head, a limb, a hand or foot.</summary>
    public static readonly Trait<WeaponDamage, (float Weapon, float Head, float Limb, float SmallLimb)> KnockBack = new(
        static piece => (piece.WeaponPush, piece.HeadPush, piece.LimbPush, piece.SmallLimbPush),
        static (piece, to) => (piece.WeaponPush, piece.HeadPush, piece.LimbPush, piece.SmallLimbPush) = to
    );

    /// <summary>A component is on. What steers a fighter is taken by <see cref="Changes.Rest"/>.</summary>
    public static readonly Trait<Component, bool> On = new(static part => part.Enabled, static (part, to) => part.Enabled = to);

    public static readonly Trait<Visual, float> Alpha = Scaled<Visual>(
        static visual => visual.Alpha,
        static (visual, to) => visual.Alpha = to
    );
    public static readonly Trait<Visual, Color> Tint = new(static visual => visual.Tint, static (visual, to) => visual.Tint = to);

    /// <summary>The extra pull down on a fighter in the air.</summary>
    public static readonly Trait<Fighter, bool> Falls = new(
        static fighter => fighter.HasExtraGravity,
        static (fighter, to) => fighter.HasExtraGravity = to
    );

    /// <summary>The stick held down makes a fighter dive.</summary>
    public static readonly Trait<Fighter, bool> Dives = new(
        static fighter => fighter.MayDive,
        static (fighter, to) => fighter.MayDive = to
    );

    private static Trait<T, float> Scaled<T>(Func<T, float> get, Action<T, float> set)
        where T : class => new(get, set, Rate);

    private static Trait<SceneObject, Vector2> Sized(Func<float, float, float, float> follow) =>
        new(
            static part => part.LocalScale,
            static (part, to) => part.LocalScale = to,
            (own, shown, now) => new(follow(own.X, shown.X, now.X), follow(own.Y, shown.Y, now.Y))
        );

    /// <summary>What becomes of a value while another one is shown for it, and somebody changes that.</summary>
    private static float Rate(float own, float shown, float now) => shown == 0 ? own : own * now / shown;
}

/// <summary>Something about a thing that several causes can change at once; the last one shows.</summary>
/// <param name="follow">The thing's own value, after somebody else has changed the one that shows; that one itself unless told otherwise.</param>
public sealed class Trait<TThing, TValue>(
    Func<TThing, TValue> get,
    Action<TThing, TValue> set,
    Func<TValue, TValue, TValue, TValue>? follow = null
)
    where TThing : class
{
    private readonly ConditionalWeakTable<TThing, Layers> changed = [];

    public TValue Of(TThing thing) => get(thing);

    internal void Change(TThing thing, object cause, TValue value)
    {
        if (!changed.TryGetValue(thing, out var layers))
            changed.Add(thing, layers = new Layers { Own = get(thing), Shown = get(thing) });
        Follow(thing, layers);
        layers.PutOnTop(cause, value);
        Show(thing, layers, value);
    }

    internal void PutBack(TThing thing, object cause)
    {
        if (!changed.TryGetValue(thing, out var layers))
            return;
        Follow(thing, layers);
        layers.Leave(cause, follow);
        Show(thing, layers, layers.Causes.Count > 0 ? layers.Causes[^1].Value : layers.Own);
        if (layers.Causes.Count == 0)
            changed.Remove(thing);
    }

    private void Follow(TThing thing, Layers layers)
    {
        var now = get(thing);
        if (!EqualityComparer<TValue>.Default.Equals(now, layers.Shown))
            layers.Own = follow == null ? now : follow(layers.Own, layers.Shown, now);
    }

    private void Show(TThing thing, Layers layers, TValue value)
    {
        set(thing, value);
        layers.Shown = get(thing);
    }

    private sealed class Layers
    {
        public readonly List<(object Cause, TValue Value)> Causes = [];

        public required TValue Own;

        public required TValue Shown;

        public void PutOnTop(object cause, TValue value)
        {
            for (var i = Causes.Count - 1; i >= 0; i--)
                if (Causes[i].Cause == cause)
                    Causes.RemoveAt(i);
            Causes.Add((cause, value));
        }

        /// <summary>Takes one cause out. What later ones have made larger or smaller is measured by what lies under it now.</summary>
        public void Leave(object cause, Func<TValue, TValue, TValue, TValue>? follow)
        {
            var index = Causes.FindIndex(one => one.Cause == cause);
            if (index < 0)
                return;
            var (value, below) = (Causes[index].Value, index > 0 ? Causes[index - 1].Value : Own);
            Causes.RemoveAt(index);
            for (var i = index; follow != null && i < Causes.Count; i++)
                Causes[i] = (Causes[i].Cause, follow(Causes[i].Value, value, below));
        }
    }
}
