using Brivo.Fighter;
using Brivo.Weapons;

namespace Brivo.Arena;

/// <summary>A bronze bell. Its sound throws back everybody near, but never the team whose weapon struck it.</summary>
public sealed class Bell : Component
{
    private const float Reach = 17, Throw = 17, Rest = 2.5f;

    private static readonly Clip Gong = new("temple bell", s => s.Metal(3.2f, 98).Room(0.4f).And.Sine(3, 196, 194).Volume(0.6f).And.Sine(2.4f, 294, 292).Volume(0.3f).And.Noise(0.05f).Low(1200).Volume(0.5f));

    private readonly List<CharHP> near = [];
    private double next, struck;
    private float swing;

    public required SceneObject Face { get; init; }

    /// <summary>The ring that its sound draws into the air.</summary>
    public required SceneObject Wave { get; init; }

    /// <param name="hook">Where it hangs.</param>
    public static SceneObject Build(Vector2 hook)
    {
        var wave = new SceneObject("Wave", at: new(0, -1.6f)) { new Sprite("blast-ring") { Tint = new(255, 214, 130), SortLayer = 10 }, new Swell { From = 2, To = Reach, Seconds = 0.6f } }.Hidden();
        var face = new SceneObject("Face") { new Sprite("gate-bell") { At = new(0, -1.35f), Order = -2 } };
        return new("Bell", Layer.Loose, hook)
        {
            new Polygon(new(-0.5f, 0), new(-1.1f, -0.7f), new(-1.3f, -2.2f), new(-1.7f, -2.9f), new(1.7f, -2.9f), new(1.3f, -2.2f), new(1.1f, -0.7f), new(0.5f, 0)) { IsTrigger = true },
            new Bell { Face = face, Wave = wave },
            face, wave,
        };
    }

    protected override void OnTriggerBegin(Collider other)
    {
        if (World.Time.Now < next || other.Object.Tag != Tags.WeaponPart || Layer.TeamOf(other.Object.Layer) is not (>= 0 and var team))
            return;
        next = World.Time.Now + Rest;
        foreach (var part in World.Physics.InCircle(Wave.Position, Reach, Layer.Enemies(team)))
            if (CharHP.Of(part.Object) is { death: false } fighter && !near.Contains(fighter))
                near.Add(fighter);
        Object.Say(Gong, 0.6f);
        Wave.Restart(Wave.Position);
        (struck, swing) = (World.Time.Now, other.Object.Position.X < Object.Position.X ? 14 : -14);
    }

    protected override void OnStep()
    {
        foreach (var fighter in near)
            if (fighter.IsAlive())
                fighter.Throw(new(fighter.Chest.Position.X < Object.Position.X ? -Throw : Throw, 7));
        near.Clear();
    }

    protected override void OnFrame()
    {
        var since = (float)(World.Time.Now - struck);
        Face.LocalRotation = swing * MathF.Exp(-since) * MathF.Sin(5 * since);
    }
}
