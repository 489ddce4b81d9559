using Brivo.Fighters;
using Brivo.Rehearse;

namespace Brivo.Tests.Game.Fighters;

public sealed class ClothesTests
{
    private static readonly IReadOnlyList<Garment>[] Lists = [Wardrobe.Heads, Wardrobe.UpperBodies, Wardrobe.LowerBodies];

    [Fact]
    public void Every_piece_can_be_worn_has_names_of_its_own_and_can_be_drawn_alone()
    {
        using var world = BrivoGame.Create();
        foreach (var list in Lists)
        foreach (var garment in list.Where(static garment => garment.Set > SkinSet.Random))
        {
            var fighter = world.Fighter(Vector2.Zero).Fighter;
            var bodies = fighter.Object.GetAllBelow<Body>().Count;
            foreach (var piece in garment.Pieces)
                piece.PutOn(fighter);
            Assert.Equal(bodies, fighter.Object.GetAllBelow<Body>().Count);
            Assert.True(Drawings.SizeOf(garment.Picture).X > 0.3f, garment.English);
        }
        var named = Lists.SelectMany(static list => list.Where(static garment => garment.Set > SkinSet.Random)).ToArray();
        Assert.Distinct(named.Select(static garment => garment.English));
        Assert.Distinct(named.Select(static garment => garment.Vietnamese));
    }

    [Fact]
    public void What_is_taken_off_is_gone()
    {
        using var world = BrivoGame.Create();
        var fighter = world.Fighter(Vector2.Zero).Fighter;
        var bare = Drawn();
        Wear(new(SkinSet.Wasp));
        var dressed = Drawn();
        Wear(new(SkinSet.Knight));
        Wear(new(SkinSet.Wasp));
        Assert.Equal(dressed, Drawn());
        Wear(default);
        Assert.Equal(bare, Drawn());
        Assert.Equal(0, fighter.HatHeight);

        void Wear(Clothes clothes) => Dresser.Dress(fighter, new(Outfit.Ink) { Clothes = clothes }, byTeam: false);

        string[] Drawn() => [.. fighter.Object.GetAllBelow<Sprite>().Select(static sprite => sprite.Drawing).Order()];
    }

    [Fact]
    public void What_covers_the_head_may_show_its_colour()
    {
        using var world = BrivoGame.Create();
        var fighter = world.Fighter(Vector2.Zero).Fighter;
        foreach (var colour in "F2")
        {
            Dresser.Dress(fighter, new(new string(colour, Outfit.Ink.Length)) { Clothes = new(SkinSet.TestDummy) }, byTeam: false);
            world.Play(0.04f);
            var quarters = Assert.Single(fighter.Object.GetAllBelow<Sprite>(), static sprite => sprite.Drawing == "dummy-quarters");
            Assert.Equal(ColourCode.Of(colour), quarters.Tint);
        }
    }

    [Fact]
    public void They_light_up_with_a_blow_and_then_show_the_team_again()
    {
        using var world = BrivoGame.Create();
        var fighter = world.Fighter(Vector2.Zero).Fighter;
        Wear(SkinSet.Knight);
        world.Play(0.02f);
        fighter.Object.Need<HurtFlash>().Show();
        world.Play(0.04f);
        Assert.DoesNotContain(TeamColour.Bright[0], Rims());
        Wear(SkinSet.Wasp);
        world.Play(0.5f);
        Assert.All(Rims(), static colour => Assert.Equal(TeamColour.Bright[0], colour));

        void Wear(SkinSet set) => Dresser.Dress(fighter, new(Outfit.Ink) { Clothes = new(set) }, byTeam: false);

        Color[] Rims() => [.. fighter.Object.GetAllBelow<Rim>().Select(static rim => rim.Tint)];
    }

    [Theory]
    [InlineData(SkinSet.Knight, SkinSet.Pirate, "pirate-belt")]
    [InlineData(SkinSet.Knight, SkinSet.Wasp, "cloth-belt")]
    [InlineData(SkinSet.Wasp, SkinSet.Wasp, null)]
    public void Of_two_belts_the_lower_one_shows(SkinSet upper, SkinSet lower, string? belt)
    {
        using var world = BrivoGame.Create();
        var fighter = world.Fighter(Vector2.Zero).Fighter;
        new Clothes(SkinSet.Empty, upper, lower).PutOn(fighter);
        var worn = fighter
            .Object.GetAllBelow<Sprite>()
            .Select(static sprite => sprite.Drawing)
            .Where(static name => name.EndsWith("-belt"));
        Assert.Equal(belt == null ? [] : [belt], worn);
    }

    [Fact]
    public void Random_clothes_are_drawn_from_the_seed_and_change_nothing_about_the_fight()
    {
        var (bare, first) = Play("clothes=none seed=5");
        var (random, again) = (Play("clothes=random,random seed=5"), Play("clothes=random,random seed=5"));
        Assert.NotEqual(first, random.Worn);
        Assert.Equal(random.Worn, again.Worn);
        Assert.NotEqual(random.Worn, Play("clothes=random,random seed=6").Worn);
        Assert.Equal(bare, random.Place);

        static (Vector2 Place, string Worn) Play(string setting)
        {
            using var play = new Rehearsal(ScriptReader.Read([$"match players=cpu2,cpu2 weapons=sword,axe {setting}"]));
            play.Play(4);
            var fighters = new[] { play.Fighter(0)!, play.Fighter(1)! };
            return (
                fighters[0].Chest.Position,
                string.Join(
                    ' ',
                    fighters.SelectMany(static one => one.Object.GetAllBelow<Sprite>()).Select(static sprite => sprite.Drawing)
                )
            );
        }
    }
}
