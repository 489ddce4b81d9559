using Brivo.Arena;
using Brivo.Games;
using Brivo.Match;

namespace Brivo.Tests.Game.Arena;

/// <summary>Two copies of a match, as two devices show it.</summary>
public class TwinArenaTests
{
    [Theory]
    [InlineData("Crystal Cave")]
    [InlineData("Sketchbook")]
    [InlineData("Soap Bubble")]
    public void Two_copies_have_the_same_dangers_though_each_steers_another_fighter(string arena)
    {
        using var one = Copy(Named(arena), bot: 0);
        using var other = Copy(Named(arena), bot: 1);
        var seen = new HashSet<(string, Vector2)>();
        for (var second = 0; second < 60; second++)
        {
            one.Play(1);
            other.Play(1);
            var dangers = Dangers(one);
            Assert.Equal(dangers, Dangers(other));
            seen.UnionWith(dangers);
        }
        // They did come and go.
        Assert.InRange(seen.Count, Dangers(one).Length + 5, int.MaxValue);
    }

    [Theory]
    [MemberData(nameof(ArenaTests.Numbers), MemberType = typeof(ArenaTests))]
    public void Nothing_in_an_arena_goes_another_way_when_others_draw_more_often(int arena)
    {
        using var calm = Copy(Arenas.Find(arena)!);
        using var busy = Copy(Arenas.Find(arena)!);
        for (var second = 0; second < 20; second++)
        {
            busy.Random.Seed();
            calm.Play(1);
            busy.Play(1);
            Assert.Equal(Places(calm), Places(busy));
        }
    }

    private static ArenaPlan Named(string name) => Arenas.All.First(arena => arena.Name == name);

    /// <param name="bot">The only one who moves, if any; the sticks of all others rest.</param>
    private static World Copy(ArenaPlan arena, int bot = -1)
    {
        var world = BrivoGame.Create();
        using var visit = world.Enter();
        MatchScene.Open(
            new()
            {
                Game = GamePlan.The<Duel>(),
                Arena = arena,
                Seed = 7,
                Rules = new() { FallsOnlyHurt = true },
                LineUp = [.. Enumerable.Range(0, 4).Select(slot => slot < 2 ? Fighter(slot, slot == bot) : null)],
            }
        );
        world.Frame(0);
        return world;
    }

    private static Entrant Fighter(int slot, bool isBot) =>
        new()
        {
            Team = slot,
            Kind = isBot ? 3 : 0,
            DamageTaken = 0,
            Weapons = [(int)Brivo.Weapons.WeaponKind.Sword],
        };

    private static (string, Vector2)[] Dangers(World world) =>
        [.. Running(world).Where(static thing => thing.Layer == Layer.Lava).Select(static thing => (thing.Name, thing.Position))];

    private static (string, Vector2)[] Places(World world) => [.. Running(world).Select(static thing => (thing.Name, thing.Position))];

    private static IEnumerable<SceneObject> Running(World world) =>
        world.Roots().SelectMany(static root => root.Tree()).Where(static thing => thing.ActiveInTree);
}
