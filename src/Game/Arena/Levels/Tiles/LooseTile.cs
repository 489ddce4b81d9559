using Brivo.Fighters;

namespace Brivo.Arena;

/// <summary>A loose block, which weapons knock about, but nobody's who stands on it: held against it from below, they would lift him into the sky.</summary>
public sealed class LooseTile : Component
{
    private readonly List<Health> riders = [];
    private Guests guests = null!;

    /// <summary>What weapons hit; fighters stand on the block itself.</summary>
    public required Collider Target { get; init; }

    public static SceneObject Build(TileData data)
    {
        var (block, target) = (PlainTiles.Heavy(data), PlainTiles.Shape(data.Kind));
        block.Add(new SceneObject("Target", Layer.Loose, tag: Tags.Wall) { target });
        block.Add(new Guests());
        block.Add(new LooseTile { Target = target });
        return block;
    }

    protected override void OnCreate() => guests = Object.Need<Guests>();

    protected override void OnStep()
    {
        for (var i = 0; i < guests.Here.Count; i++)
            if (!riders.Contains(guests.Here[i]))
            {
                riders.Add(guests.Here[i]);
                guests.Here[i].Fighter.GoThrough([Target]);
            }
        for (var i = riders.Count - 1; i >= 0; i--)
            if (!guests.Here.Contains(riders[i]))
            {
                if (riders[i].IsAlive())
                    riders[i].Fighter.GoThrough([Target], false);
                riders.RemoveAt(i);
            }
    }
}
