namespace Brivo.Arena;

/// <summary>On the belts of a parcel depot, which run to a shredder at either end. When the siren sounds, they turn.</summary>
public sealed class Parcels() : ArenaPlan(30, "Special Delivery", "Giao hàng")
{
    private const float Upper = 7.2f;

    public override IReadOnlyList<Vector2> Starts { get; } = [new(-6, 0), new(6, 0), new(-13, Upper), new(13, Upper)];

    public override Sky Sky { get; } = new(new(0.196f, 0.549f, 0.196f), new(0.392f, 0.392f, 0.392f));

    public override SceneObject Build()
    {
        SceneObject[] belts =
        [
            Belt.Build(0, 0, width: 36, speed: 4.5f),
            Belt.Build(-13, Upper, width: 11, speed: -3),
            Belt.Build(13, Upper, width: 11, speed: -3),
        ];
        return new(Name)
        {
            Scenery.Wall("parcel-hall", foot: -9, height: 26, speed: 0.9f),
            new SceneObject("Far belt", at: new(0, 3.4f))
            {
                new BackgroundScroller { Speed = 1.6f },
                new Sprite("parcel-far")
                {
                    Size = new(Sea.Width, 3.2f),
                    Tiled = true,
                    Order = -500,
                },
            },
            belts,
            Shredder.Build(-20.6f),
            Shredder.Build(20.6f),
            Parcel.Chute(-13, 19),
            Parcel.Chute(13, 19),
            Foreman.Build(new(0, 12.6f), belts),
        };
    }
}
