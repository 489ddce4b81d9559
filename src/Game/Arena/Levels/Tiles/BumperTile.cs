using Brivo.Fighters;

namespace Brivo.Arena;

/// <summary>A round thing that swells and throws off whoever touches it.</summary>
public sealed class BumperTile : Component
{
    /// <summary>High up, but not out of the picture.</summary>
    private const float ThrowingSpeed = 17;

    private const float SecondsToRest = 0.5f;

    private const float Swollen = 1.5f,
        Shrinking = 1.1f;

    private static readonly Clip Bounce = new("level bumper", s => s.Sine(0.3f, 210, 640).Drive(2).And.Triangle(0.12f, 1250).Volume(0.5f));

    private Health? caught;
    private TileVisual visual = null!;
    private bool isResting;

    public static SceneObject Build(TileData data)
    {
        var block = PlainTiles.Still(data);
        block.Add(new BumperTile());
        return block;
    }

    protected override void OnCreate() => visual = Object.Need<TileVisual>();

    protected override void OnContactBegin(in Contact contact)
    {
        if (isResting || Guests.Of(contact.Other.Object) is not { } fighter)
            return;
        (caught, isResting, visual.Swell) = (fighter, true, Swollen);
        Later(EndRest, SecondsToRest);
    }

    protected override void OnStep()
    {
        visual.Swell = Math.Max(1, visual.Swell / Shrinking);
        if (!caught.IsAlive())
            return;
        caught.Throw(ThrowingSpeed * (caught.Chest.Position - Object.Position).Unit());
        caught = null;
        Object.PlaySound(Bounce, 0.8f);
    }

    private void EndRest() => isResting = false;
}
