namespace Brivo.Tests.Runtime;

public class HandsTests
{
    private readonly World world = new();

    private PlayerInput Hands => world.Input;

    [Fact]
    public void A_finger_begins_slides_rests_and_ends()
    {
        Hands.PutDown(5, new Vector2(10, 20));
        Hands.Slide(5, new Vector2(12, 20));
        Assert.Equal(TouchPhase.Began, Next().Phase);
        var slid = Next();
        Assert.Equal((TouchPhase.Moved, new Vector2(12, 20), new Vector2(2, 0)), (slid.Phase, slid.Position, slid.Moved));
        Assert.Equal(TouchPhase.Stationary, Next().Phase);
        Hands.Lift(5);
        Assert.Equal(TouchPhase.Ended, Next().Phase);
        world.Frame(0.02f);
        Assert.True(Hands.Touches.IsEmpty);
    }

    [Fact]
    public void Two_taps_within_one_frame_are_two_touches_and_neither_is_lost()
    {
        for (var tap = 0; tap < 2; tap++)
        {
            Hands.PutDown(0, Vector2.Zero);
            Hands.Lift(0);
        }
        world.Frame(0.02f);
        var began = Hands.Touches.ToArray();
        world.Frame(0.02f);
        var ended = Hands.Touches.ToArray();
        Assert.Equal([TouchPhase.Began, TouchPhase.Began], began.Select(touch => touch.Phase));
        Assert.Equal([TouchPhase.Ended, TouchPhase.Ended], ended.Select(touch => touch.Phase));
        Assert.Equal(began.Select(touch => touch.Finger), ended.Select(touch => touch.Finger));
        Assert.NotEqual(began[0].Finger, began[1].Finger);
    }

    [Fact]
    public void Even_the_shortest_press_of_a_key_is_held_for_one_frame()
    {
        Hands.Set(Key.Space, true);
        Hands.Set(Key.Space, false);
        world.Frame(0.02f);
        Assert.True(Hands.Pressed(Key.Space) && Hands.Held(Key.Space));
        world.Frame(0.02f);
        Assert.True(Hands.Released(Key.Space) && !Hands.Held(Key.Space) && !Hands.Pressed(Key.Space));
    }

    [Fact]
    public void Losing_the_focus_releases_everything_to_exactly_zero()
    {
        Hands.PutDown(0, Vector2.One);
        Hands.Set(Key.W, true);
        Hands.Set(Key.D, true);
        Hands.Pads[1].Set(new Vector2(0.3f, 0.4f), Vector2.UnitX, PadButton.A);
        world.Frame(0.02f);
        Assert.Equal(1, Hands.Push(Key.A, Key.D, Key.S, Key.W).Length(), 0.001f);
        Assert.True(Hands.Pads[1].Pressed(PadButton.A));
        Hands.LetGo();
        Assert.Equal(TouchPhase.Cancelled, Next().Phase);
        Assert.Equal(Vector2.Zero, Hands.Push(Key.A, Key.D, Key.S, Key.W));
        Assert.Equal((Vector2.Zero, Vector2.Zero, false), (Hands.Pads[1].Left, Hands.Pads[1].Right, Hands.Pads[1].Held(PadButton.A)));
    }

    private Touch Next()
    {
        world.Frame(0.02f);
        return Assert.Single(Hands.Touches.ToArray());
    }
}
