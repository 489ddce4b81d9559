using Brivo.Fighters;

namespace Brivo.Arena;

/// <summary>A ring of fire that grows faster and faster, and sweeps away and singes everybody.</summary>
public sealed class ShockWave : Component
{
    private const int Steps = 22;
    private const float Damage = 0.25f,
        Force = 45;

    private static readonly Clip Pop = new(
        "ember bursts",
        s => s.Sine(0.3f, 260, 60).Drive(3).And.Noise(0.2f).Low(3400, 500).Drive(2).Volume(0.7f)
    );

    public required Sprite Fire { get; init; }

    /// <summary>Of radius 1 before it grows.</summary>
    public static SceneObject Build()
    {
        var fire = new Sprite("meteor-wave") { Size = new(2), SortLayer = 10 };
        return new("Shock wave")
        {
            fire,
            new Circle(0.95f) { IsTrigger = true },
            new AreaDamage { Damage = Damage },
            new PointEffector { Force = Force, Mask = Layer.Everybody },
            new AcceleratingGrowth { Acceleration = 0.026f },
            new Lifetime { Steps = Steps },
            new ShockWave { Fire = fire },
        };
    }

    protected override void OnEnable()
    {
        Fire.Alpha = 1;
        Fire.FadeTo(0, Steps * World.Time.Step).Ease(Ease.InCubic);
        Object.PlaySound(Pop, 0.45f);
    }
}
