using Brivo.Fighters;
using Brivo.Match;
using Brivo.Menus;

namespace Brivo.Tests.Game.Menus;

public sealed class WardrobeTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("brivo").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void What_is_tried_on_stays_on_in_all_lists_and_comes_off_unless_it_is_used()
    {
        using var visitor = new MenuUser();
        var wasp = new Clothes(SkinSet.Wasp, SkinSet.Knight, SkinSet.Empty);
        // It opens by itself as long as nobody wears anything.
        visitor.Click(Texts.CostumeDuel);
        TryOn(visitor);
        Assert.Equal((wasp, default), (OnTheHills(visitor), Worn(visitor)));

        visitor.Press(Key.Escape);
        Assert.Equal((default, default), (OnTheHills(visitor), Worn(visitor)));
        Assert.Contains(WardrobeTexts.TakenOff, visitor.Words);
        Assert.Contains("Go", visitor.Buttons);

        visitor.Click(Texts.Clothes);
        TryOn(visitor);
        visitor.Click(WardrobeTexts.Wear);
        visitor.Press(Key.Escape);
        Assert.Equal((wasp, wasp), (OnTheHills(visitor), Worn(visitor)));
    }

    [Fact]
    public void Each_keeps_what_he_has_tried_on_when_the_other_is_dressed()
    {
        using var visitor = new MenuUser();
        visitor.Click(Texts.CostumeDuel);
        TryOn(visitor);
        visitor.Click(Texts.Clothes, 1);
        TryOn(visitor);
        visitor.Click("Arms", 1);
        visitor.Click("Go");
        Assert.All(
            Referee.Instance!.Record.LineUp.Take(2),
            static fighter => Assert.Equal(new(SkinSet.Wasp, SkinSet.Knight, SkinSet.Empty), fighter!.Outfit.Clothes)
        );
    }

    /// <summary>Each hop began where the last had led, and he flew away.</summary>
    [Fact]
    public void However_fast_he_changes_he_only_hops()
    {
        using var visitor = new MenuUser();
        visitor.Click(Texts.CostumeDuel);
        visitor.World.Play(1);
        var belly = Assert.Single(visitor.World.FindAll<HomeFighter>()).Object.Need<Fighter>().Belly;
        var (ground, highest) = (belly.Position.Y, 0f);
        for (var change = 0; change < 12; change++)
        {
            visitor.World.Input.PutDown(1, visitor.Find(WardrobeTexts.Shuffle));
            visitor.World.Play(0.1f);
            visitor.World.Input.Lift(1);
            visitor.World.Play(0.1f);
            highest = Math.Max(highest, belly.Position.Y - ground);
        }
        Assert.InRange(highest, 0.2f, 1);
    }

    [Fact]
    public void The_last_arena_in_the_draw_has_no_switch_to_take_it_out()
    {
        using var visitor = new MenuUser();
        visitor.Click(Texts.CostumeDuel);
        visitor.Press(Key.Escape);
        var choices = visitor.Game.CostumeChoices;
        foreach (var arena in choices.AllArenas)
            choices.PutInDraw(arena.Number, arena.Number == choices.ArenaNumber);
        Assert.DoesNotContain("Switch", visitor.Buttons);
        visitor.Click("icon-next");
        Assert.Contains("Switch", visitor.Buttons);
    }

    [Fact]
    public void Clothes_are_worn_in_the_fight_and_after_a_restart()
    {
        using (var visitor = new MenuUser(folder))
        {
            visitor.Click(Texts.CostumeDuel);
            TryOn(visitor);
            // Go can be pressed beside the wardrobe: he fights in what he sees.
            visitor.Click("Go");
            Assert.Equal(SkinSet.Wasp, Referee.Instance!.Record.LineUp[0]!.Outfit.Clothes.Head);
        }
        using (var visitor = new MenuUser(folder))
        {
            visitor.Click(Texts.CostumeDuel);
            Assert.False(visitor.Menu.SetUp.Wardrobe.IsOpen);
            Assert.Equal(SkinSet.Knight, OnTheHills(visitor).UpperBody);
        }
    }

    [Fact]
    public void The_colour_that_he_has_stays_marked_while_he_tries_another()
    {
        using var visitor = new MenuUser();
        visitor.Click(Texts.CostumeDuel);
        visitor.Click(Texts.Colours);
        visitor.Click("Colour 2");
        Assert.Equal(["Colour 2", "Colour 21"], Marked());
        visitor.Click(WardrobeTexts.Wear);
        Assert.Equal(["Colour 2"], Marked());

        string[] Marked() =>
            [.. visitor.World.FindAll<PartFace>().Where(static face => face.Chosen).Select(static face => face.Object.Name)];
    }

    [Theory, InlineData(Key.Right, Key.Enter), InlineData(null, null)]
    public void Keys_and_pads_dress_him_too(Key? right, Key? enter)
    {
        using var visitor = new MenuUser();
        visitor.Click(Texts.CostumeDuel);
        visitor.Press(Key.Escape);
        visitor.World.Pages.Select(visitor.Reachable.First(static control => control.Object.Name == Texts.Clothes));
        Press(enter, PadButton.A);
        for (var step = 0; step < 3; step++)
            Press(right, PadButton.DPadRight);
        Press(enter, PadButton.A);
        Assert.Equal((SkinSet.Knight, SkinSet.Empty), (OnTheHills(visitor).Head, Worn(visitor).Head));
        Press(enter, PadButton.A);
        Assert.Equal(SkinSet.Knight, Worn(visitor).Head);

        void Press(Key? key, PadButton button)
        {
            if (key is { } known)
                visitor.Press(known);
            else
            {
                visitor.World.Input.Pads[0].Set(Vector2.Zero, Vector2.Zero, button);
                visitor.World.Play(0.04f);
                visitor.World.Input.Pads[0].Set(Vector2.Zero, Vector2.Zero, default);
                visitor.World.Play(0.1f);
            }
        }
    }

    private static void TryOn(MenuUser visitor)
    {
        visitor.Click(Wardrobe.Find(Wardrobe.Heads, SkinSet.Wasp).Title);
        visitor.Click(WardrobeTexts.UpperBody);
        visitor.Click(Wardrobe.Find(Wardrobe.UpperBodies, SkinSet.Knight).Title);
        visitor.Click(WardrobeTexts.LowerBody);
    }

    private static Clothes OnTheHills(MenuUser visitor) => visitor.Menu.Scenery.OutfitOf(0).Clothes;

    private static Clothes Worn(MenuUser visitor) => visitor.Game.CostumeChoices.Players[0].Outfit.Clothes;
}
