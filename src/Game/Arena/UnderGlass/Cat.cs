using Brivo.Fighters;

namespace Brivo.Arena;

/// <summary>A cat behind the jar, whose eyes follow the first fighter.</summary>
public sealed class Cat : Component
{
    private const float Reach = 0.24f,
        Attention = 4;
    private const float SecondsBetweenBlinks = 3.4f,
        SecondsShut = 0.13f;

    public required SceneObject Pupils { get; init; }

    public required Sprite Lids { get; init; }

    public static SceneObject Build(Vector2 head)
    {
        var pupils = new SceneObject("Pupils") { Pupil(-1.3f), Pupil(1.3f) };
        var lids = new Sprite("cat-lids")
        {
            At = new(0, -0.16f),
            Order = -393,
            Enabled = false,
        };
        return new("Cat", at: head)
        {
            new SceneObject("Tail", at: new(-6.2f, -8))
            {
                new Sprite("cat-tail") { At = new(0, 3.4f), Order = -396 },
                new Sway { Degrees = 9, Seconds = 5 },
            },
            new Sprite("cat-body") { At = new(-1.8f, -3.2f), Order = -395 },
            new Sprite("cat-head") { Order = -394 },
            pupils,
            lids,
            new Cat { Pupils = pupils, Lids = lids },
        };
    }

    protected override void OnStart() => Repeat(Close, SecondsBetweenBlinks, SecondsBetweenBlinks);

    protected override void OnFrame()
    {
        if (Brawl.Here.Prey is not [var fighter, ..])
            return;
        var look = Reach * (fighter.Chest.Position - Object.Position).Unit();
        Pupils.LocalPosition += (look - Pupils.LocalPosition) * Math.Min(1, Attention * World.Time.Delta);
    }

    private void Close()
    {
        Lids.Enabled = true;
        Later(Open, SecondsShut);
    }

    private void Open() => Lids.Enabled = false;

    private static Sprite Pupil(float x) => new("cat-pupil") { At = new(x, -0.3f), Order = -393 };
}
