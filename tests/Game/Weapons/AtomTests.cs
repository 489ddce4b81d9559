using Brivo.Fighters;
using Brivo.Sound;
using Brivo.Tests.Game.Fighters;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Weapons;

public sealed class AtomTests : IDisposable
{
    private readonly Fight fight = new(0, 1);
    private readonly SceneObject enlarger,
        shrinker;

    public AtomTests()
    {
        fight.World.Spawn(new SceneObject("Sounds") { new SoundSource(), new SoundEffects() });
        var things = Weapon.Find("atom")!.GiveTo(fight.Fighters[0].Fighter).Things;
        enlarger = things.Single(thing => thing.Get<EnlargingQuantum>() != null);
        shrinker = things.Single(thing => thing.Get<ShrinkingQuantum>() != null);
    }

    private Health Enemy => fight.Fighters[1];

    public void Dispose() => fight.Dispose();

    [Fact]
    public void Limbs_that_are_blown_up_twice_get_their_own_size_back()
    {
        var before = State();
        for (var time = 0; time < 2; time++)
        {
            enlarger.Launch(Enemy.Chest.Position - new Vector2(3, 0), new(19, 0));
            fight.World.Play(1.5f);
            Assert.Contains(Enemy.Parts, part => part.Object.Scale.X > 1.4f);
            Assert.False(Enemy.Fighter.Balance[0].Enabled);
        }
        fight.World.Play(3);
        Assert.Equal(before, State());
        Assert.True(Enemy.Fighter.Balance[0].Enabled);
    }

    [Theory]
    [InlineData(6, 0.5f)]
    [InlineData(30, 1)]
    public void A_ledge_is_halved_for_a_while_and_lifts_who_stands_on_it_but_a_floor_stays(float width, float size)
    {
        var ledge = fight.World.Spawn(new SceneObject("Ledge", Layer.Ground, tag: Tags.Ground) { new Box(width, 1) }, new Vector2(0, 20));
        shrinker.Launch(new(0, 24), new(0, -19));
        fight.World.Play(0.4f);
        Enemy.Fighter.Object.Carry(new Vector2(0.3f, 24) - Enemy.Chest.Position);
        fight.World.Play(3.4f);
        Assert.Equal(size, ledge.Scale.X);
        fight.World.Play(0.5f);
        Assert.Equal(1, ledge.Scale.X);
        Assert.All(Enemy.Parts, part => Assert.True(part.Position.Y > 20.5f));
    }

    /// <summary>As a pencil draws on along its line, and not across it.</summary>
    [Fact]
    public void What_the_arena_makes_of_a_halved_ledge_stays()
    {
        var ledge = fight.World.Spawn(new SceneObject("Ledge", Layer.Ground, tag: Tags.Ground) { new Box(6, 1) }, new Vector2(0, 20));
        shrinker.Launch(new(0, 24), new(0, -19));
        fight.World.Play(0.4f);
        ledge.LocalScale = new(0.8f, ledge.LocalScale.Y);
        fight.World.Play(4);
        Assert.Equal(new(0.8f, 1), ledge.LocalScale);
    }

    private string[] State() =>
        [.. Enemy.Parts.Select(part => FormattableString.Invariant($"{part.Object.Scale.X:0.##} {part.Mass:0.###} {part.Gravity:0.##}"))];
}
