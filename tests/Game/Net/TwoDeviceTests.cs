using Brivo.Arena;
using Brivo.Fighters;
using Brivo.Kit;
using Brivo.Match;
using Brivo.Net;
using Brivo.Profile;
using Brivo.Tests.Game.Menus;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Net;

public sealed class TwoDeviceTests : IDisposable
{
    private readonly TwoPlayers both = new();

    public enum Moment
    {
        Lobby,
        Ready,
        Curtain,
        Countdown,
        Fight,
        Pause,
        Closing,
        Offer,
        NextRound,
    }

    public enum Way
    {
        Quits,
        ClosesWindow,
        FallsSilent,
    }

    public static TheoryData<Moment, Way, int> Partings
    {
        get
        {
            var all = new TheoryData<Moment, Way, int>();
            foreach (var moment in Enum.GetValues<Moment>())
            foreach (var way in Enum.GetValues<Way>())
                for (var slot = 0; slot < 2; slot++)
                    // Nothing can be pressed behind the curtain.
                    if (
                        way == Way.Quits
                            ? moment != Moment.Curtain
                            : moment is Moment.Lobby or Moment.Curtain or Moment.Fight or Moment.Offer
                    )
                        all.Add(moment, way, slot);
            return all;
        }
    }

    public void Dispose() => both.Dispose();

    [Fact]
    public void Each_sees_what_the_other_has_chosen_and_both_fight_with_it()
    {
        var before = TwoPlayers.In(both.Guest, () => both.Guest.Game.Choices.Players[1].Weapon);
        both.Meet();
        Choose(both.Host, 0, WeaponKind.Bow, "3");
        Choose(both.Guest, 1, WeaponKind.Gun, "b");
        TwoPlayers.In(both.Host, static () => Rounds.Instance.Choices.ArenaNumber = 9);
        // The guest neither dresses the host nor chooses the arena.
        TwoPlayers.In(both.Guest, static () => Session.Instance.Office.Send(new ArenaMessage(0, 1)));
        both.Play(0.1f);
        both.Go();
        foreach (var slot in (int[])[0, 1])
        {
            var match = TwoPlayers.In(both[slot], static () => Referee.Instance!.Record);
            Assert.Equal((slot, 1, 9), (match.Here!.Value, match.People, match.Arena!.Number));
            Assert.Equal([(int)WeaponKind.Bow, (int)WeaponKind.Gun], match.LineUp.Take(2).Select(static one => one!.Weapons[0]));
            Assert.Equal(["33333333333", "bbbbbbbbbbb"], match.LineUp.Take(2).Select(static one => one!.Outfit.Colours));
        }
        Assert.Equal(before, TwoPlayers.In(both.Guest, () => both.Guest.Game.Choices.Players[1].Weapon));
    }

    /// <summary>Also where that is the first of each list.</summary>
    [Fact]
    public void Whoever_comes_back_is_seen_with_what_he_chose_the_last_time()
    {
        for (var visit = 0; visit < 2; visit++)
        {
            both.Meet();
            if (visit == 0)
            {
                TwoPlayers.In(both.Guest, static () => Rounds.Instance.Choices[1] = new(0, 0, 0));
                TwoPlayers.In(both.Host, static () => Rounds.Instance.Choices.Arena = new(3, 0b1010));
            }
            both.Play(0.1f);
            Assert.Equal(new(0, 0, 0), TwoPlayers.In(both.Host, static () => Rounds.Instance.Choices[1]));
            Assert.Equal(new(3, 0b1010), TwoPlayers.In(both.Guest, static () => Rounds.Instance.Choices.Arena));
            both.Click(both.Guest, "icon-back");
            both.Play(1);
            both.Click(both.Host, NetTexts.Home);
            both.Play(1);
        }
    }

    [Fact]
    public void Friends_who_host_by_turns_each_find_their_own_arena_again()
    {
        both.Meet();
        TwoPlayers.In(both.Host, static () => Rounds.Instance.Choices.Arena = new(3, 0b1010));
        both.Play(0.1f);
        both.TakeTurns();
        both.Meet();
        TwoPlayers.In(both.Host, static () => Rounds.Instance.Choices.Arena = new(-1, 0b0110));
        both.Play(0.1f);
        both.TakeTurns();
        both.Meet();
        Assert.All(
            [both.Host, both.Guest],
            static player => Assert.Equal(new(3, 0b1010), TwoPlayers.In(player, static () => Rounds.Instance.Choices.Arena))
        );
    }

    /// <summary>One of them takes longer to open the match.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void The_arena_begins_on_both_at_once(int slow)
    {
        BeginIn(arena: 9, slow);
        var turns = new[] { 0, 1 }.Select(slot => both[slot].World.Find<DelayedTurn>()!.Object.Rotation).ToArray();
        Assert.NotEqual(0, turns[0]);
        Assert.Equal(turns[0], turns[1], 0.9f);
    }

    [Fact]
    public void A_clock_in_the_arena_tells_both_the_same()
    {
        BeginIn(new Station().Number, slow: 0);
        // One of them may be about to jump.
        const float second = 6;
        var hands = new[] { 0, 1 }.Select(slot => both[slot].World.FindAll<ClockHand>()[^1].Object.LocalRotation).ToArray();
        Assert.InRange(hands[0], -8 * second, -4 * second);
        Assert.Equal(hands[0], hands[1], second + 0.1f);
    }

    [Fact]
    public void Rounds_follow_each_other_and_are_counted_alike()
    {
        both.Meet();
        both.Go();
        for (var round = 1; round <= 2; round++)
        {
            both.Play(3);
            both.Fell(1);
            both.Play(5);
            Assert.True(both.Reads(both.Host, Texts.Victory) && both.Reads(both.Guest, Texts.FellOut));
            both.Click(both.Guest, NetTexts.NextRound);
            Assert.True(both.Reads(both.Guest, NetTexts.Waiting) && both.Reads(both.Host, NetTexts.OtherIsReady));
            both.Click(both.Host, NetTexts.NextRound);
            both.Play(0.8f);
            Assert.InRange(both.Guest.World.Find<Gauge>()!.Share, 0.3f, 0.6f);
            both.Play(3.2f);
            foreach (var slot in (int[])[0, 1])
                Assert.Equal([round, 0, 0, 0], TwoPlayers.In(both[slot], static () => Referee.Instance!.Record.Wins));
        }
        both.Click(both.Guest, "icon-pause");
        both.Click(both.Guest, Texts.LeaveMatch);
        both.Play(1);
        Assert.Equal((0, 1), (both.Guest.Game.Coins, both.Guest.World.Preferences.GetInt(StoreKey.NetworkMatches)));
    }

    [Fact]
    public void A_pause_rests_both_and_where_it_crosses_its_end_the_host_decides()
    {
        both.Meet();
        both.Go();
        both.Play(3);
        both.Click(both.Guest, "icon-pause");
        Assert.Equal((0, 0), (both.Host.World.Time.Scale, both.Guest.World.Time.Scale));
        Assert.True(both.Reads(both.Host, NetTexts.OtherPause) && both.Reads(both.Guest, NetTexts.YourPause));
        TwoPlayers.In(both.Host, static () => World.Current.Find<MatchButtons>()!.Resume());
        both.Play(0.1f);
        // The panels still go.
        Assert.True(both.Reads(both.Host, NetTexts.OtherPause) && both.Reads(both.Guest, NetTexts.YourPause));
        both.Play(0.5f);
        Assert.Equal((1, 1), (both.Host.World.Time.Scale, both.Guest.World.Time.Scale));

        // The guest pauses and goes on at once, while a pause of the host is on its way to him.
        TwoPlayers.In(both.Host, static () => World.Current.Find<MatchButtons>()!.Pause());
        TwoPlayers.In(
            both.Guest,
            static () =>
            {
                World.Current.Find<MatchButtons>()!.Pause();
                World.Current.Find<MatchButtons>()!.Resume();
            }
        );
        both.Play(1);
        Assert.Equal((0, 0), (both.Host.World.Time.Scale, both.Guest.World.Time.Scale));
    }

    /// <summary>One of them takes longer to open the match.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void A_pause_holds_also_where_the_match_is_still_on_its_way(int slow)
    {
        both.Meet();
        both.Click(both.Guest, "Go");
        both.Click(both.Host, "Go");
        both.Stop(both[slow]);
        both.Play(2);
        both.Click(both[1 - slow], "icon-pause");
        both.Wake(both[slow]);
        both.Play(3);
        Assert.Equal((0, 0), (both.Host.World.Time.Scale, both.Guest.World.Time.Scale));
        Assert.True(both.Reads(both[slow], NetTexts.OtherPause));
        both.Click(both[slow], Texts.Resume);
        both.Play(3);
        Assert.Equal((1, 1), (both.Host.World.Time.Scale, both.Guest.World.Time.Scale));
        Assert.True(TwoPlayers.In(both.Guest, static () => MatchOpening.Instance!.HasBegun));
    }

    /// <summary>The second press was meant to pause, too.</summary>
    [Theory]
    [InlineData(0.02f, true)]
    [InlineData(0.2f, true)]
    [InlineData(0.4f, true)]
    [InlineData(0.8f, false)]
    public void Two_who_pause_at_once_both_rest(float later, bool rest)
    {
        both.Meet();
        both.Go();
        both.Play(3);
        both.Host.World.Input.Set(Key.Escape, true);
        both.Play(later);
        both.Guest.World.Input.Set(Key.Escape, true);
        both.Play(1);
        var pace = rest ? 0 : 1;
        Assert.Equal((pace, pace), (both.Host.World.Time.Scale, both.Guest.World.Time.Scale));
    }

    /// <summary>The guest hears that it was the last one while the time stands still.</summary>
    [Fact]
    public void A_pause_right_after_the_last_blow_rests_both_and_leaves_no_slow_motion()
    {
        both.Meet();
        both.Go();
        both.Play(3);
        both.Fell(1);
        both.Guest.World.Input.Set(Key.Escape, true);
        both.Play(1);
        Assert.Equal((0, 0), (both.Host.World.Time.Scale, both.Guest.World.Time.Scale));
        both.Click(both.Guest, Texts.Resume);
        both.Play(4);
        Assert.Equal((1, 1), (both.Host.World.Time.Scale, both.Guest.World.Time.Scale));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void Whoever_stands_still_is_waited_for_and_then_it_goes_on(int slot)
    {
        var (still, waits) = (both[slot], both[1 - slot]);
        both.Meet();
        both.Go();
        both.Play(3);
        var buttons = TwoPlayers.In(waits, () => waits.Buttons.ToArray());
        both.Stop(still);
        both.Play(1);
        var rested = waits.World.Time.Now;
        both.Play(2);
        Assert.Equal(rested, waits.World.Time.Now);
        Assert.True(both.Reads(waits, NetTexts.NotHeard));
        // He can pause, and leave.
        Assert.NotEmpty(buttons);
        Assert.Equal(buttons, TwoPlayers.In(waits, () => waits.Buttons.ToArray()));
        both.Wake(still);
        both.Play(1);
        Assert.InRange(waits.World.Time.Now - rested, 0.8, 1);
        Assert.False(both.Reads(waits, NetTexts.NotHeard) || both.Reads(still, NetTexts.NotHeard));
    }

    [Fact]
    public void The_draw_never_runs_empty_and_so_what_is_agreed_on_begins()
    {
        both.Meet();
        both.Click(both.Host, "Go");
        TwoPlayers.In(
            both.Host,
            static () =>
            {
                foreach (var arena in DuelArenas.All)
                    Rounds.Instance.Choices.PutInDraw(arena.Number, false);
            }
        );
        both.Click(both.Guest, "Go");
        both.Play(1);
        foreach (var slot in (int[])[0, 1])
            Assert.Equal(DuelArenas.All[^1], TwoPlayers.In(both[slot], static () => Referee.Instance!.Record.Arena));
    }

    /// <summary>A second press would bring the advert before the first match once more, or open whatever stands next to Go.</summary>
    [Fact]
    public void Whoever_is_ready_presses_nothing_more_with_Go_until_the_next_lobby()
    {
        both.Meet();
        for (var press = 0; press < 2; press++)
            TwoPlayers.In(both.Guest, () => both.Guest.Press(Key.Enter));
        both.Play(0.2f);
        Assert.True(both.Reads(both.Host, NetTexts.Ready));
        Assert.False(both.CanPress(both.Guest, "Go"));
        Assert.True(both.CanPress(both.Guest, "icon-back"));
        both.Click(both.Host, "icon-back");
        both.Play(1);
        both.Click(both.Guest, NetTexts.Home);
        both.Meet();
        Assert.True(both.CanPress(both.Guest, "Go"));
    }

    [Fact]
    public void Whoever_is_ready_stands_in_the_shadow_until_he_turns_away()
    {
        both.Meet();
        var light = LightOn(both.Host);
        both.Click(both.Host, "Go");
        foreach (var slot in (int[])[0, 1])
            Assert.InRange(LightOn(both[slot]), 0, 0.6 * light);
        both.Click(both.Host, "icon-back");
        both.Play(1);
        Assert.InRange(LightOn(both.Host), 0.9 * light, 1.1 * light);
    }

    [Fact]
    public void Whoever_has_had_enough_reads_a_goodbye_before_both_part()
    {
        GoOnUntil(Moment.Offer);
        both.Click(both.Host, NetTexts.Enough);
        Assert.True(both.Reads(both.Host, NetTexts.Goodbye));
        Assert.Empty(TwoPlayers.In(both.Host, () => both.Host.Buttons.ToList()));
        Assert.True(both.CanPress(both.Guest, NetTexts.NextRound));
        both.Play(2);
        Assert.Equal("menu", TwoPlayers.SceneOf(both.Host));
        Assert.True(both.Reads(both.Guest, NetTexts.Why(new(Parting.Declined), 1)));
    }

    [Fact]
    public void Whoever_has_had_enough_gets_home_also_where_a_pause_of_the_friend_comes_late()
    {
        GoOnUntil(Moment.Offer);
        both.Click(both.Host, NetTexts.Enough);
        TwoPlayers.In(both.Guest, static () => Session.Instance.Office.Send(new PauseMessage(true, IsAway: false, Heard: 0)));
        both.Play(2.5f);
        Assert.Equal("menu", TwoPlayers.SceneOf(both.Host));
    }

    [Fact]
    public void Two_who_have_both_had_enough_need_no_panel_to_get_home()
    {
        GoOnUntil(Moment.Offer);
        both.Click(both.Host, NetTexts.Enough);
        both.Click(both.Guest, NetTexts.Enough);
        both.Play(3);
        foreach (var slot in (int[])[0, 1])
            Assert.Equal("menu", TwoPlayers.SceneOf(both[slot]));
    }

    [Fact]
    public void Whoever_steers_with_buttons_at_home_reads_in_the_lobby_how_he_steers_there()
    {
        TwoPlayers.In(both.Host, static () => LocalProfile.Instance.WantsButtons.Value = true);
        both.Meet();
        Assert.True(both.Reads(both.Host, StickTexts.HowToFight(buttons: false, shield: true)));
    }

    [Fact]
    public void Boards_close_where_the_friend_has_left_the_lobby()
    {
        both.Meet();
        TwoPlayers.In(both.Host, () => both.Host.Menu.SetUp.ArenaChooser.Board.Show(Rounds.Instance.Choices));
        TwoPlayers.In(both.Guest, () => both.Guest.Menu.EquipmentBoard.Show(1, atWeapons: true));
        both.Play(1);
        TwoPlayers.In(both.Guest, both.Guest.Menu.GoHome);
        both.Play(2);
        both.Click(both.Host, NetTexts.Home);
        both.Play(1);
        foreach (var slot in (int[])[0, 1])
            Assert.True(both.CanPress(both[slot], Texts.TwoPlayers));
    }

    /// <param name="from">When his finger goes down and up, in seconds after the friend's.</param>
    [Theory]
    [InlineData(0, 0.2f)]
    [InlineData(0.1f, 0.2f)]
    [InlineData(0.3f, 0.36f)]
    public void Whoever_closes_his_game_as_the_friend_joins_comes_too_late(float from, float to)
    {
        both.Open();
        both.Click(both.Guest, NetTexts.Join);
        var close = TwoPlayers.In(both.Host, () => both.Host.Find(NetTexts.CloseGame));
        TwoPlayers.In(both.Guest, () => both.Guest.World.Input.PutDown(1, both.Guest.Find(NetTexts.OnThisDevice)));
        both.Play(0.02f);
        both.Guest.World.Input.Lift(1);
        both.Play(from);
        both.Host.World.Input.PutDown(1, close);
        both.Play(to - from);
        both.Host.World.Input.Lift(1);
        both.Play(1);
        Assert.True(both.Reads(both.Host, NetTexts.You) && both.Reads(both.Guest, NetTexts.You));
        both.Go();
        Assert.Equal("match", TwoPlayers.SceneOf(both.Guest));
    }

    /// <summary>Whoever leaves, at whatever moment, leaves nobody before a dead page.</summary>
    [Theory]
    [MemberData(nameof(Partings))]
    public void Whoever_is_left_reads_why_and_can_host_again(Moment moment, Way way, int slot)
    {
        var (goes, stays) = (both[slot], both[1 - slot]);
        GoOnUntil(moment);
        if (way == Way.Quits)
            Quit(goes, moment);
        else if (way == Way.ClosesWindow)
            goes.World.Dispose();
        if (way != Way.Quits)
            both.Stop(goes);
        both.Play(5);

        var reason =
            way == Way.FallsSilent ? Parting.Lost
            : way == Way.Quits && moment >= Moment.Closing && moment != Moment.NextRound ? Parting.Declined
            : Parting.Left;
        Assert.True(
            both.Reads(stays, NetTexts.Why(new(reason), 1 - slot)),
            string.Join("; ", TwoPlayers.In(stays, () => stays.Words.ToList()))
        );
        both.Click(stays, NetTexts.Home);
        both.Play(2);
        if (way == Way.FallsSilent)
        {
            both.Wake(goes);
            both.Play(6);
            Assert.True(both.Reads(goes, NetTexts.Why(new(Parting.Lost), slot)));
            both.Click(goes, NetTexts.Home);
            both.Play(2);
        }
        if (way != Way.ClosesWindow)
        {
            both.Meet();
            Assert.True(both.Reads(goes, NetTexts.You) && both.Reads(stays, NetTexts.You));
        }
        else
            Assert.Null(TwoPlayers.In(stays, static () => Session.Instance.Host("AGAIN")));
    }

    /// <summary>How bright the host's fighter is on somebody's page.</summary>
    private static double LightOn(MenuUser player) =>
        TwoPlayers.In(
            player,
            () =>
                player
                    .World.FindAll<Fighter>()
                    .Find(static fighter => fighter.Team == 0)!
                    .Object.GetAllBelow<Visual>()
                    .Average(static look => (double)look.Tint.G)
        );

    private static void Choose(MenuUser player, int slot, WeaponKind weapon, string colour) =>
        TwoPlayers.In(
            player,
            () =>
            {
                var own = Rounds.Instance.Choices.Players[slot];
                own.Weapon = (int)weapon;
                own.Outfit = own.Outfit with { Colours = string.Concat(Enumerable.Repeat(colour, 11)) };
            }
        );

    /// <summary>The match opens, and one of them takes two seconds longer.</summary>
    private void BeginIn(int arena, int slow)
    {
        both.Meet();
        TwoPlayers.In(both.Host, () => Rounds.Instance.Choices.ArenaNumber = arena);
        both.Click(both.Guest, "Go");
        both.Click(both.Host, "Go");
        both.Stop(both[slow]);
        both.Play(2);
        both.Wake(both[slow]);
        both.Play(6);
    }

    private void GoOnUntil(Moment moment)
    {
        both.Meet();
        if (moment == Moment.Ready)
            both.Click(both.Host, "Go");
        if (moment <= Moment.Ready)
            return;
        both.Click(both.Guest, "Go");
        both.Click(both.Host, "Go");
        if (moment == Moment.Curtain)
            return;
        both.Play(1);
        if (moment == Moment.Countdown)
            return;
        both.Play(1.5f);
        if (moment == Moment.Pause)
            both.Click(both.Guest, "icon-pause");
        if (moment <= Moment.Pause)
            return;
        both.Fell(1);
        both.Play(2.5f);
        if (moment == Moment.Closing)
            return;
        both.Play(3);
        if (moment == Moment.Offer)
            return;
        both.Click(both.Host, NetTexts.NextRound);
        both.Click(both.Guest, NetTexts.NextRound);
    }

    private void Quit(MenuUser player, Moment moment)
    {
        if (moment <= Moment.Curtain)
        {
            both.Click(player, "icon-back");
            return;
        }
        if (moment is Moment.Countdown or Moment.Fight)
            both.Click(player, "icon-pause");
        both.Click(
            player,
            moment switch
            {
                <= Moment.Pause => Texts.LeaveMatch,
                Moment.Offer => NetTexts.Enough,
                _ => "icon-home",
            }
        );
    }
}
