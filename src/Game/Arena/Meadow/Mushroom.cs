namespace Brivo.Arena;

/// <summary>A mushroom that throws up whoever steps on it.</summary>
public sealed class Mushroom : Component
{
    private static readonly Vector2 Pressed = new(1.2f, 0.65f);

    public static SceneObject Build(float x, float ground) => new("Mushroom", Layer.Ground, new(x, ground), tag: Tags.SpringGround)
    {
        new Polygon(new(-1.15f, 0.85f), new(1.15f, 0.85f), new(0.85f, 1.45f), new(0.35f, 1.72f), new(-0.35f, 1.72f), new(-0.85f, 1.45f)),
        new Mushroom(),
        new SceneObject("Drawing") { new Sprite("mushroom") { At = new(0, 0.92f) } },
    };

    protected override void OnContactBegin(in Contact contact)
    {
        var drawing = Object.Children[0];
        drawing.LocalScale = Pressed;
        drawing.ScaleTo(1, 0.4f).Ease(Ease.OutBack);
    }
}
