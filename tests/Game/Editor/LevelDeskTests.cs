using Brivo.Arena;
using Brivo.Editor;
using Brivo.Games;
using Brivo.Match;
using Brivo.Menus;
using Brivo.Profile;
using Brivo.Services;
using Brivo.Tests.Game.Menus;

namespace Brivo.Tests.Game.Editor;

public sealed class LevelDeskTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory().FullName;

    /// <summary>The levels that come with the game would only be in the way.</summary>
    public LevelDeskTests()
    {
        using var world = new World(folder: folder);
        world.Preferences.Set(StoreKey.LevelsGiven, 1);
    }

    private string Levels => Path.Combine(folder, "Levels");

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void A_level_is_named_saved_and_there_again_next_time()
    {
        LevelData built;
        using (var builder = new LevelBuilder(folder))
        {
            builder.Click("icon-save");
            Assert.Contains(EditorTexts.Empty, builder.Words);
            builder.Pull(new(-10, 0), new(10, -2));
            builder.Click("icon-save");
            builder.Type("My level\r");
            Assert.Equal(["My level"], builder.Editor.LevelDesk.Files.Names);
            builder.Pull(new(0, 5), new(4, 7));
            builder.Click("icon-save");
            built = builder.Level;
        }
        using var later = new LevelBuilder(folder);
        Assert.Equal((built, "My level", true), (later.Level, later.Editor.Draft.LevelName, later.Editor.Draft.IsSaved));
    }

    [Fact]
    public void Colours_that_are_still_being_chosen_are_saved_as_they_are_seen_and_not_left_behind()
    {
        using var builder = new LevelBuilder(folder);
        builder.Pull(new(-10, 0), new(10, -2));
        builder.Editor.LevelDesk.SaveAs("A");
        var before = builder.Level.Sky;
        builder.Click("icon-sky");
        builder.Click("Channel");
        builder.Click("icon-save");
        Assert.NotEqual(before, builder.Editor.LevelDesk.Files.Load("A").Sky);

        builder.Click("icon-sky");
        builder.Click("Channel", 1);
        builder.Click("icon-home");
        Assert.Contains(EditorTexts.Unsaved, builder.Words);
    }

    [Fact]
    public void The_editor_opens_with_the_level_that_was_there_last_or_else_with_the_first()
    {
        using (var builder = new LevelBuilder(folder))
        {
            builder.Pull(new(-10, 0), new(10, -2));
            foreach (var name in (string[])["A", "B", "C"])
                builder.Editor.LevelDesk.SaveAs(name);
            builder.Editor.LevelDesk.Load("B");
        }
        using (var later = new LevelBuilder(folder))
        {
            Assert.Equal("B", later.Editor.Draft.LevelName);
            later.Editor.LevelDesk.Delete();
            Assert.Equal("A", later.Editor.Draft.LevelName);
        }
    }

    [Fact]
    public void Unsaved_work_survives_whatever_ends_the_program()
    {
        LevelData built;
        using (var builder = new LevelBuilder(folder))
        {
            builder.Pull(new(-10, 0), new(10, -2));
            built = builder.Level;
        }
        using var later = new LevelBuilder(folder);
        Assert.Equal((built, "", false), (later.Level, later.Editor.Draft.LevelName, later.Editor.Draft.IsSaved));
        Assert.Empty(later.Editor.LevelDesk.Files.Names);
        Assert.Equal(built.Spawn, later.Editor.View.Object.Position);
        later.Click("icon-home");
        later.Click(EditorTexts.Forget);
        Assert.Equal(MenuScene.Number, later.World.Scenes.Current.Number);
        Assert.Empty(Directory.GetFiles(Levels));
    }

    [Fact]
    public void Unsaved_work_outlives_a_write_that_fails()
    {
        var (files, first) = (new LevelFolder(folder), new Brivo.Arena.LevelData([new(1, Vector2.Zero, 0, new(2))]));
        files.Refresh();
        files.KeepUnfinished("", first);
        Directory.CreateDirectory(Path.Combine(Levels, "A.unfinished.new"));
        Assert.ThrowsAny<Exception>(() => files.KeepUnfinished("A", Brivo.Arena.LevelData.Empty));
        Assert.Equal(("", first), files.Unfinished(out _));
    }

    [Fact]
    public void An_unfinished_level_that_can_t_be_read_is_set_aside_and_told()
    {
        var file = Path.Combine(Directory.CreateDirectory(Levels).FullName, "A.unfinished");
        File.WriteAllText(file, "no level at all");
        using (var builder = new LevelBuilder(folder))
        {
            Assert.Contains(EditorTexts.UnfinishedDamaged, builder.Words);
            builder.Pull(new(-10, 0), new(10, -2));
        }
        Assert.Equal("no level at all", File.ReadAllText(Assert.Single(Directory.GetFiles(Levels, "*unreadable*"))));
    }

    [Fact]
    public void Two_copies_of_the_game_keep_their_unfinished_levels_apart()
    {
        LevelData[] built = [new([new(1, Vector2.Zero, 0, new(2))]), new([new(2, Vector2.Zero, 0, new(2))])];
        var copies = new[] { new LevelFolder(folder), new LevelFolder(folder) };
        for (var copy = 0; copy < 2; copy++)
        {
            Assert.Null(copies[copy].Unfinished(out _));
            copies[copy].KeepUnfinished("", built[copy]);
        }
        copies[1].LetGo();
        var later = new LevelFolder(folder);
        Assert.Equal(("", built[1]), later.Unfinished(out _));
        later.KeepUnfinished("", null);
        copies[0].LetGo();
        later.LetGo();
        Assert.Equal(("", built[0]), later.Unfinished(out _));
        later.LetGo();
    }

    [Fact]
    public void In_a_level_of_a_thousand_crates_in_one_place_nothing_begins()
    {
        new LevelFolder(folder).Save("A", new([new(0, new(0, -1), 0, new(40, 2)), new(1, Vector2.Zero, 0, new(2))]));
        new LevelFolder(folder).Save("B", new([.. Enumerable.Repeat(new TileData(1, Vector2.Zero, 0, new(2)), 1000)]));
        using var visitor = new MenuUser(folder);
        var drawn = RandomArenas.Of(visitor.Game.Choices).Select(static arena => arena.Name);
        Assert.Contains("A", drawn);
        Assert.DoesNotContain("B", drawn);
        visitor.Game.Choices.ArenaNumber = Arenas.FindOwn("B")!.Number;
        visitor.Click("1 PLAYER");
        visitor.Click("Go");
        Assert.Contains(Texts.Crowded, visitor.Words);
        Assert.Equal(MenuScene.Number, visitor.World.Scenes.Current.Number);

        using var builder = new LevelBuilder(folder);
        builder.Editor.LevelDesk.Load("B");
        builder.Click(EditorTexts.Try);
        Assert.Contains(Texts.Crowded, builder.Words);
        Assert.False(builder.Editor.TestPlay.IsRunning);
    }

    [Fact]
    public void One_damaged_line_costs_one_piece_and_the_damaged_file_is_kept()
    {
        const string Damaged = "level 1 of 2\n0 0 0 0 40 2\n0 5 x 0 1 1\n";
        foreach (var name in (string[])["A.level", "B.unfinished"])
            File.WriteAllText(Path.Combine(Directory.CreateDirectory(Levels).FullName, name), Damaged);
        using var builder = new LevelBuilder(folder);
        foreach (var name in (string[])["B", "A"])
        {
            Assert.Contains(EditorTexts.Damaged(name, "1 PIECE MISSING"), builder.Words);
            Assert.Equal((name, 1), (builder.Editor.Draft.LevelName, builder.Level.Tiles.Length));
            builder.Editor.LevelDesk.Load("A");
        }
        builder.Editor.LevelDesk.Save();
        Assert.Equal([Damaged, Damaged], Directory.GetFiles(Levels, "*unreadable*").Select(File.ReadAllText));
    }

    [Fact]
    public void Boss_fights_and_side_games_are_drawn_only_among_the_built_in_arenas()
    {
        foreach (var name in (string[])["A", "B", "C"])
            new LevelFolder(folder).Save(name, new([new(0, new(0, -1), 0, new(40, 2))]));
        using var visitor = new MenuUser(folder);
        using var visit = visitor.World.Enter();
        Assert.Equal(3, RandomArenas.Of(visitor.Game.Choices).Count(static arena => arena.Number >= Arenas.FirstOwn));
        Assert.All(
            GamePlan.All.Where(static game => game is Bosses or BattleMode or DoubleTroubleGame),
            game =>
                Assert.All(
                    game.Prepare(visitor.Game.Choices).RandomArenas,
                    static arena => Assert.InRange(arena.Number, 0, Arenas.FirstOwn - 1)
                )
        );
        var duel = GamePlan.The<Duel>().Prepare(visitor.Game.Choices);
        for (var draw = 0; draw < 100; draw++)
            Assert.All(
                RandomArenas.Next(duel, Arenas.BuiltIn[0], visitor.World.Random),
                static arena => Assert.InRange(arena.Number, 1, Arenas.FirstOwn - 1)
            );
    }

    [Fact]
    public void Where_levels_can_be_neither_read_nor_written_one_can_still_build()
    {
        File.WriteAllText(Levels, "no folder");
        using var builder = new LevelBuilder(folder);
        builder.Pull(new(-10, 0), new(10, -2));
        Assert.Single(builder.Pieces);
        builder.World.Play(6);
        Assert.Contains(EditorTexts.CantWrite, builder.Words);
    }

    [Fact]
    public void What_isn_t_saved_is_asked_about_before_another_level_takes_its_place()
    {
        new LevelFolder(folder).Save("A", new([new(1, Vector2.Zero, 0, new(2))]));
        new LevelFolder(folder).Save("B", new([new(2, Vector2.Zero, 0, new(2))]));
        using var builder = new LevelBuilder(folder);
        builder.Pull(new(-10, 0), new(10, -2));
        builder.Click("");
        builder.Click("B");
        Assert.Equal("A", builder.Editor.Draft.LevelName);
        builder.Click(EditorTexts.Save);
        Assert.Equal(("B", 1), (builder.Editor.Draft.LevelName, builder.Level.Tiles.Length));
        Assert.Equal(2, builder.Editor.LevelDesk.Files.Load("A").Tiles.Length);
    }

    [Fact]
    public void A_saved_level_is_an_arena_that_is_remembered_by_name()
    {
        foreach (var name in (string[])["B", "D"])
            new LevelFolder(folder).Save(name, new([new(0, new(0, -1), 0, new(40, 2))]));
        using (var visitor = new MenuUser(folder, game => game.LeftHanded.Value = true))
        {
            visitor.Game.Choices.ArenaNumber = Arenas.FindOwn("D")!.Number;
            visitor.Click("MAP EDITOR");
            var builder = MapEditor.Instance!;
            builder.LevelDesk.SaveAs("C");
            Assert.Equal(["B", "C", "D"], Arenas.All.Where(arena => arena.Number >= Arenas.FirstOwn).Select(arena => arena.Title));
            visitor.Click("icon-home");
            Assert.Equal((Arenas.FindOwn("D")!.Number, true), (visitor.Game.Choices.ArenaNumber, visitor.Game.LeftHanded.Value));
            visitor.Click("1 PLAYER");
            Assert.Contains("D", visitor.Words);
            visitor.Click("icon-next");
            Assert.Equal(MatchChoices.RandomArena, visitor.Game.Choices.ArenaNumber);
            visitor.Click("icon-previous");
            visitor.Click("Go");
            Assert.Equal("D", MatchOpening.Instance!.Arena.Name);
        }
        new LevelFolder(folder).Delete("B");
        using (var later = new MenuUser(folder))
            Assert.Equal("D", Arenas.Find(later.Game.Choices.ArenaNumber)!.Name);
        new LevelFolder(folder).Delete("D");
        using (var later = new MenuUser(folder))
            Assert.Equal(Arenas.Safe, later.Game.Choices.ArenaNumber);
    }

    [Fact]
    public void Levels_come_with_the_game_and_those_that_were_deleted_stay_away()
    {
        foreach (var file in Directory.GetFiles(folder))
            File.Delete(file);
        IReadOnlyList<string> given;
        using (var builder = new LevelBuilder(folder))
        {
            given = [.. builder.Editor.LevelDesk.Files.Names];
            Assert.NotEmpty(builder.Pieces);
            builder.Editor.LevelDesk.Delete();
        }
        using var later = new LevelBuilder(folder);
        Assert.Equal(given.Count - 1, later.Editor.LevelDesk.Files.Names.Count);
    }

    [Fact]
    public void A_damaged_level_is_told_and_left_and_the_present_one_stays()
    {
        new LevelFolder(folder).Save("A", new([new(1, Vector2.Zero, 0, new(2))]));
        foreach (var name in (string[])["0", "B"])
            File.WriteAllText(Path.Combine(Levels, name + ".level"), "no level at all");
        using var builder = new LevelBuilder(folder);
        builder.Click("");
        builder.Click("B");
        Assert.Contains(EditorTexts.Damaged("B", "DAMAGED"), builder.Words);
        Assert.Equal(("A", 1), (builder.Editor.Draft.LevelName, builder.Level.Tiles.Length));
        Assert.Equal("no level at all", File.ReadAllText(Path.Combine(Levels, "B.level")));
    }

    [Fact]
    public void A_window_that_is_closed_asks_for_unsaved_work_also_from_the_list_of_levels()
    {
        using var builder = new LevelBuilder(folder);
        var (services, ended) = (GameServices.Instance, false);
        services.Quit = () => ended = true;
        builder.Pull(new(-10, 0), new(10, -2));
        builder.Click("");
        Assert.True(services.KeepsWindowOpen!());
        builder.World.Play(1);
        builder.Click(EditorTexts.Forget);
        Assert.True(ended);
        Assert.False(services.KeepsWindowOpen());
    }

    [Fact]
    public void Names_that_are_taken_or_none_are_refused_and_a_copy_gets_its_own()
    {
        new LevelFolder(folder).Save("A", new([new(1, Vector2.Zero, 0, new(2))]));
        using var builder = new LevelBuilder(folder);
        builder.Click("");
        builder.Click(EditorTexts.SaveAs);
        builder.Click("icon-close");
        Assert.Equal(("A", true), (builder.Editor.Draft.LevelName, builder.Editor.Draft.IsSaved));
        builder.Click("");
        builder.Click(EditorTexts.SaveAs);
        builder.Type("a\r");
        Assert.Contains(EditorTexts.Taken, builder.Words);
        builder.Type("\b../b\r");
        Assert.Contains(EditorTexts.NoName, builder.Words);
        // What is too long can't even be typed.
        builder.Type("\b\b\b\b" + new string('C', 40) + "\r");
        Assert.Equal(["A", new string('C', LevelFolder.LongestName)], builder.Editor.LevelDesk.Files.Names);
        builder.Click("");
        builder.Click(EditorTexts.Delete);
        var question = builder.World.FindAll<Label>().Single(static label => label.Text.Contains("CCC") && label.Wraps);
        Assert.InRange(Place.On(question.Object).Size.X, 1, 640);
        builder.Click("YES");
        Assert.Equal(["A"], builder.Editor.LevelDesk.Files.Names);
        Assert.Equal("A", builder.Editor.Draft.LevelName);
    }

    [Fact]
    public void Whoever_chose_buttons_has_them_in_a_test_too()
    {
        using var builder = new LevelBuilder(folder);
        LocalProfile.Instance.WantsButtons.Value = true;
        builder.Pull(new(-15, 0), new(15, -2));
        builder.Click(EditorTexts.Try);
        builder.World.Play(1.5f);
        var jumps = 0;
        Brivo.Fighters.Brawl.Here.Jumped.Add(_ => jumps++);
        builder.Press(Key.K);
        Assert.Equal(1, jumps);
    }

    [Fact]
    public void A_test_leaves_no_trace_and_the_next_one_runs_like_the_first()
    {
        using var builder = new LevelBuilder(folder);
        builder.Pull(new(-15, 0), new(15, -2));
        builder.Click("CRATE");
        builder.Pull(new(2, 8), new(5, 10));
        var (level, view, things) = (builder.Level, builder.Editor.View.Object.Position, builder.World.Roots().Count());
        var ends = new List<Vector2>();
        for (var round = 0; round < 2; round++)
        {
            builder.Click(EditorTexts.Try);
            builder.World.Play(2);
            Assert.Equal(0, builder.Editor.TestPlay.Fighter!.Footings.Min(foot => foot.Object.Position.Y), 0.8f);
            ends.Add(builder.World.FindAll<Brivo.Arena.TileVisual>().Single(tile => tile.Data.Id == 1).Object.Position);
            builder.Click(EditorTexts.Back);
            Assert.Equal((level, view, things), (builder.Level, builder.Editor.View.Object.Position, builder.World.Roots().Count()));
        }
        Assert.Equal(ends[0], ends[1]);
    }
}
