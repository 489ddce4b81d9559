namespace Brivo.Tests.Runtime.Interface;

/// <summary>A world with one page, and fingers and keys for it. Places are in page units of a window of 1280 by 720.</summary>
internal sealed class PageHands
{
    public World World { get; } = new();

    public SceneObject Page { get; }

    public PageHands(params SceneObject[] things)
    {
        Page = World.Spawn(new SceneObject("page") { new Page(), things });
        World.Frame(0.02f);
    }

    public void Down(int finger, float x, float y)
    {
        World.Input.PutDown(finger, new Vector2(x, y));
        World.Frame(0.02f);
    }

    public void Slide(int finger, float x, float y)
    {
        World.Input.Slide(finger, new Vector2(x, y));
        World.Frame(0.02f);
    }

    public void Up(int finger)
    {
        World.Input.Lift(finger);
        World.Frame(0.02f);
    }

    public void Tap(float x, float y)
    {
        Down(9, x, y);
        Up(9);
    }

    public void Press(params Key[] keys)
    {
        foreach (var key in keys)
        {
            World.Input.Set(key, true);
            World.Frame(0.02f);
            World.Input.Set(key, false);
            World.Frame(0.02f);
        }
    }

    /// <summary>An object of 100 by 50 with its lower left corner there.</summary>
    public static SceneObject At(float x, float y, params Component[] components) =>
        new("thing") { Place.Fixed(Anchor.BottomLeft, x, y, 100, 50), components };
}
