using Brivo.Fighter;

namespace Brivo.Arena;

/// <summary>The name of a level, which is read for a moment as a match begins.</summary>
public sealed class textMpDisap : Component
{
    /// <summary>Of its way from 0 to 1 in a step.</summary>
    private const float Step = 0.005f;

    private static readonly Curve curve = new((0, 0), (0.1f, 1), (0.6f, 1), (1, 0));

    private float inv;

    public static SceneObject Build(string name, Vector2 at) => new("Name", at: at)
    {
        new WorldText(name.ToUpperInvariant()) { Height = 1.6f, Alpha = 0, SortLayer = 10 },
        new textMpDisap(),
    };

    /// <summary>Pictures of the arena have its name beside them.</summary>
    protected override void OnStart() => Object.Active = World.Shared<Brawl>() != null;

    protected override void OnStep()
    {
        inv += Step;
        Object.Need<WorldText>().Alpha = curve.At(inv);
        Enabled = inv < 1;
    }
}
