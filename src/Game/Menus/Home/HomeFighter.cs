using Brivo.Duel;
using Brivo.Weapons;

namespace Brivo.Menus;

/// <summary>A fighter who stands on the hills and points the sword at whatever the player is about to choose.</summary>
public sealed class HomeFighter : Component
{
    /// <summary>How low it stands, with its feet apart.</summary>
    private const float Guard = 0.6f;

    private PlayerDirection fighter = null!;
    private Vector2 aim = Vector2.UnitX;
    private Vector2 speed;

    public static SceneObject Build(Vector2 feet)
    {
        var fighter = Stickman.Build(0);
        fighter.LocalPosition = feet + new Vector2(0, Stickman.HipHeight);
        fighter.Add(new HomeFighter());
        return fighter;
    }

    protected override void OnStart()
    {
        fighter = Object.Need<PlayerDirection>();
        Object.Need<CharHP>().InitPlayer(team: 0, type: 0);
        Weapon.Find("sword")!.GiveTo(fighter);
    }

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
        return Vector2.Rotate(Vector2.UnitX, MathHelper.ToRadians(6 * MathF.Sin((float)World.Time.Now * 1.4f) - 4));
    }
}
