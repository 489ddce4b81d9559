using Brivo.Tests.Game.Fighters;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Weapons;

public sealed class KatanaTests : IDisposable
{
    private const int Dragon = 0,
        Cut = 1;

    private readonly Fight fight = new(0);
    private readonly HeldKatana katana;

    public KatanaTests() => katana = (HeldKatana)Weapon.Find("katana")!.GiveTo(fight.Fighters[0].Fighter);

    public void Dispose() => fight.Dispose();

    [Theory]
    [InlineData(1)]
    [InlineData(-1)]
    public void A_cut_winds_up_and_then_carries_its_owner_behind_a_sharper_blade(int side)
    {
        var (blade, chest) = (katana.HurtingPieces[0], fight.Fighters[0].Chest);
        var (damage, start) = (blade.Damage, chest.Position.X);
        Fire(Cut, new(side, 0));
        fight.World.Play(0.2f);
        Assert.Equal(1.25f * damage, blade.Damage, 0.0001f);
        Assert.True(side * (blade.Object.ToWorld(new(0, 3)).X - chest.Position.X) < 0);
        fight.World.Play(0.12f);
        Assert.InRange(side * (chest.Position.X - start), -2, 2);
        Assert.InRange(side * blade.Object.Up.X, 0.8f, 1);
        fight.World.Play(0.28f);
        Assert.InRange(side * (chest.Position.X - start), 5, 10);
        fight.World.Play(0.3f);
        Assert.Equal(damage, blade.Damage);
    }

    [Fact]
    public void A_cut_goes_where_the_stick_points_after_the_wind_up()
    {
        var chest = fight.Fighters[0].Chest;
        var start = chest.Position;
        Fire(Cut, Vector2.UnitX);
        fight.World.Play(0.1f);
        fight.Fighters[0].Fighter.Push(Vector2.UnitY);
        fight.World.Play(0.5f);
        Assert.True(chest.Position.Y > start.Y + 4 && chest.Position.X < start.X + 4, $"From {start} to {chest.Position}.");
    }

    [Fact]
    public void A_dragon_sets_out_on_the_line_of_the_aim_however_the_blade_hangs()
    {
        Fire(Dragon, Vector2.UnitX);
        var way = katana.Things.Single(thing => thing.Name == "Dragon").Position - fight.Fighters[0].Chest.Position;
        Assert.Equal(0, way.Y, 0.01f);
        Assert.True(way.X > 1);
    }

    [Theory]
    [InlineData(60, 200)]
    [InlineData(150, 270)]
    public void A_dragon_that_weapons_break_brings_the_next_ability_sooner(int steps, int left)
    {
        Fire(Dragon, Vector2.UnitX);
        var dragon = katana.Things.Single(thing => thing.Name == "Dragon");
        for (var i = 0; i < steps; i++)
            fight.World.Frame(0.02f);
        Assert.True(dragon.Active);
        dragon.Need<SteeredShot>().Broken!();
        Assert.Equal(left, katana.CooldownStepsLeft);
    }

    private void Fire(int number, Vector2 aim) => katana.Do(new(DeedKind.Fire, number, Way: aim, Seed: 1));
}
