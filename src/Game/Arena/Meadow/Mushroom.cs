using Brivo.Duel;

namespace Brivo.Arena;

/// <summary>A giant mushroom that throws whoever touches it up and back to the middle of the arena.</summary>
public sealed class Mushroom : Component
{
    private static readonly Vector2 Pressed = new(1.12f, 0.6f);
    private static readonly Clip Boing = new("mushroom", s => s.Sine(0.35f, 130, 420).Drive(1.5f));

    private CharHP? guest;

    public static SceneObject Build(float x, float top) => new("Mushroom", Layer.Ground, new(x, top - 2.2f), tag: Tags.Ground)
    {
        new Polygon(new(-3.1f, 0.4f), new(3.1f, 0.4f), new(2.4f, 1.4f), new(1, 2.1f), new(-1, 2.1f), new(-2.4f, 1.4f)),
        new Mushroom(),
        new Sprite("mushroom-stem") { At = new(0, -7.5f), Order = -2 },
        new SceneObject("Cap") { new Sprite("mushroom") { At = new(0, 1), Order = -1 } },
    };

    protected override void OnContactBegin(in Contact contact)
    {
        var cap = Object.Children[0];
        cap.LocalScale = Pressed;
        cap.ScaleTo(1, 0.4f).Ease(Ease.OutBack);
        Object.Say(Boing, 0.5f);
        guest = contact.Other.Object.GetAbove<CharHP>();
    }

    protected override void OnStep()
    {
        if (!guest.IsAlive())
            return;
        foreach (var part in guest.allRb)
            part.Velocity = new Vector2(-11 * MathF.Sign(Object.Position.X), 15);
        guest = null;
    }
}
