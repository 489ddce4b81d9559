using Brivo.Arena;

namespace Brivo.Tests.Game.Arena;

public class PieceTouchTests
{
    private readonly World world = BrivoGame.Create();

    [Fact]
    public void A_block_shrinks_away_after_the_first_touch_and_comes_back_whole()
    {
        var block = new SceneObject("block", Layer.Ground) { new ShrinkingBlock(), new Box(1, 1) };
        block.LocalScale = new(ShrinkingBlock.Full);
        Spawn(block);
        Touch(block);
        world.Play(3);
        Assert.InRange(block.LocalScale.X, 2.3f, 2.6f);
        world.Play(2.6f);
        Assert.False(block.Active);
        block.Active = true;
        world.Play(1);
        Assert.Equal(ShrinkingBlock.Full, block.LocalScale.X);
    }

    [Fact]
    public void A_block_bears_sixteen_hits_of_a_weapon_and_none_of_its_own_house()
    {
        var look = new Sprite("white");
        var block = new SceneObject("block", Layer.Ground)
        {
            new Box(1, 1),
            look,
            new BreakableBlock { Face = look },
        };
        var neighbour = new SceneObject("neighbour", Layer.Weapon0, tag: Tags.WeaponPart)
        {
            new Box(1, 1),
            new Body { Gravity = 0 },
        };
        Spawn(new SceneObject("house") { block, neighbour });
        var weapon = Spawn(
            new SceneObject("weapon", Layer.Default, tag: Tags.WeaponPart)
            {
                new Box(1, 1),
                new Body { Gravity = 0 },
            },
            new(9, 0)
        );
        for (var hit = 1; hit <= 17; hit++)
        {
            Assert.True(block.Active);
            Touch(block, weapon);
        }
        Assert.False(block.Active);
        block.Active = true;
        Assert.Equal(1, block.Need<BreakableBlock>().Strength);
    }

    [Fact]
    public void A_platform_drives_three_seconds_along_its_up_axis_for_each_touch()
    {
        var body = new Body { Gravity = 0, Drag = 1000 };
        var platform = Spawn(new SceneObject("platform", Layer.Ground) { body, new Box(4, 1), new Sprite("white") });
        platform.Add(
            new TouchDrivenPlatform
            {
                Body = body,
                Face = platform.Need<Sprite>(),
                Speed = 10,
            }
        );
        world.Play(0.1f);
        var start = platform.Position.Y;
        Touch(platform, layer: Layer.Loose);
        world.Play(1);
        Touch(platform, layer: Layer.Loose);
        world.Play(4);
        Assert.InRange(platform.Position.Y - start, 28, 31);
    }

    [Theory]
    [InlineData(Tags.Ground, -10)]
    [InlineData(Tags.SpringGround, -10)]
    [InlineData("", 0)]
    public void A_throwing_block_throws_other_blocks_only(string tag, float speed)
    {
        var look = new Sprite("white");
        var block = Spawn(new SceneObject("block", Layer.Ground) { new Box(2, 2), look, new RepellingBlock() });
        var other = Touch(block, from: new(-3, 0), tag: tag);
        Assert.Equal(speed, other.Velocity.X, 0.5f);
        Assert.InRange(look.Tint.G, 100, 255);
        world.Play(0.5f);
        Assert.InRange(look.Tint.G, 10, 26);
    }

    [Fact]
    public void A_placeholder_gives_way_at_a_touch_or_after_a_moment()
    {
        var hidden = new SceneObject("meteor") { Active = false };
        var mark = Spawn(
            new SceneObject("mark", Layer.Ground)
            {
                new Box(1, 1),
                new Placeholder { Successor = hidden },
            },
            new(4, 0)
        );
        Spawn(hidden);
        world.Play(0.5f);
        Assert.False(hidden.Active);
        world.Play(0.1f);
        Assert.True(hidden.Active);
        Assert.Equal(mark.Position, hidden.Position);
        (hidden.Active, mark.Active) = (false, true);
        Touch(mark);
        Assert.True(hidden.Active);
    }

    [Fact]
    public void Drops_are_skipped_while_every_block_lies_around()
    {
        Spawn(
            new SceneObject("dropper")
            {
                new DropsFromAbove
                {
                    Every = 1,
                    Amount = 2,
                    Left = -5,
                    Right = 5,
                    Thing = () => new SceneObject("meteor"),
                },
            },
            new(20, 0)
        );
        world.Play(4.5f);
        var meteors = world.Roots().Where(thing => thing.Name == "meteor").ToArray();
        Assert.Equal(2, meteors.Count(meteor => meteor.Active));
        Assert.All(meteors, meteor => Assert.InRange(meteor.Position.X, 15, 25));
        meteors[0].Active = false;
        world.Play(1);
        Assert.True(meteors[0].Active);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_bomb_goes_off_in_half_a_minute_unless_its_catch_is_on(bool caught)
    {
        var blast = new SceneObject("blast") { Active = false };
        var count = new WorldText("");
        var bomb = Spawn(
            new SceneObject("bomb")
            {
                new Body { Gravity = 0 },
                new Sprite("white"),
                count,
                blast,
                new TimeBomb { Explosion = blast, Countdown = count },
            }
        );
        Spawn(new SceneObject(TimeBomb.Catch) { new Sprite("white") { Enabled = caught } });
        world.Play(25);
        Assert.False(blast.Active);
        Assert.InRange(int.Parse(count.Text), 0, 4);
        world.Play(4.2f);
        Assert.Equal(!caught, blast.Active);
        Assert.False(bomb.Need<Sprite>().Enabled);
    }

    private SceneObject Spawn(SceneObject thing, Vector2 at = default) => world.Spawn(thing, at);

    /// <summary>Flies something against an object and takes it away again.</summary>
    private Body Touch(SceneObject target, SceneObject? with = null, Vector2? from = null, int layer = Layer.Default, string tag = "")
    {
        var own = with == null;
        with ??= Spawn(
            new SceneObject("toucher", layer, tag: tag)
            {
                new Box(1, 1),
                new Body { Gravity = 0 },
            },
            new(500, 0)
        );
        var start = from ?? new(0, 3);
        with.Position = target.Position + start;
        with.Need<Body>().Velocity = -Vector2.Normalize(start) * 20;
        world.Play(0.14f);
        var body = with.Need<Body>();
        if (!own)
            with.Position = new(500, 0);
        else if (from == null)
            with.Destroy();
        world.Play(0.04f);
        return body;
    }
}
