using Brivo.Duel;

namespace Brivo.Menus;

/// <summary>A fighter who stands on the hills and points the weapon at whatever the player is about to choose.</summary>
/// <param name="ahead">1 looks to the right, −1 to the left.</param>
public sealed class HomeFighter(int ahead) : Component
{
    /// <summary>How low it stands, with its feet apart.</summary>
    private const float Guard = 0.6f;

    private PlayerDirection fighter = null!;
    private Vector2 aim = new(ahead, 0);
    private Vector2 speed;

    protected override void OnCreate() => fighter = Object.Need<PlayerDirection>();

    protected override void OnStep()
    {
        fighter.Crouch = Guard;
        var shoulder = fighter.Shoulder.Object.ToWorld(fighter.Shoulder.Anchor);
        aim = Approach.Towards(aim, Wanted(shoulder), ref speed, 0.15f, World.Time.Step);
        fighter.rb.MoveTo(shoulder + aim * fighter.Reach);
        fighter.rb.TurnTo(MathHelper.ToDegrees(MathF.Atan2(aim.Y, aim.X)) + 90);
    }

    private Vector2 Wanted(Vector2 shoulder)
    {
        if ((World.Pages.Hovered ?? World.Pages.Selected) is { } control && World.Stage.Camera is { } camera)
            return Vector2.Normalize(camera.ToWorld(Place.On(control.Object).Centre * World.Pages.Scale) - shoulder);
        var sway = MathHelper.ToRadians(6 * MathF.Sin((float)World.Time.Now * 1.4f) - 4);
        return new(ahead * MathF.Cos(sway), MathF.Sin(sway));
    }
}
