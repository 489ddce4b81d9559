using Brivo.Fighters;

namespace Brivo.Arena;

/// <summary>A last block within the mountain. Only the duel on two devices has it, and takes it away like the rest.</summary>
public sealed class IceCore : Component
{
    public static SceneObject Build(float from, float to, float foot, float height)
    {
        var block = Ice.Block(from, to, foot, height, height);
        block.Add(new IceCore());
        return block;
    }

    protected override void OnCreate() => Object.Active = Brawl.Here.Rules.HasOtherTricks;
}
