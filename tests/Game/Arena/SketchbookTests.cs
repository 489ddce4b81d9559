using Brivo.Arena;

namespace Brivo.Tests.Game.Arena;

public class SketchbookTests
{
    private readonly World world = BrivoGame.Create();

    [Fact]
    public void Ground_comes_and_goes_and_never_is_there_more_than_one_hole_in_the_floor()
    {
        using var visit = world.Enter();
        var strokes = world.Spawn(Arenas.Find(34)!.Build()).GetAllBelow<Stroke>().ToArray();
        var (begun, changed) = (strokes.Select(stroke => stroke.Drawn).ToArray(), new HashSet<int>());
        for (var second = 0; second < 90; second++)
        {
            world.Play(1);
            Assert.InRange(strokes.Count(stroke => stroke.IsFloor && stroke.Object.LocalScale.X < 0.99f), 0, 1);
            for (var i = 0; i < strokes.Length; i++)
                if (strokes[i].Drawn != begun[i])
                    changed.Add(i);
        }
        Assert.InRange(changed.Count, 6, strokes.Length);
        foreach (var stroke in strokes.Where(stroke => !stroke.Busy))
            Assert.Equal(
                stroke.Drawn,
                world.Physics.Point(stroke.Object.Position + new Vector2(stroke.Width / 2, -0.4f), Layer.Mask(Layer.Ground)) != null
            );
    }

    [Fact]
    public void As_much_is_drawn_over_the_floor_as_is_rubbed_out()
    {
        using var visit = world.Enter();
        var strokes = world.Spawn(Arenas.Find(34)!.Build()).GetAllBelow<Stroke>().Where(static stroke => !stroke.IsFloor).ToArray();
        var there = strokes.Count(static stroke => stroke.Drawn);
        world.Play(120);
        Assert.InRange(strokes.Count(static stroke => stroke.Drawn), there - 1, there + 1);
    }
}
