using Brivo.Fighters;
using Brivo.Weapons;

namespace Brivo.Arena;

/// <summary>A round bumper that throws off whatever touches it.</summary>
public sealed class Bumper : Component
{
    private const float Radius = 2.05f,
        Throw = 15;
    private const float SecondsToRest = 0.25f;

    private static readonly Clip Ding = new(
        "pinball bumper",
        s => s.Metal(0.4f, 880).And.Square(0.05f, 300, 900).Low(4000).Volume(0.6f).And.Sine(0.12f, 160, 60).Volume(0.8f)
    );

    private Health? guest;
    private double next;

    public required PinballScore Score { get; init; }

    public static SceneObject Build(Vector2 at, PinballScore score)
    {
        var lamp = new Sprite("bumper-lamp") { Tint = new(0, 25, 0), Order = 2 };
        return new("Bumper", Layer.Ground, at, tag: Tags.Ground)
        {
            new Circle(Radius),
            new Sprite("bumper") { Order = 1 },
            lamp,
            new RepellingBlock { Face = lamp },
            new Bumper { Score = score },
        };
    }

    protected override void OnContactBegin(in Contact contact)
    {
        var now = World.Time.Now;
        if (now < next)
            return;
        next = now + SecondsToRest;
        guest = contact.OtherObject.Holder();
        Score.Win(150);
        Object.PlaySound(Ding, 0.35f);
        Object.LocalScale = new(1.14f);
        Object.ScaleTo(1, 0.3f);
    }

    protected override void OnStep()
    {
        if (!guest.IsAlive())
            return;
        guest.Throw(Throw * (guest.Chest.Position - Object.Position).Unit());
        guest = null;
    }
}
