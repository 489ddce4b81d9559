using Brivo.Tests.Game.Fighters;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Weapons;

public sealed class SoapTests : IDisposable
{
    private const int BigBubble = 3;

    private readonly Fight fight = new(0, 1);

    public void Dispose() => fight.Dispose();

    /// <summary>As long as nobody is near its owner floats in it; then it is the other one, who steers it, and falls out of it in the end.</summary>
    [Fact]
    public void The_big_bubble_leaves_its_owner_for_the_first_enemy_whom_it_touches()
    {
        var (owner, enemy) = (fight.Fighters[0], fight.Fighters[1]);
        var soap = Weapon.Find("soap")!.GiveTo(owner.Fighter);
        fight.World.Play(2);
        var (stood, start) = (enemy.Chest.Position.Y, enemy.Chest.Position.X);
        soap.Do(new(DeedKind.Fire, BigBubble, Way: Vector2.UnitX, Seed: 1));
        fight.World.Play(0.8f);
        Assert.InRange(owner.Chest.Position.Y - stood, 0.5f, 3);

        Teleport.Move(owner.Fighter, enemy.Chest.Position - new Vector2(2, 0));
        enemy.Fighter.Push(Vector2.UnitX);
        var fastest = 0f;
        for (var step = 0; step < 95; step++)
        {
            fight.World.Frame(0.02f);
            fastest = Math.Max(fastest, enemy.Chest.Velocity.Length());
        }
        Assert.InRange(fastest, 3, 20);
        Assert.InRange(enemy.Chest.Position.Y - stood, 1.5f, 9);
        Assert.True(enemy.Chest.Position.X > start + 4);
        Assert.InRange(owner.Chest.Position.Y - stood, -2, 0.5f);

        var hp = enemy.Amount;
        fight.World.Play(3);
        Assert.InRange(hp - enemy.Amount, 0.05f, 0.2f);
        Assert.InRange(enemy.Chest.Position.Y - stood, -2, 0.5f);
    }
}
