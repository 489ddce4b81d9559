using Brivo.Fighters;
using Brivo.Games;
using Brivo.Match;
using Brivo.Profile;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Weapons;

public sealed class HandOutTests : IDisposable
{
    private readonly World world = BrivoGame.Create();
    private readonly SceneObject?[] fighters = [FighterTemplate.Build(0), FighterTemplate.Build(1), null, null];

    public void Dispose() => world.Dispose();

    [Fact]
    public void Hand_hand_and_foot_are_filled_in_the_order_of_the_requests_and_each_request_once()
    {
        var hands = Begin(weapon: 1);
        hands.Give(1, 0);
        world.Play(0.1f);
        hands.Give(19, 0);
        hands.Give(1, 0);
        world.Play(0.1f);
        Assert.Equal(["Sword 0", "Sword 1", "Axe 2"], Carried(0));
        Assert.Equal(["Sword 0"], Carried(1));
    }

    [Fact]
    public void A_weapon_for_which_no_limb_is_free_goes_away()
    {
        Begin(weapon: 1);
        world.Play(0.1f);
        using var visit = world.Enter();
        var fighter = fighters[0]!.Need<Fighter>();
        fighter.Occupy(1, 2);
        foreach (var weapon in Weapon.All)
            weapon.GiveTo(fighter, 2);
        world.Play(0.1f);
        Assert.Equal(["Sword 0"], Carried(0));
    }

    [Fact]
    public void A_random_choice_for_all_gives_all_the_same()
    {
        Begin(weapon: 0, same: true);
        world.Play(0.1f);
        Assert.Single(Carried(0));
        Assert.Equal(Carried(0), Carried(1));
    }

    [Fact]
    public void A_weapon_keeps_its_size_in_the_hand_of_a_giant()
    {
        fighters[0]!.LocalScale = new Vector2(2);
        Begin(weapon: 1);
        world.Play(0.1f);
        Assert.Equal(Vector2.One, fighters[0]!.GetBelow<HeldWeapon>()!.Object.Scale);
    }

    private Armourer Begin(int weapon, bool same = false)
    {
        using var visit = world.Enter();
        var game = LocalProfile.Instance;
        (game.Choices.Players[0].Weapon, game.Choices.Players[1].Weapon, game.Choices.Rules) = (
            weapon,
            weapon,
            new() { SameWeapon = same }
        );
        world.Spawn(fighters[0]!, new Vector2(-5, 0));
        world.Spawn(fighters[1]!, new Vector2(5, 0));
        var hands = new Armourer { Players = fighters, Match = GamePlan.The<Duel>().Prepare(game.Choices) };
        world.Spawn(new SceneObject("Set-up") { hands });
        return hands;
    }

    private IEnumerable<string> Carried(int slot) =>
        fighters[slot]!.GetAllBelow<HeldWeapon>().Select(weapon => $"{weapon.Object.Name} {weapon.LimbNumber}");
}
