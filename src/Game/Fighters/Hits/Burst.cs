namespace Brivo.Fighters;

/// <summary>The burst of a hit: rays that fly, and a push that blows the right bodies away.</summary>
public sealed class Burst : Component
{
    private const int PushingSteps = 2;

    private int templateMask;

    public required Particles Rays { get; init; }

    public required PointEffector Push { get; init; }

    /// <summary>A burst that spares its owner, hidden until a hit plays it.</summary>
    /// <param name="force">With which it blows away.</param>
    /// <param name="radius">How far that reaches, in units.</param>
    /// <param name="ray">The drawing of what flies, its front to the right.</param>
    public static SceneObject Build(float force = 300, float radius = 1.6f, string ray = "ray", string light = "flash")
    {
        var rays = new Particles(ray)
        {
            Burst = 14,
            Aligned = true,
            Shrink = 0.2f,
            Drag = 9,
            Life = (0.2f, 0.32f),
            SortLayer = 10,
        };
        var push = new PointEffector { Force = force, Mask = Layer.Movable0 };
        return new("Burst")
        {
            new Burst { Rays = rays, Push = push },
            rays,
            new Lifetime { Steps = 16 },
            new SceneObject("Push")
            {
                new Circle(radius) { IsTrigger = true },
                push,
                new Lifetime { Steps = PushingSteps },
            },
            new SceneObject("Flash")
            {
                new Sprite(light) { SortLayer = 10, Order = 1 },
                new Lifetime { Steps = 6 },
            },
        };
    }

    protected override void OnCreate() => templateMask = Push.Mask;

    /// <summary>Turns the burst, made for team 0, to a team.</summary>
    public void ForTeam(int team)
    {
        Push.Mask = Layer.MaskForTeam(templateMask, team);
        Push.Object.Layer = Layer.Weapon(team);
        Rays.Tint = TeamColour.Bright[team];
    }

    /// <summary>Goes off at a place, anew if it still goes on.</summary>
    /// <param name="strength">About 5 to 200.</param>
    public void Play(float strength, Vector2 at)
    {
        Object.Active = false;
        Object.Position = at;
        Rays.Size = (strength / 120, strength / 60);
        Rays.Speed = (strength / 2.5f, strength);
        foreach (var part in Object.Children)
            part.Active = true;
        Object.Active = true;
    }
}
