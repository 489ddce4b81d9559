using Brivo.Fighter;

namespace Brivo.Arena;

/// <summary>Struck by a weapon, it pushes away everybody but the striker.</summary>
public sealed class Gong : Component
{
    private const float Rope = 3.2f, Reach = 14, Pause = 4;

    private static readonly Clip Boom = new("gong", s => s.Metal(3.2f, 110).Room(0.5f).And.Metal(2.4f, 164).Room(0.5f).Volume(0.6f).And.Sine(1.6f, 82).Drive(2));

    private double next;
    private CharHP? striker;

    public required SceneObject Wave { get; init; }

    public static SceneObject Build(Vector2 beam)
    {
        var wave = new SceneObject("Wave", at: new(0, -Rope)) { new Sprite("dojo-wave") { Size = new(2 * Reach), Order = -10 } }.Hidden();
        return new("Gong's place", at: beam)
        {
            new SceneObject("Beam", Layer.Ground, tag: Tags.Ground) { new Box(9, 0.6f) { At = new(0, -0.3f) }, new OneWay(), new Sprite("dojo-beam") { At = new(0, -6.2f), Order = -70 } },
            wave,
            new SceneObject("Gong", Layer.Loose, new(0, -Rope))
            {
                new Body { Mass = 5, AngularDrag = 1 },
                new Circle(1.5f),
                new Hinge { Anchor = new(0, Rope - 0.6f) },
                new Sprite("dojo-gong") { At = new(0, 0.47f), Order = -5 },
                new Gong { Wave = wave },
            },
        };
    }

    protected override void OnContactBegin(in Contact contact)
    {
        if (World.Time.Now < next || !contact.Touches(Tags.WeaponPart))
            return;
        next = World.Time.Now + Pause;
        striker = contact.OtherObject.GetAbove<CharHP>();
        Object.Say(Boom, 0.6f);
        Wave.Restart(Object.Position);
        Wave.LocalScale = new(0.2f);
        Wave.ScaleTo(1, 0.6f);
        Wave.Need<Sprite>().Alpha = 0.9f;
        Wave.Need<Sprite>().FadeTo(0, 0.6f).Then(Fade);
    }

    protected override void OnStep()
    {
        if (striker == null)
            return;
        foreach (var fighter in Brawl.Here.Living)
            if (fighter.Health != striker && fighter.Chest.Position - Object.Position is var away && away.Length() < Reach)
                fighter.Health.Throw(new(MathF.Sign(away.X) * 9, 6));
        striker = null;
    }

    private void Fade() => Wave.Active = false;
}
