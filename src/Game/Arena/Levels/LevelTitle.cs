using Brivo.Fighters;

namespace Brivo.Arena;

/// <summary>The name of a level, which is read for a moment as a match begins.</summary>
public sealed class LevelTitle : Component
{
    /// <summary>Of its way from 0 to 1 in a step.</summary>
    private const float Step = 0.005f;

    /// <summary>From the top of the picture, in units.</summary>
    private const float Below = 3;

    /// <summary>The share of the picture's width that it takes at most.</summary>
    private const float Widest = 0.92f;

    /// <summary>It comes when the first words over the fight have gone.</summary>
    private static readonly Curve Fading = new((0, 0), (0.32f, 0), (0.4f, 1), (0.8f, 1), (1, 0));

    private float share;

    public static SceneObject Build(string name) =>
        new("Name")
        {
            new WorldText(name.ToUpperInvariant())
            {
                Height = 1.6f,
                Alpha = 0,
                SortLayer = 10,
            },
            new LevelTitle(),
        };

    /// <summary>Pictures of the arena have its name beside them.</summary>
    protected override void OnStart() => Object.Active = World.Shared<Brawl>() != null;

    /// <summary>It stays at the top of the picture, wherever that goes, and is never wider.</summary>
    protected override void OnFrame()
    {
        var camera = World.Stage.Camera!;
        Object.Position = camera.Object.Position + new Vector2(0, camera.Size - Below);
        Object.LocalScale *= Math.Min(1 / Object.LocalScale.X, Widest * camera.View.Size.X / Object.Need<WorldText>().Size.X);
    }

    protected override void OnStep()
    {
        share += Step;
        Object.Need<WorldText>().Alpha = Fading.At(share);
        Enabled = share < 1;
    }
}
