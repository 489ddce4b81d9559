using Brivo.Fighters;

namespace Brivo.Arena;

/// <summary>Breaks at its first touch.</summary>
public sealed class FlowerPot : Component
{
    private static readonly Clip Crash = new(
        "flower pot breaks",
        s => s.Noise(0.18f).Band(2400, 1200).Drive(2).And.Metal(0.25f, 1400).High(900).And.Triangle(0.1f, 320, 150).Volume(0.7f)
    );

    private readonly Particles shards = new("washing-shard")
    {
        Speed = (4, 14),
        Gravity = 1.5f,
        Life = (0.5f, 1),
        Size = (0.25f, 0.55f),
        SortLayer = 10,
    };
    private bool broken;

    public static SceneObject Build() =>
        new("Flower pot", Layer.Loose)
        {
            new Body { Mass = 1, Continuous = true },
            new Circle(0.6f),
            new Sprite("washing-pot") { Order = 4 },
            new AreaDamage { Damage = 0.25f, IsHeard = true },
            new FlowerPot(),
        };

    /// <param name="flight">Seconds until it is there.</param>
    public void Throw(Vector2 from, Vector2 to, float flight)
    {
        broken = false;
        Object.Restart(from);
        var body = Object.Need<Body>();
        body.Velocity = (to - from) / flight - World.Physics.Gravity * (flight / 2);
        body.AngularVelocity = OwnRandom.Range(-400f, 400);
    }

    protected override void OnCreate() => Spawn(new SceneObject("Shards") { shards }, Vector2.Zero);

    protected override void OnContactBegin(in Contact contact)
    {
        shards.Object.Position = contact.Point;
        shards.Emit(14);
        Object.PlaySound(Crash, 0.35f);
        broken = true;
    }

    protected override void OnStep()
    {
        if (broken)
            Object.Active = false;
    }
}
