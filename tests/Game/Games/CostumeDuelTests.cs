using Brivo.Arena;
using Brivo.Fighters;
using Brivo.Games;
using Brivo.Match;
using Brivo.Profile;
using Brivo.Rehearse;
using Brivo.Sound;
using Brivo.Tests.Game.Menus;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Games;

public class CostumeDuelTests
{
    /// <summary>Others would call it a draw.</summary>
    [Theory, InlineData(0), InlineData(1)]
    public void Who_is_knocked_out_first_has_lost_whatever_hits_the_other_then(int first)
    {
        using var world = BrivoGame.Create();
        using var visit = world.Enter();
        MatchScene.Open(GamePlan.The<CostumeDuel>().Prepare(LocalProfile.Instance.CostumeChoices));
        world.Play(1);
        var fighters = Referee.Instance!.Living.ToArray();

        fighters[first].Health.FallOut();
        fighters[1 - first].Health.FallOut();
        world.Play(0.5f);

        Assert.Equal(1 - first, Referee.Instance!.Result!.Winner);
        Assert.Equal(1, fighters[1 - first].Health.Amount);
    }

    /// <summary>In this arena they stand so near that a hammer reaches the other as soon as it floats.</summary>
    [Fact]
    public void Nobody_is_struck_before_the_fight_begins()
    {
        using var world = BrivoGame.Create();
        using var visit = world.Enter();
        var choices = LocalProfile.Instance.CostumeChoices;
        choices.Players[0].Weapon = (int)WeaponKind.Hammer;
        choices.Rules = choices.Rules with { HasGravity = false };
        MatchScene.Open(GamePlan.The<CostumeDuel>().Prepare(choices) with { Arena = new Cataract(), Seed = 16017 });
        world.Play(0.04f);
        while (!MatchOpening.Instance!.HasBegun)
            world.Play(0.02f);
        Assert.All(Referee.Instance!.Living, static fighter => Assert.Equal(1, fighter.Health.Amount));
    }

    [Fact]
    public void A_phoenix_may_decide_it()
    {
        using var world = BrivoGame.Create();
        using var visit = world.Enter();
        MatchScene.Open(GamePlan.The<CostumeDuel>().Prepare(LocalProfile.Instance.CostumeChoices) with { Arena = new PhoenixGate() });
        world.Play(1);
        var last = Referee.Instance!.Living[^1];
        last.Health.Amount = 0.01f;
        world.FindAll<Phoenix>(withInactive: true).Single().Come(forTeam: 0);
        world.Play(5);
        Assert.True(last.Health.IsDead);
        Assert.Equal(0, Referee.Instance!.Result!.Winner);
    }

    [Fact]
    public void Nobody_is_lost_in_a_high_and_narrow_window()
    {
        using var play = new Rehearsal(
            new Script
            {
                Game = GamePlan.The<CostumeDuel>(),
                Players = [0, 0, -1, -1],
                Arena = new Piano().Number,
            }
        );
        play.World.Input.Screen = new(900, 2000);
        play.Play(2);
        play.Push(0, -Vector2.UnitX);
        play.Push(1, Vector2.UnitX);
        play.Play(5);
        using var visit = play.World.Enter();
        var view = play.World.Stage.Camera!.View;
        Assert.All(Brawl.Here.Living, fighter => Assert.True(view.Contains(fighter.Belly.Position)));
    }

    [Fact]
    public void It_leads_from_fight_to_fight_and_to_the_clothes_and_leaves_all_else_as_it_was()
    {
        using var visitor = new MenuUser();
        var (own, before) = (visitor.Game, Told(visitor.Game));
        visitor.Click(Texts.CostumeDuel);
        visitor.Click("Go");
        for (var fight = 0; fight < 2; fight++)
        {
            var match = Referee.Instance!;
            Assert.Equal([0, 1], match.Record.LineUp.OfType<Entrant>().Select(static one => one.Kind));
            visitor.World.Play(3);
            match.Living[1].Health.FallOut();
            visitor.World.Play(4);
            Assert.Equal([Texts.Again, Texts.Clothes, "icon-home"], visitor.Buttons.Order());
            visitor.Click(fight == 0 ? Texts.Again : Texts.Clothes);
        }
        Assert.True(visitor.Menu.SetUp.Wardrobe.IsOpen);
        Assert.Equal(before, Told(own));
    }

    [Fact]
    public void Each_step_of_its_choices_outlives_a_program_that_is_killed()
    {
        var folder = Directory.CreateTempSubdirectory("brivo").FullName;
        using (var visitor = new MenuUser(folder))
        {
            visitor.Click(Texts.CostumeDuel);
            visitor.Press(Key.Escape);
            visitor.Click("icon-next");
            var chosen = visitor.Game.CostumeChoices.ArenaNumber;
            // Waits for what is being written.
            visitor.World.Preferences.Flush();
            using var next = new MenuUser(folder);
            Assert.NotEqual(MatchChoices.RandomArena, chosen);
            Assert.Equal(chosen, next.Game.CostumeChoices.ArenaNumber);
        }
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void Its_music_goes_on_from_fight_to_fight_and_ends_with_the_last()
    {
        using var visitor = new MenuUser(before: static own => own.CostumeChoices.ArenaNumber = Arenas.Safe);
        visitor.Click(Texts.CostumeDuel);
        visitor.Click("Go");
        for (var fight = 0; fight < 3; fight++)
        {
            visitor.World.Play(3);
            var music = Assert.Single(visitor.World.FindAll<SoundSource>(), static source => source.IsMusic);
            Assert.Equal((true, 1), (music.Playing, music.Volume));
            Assert.Single(visitor.World.Sounds.Record, sound => sound.Clip == music.Clip);
            Referee.Instance!.Living[1].Health.FallOut();
            visitor.World.Play(4);
            visitor.Click(fight < 2 ? Texts.Again : "icon-home");
        }
        Assert.Same(Music.Menu, Assert.Single(visitor.World.FindAll<SoundSource>(), static source => source.IsMusic).Clip);
    }

    private static string Told(LocalProfile own) =>
        string.Join(
            ' ',
            own.Choices.Players.Select(static player => $"{player.Kind} {player.Team} {player.Weapon} {player.Outfit}")
                .Append($"{own.Choices.Mode} {own.Choices.GameNumber} {own.Choices.ArenaNumber} {own.Choices.Rules}")
                .Append($"{own.Coins} {own.Experience} {own.MatchesPlayed} {own.World.Saves.Get(StoreKey.GamesPlayed, 0)}")
        );
}
