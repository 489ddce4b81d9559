using Brivo.Arena;
using Brivo.Match;
using Brivo.Profile;

namespace Brivo.Tests.Game.Match;

public class WindowShapeTests
{
    public static TheoryData<int> Numbers => [.. Arenas.All.Select(static arena => arena.Number)];

    /// <summary>What is seen never decides what happens.</summary>
    [Theory]
    [MemberData(nameof(Numbers))]
    public void A_match_goes_the_same_way_in_a_window_of_any_shape(int arena) =>
        Assert.Equal(Play(arena, new(1920, 1080)), Play(arena, new(600, 1100)));

    private static string Play(int arena, Vector2 window)
    {
        using var world = BrivoGame.Create(3);
        using var visit = world.Enter();
        world.Input.Screen = window;
        var own = LocalProfile.Instance;
        (own.Choices.Mode, own.Choices.ArenaNumber, own.Choices.SlotKinds) = (Modes.MorePlayers, arena, [2, 3, 2, 3]);
        MatchScene.Open(GamePlan.Of(4, 0).Prepare(own.Choices) with { Seed = (ulong)arena + 1 });
        world.Play(12);
        return string.Join(' ', world.FindAll<Body>().Select(static body => body.Position));
    }
}
