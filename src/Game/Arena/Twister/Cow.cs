namespace Brivo.Arena;

/// <summary>Grazes, flies, lands, and goes on grazing.</summary>
public sealed class Cow : Component
{
    private const float Lost = -14,
        High = 4;

    private static readonly Clip Moo = new(
        "moo",
        s => s.Saw(1.1f, 150, 118).Vibrato(5, 0.5f).Band(520, 380, 1.2f).Drive(2).Rise(0.18f).Hold(0.4f)
    );

    private Body body = null!;
    private Vector2 home;
    private bool flies;

    public static SceneObject Build(Vector2 at) =>
        new("Cow", Layer.Loose, at, tag: Tags.Ground)
        {
            new Body { Mass = 5, AngularDrag = 1 },
            new Box(3, 1.7f) { Friction = 0.7f },
            new Sprite("cow") { At = new(0.15f, 0.1f), Order = 2 },
            new Cow(),
        };

    protected override void OnCreate() => (body, home) = (Object.Need<Body>(), Object.Position);

    protected override void OnStep()
    {
        var before = flies;
        flies = Object.Position.Y > High;
        if (flies && !before)
            Object.PlaySound(Moo, 0.5f);
        // On its feet again.
        if (!flies)
            body.Twist(-MathF.Sin(MathHelper.ToRadians(body.Rotation)) * 60);
        if (Object.Position.Y > Lost)
            return;
        (body.Position, body.Velocity) = (home + new Vector2(0, 20), Vector2.Zero);
    }
}
