using Brivo.Arena;
using Brivo.Fighters;
using Brivo.Tests.Game.Fighters;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Weapons;

public sealed class SoleTests : IDisposable
{
    private readonly Fight fight = new(0, 1);

    private Health Wearer => fight.Fighters[0];

    public void Dispose() => fight.Dispose();

    [Theory]
    [InlineData("boots", "drain", 0.8f)]
    [InlineData("boots", "spikes", 0.9f)]
    [InlineData("boots", "saw", 0.8f)]
    [InlineData("boots", "steel ball", 0.8f)]
    [InlineData("wheels", "drain", 0.8f)]
    [InlineData("wheels", "spikes", 0.9f)]
    [InlineData("wheels", "saw", 0.8f)]
    [InlineData("wheels", "steel ball", 0.8f)]
    public void What_feet_wear_is_no_shelter_from_what_hurts(string weapon, string danger, float left)
    {
        var place = new Vector2(-30, 0);
        StandOn(
            weapon,
            danger switch
            {
                "spikes" => TileKind.All[TileKind.Spikes].Build(new(TileKind.Spikes, place, 0, new(12, 1))),
                "drain" => new SceneObject("Drain", Layer.Lava, place)
                {
                    new Box(12, 1),
                    new KillZone { Harm = 0.2f },
                },
                _ => new SceneObject(danger, danger == "saw" ? Layer.Lava : Layer.Loose, place)
                {
                    new Box(12, 1),
                    new RepellingSurface { Speed = 38 },
                    new AreaDamage { Damage = 0.3f, Pause = 500 },
                },
            }
        );
        Assert.Equal(left, Wearer.Amount, 0.01f);
    }

    /// <summary>Lily pads sink under him, scales tip and flytraps snap.</summary>
    [Theory]
    [InlineData("boots")]
    [InlineData("wheels")]
    public void The_arena_feels_whoever_stands_on_what_his_feet_wear(string weapon)
    {
        var guests = new Guests();
        StandOn(weapon, new SceneObject("Pad", Layer.Ground, new(-30, 0), tag: Tags.Ground) { new Box(12, 1), guests });
        Assert.Contains(Wearer, guests.Here);
    }

    private void StandOn(string weapon, SceneObject piece)
    {
        Weapon.Find(weapon)!.GiveTo(Wearer.Fighter);
        fight.World.Spawn(piece);
        fight.World.Play(0.5f);
        Wearer.Object.Carry(new Vector2(-30, 4.2f) - Wearer.Chest.Position);
        fight.World.Play(1.5f);
    }
}
