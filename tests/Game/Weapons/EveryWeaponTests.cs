using Brivo.Fighter;
using Brivo.Sound;
using Brivo.Tests.Game.Fighter;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Weapons;

public class EveryWeaponTests
{
    public static TheoryData<string> Names => [.. Weapon.All.Select(weapon => weapon.Name)];

    [Fact]
    public void No_two_weapons_share_a_number_or_a_name()
    {
        Assert.Distinct(Weapon.All.Select(weapon => weapon.Number));
        Assert.Distinct(Weapon.All.Select(weapon => weapon.Name));
    }

    [Theory]
    [MemberData(nameof(Names))]
    public void Twenty_firings_in_a_row_are_alike(string name)
    {
        using var world = BrivoGame.Create();
        using var visit = world.Enter();
        var owner = Fighter(world);
        var weapon = Weapon.Find(name)!.GiveTo(owner);
        foreach (var ability in weapon.Abilities)
        {
            var first = Fire(world, owner, weapon, ability);
            var things = Count(world);
            for (var i = 2; i <= 20; i++)
            {
                var shot = Fire(world, owner, weapon, ability);
                Assert.True(shot.Shown >= first.Shown, $"Firing {i} showed {shot.Shown} effects, the first {first.Shown}.");
                Assert.True(shot.Speed <= first.Speed * 1.1f + 0.1f, $"Firing {i} sent something off at {shot.Speed}, the first at {first.Speed}.");
                Assert.True(shot.Size <= first.Size * 1.01f, $"Firing {i} grew to {shot.Size}, the first to {first.Size}.");
            }
            Assert.Equal(things, Count(world));
        }
    }

    [Theory]
    [MemberData(nameof(Names))]
    public void Cut_short_an_ability_leaves_its_owner_and_the_weapon_as_they_were(string name)
    {
        for (var limb = 0; limb < 3; limb++)
        {
            using var world = BrivoGame.Create();
            using var visit = world.Enter();
            var owner = Fighter(world);
            var weapon = Weapon.Find(name)!.GiveTo(owner, limb);
            world.Play(0.5f);
            var before = State(owner);
            foreach (var ability in weapon.Abilities)
                foreach (var steps in (int[])[1, 12, 40, 70])
                {
                    owner.dirPower = new Vector2(0.8f, -0.6f);
                    ability.activated(50, owner, 0, 0);
                    world.Play(steps * 0.02f);
                    weapon.Enabled = false;
                    Assert.Equal(before, State(owner));
                    weapon.Enabled = true;
                }
        }
    }

    [Theory]
    [MemberData(nameof(Names))]
    public void Fired_at_the_ground_it_does_not_fling_its_owner_into_the_sky(string name)
    {
        foreach (var aim in (Vector2[])[new(0, -1), new(0.7f, -0.7f), new(-0.9f, -0.4f)])
        {
            using var world = BrivoGame.Create();
            using var visit = world.Enter();
            var owner = Fighter(world);
            var weapon = Weapon.Find(name)!.GiveTo(owner);
            world.Play(0.5f);
            foreach (var ability in weapon.Abilities)
            {
                owner.dirPower = aim;
                ability.activated(weapon.weapData.ActiveDuration[0], owner, 0, 0);
                for (var step = 0; step < 100; step++)
                {
                    world.Frame(0.02f);
                    Assert.InRange(owner.Chest.Position.Y, 0, 18);
                }
            }
        }
    }

    /// <summary>All that an ability may borrow, of the fighter and of what it carries.</summary>
    private static string[] State(PlayerDirection owner) =>
    [
        .. from part in owner.Object.Tree()
           where part.GetAbove<Effect>() == null
           let body = part.Get<Body>()
           let blow = part.Get<CollisionWeapon>()
           let parts = part.Components.Where(one => one is Joint or Collider or Equilibre or Jambe or Pied).Select(one => one.Enabled)
           select $"{part.Name} {part.Layer} {body?.Held} {body?.Mass} {body?.Gravity} {blow?.DAMAGE} {string.Join(',', parts)}",
    ];

    /// <summary>How many effects one firing shows, how fast they start and how large they get.</summary>
    private static (int Shown, float Speed, float Size) Fire(World world, PlayerDirection owner, WEAPON_CLASS weapon, ABILITY_CLASS ability)
    {
        foreach (var part in owner.Object.GetAllBelow<Body>())
            part.Velocity = Vector2.Zero;
        owner.dirPower = new Vector2(0.8f, 0.6f);
        var number = Math.Min(weapon.Abilities.ToList().IndexOf(ability), weapon.weapData.ActiveDuration.Length - 1);
        ability.activated(weapon.weapData.ActiveDuration[number], owner, number, 0);
        var effects = world.FindAll<Effect>(withInactive: true).Select(effect => (effect.Object, Body: effect.Object.Get<Body>(), Parts: effect.Object.Tree().ToArray())).ToArray();
        var shown = new HashSet<SceneObject>();
        var (speed, size) = (0f, 0f);
        var busy = true;
        for (var step = 0; busy && step < 250; step++)
        {
            busy = ability.Enabled;
            foreach (var (effect, body, parts) in effects)
                if (effect.ActiveInTree)
                {
                    busy = true;
                    if (shown.Add(effect) && body != null)
                        speed = Math.Max(speed, body.Velocity.Length());
                    foreach (var part in parts)
                        size = Math.Max(size, part.Scale.X);
                }
            world.Frame(0.02f);
        }
        return (shown.Count, speed, size);
    }

    private static int Count(World world) => world.Roots().Sum(root => root.Tree().Count());

    private static PlayerDirection Fighter(World world)
    {
        world.Spawn(new SceneObject("Sounds") { new SoundSource(), new soundEffectManag() });
        world.Spawn(new SceneObject("Ground", Layer.Ground, new(0, -3), tag: Tags.Ground) { new Box(2000, 6) });
        return world.Fighter(new(0, Stickman.HipHeight)).Fighter;
    }
}
