namespace Brivo.Arena;

/// <summary>Falls out of a chute, rides on the belts and ends in a shredder.</summary>
public sealed class Parcel : Component
{
    private bool shredded;

    /// <param name="top">The height of the mouth that is seen; what falls out begins above it.</param>
    public static SceneObject Chute(float x, float top) =>
        new("Chute", at: new(x, 0))
        {
            new Sprite("parcel-chute") { At = new(0, top + 2), Order = -30 },
            new DropsFromAbove
            {
                Thing = Build,
                Every = 3.4f,
                Left = -0.8f,
                Right = 0.8f,
                Amount = 4,
            },
        };

    protected override void OnEnable() => shredded = false;

    protected override void OnContactBegin(in Contact contact) => shredded |= contact.Other.Object.Layer == Layer.Lava;

    protected override void OnStep()
    {
        if (shredded || Object.Position.Y < -14)
            Object.Active = false;
    }

    private static SceneObject Build() =>
        new("Parcel", Layer.Loose, tag: Tags.Ground)
        {
            new Body { Mass = 1.5f, AngularDrag = 1 },
            new Box(2.1f, 1.7f) { Friction = 0.7f },
            new Sprite("parcel-box") { Order = 1 },
            new Parcel(),
        };
}
