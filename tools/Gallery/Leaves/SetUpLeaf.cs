using Brivo.Games;
using Brivo.Match;
using Brivo.Menus;

namespace Brivo.Gallery;

/// <summary>The page on which a match of three is set up.</summary>
internal static class SetUpLeaf
{
    public static IEnumerable<SceneObject> Build() => [.. MenuScene.Build(), new("Opener") { new Opener() }];

    private sealed class Opener : Component
    {
        protected override void OnStart() => Menu.Instance!.SetUp.Open(GamePlan.The<Duel>().Doors[2]);
    }
}
