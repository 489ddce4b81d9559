using Brivo.Arena;
using Brivo.Fighters;
using Brivo.Match;
using Brivo.Net;
using Brivo.Rehearse;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Net;

public class DuelLinkTests
{
    /// <summary>Of the client's fighter, and of his sword, on both devices.</summary>
    private const int Client = 1;

    /// <summary>Of the first piece of a sword, among those of whoever holds it.</summary>
    private const int Sword = 12;

    /// <summary>Of the first thing that the client's weapon sends out.</summary>
    private const int Sent = 2000;

    [Theory]
    [InlineData("sword", 1)]
    [InlineData("sword", 2)]
    [InlineData("gun", 3)]
    [InlineData("grapple", 4)]
    [InlineData("boxing", 5)]
    public void Over_a_bad_line_both_devices_hold_the_same_true(string weapon, ulong seed)
    {
        using var pair = new DevicePair(Duel(weapon, 2, seed));
        while (!pair.Over)
            pair.Step();
        Assert.All(pair.Plays, static play => Assert.NotNull(play.Match.Result));
        Assert.Equal(pair.Plays[0].Match.WinningTeam, pair.Plays[1].Match.WinningTeam);
        for (var slot = 0; slot < 2; slot++)
            Assert.Equal(pair.Plays[0].Fighter(slot)!.Health.Amount, pair.Plays[1].Fighter(slot)!.Health.Amount);
        Assert.All(pair.Plays, static play => Assert.DoesNotContain(play.World.Log.Lines, static line => line.Level > LogLevel.Info));
    }

    /// <summary>
    /// Tricks of guitar and hammer hurt again and again: over a line, sometimes a little sooner than the copies have rested.
    /// Of three arrows, each may be the next to end. And they fly so fast that both see them elsewhere.
    /// Where a fast shot has once seemed far off, his next blows count all the same. Whoever goes through a portal may have fired right before.
    /// </summary>
    [Theory]
    [InlineData("guitar", 3)]
    [InlineData("hammer", 28)]
    [InlineData("bow", 24)]
    [InlineData("bow", 53)]
    [InlineData("bow", 93)]
    [InlineData("sniper", 9)]
    [InlineData("portal-gun", 135)]
    [InlineData("portal-gun", 269)]
    public void The_host_believes_an_honest_client(string weapon, ulong seed)
    {
        using var pair = new DevicePair(Duel(weapon, 2, seed));
        var blows = new BlowCount(pair);
        while (!pair.Over)
            pair.Step();
        var (struck, dropped) = blows.Sum();
        Assert.NotEqual(0, struck);
        Assert.Equal(0, dropped);
        Assert.DoesNotContain(pair.Plays[0].World.Log.Lines, static line => line.Level > LogLevel.Info);
    }

    /// <summary>The guest's flail has come to rest against the host as both wait; and for the host the fight may begin a moment sooner.</summary>
    [Fact]
    public void What_touches_the_host_before_the_fight_costs_him_nothing()
    {
        using var pair = new DevicePair(ScriptReader.Read(["match players=human,human arena=1 weapons=bow,flail seed=5 devices lag=50"]));
        foreach (var play in pair.Plays)
            play.World.Find<MatchOpening>(withInactive: true)!.StepsToGo = 85;

        while (pair.Time < 2.5)
            pair.Step();

        Assert.All(pair.Plays, static play => Assert.Equal("fight", play.Phase));
        Assert.Equal(1, pair.Plays[0].Fighter(0)!.Health.Amount);
    }

    /// <summary>Each tells of blows that he can't have struck.</summary>
    [Theory]
    [InlineData("from afar")]
    [InlineData("with a fast sword")]
    [InlineData("with a sword at the other's head")]
    [InlineData("with the other's sword")]
    [InlineData("beside him for a moment")]
    [InlineData("before it is fired")]
    [InlineData("health")]
    [InlineData("an endless shield")]
    public void A_client_that_lies_costs_nobody_health(string lie)
    {
        using var pair = new DevicePair(Duel("sword", 0, 1));
        while (pair.Time < 3)
            pair.Step();
        var before = Health(pair.Plays[0]);
        var (host, now) = (pair.Plays[0], new Moment(1, pair.Plays[1].World.Time.Real));
        for (var i = 0; i < 200; i++)
        {
            var (own, other) = lie == "with the other's sword" ? (0, Client) : (Client, 0);
            var (victim, liar) = (host.Fighter(0)!.Chest, pair.Plays[1].Fighter(Client)!);
            var sword = ((HeldWeapon)liar.Weapons[0]).Body!;
            now.Time = pair.Plays[1].World.Time.Real;
            if (lie.StartsWith("with a", StringComparison.Ordinal))
                Place(pair, sword, lie == "with a fast sword" ? sword.Position : victim.Position, new(190, 0));
            else if (lie == "beside him for a moment" && i % 14 < 2)
                foreach (var part in liar.Object.GetAllBelow<Body>())
                    Place(pair, part, part.Position + victim.Position + Vector2.UnitX - liar.Chest.Position);
            if (lie == "health")
                pair.Offices[1].Send(new HealthMessage(now, 0, 0, true, 0));
            else if (lie == "an endless shield")
                pair.Offices[1].Send(new ShieldMessage(now, 100000, 100));
            else if (lie == "before it is fired")
                pair.Offices[1].Send(new DeedMessage(now, new(DeedKind.Fire, 0, Way: -Vector2.UnitX, Seed: 1)));
            else
                foreach (var piece in (int[])[Sword, Sword + 1, Sword + 2])
                    Strike(pair, new(own, piece), new(other, 0), new(50, 0));
            pair.Step();
        }
        Assert.Equal(before, Health(host));
        Assert.False(host.Match.IsOver);
        Assert.InRange(host.Fighter(Client)!.JumpAndShield.Strength.Steps, 0, 140);
    }

    /// <summary>His last chord was played right there, and he tells that it hurts again and again.</summary>
    [Fact]
    public void A_blast_that_is_long_over_costs_nobody_health()
    {
        using var pair = new DevicePair(Duel("guitar", 0, 1));
        while (pair.Time < 3)
            pair.Step();
        var (host, before) = (pair.Plays[0], Health(pair.Plays[0]));
        using (host.World.Enter())
            ((HeldWeapon)host.Fighter(Client)!.Weapons[0]).Things[0].Position = host.Fighter(0)!.Chest.Position;
        for (var i = 0; i < 100; i++)
        {
            for (var part = 0; part < 5; part++)
                Strike(pair, new(Sent, 0), new(0, part), asTrigger: true);
            pair.Step();
        }
        Assert.Equal(before, Health(host));
    }

    /// <summary>Both screens tell the same end, whoever falls.</summary>
    [Theory]
    [InlineData(-1, 0, 1)]
    [InlineData(0, 1)]
    [InlineData(1, 0)]
    public void Whoever_falls_loses_on_both_devices_and_lies_there_for_nine_seconds(int winner, params int[] fallen)
    {
        using var pair = new DevicePair(Duel("sword", 0, 1));
        Play(3);
        foreach (var slot in fallen)
            pair.Plays[0].SetHealth(slot, 0);
        Play(1);
        Assert.All(pair.Plays, play => Assert.Equal(winner, play.Match.Result?.Winner));
        Play(7);
        Assert.All(fallen, slot => Assert.All(pair.Plays, play => Assert.True(play.Fighter(slot)!.Object.Active)));
        Play(5);
        Assert.All(fallen, slot => Assert.All(pair.Plays, play => Assert.False(play.Fighter(slot)!.Object.Active)));

        void Play(double seconds)
        {
            for (var end = pair.Time + seconds; pair.Time < end; )
                pair.Step();
        }
    }

    /// <summary>The host knows of his death before he sees the firing, and shows only what it has sent out. Each seed begins with a trick of its own.</summary>
    [Fact]
    public void What_somebody_fires_as_he_dies_does_not_stay_over_the_winner()
    {
        var tricks = new HashSet<int>();
        for (var seed = 1ul; tricks.Count < 3; seed++)
        {
            using var pair = new DevicePair(Duel("guitar", 0, seed));
            while (pair.Time < 3)
                pair.Step();
            var guitars = Array.ConvertAll(pair.Plays, static play => (HeldWeapon)play.Fighter(Client)!.Weapons[0]);
            if (!tricks.Add(guitars[Client].AbilityNumber))
                continue;
            var fired = false;
            guitars[Client].Told.Add(deed => fired |= deed.What == DeedKind.Fire);
            pair.Plays[Client].Push(Client, -Vector2.UnitX);
            pair.Step();
            pair.Plays[Client].Push(Client, Vector2.Zero);
            while (!fired)
                pair.Step();
            pair.Plays[0].SetHealth(Client, 0);
            while (pair.Time < 8)
                pair.Step();
            Assert.All(guitars, static guitar => Assert.DoesNotContain(guitar.Things, static thing => thing.ActiveInTree));
        }
    }

    /// <summary>The other one sees him at the first portal for a while after it has taken him.</summary>
    [Fact]
    public void Whoever_stands_where_he_came_out_of_a_portal_has_passed_once_on_both_screens()
    {
        using var pair = new DevicePair(Duel("portal-gun", 0, 1));
        while (pair.Time < 3)
            pair.Step();
        using (pair.Plays[0].World.Enter())
        {
            var at = pair.Plays[0].Fighter(Client)!.Chest.Position;
            var lantern = (HeldWeapon)pair.Plays[0].Fighter(0)!.Weapons[0];
            foreach (var portal in lantern.Things.Where(static thing => thing.Get<Portal>() != null))
            {
                lantern.Send(portal, at);
                at.X -= 8;
            }
        }
        while (pair.Time < 7)
            pair.Step();
        Assert.All(pair.Plays, static play => Assert.Single(play.World.Sounds.Record, static sound => sound.Clip == PortalGun.Travel));
    }

    [Fact]
    public void Nonsense_changes_nothing_and_is_logged_once()
    {
        using var pair = new DevicePair(Duel("sword", 0, 1));
        for (var i = 0; i < 100; i++)
        {
            pair.Step();
            pair.Offices[0].Receive([(byte)MessageKind.Bodies, 1, 2, 3]);
        }
        Assert.Single(pair.Plays[0].World.Log.Lines, static line => line.Level == LogLevel.Warning);
        Assert.Equal((1, 1), Health(pair.Plays[0]));
    }

    /// <summary>His gun shoots to the right, away from the host; but he has changed his game.</summary>
    [Theory]
    [InlineData("more than it fires")]
    [InlineData("from afar")]
    [InlineData("too fast")]
    [InlineData("by leaps")]
    public void Shots_that_a_client_makes_up_cost_nobody_health(string lie)
    {
        using var pair = new DevicePair(Duel("gun", 0, 1));
        while (pair.Time < 3)
            pair.Step();
        var (before, liar, seen) = (Health(pair.Plays[0]), pair.Plays[Client], pair.Plays[Client].Fighter(0)!.Chest);
        var gun = (HeldWeapon)liar.Fighter(Client)!.Weapons[0];
        var bullets = gun.Things.Where(static thing => thing.Name == "Bullet").ToArray();
        gun.Told.Add(deed =>
        {
            if (deed.What != DeedKind.Shoot)
                return;
            if (lie == "from afar")
                gun.Send(bullets[^1], seen.Position + new Vector2(2, 0), new(-44, 0));
            else if (lie == "too fast")
                gun.Send(bullets[^1], gun.Owner.Chest.Position, new(-180, 0));
        });
        if (lie != "more than it fires")
            liar.Push(Client, Vector2.UnitX);
        for (var i = 0; i < 200; i++)
        {
            using (liar.World.Enter())
                if (lie == "more than it fires" && bullets.Free() is { } bullet)
                    gun.Send(bullet, gun.Owner.Chest.Position, new(-44, 0));
            if (lie == "by leaps")
                foreach (var (number, bullet) in gun.Things.Index().Where(static thing => thing.Item is { Name: "Bullet", Active: true }))
                {
                    Place(pair, bullet.Need<Body>(), seen.Position);
                    Strike(pair, new(Sent + number, 0), new(0, 0));
                }
            pair.Step();
        }
        Assert.Equal(before, Health(pair.Plays[0]));
        Assert.Contains(pair.Plays[0].World.Log.Lines, static line => line.Level > LogLevel.Info);
    }

    /// <summary>His changed game tells now and then that he stands beside the host, with all that he has, and else far away.</summary>
    [Fact]
    public void Whoever_leaps_to_the_other_and_throws_from_there_costs_him_nothing()
    {
        using var pair = new DevicePair(Duel("boomerang", 0, 1));
        while (pair.Time < 3)
            pair.Step();
        var (host, client) = (pair.Plays[0], pair.Plays[Client].Fighter(Client)!);
        var (boomerang, before, thrown) = ((HeldWeapon)client.Weapons[0], Health(host), 0);
        for (var i = 0; i < 500; i++)
        {
            var place = host.Fighter(0)!.Chest.Position + new Vector2(i % 14 < 2 ? 1 : 300, 0);
            foreach (var part in client.Object.GetAllBelow<Body>())
                Place(pair, part, part.Position + place - client.Chest.Position);
            pair.Plays[Client].Push(Client, i % 50 < 10 ? Vector2.UnitX : default);
            if (boomerang.Away)
            {
                thrown++;
                Strike(pair, new(Client, Sword + 1), new(0, 0), new(50, 0));
            }
            pair.Step();
        }
        Assert.NotEqual(0, thrown);
        Assert.Equal(before, Health(host));
    }

    /// <summary>The client's blow is known to the host only after a while, and must count as if it were known at once.</summary>
    [Theory]
    [InlineData(0, -10)]
    [InlineData(-1, 0)]
    [InlineData(1, 10)]
    public void Whoever_strikes_the_last_blow_first_wins_and_two_at_once_draw(int winner, int stepsOfHost)
    {
        using var pair = new DevicePair(Duel("sword", 0, 1));
        var host = pair.Plays[0];
        while (Vector2.Distance(host.Fighter(0)!.Chest.Position, host.Fighter(Client)!.Chest.Position) > 4)
        {
            host.Push(0, Vector2.UnitX);
            pair.Step();
        }
        for (var step = -10; step < 50; step++)
        {
            if (step == stepsOfHost)
                using (host.World.Enter())
                    host.Fighter(Client)!.Health.Hurt(1, host.Fighter(0), host.Fighter(0)!.Object);
            if (step == 0)
            {
                host.SetHealth(0, 0.01f);
                Strike(pair, new(Client, Sword + 1), new(0, 0), new(50, 0));
            }
            pair.Step();
        }
        Assert.All(pair.Plays, play => Assert.Equal(winner, play.Match.Result?.Winner));
    }

    /// <summary>Beyond what both matches make that don't know of each other.</summary>
    [Fact]
    public void Telling_each_other_everything_makes_no_garbage()
    {
        using var pair = new DevicePair(Duel("sword", 0, 1));
        using var host = new Rehearsal(Duel("sword", 0, 1).On(0));
        using var client = new Rehearsal(Duel("sword", 0, 1).On(1));
        // Once its code is compiled to the end the solver makes less, so theirs is measured first.
        var theirs = Garbage(host.Step) + Garbage(client.Step);
        Assert.InRange(Garbage(pair.Step), 0, theirs);

        static long Garbage(Action step)
        {
            for (var i = 0; i < 500; i++)
                step();
            var before = GC.GetAllocatedBytesForCurrentThread();
            for (var i = 0; i < 500; i++)
                step();
            return GC.GetAllocatedBytesForCurrentThread() - before;
        }
    }

    [Theory]
    [InlineData(0.005f)]
    [InlineData(0.05f)]
    public void Whoever_is_walked_into_is_moved_about_as_far_as_on_one_device(float lag)
    {
        var (here, there) = (0f, 0f);
        for (var run = 0; run < 4; run++)
        {
            using var alone = new Rehearsal(Duel("sword", 0, 1));
            using var pair = new DevicePair(Duel("sword", 0, 1), Connection.Away(lag, 0.01f));
            here += Walked(run, alone.Step, alone, alone);
            there += Walked(run, pair.Step, pair.Plays);
        }
        Assert.InRange(there / here, 0.8f, 1.2f);
    }

    [Theory]
    [InlineData("boots")]
    [InlineData("bow")]
    [InlineData("dagger")]
    public void A_blow_throws_about_as_far_as_on_one_device(string weapon)
    {
        var (here, there) = (0f, 0f);
        for (var run = 0; run < 8; run++)
        {
            using var alone = new Rehearsal(Duel(weapon, 0, 1));
            using var pair = new DevicePair(Duel(weapon, 0, 1));
            here += Thrown(run, alone.Step, alone, alone);
            there += Thrown(run, pair.Step, pair.Plays);
        }
        Assert.InRange(there / here, 0.75f, 1.25f);
    }

    /// <summary>And not where he was when the last word of him left: over this line that is 70 ms ago.</summary>
    [Fact]
    public void Whoever_runs_is_seen_near_where_he_is_by_now()
    {
        using var pair = new DevicePair(Duel("sword", 0, 1));
        var (own, seen) = (pair.Plays[Client].Fighter(Client)!.Chest, pair.Plays[0].Fighter(Client)!.Chest);
        var (off, run) = (0f, 0f);
        while (pair.Time < 3)
        {
            if (pair.Time > 2)
                pair.Plays[Client].Push(Client, Vector2.UnitX);
            pair.Step();
            if (pair.Time > 2.5)
                (off, run) = (off + Vector2.Distance(own.Position, seen.Position), run + own.Velocity.Length() * 0.07f);
        }
        Assert.InRange(off / run, 0, 0.75f);
    }

    /// <summary>Also if he lets go of the stick in that very moment, and the line has lost when he began to push.</summary>
    [Fact]
    public void Whoever_jumps_does_so_on_both_screens()
    {
        for (var run = 0; run < 20; run++)
        {
            using var pair = new DevicePair(Duel("sword", 0, 1), Connection.Away(0.05f, 0.3f));
            var jumps = new int[2];
            pair.Plays[0].World.Find<Brawl>()!.Jumped.Add(_ => jumps[0]++);
            pair.Plays[Client].World.Find<Brawl>()!.Jumped.Add(_ => jumps[Client]++);
            for (var step = 0; step < 150 + run; step++)
            {
                pair.Plays[Client].Push(Client, step > 80 + run && jumps[Client] == 0 ? Vector2.UnitY : Vector2.Zero);
                pair.Step();
            }
            Assert.Equal([1, 1], jumps);
        }
    }

    [Fact]
    public void Whoever_runs_off_with_a_raised_shield_keeps_it_around_him_on_both_screens()
    {
        using var pair = new DevicePair(Duel("sword", 0, 1));
        while (pair.Time < 4)
        {
            if (pair.Time > 2)
                pair.Plays[Client].Push(Client, pair.Time < 3 ? -Vector2.UnitY : Vector2.UnitX);
            pair.Step();
            if (pair.Time > 3.3)
                Assert.All(pair.Plays, static play => Assert.InRange(ShieldDistance(play.Fighter(Client)!), 0, 1.5f));
        }

        static float ShieldDistance(Fighter fighter)
        {
            var shield = fighter.JumpAndShield.Shield;
            Assert.True(shield.Active);
            return Vector2.Distance(shield.Position, fighter.Chest.Position);
        }
    }

    /// <summary>A deck rises and sinks with both of them, on both screens at once; the fighters are seen late.</summary>
    [Fact]
    public void Whoever_rides_on_something_neither_hangs_over_it_nor_sinks_in()
    {
        var duel = Duel("sword", 0, 1);
        duel.Arena = new DriftingIslands().Number;
        using var pair = new DevicePair(duel);
        while (pair.Time < 10)
        {
            pair.Step();
            if (pair.Time > 3)
                Assert.Equal(Height(pair.Plays[Client]), Height(pair.Plays[0]), 0.16f);
        }

        static float Height(Rehearsal play) => play.Fighter(Client)!.Chest.Position.Y - play.World.Find("Deck")!.Position.Y;
    }

    /// <summary>The client opens the match a little later, and hears before that of a host who can't have heard of him.</summary>
    [Fact]
    public void A_fight_is_the_same_however_long_the_game_has_run()
    {
        Assert.Equal(Seen(0), Seen(3600), 0.01f);

        static float Seen(double uptime)
        {
            using var pair = new DevicePair(Duel("sword", 0, 1), new Connection(0.05f) { Late = 0.5f });
            foreach (var play in pair.Plays)
                play.World.Time.Real = uptime;
            while (pair.Time < 3)
            {
                if (pair.Time > 2)
                    pair.Plays[0].Push(0, -Vector2.UnitX);
                pair.Step();
            }
            return pair.Plays[Client].Fighter(0)!.Chest.Position.X;
        }
    }

    /// <summary>How far one is thrown in a quarter of a second by the first blow of the other's trick.</summary>
    private static float Thrown(int run, Action step, params Rehearsal[] plays)
    {
        var (striker, way) = (run % 2, run % 2 == 0 ? 1 : -1);
        var victim = plays[1 - striker];
        var struck = false;
        for (var i = 0; i < 100 + run; i++)
            step();
        victim.World.Find<Brawl>()!.Struck.Add(blow => struck |= blow.Victim.Fighter == victim.Fighter(1 - striker));
        plays[striker].Push(striker, new(way, 0.05f));
        for (var i = 0; i < 12; i++)
            step();
        plays[striker].Push(striker, Vector2.Zero);
        for (var i = 0; i < 150 && !struck; i++)
            step();
        var before = victim.Fighter(1 - striker)!.Chest.Position.X;
        for (var i = 0; i < 12; i++)
            step();
        return way * (victim.Fighter(1 - striker)!.Chest.Position.X - before);
    }

    /// <summary>How far one is moved whom the other walks into, without their swords.</summary>
    private static float Walked(int run, Action step, params Rehearsal[] plays)
    {
        var victim = run % 2;
        for (var i = 0; i < 100 + 3 * run; i++)
            step();
        foreach (var play in plays)
        {
            using var visit = play.World.Enter();
            foreach (var weapon in play.World.FindAll<HeldWeapon>())
                weapon.Object.Active = false;
        }
        var before = plays[victim].Fighter(victim)!.Chest.Position.X;
        plays[1 - victim].Push(1 - victim, new(victim == 0 ? -1 : 1, 0));
        for (var i = 0; i < 150; i++)
            step();
        return Math.Abs(plays[victim].Fighter(victim)!.Chest.Position.X - before);
    }

    /// <summary>Where only one way is cut, whoever still hears the other one could beat somebody who waits.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void Nobody_goes_on_alone_where_one_hears_nothing(int deaf)
    {
        using var pair = new DevicePair(Duel("sword", 2, 1));
        while (pair.Time < 3)
            pair.Step();
        pair.Offices[deaf].Forget<BodyNews>();
        while (pair.Time < 4)
            pair.Step();
        var before = pair.Plays.Select(static play => play.Time).ToArray();
        while (pair.Time < 5)
            pair.Step();
        Assert.Equal(before, pair.Plays.Select(static play => play.Time));
    }

    /// <summary>He has read that he waits for his friend.</summary>
    [Fact]
    public void Whoever_takes_his_hand_off_while_the_fight_rests_fires_only_after_another_push()
    {
        var duel = Duel("sword", 0, 1);
        using var pair = new DevicePair(duel, duel.Connection! with { Stutter = 2 });
        var (play, fired) = (pair.Plays[0], 0);
        using (play.World.Enter())
            Brawl.Here.Fired.Add(_ => fired++);
        void PushAndWait(Vector2 way, double until)
        {
            play.Push(0, way);
            while (pair.Time < until)
                pair.Step();
        }
        PushAndWait(Vector2.Zero, 15);
        PushAndWait(Vector2.UnitX, 16.5);
        PushAndWait(Vector2.Zero, 18);
        Assert.Equal(0, fired);

        PushAndWait(-Vector2.UnitX, 18.3);
        PushAndWait(Vector2.Zero, 18.5);
        Assert.Equal(1, fired);
    }

    /// <summary>The other device hears of it a little later, and has sent out something meanwhile; or it has yet to, and here it is long due.</summary>
    [Theory]
    [InlineData("bow", 0, 5)]
    [InlineData("bomb", 1, 6)]
    public void A_pause_in_the_middle_of_a_shot_loses_none(string weapon, int first, ulong seed)
    {
        using var pair = new DevicePair(Duel(weapon, 3, seed));
        void Wait(int steps)
        {
            for (; steps > 0; steps--)
                pair.Step();
        }
        while (!pair.Over)
        {
            Wait(47);
            foreach (var slot in (int[])[first, 1 - first])
            {
                pair.Plays[slot].World.Time.Hold(this);
                Wait(3);
            }
            Wait(75);
            foreach (var slot in (int[])[first, 1 - first])
            {
                pair.Plays[slot].World.Time.LetGo(this);
                Wait(3);
            }
        }
        Assert.DoesNotContain(pair.Plays[0].World.Log.Lines, static line => line.Text.Contains("sent out", StringComparison.Ordinal));
    }

    [Fact]
    public void Neither_a_bad_line_nor_a_short_stutter_holds_the_fight_up()
    {
        var duel = Duel("sword", 0, 1);
        using var pair = new DevicePair(duel, duel.Connection! with { Stutter = 0.3f });
        while (pair.Time < 32)
        {
            pair.Step();
            Assert.DoesNotContain(pair.Links, static link => link.IsCutOff);
        }
    }

    /// <summary>
    /// Or each would see a train somewhere else, and be run over by another one.
    /// The third stall of a round sets them the furthest apart, as the other one hardly rests any more.
    /// </summary>
    [Fact]
    public void Soon_after_a_stall_both_arenas_are_in_the_same_step()
    {
        var duel = Duel("sword", 0, 1);
        duel.Arena = new Station().Number;
        using var pair = new DevicePair(duel, duel.Connection! with { Stutter = 1 });
        pair.Step();
        foreach (var play in pair.Plays)
        foreach (var fighter in play.World.FindAll<Fighter>())
            fighter.Health.Immortal = true;
        while (pair.Time < 49.8)
            pair.Step();
        Assert.All(
            pair.Pieces.Where(static piece => piece.One.Running && piece.Other.Running),
            static piece => Assert.InRange(Vector2.Distance(piece.One.Bounds.Low, piece.Other.Bounds.Low), 0, 0.3f)
        );
    }

    /// <summary>The client tells that a body of his is somewhere else, between two moments that his game tells honestly.</summary>
    private static void Place(DevicePair pair, Body body, Vector2 at, Vector2 velocity = default)
    {
        var liar = pair.Plays[Client].Fighter(Client)!;
        var things = ((HeldWeapon)liar.Weapons[0]).Things.Prepend(liar.Object);
        var number = things.SelectMany(static thing => thing.GetAllBelow<Body>(withInactive: true)).Distinct().ToList().IndexOf(body);
        var news = new BodyNews
        {
            Moment = new(1, body.World.Time.Real + 0.001),
            Seen = pair.Links[Client].Seen,
            First = (short)number,
            End = (short)(number + 1),
        };
        news.Add(number, new(at, 0, velocity, 0), 0);
        pair.Offices[Client].Send(news);
    }

    /// <summary>The client tells that something has struck, and hurts.</summary>
    private static void Strike(
        DevicePair pair,
        ColliderNumber with,
        ColliderNumber whom,
        Vector2 velocity = default,
        bool asTrigger = false
    ) =>
        pair.Offices[Client]
            .Send(
                new TouchMessage(
                    new(1, pair.Plays[Client].World.Time.Real),
                    new(with, whom, default, default, velocity, default, velocity, asTrigger, false),
                    Hurts: true,
                    Pushes: true
                )
            );

    private static (float, float) Health(Rehearsal play) => (play.Fighter(0)!.Health.Amount, play.Fighter(1)!.Health.Amount);

    private static Script Duel(string weapon, int level, ulong seed)
    {
        var number = Weapon.Find(weapon)!.Number;
        return new()
        {
            Players = [level, level, -1, -1],
            Weapons = [number, number, -1, -1],
            Arena = new Meadow().Number,
            Seed = seed,
            Connection = Connection.Away(0.05f, 0.05f),
        };
    }
}
