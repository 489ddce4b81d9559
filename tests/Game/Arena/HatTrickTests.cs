using Brivo.Arena;
using Brivo.Fighters;
using Brivo.Tests.Game.Fighters;

namespace Brivo.Tests.Game.Arena;

public class HatTrickTests
{
    private readonly World world = BrivoGame.Create();

    [Fact]
    public void Who_falls_off_the_stage_pays_a_little_and_comes_out_of_the_hat_above_in_one_piece()
    {
        using var visit = world.Enter();
        Stage();
        var health = world.Fighter(new Vector2(25, -9));
        for (var time = 0f; time < 3 && health.Amount == 1; time += 0.02f)
            world.Play(0.02f);
        world.Play(0.06f);
        Assert.Equal(0.9f, health.Amount, 0.001f);
        Assert.InRange(health.Chest.Position.Y, 11, 16);
        Assert.All(health.Parts, part => Assert.True(Vector2.Distance(part.Position, health.Chest.Position) < 5));
    }

    [Theory]
    [InlineData(-1)]
    [InlineData(1)]
    public void A_hat_swallows_and_the_other_one_throws_out(int side)
    {
        using var visit = world.Enter();
        var arena = Stage();
        var hats = arena.GetAllBelow<MagicHat>().OrderBy(hat => side * hat.Object.Position.X).ToArray();
        var health = world.Fighter(hats[0].Object.Position + new Vector2(0, 3));
        for (var time = 0f; time < 2 && side * health.Chest.Position.X < 0; time += 0.02f)
            world.Play(0.02f);
        Assert.Equal(hats[1].Object.Position.X, health.Chest.Position.X, 1f);
        Assert.InRange(health.Chest.Velocity.Y, 10, 20);
        Assert.Equal(1, health.Amount);
    }

    [Fact]
    public void A_hat_that_has_just_thrown_somebody_out_swallows_the_next()
    {
        using var visit = world.Enter();
        var hats = Stage().GetAllBelow<MagicHat>().Select(static hat => hat.Object.Position).ToArray();
        Health[] both = [world.Fighter(hats[0] + new Vector2(0, 3)), world.Fighter(hats[1] + new Vector2(0, 5))];
        world.Play(1.2f);
        Assert.All(both, (health, one) => Assert.Equal(MathF.Sign(hats[1 - one].X), MathF.Sign(health.Chest.Position.X)));
        Assert.All(both, static health => Assert.Equal(1, health.Amount));
    }

    [Fact]
    public void The_wand_lets_everybody_change_places()
    {
        using var visit = world.Enter();
        world.Spawn(Ground.Block(GroundMaterial.Grass, 0, 0, 60));
        world.Spawn(Wand.Build(new(0, 12)));
        Health[] all = [.. Enumerable.Range(0, 3).Select(slot => world.Fighter(new(10 * slot - 10, FighterTemplate.HipHeight), slot))];
        world.Play(8.2f);
        Assert.Equal([0, 10, -10], all.Select(health => MathF.Round(health.Chest.Position.X / 10) * 10));
    }

    private SceneObject Stage()
    {
        world.Spawn(new SceneObject("camera") { new Camera() });
        return world.Spawn(Arenas.Find(32)!.Build());
    }
}
