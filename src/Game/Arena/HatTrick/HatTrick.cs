namespace Brivo.Arena;

/// <summary>A magician's stage over nothing. Whoever falls comes out of the hat above; who goes into one hat is shot out of the other; and fighters change places.</summary>
public sealed class HatTrick() : ArenaPlan(32, "Hat Trick", "Mũ ảo thuật")
{
    private const float Hats = 16.4f;

    public override IReadOnlyList<Vector2> Starts { get; } = [new(-5, 0), new(5, 0), new(-9.6f, 0), new(9.6f, 0)];

    public override Sky Sky { get; } = new(new(0.196f, 0.549f, 0.196f), new(0.7f, 0.2f, 0.5f));

    public override Limits Limits { get; } = new() { Floor = null };

    public override SceneObject Build()
    {
        var (head, feet) = (Props.Half("trick-box-head", -2.9f, 7), Props.Half("trick-box-feet", 2.9f, 7));
        var (left, right) = (MagicHat.Build(-Hats), MagicHat.Build(Hats));
        MagicHat.Connect(left, right);
        return new(Name)
        {
            Scenery.Wall("trick-sky", foot: -10, height: 24, speed: 0.92f),
            Scenery.Haze(new(26, 92, 108), foot: -3.5f, height: 5, speed: 0.89f),
            Scenery.Under(new(26, 92, 108), top: -3.4f, speed: 0.89f),
            Props.Curtain(-1),
            Props.Curtain(1),
            Props.Stage(),
            head,
            feet,
            Props.Saw(),
            new SceneObject("Sawn box")
            {
                new SlidingPlatforms
                {
                    Left = head,
                    Right = feet,
                    Stops = [(-12.5f, 12.5f), (-2.9f, 2.9f)],
                    Seconds = 5,
                },
            },
            left,
            right,
            StagePit.Build(from: -14, to: new(-7.5f, 15.4f)),
            Wand.Build(new(7.5f, 12.8f)),
            Scenery.Drift("trick-star", size: 0.4f, angle: -80, speed: 1.5f),
        };
    }
}
