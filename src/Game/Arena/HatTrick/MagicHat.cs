using Brivo.Fighters;

namespace Brivo.Arena;

/// <summary>Swallows whoever falls in, and the other hat throws him out.</summary>
public sealed class MagicHat : Component
{
    private const float Brim = -1.4f;

    private const float SecondsSpared = 0.7f;

    private static readonly Vector2 Throw = new(7, 17);
    private static readonly Clip Pop = new(
        "hat pops",
        s => s.Sine(0.22f, 260, 980).Drive(2).And.Noise(0.12f).At(0.05f).Band(1600, 3600).And.Metal(0.6f, 1760).At(0.1f).Volume(0.4f)
    );

    private readonly List<Health> swallowed = [];
    private readonly Mercy mercy = new();

    public MagicHat? Other { get; private set; }

    public required Particles Stars { get; init; }

    public static SceneObject Build(float x)
    {
        var stars = new Particles("trick-star")
        {
            Spread = 60,
            Speed = (8, 20),
            Gravity = 1,
            Life = (0.6f, 1.3f),
            Size = (0.4f, 0.9f),
            SortLayer = 10,
        };
        return new("Hat", at: new(x, Brim))
        {
            new Box(4.6f, 2.4f) { At = new(0, -2.6f), IsTrigger = true },
            new MagicHat { Stars = stars },
            new Sprite("trick-hat-back") { At = new(0, -0.2f), Order = -50 },
            new Sprite("trick-hat") { At = new(0, -2.9f), Order = 40 },
            new SceneObject("Stars", turn: 90) { stars },
        };
    }

    public static void Connect(SceneObject one, SceneObject other)
    {
        var (first, second) = (one.Need<MagicHat>(), other.Need<MagicHat>());
        (first.Other, second.Other) = (second, first);
    }

    protected override void OnTriggerBegin(Collider other)
    {
        if (Guests.Of(other.Object) is { IsDead: false } fighter && !swallowed.Contains(fighter) && !mercy.Spares(fighter))
            swallowed.Add(fighter);
    }

    protected override void OnStep()
    {
        foreach (var fighter in swallowed)
            if (fighter.IsAlive())
                Other!.Release(fighter);
        swallowed.Clear();
    }

    private void Release(Health fighter)
    {
        mercy.Spare(fighter, SecondsSpared);
        fighter.Appear(Object.Position + new Vector2(0, 1.5f));
        fighter.Throw(new(-MathF.Sign(Object.Position.X) * Throw.X, Throw.Y));
        Stars.Emit(30);
        Object.PlaySound(Pop, 0.5f);
        Object.LocalScale = new(0.8f, 1.25f);
        Object.ScaleTo(1, 0.4f).Ease(Ease.OutBack);
    }
}
