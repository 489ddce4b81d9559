using Brivo.Arena;

namespace Brivo.Tests.Game.Arena;

public class BackgroundTests
{
    private readonly World world = BrivoGame.Create();
    private readonly Camera camera = new() { Size = 10 };

    public BackgroundTests() => world.Spawn(new SceneObject("camera") { camera });

    [Fact]
    public void A_layer_follows_the_camera_and_takes_the_colours_of_the_sky()
    {
        var backdrop = world.Spawn(Backdrop.Build()).Need<Backdrop>();
        backdrop.Show(Sky.Day, Limits.None);
        var sprite = new Sprite("white");
        var layer = world.Spawn(
            new SceneObject("layer")
            {
                new TintedParallax { Speed = 0.5f },
                new SceneObject("part") { sprite },
            }
        );
        world.Frame(0.02f);
        (camera.Object.Position, camera.Size) = (new(8, 4), 20);
        world.Frame(0.02f);
        Assert.Equal(new Vector2(4, 2), layer.Position);
        Assert.Equal(new Vector2(1.2f), layer.LocalScale);
        Assert.Equal((backdrop.Gradient.StartColour.B + backdrop.Gradient.EndColour.B) / 2, sprite.Tint.B, 1f);
    }

    [Fact]
    public void A_strip_slides_left_and_jumps_back_after_20_units()
    {
        var strip = world.Spawn(new SceneObject("strip") { new BackgroundScroller { Speed = 2 } }, new Vector2(3, 1));
        world.Play(5);
        Assert.Equal(-7, strip.Position.X, 0.001f);
        world.Play(5.02f);
        Assert.Equal(2.96f, strip.Position.X, 0.001f);
    }
}
