using Brivo.Arena;
using Brivo.Rehearse;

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

    /// <summary>In the middle of a piece, where two meet, and head first.</summary>
    [Theory]
    [InlineData(-10, 2.2f)]
    [InlineData(-12.5f, 2.2f)]
    [InlineData(-4.5f, 2.2f)]
    [InlineData(-11, 0.3f, true)]
    public void Whoever_falls_through_a_hole_that_is_being_closed_does_not_hang_in_the_floor(float x, float height, bool headFirst = false)
    {
        using var play = new Rehearsal(new Script { Arena = 34, Players = [0, 0, -1, -1] });
        using var visit = play.World.Enter();
        play.Play(1.9f);
        foreach (var tool in play.World.FindAll<SketchTool>())
            tool.Object.Active = false;
        var (faller, floor) = (play.Fighter(0)!, play.World.FindAll<Stroke>().Where(static stroke => stroke.IsFloor).ElementAt(1));
        floor.Change(drawn: false, 0.02f);
        play.Play(0.2f);
        floor.Change(drawn: true, 1.1f);
        play.Play(0.6f);
        var place = new Vector2(x, height);
        faller.Object.Carry(place - faller.Chest.Position);
        if (headFirst)
            foreach (var part in faller.Health.Parts)
                (part.Position, part.Rotation) = (2 * place - part.Position, part.Rotation + 180);
        faller.Health.Throw(new(0, -4));
        play.Play(4);
        // He is under it, or stands on it.
        Assert.NotInRange(faller.Chest.Position.Y, -2, 2.5f);
    }
}
