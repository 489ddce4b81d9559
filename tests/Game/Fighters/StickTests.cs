using Brivo.Fighters;
using Brivo.Kit;
using Brivo.Match;
using Brivo.Tests.Game.Menus;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Fighters;

public sealed class StickTests : IDisposable
{
    private readonly World world = BrivoGame.Create();
    private readonly Joystick left;

    public StickTests()
    {
        world.Spawn(Sticks.Build());
        left = world.Find<LeftJoystick>(withInactive: true)!;
        left.Object.Active = true;
        world.Frame(0.02f);
    }

    private Placement Ring => Place.On(left.Object);

    public void Dispose() => world.Dispose();

    [Theory]
    [InlineData(0, 0, 0, 0)]
    [InlineData(0.2f, 0.1f, 0.8f, 0.4f)]
    [InlineData(1, 0, 1, 0)]
    [InlineData(-0.6f, 0.8f, -0.6f, 0.8f)]
    public void A_finger_pushes_it_fully_within_a_quarter_of_its_ring(float x, float y, float pushX, float pushY)
    {
        Touch(Ring.Centre + new Vector2(x, y) * 0.998f * Ring.Size / 2);
        Assert.True(left.IsTouched);
        Assert.InRange(Vector2.Distance(new Vector2(pushX, pushY), left.Direction), 0, 0.008f);

        world.Input.Lift(1);
        world.Frame(0.02f);
        world.Frame(0.02f);
        Assert.False(left.IsTouched);
        Assert.Equal(Vector2.Zero, left.Direction);
    }

    /// <summary>It is larger in an upright window.</summary>
    [Theory]
    [InlineData(1280, 720)]
    [InlineData(540, 960)]
    public void It_follows_the_finger_and_stays_in_its_half(int width, int height)
    {
        world.Input.Screen = new(width, height);
        world.Frame(0.02f);
        world.Frame(0.02f);
        var (from, scale) = (Ring.Centre, world.Pages.Scale);
        Touch(from * scale);
        for (var step = 1; step <= 20; step++)
        {
            world.Input.Slide(1, Vector2.Lerp(from * scale, new(width - 5, from.Y * scale), step / 20f));
            world.Frame(0.02f);
        }
        Assert.Equal(640, Ring.Origin.X + Ring.Size.X * Ring.Right.Length(), 1);
        Assert.Equal(1, left.Direction.X, 3);
    }

    /// <summary>However fast it was pushed, and wherever the finger came down.</summary>
    [Theory]
    [InlineData(0, 1)]
    [InlineData(0.45f, 3)]
    public void A_finger_that_has_pushed_it_along_turns_around_as_it_comes_back(float start, int frames)
    {
        var (scale, at) = (world.Pages.Scale, Ring.Centre + new Vector2(start, 0) * Ring.Size);
        Touch(at * scale);
        for (var frame = 1; frame <= frames; frame++)
            Slide(new(0.4f * Ring.Size.X / frames, 0));
        Slide(new(-2, 3));
        Assert.InRange(left.Direction.X, 0.8f, 1);
        for (var frame = 0; frame < 40; frame++)
            Slide(new(-0.02f * Ring.Size.X, 0));
        Assert.InRange(left.Direction.X, -1, -0.8f);

        void Slide(Vector2 way)
        {
            at += way;
            world.Input.Slide(1, at * scale);
            world.Frame(0.02f);
        }
    }

    [Fact]
    public void At_the_windows_edge_a_finger_turns_around_as_soon_as_elsewhere()
    {
        var (scale, push, start) = (world.Pages.Scale, Ring.Size.X / 8, Ring.Centre);
        Touch(start * scale);
        foreach (var x in (float[])[0, 2 * push])
        {
            world.Input.Slide(1, new Vector2(x, start.Y) * scale);
            world.Frame(0.02f);
            Assert.Equal(x == 0 ? -1 : 1, left.Direction.X, 0.01f);
        }
    }

    [Fact]
    public void Whoever_chose_buttons_uses_them_with_several_fingers_at_once_and_by_keys()
    {
        using var player = new MenuUser(
            scene: MatchScene.Number,
            before: static game =>
                (game.WantsButtons.Value, game.LeftHanded.Value, game.Choices.SlotKinds, game.Choices.Players[0].Weapon) = (
                    true,
                    true,
                    [0, 1, -1, -1],
                    (int)WeaponKind.Sword
                )
        );
        player.World.Play(2.5f);
        List<string> told = [];
        Brawl.Here.Fired.Add(fighter => told.Add($"strike {fighter.Kind}"));
        Brawl.Here.Jumped.Add(fighter => told.Add($"jump {fighter.Kind}"));
        Brawl.Here.Shielded.Add(fighter => told.Add($"shield {fighter.Kind}"));
        var me = Brawl.Here.Living[0];
        me.Health.Immortal = true;
        var stick = Place.On(player.World.Find<LeftJoystick>()!.Object).Centre;
        var buttons = player
            .World.Find<StickButtons>()!
            .Object.GetAllBelow<StickButton>()
            .Select(static button => Place.On(button.Object).Centre)
            .ToArray();

        player.World.Input.PutDown(1, stick + new Vector2(60, 0));
        player.World.Play(0.1f);
        player.World.Input.PutDown(2, buttons[0]);
        player.World.Input.PutDown(3, buttons[1]);
        player.World.Play(0.1f);
        Assert.True(me.IsPressed(FighterButton.Attack));
        Assert.InRange(me.Direction.X, 0.9f, 1);
        player.World.Input.Lift(2);
        player.World.Input.Lift(3);
        player.World.Play(0.1f);
        Assert.False(me.IsPressed(FighterButton.Attack));
        player.World.Input.Lift(1);
        player.World.Play(1.5f);
        player.Press(Key.L);

        Assert.Equal(["jump 0", "shield 0", "strike 0"], told.Where(static one => one.EndsWith('0')).Order());

        // Ready again, it strikes after another push.
        player.World.Play(3);
        player.Press(Key.D);
        player.Press(Key.J);
        Assert.Equal(2, told.Count(static one => one == "strike 0"));
    }

    [Fact]
    public void Caps_bear_the_names_of_a_pads_buttons_while_the_player_has_one_in_his_hands()
    {
        left.Object.Active = false;
        world.Spawn(new("Row") { new Page(), KeyCaps.Build(PlayerKeys.ForButtons()) });
        using var film = new Film(world);
        var letters = Picture();
        world.Input.Pads[0].Set(Vector2.Zero, Vector2.Zero, PadButton.Y);
        Assert.NotEqual(letters, Picture());
        world.Input.Pads[0].Set(Vector2.Zero, Vector2.Zero, default);
        world.Frame(0.02f);
        world.Input.Set(Key.D, true);
        Assert.Equal(letters, Picture());
        // Somebody else's keyboard has other letters there.
        world.Input.TextOn = static _ => "Z";
        Assert.NotEqual(letters, Picture());

        Color[] Picture()
        {
            world.Frame(0.02f);
            return film.Shoot();
        }
    }

    private void Touch(Vector2 at)
    {
        world.Input.PutDown(1, at);
        world.Frame(0.02f);
    }
}
