using Brivo.Duel;

namespace Brivo.Menus;

/// <summary>A fighter who stands on the hills and points the weapon where the player's own keys push, or else at whatever the player is about to choose. Poked, it hops.</summary>
/// <param name="slot">Even ones look to the right.</param>
public sealed class HomeFighter(int slot) : Component
{
    /// <summary>How low it stands, with its feet apart.</summary>
    private const float Guard = 0.6f;

    /// <summary>From its middle, how far around it counts as poked.</summary>
    private static readonly Vector2 Around = new(1.3f, 2.8f);

    private PlayerDirection fighter = null!;
    private Vector2 aim = new(slot % 2 == 0 ? 1 : -1, 0);
    private Vector2 speed;

    protected override void OnCreate() => fighter = Object.Need<PlayerDirection>();

    protected override void OnStep()
    {
        fighter.Crouch = Guard;
        var shoulder = fighter.Shoulder.Object.ToWorld(fighter.Shoulder.Anchor);
        aim = Approach.Towards(aim, Wanted(shoulder), ref speed, 0.15f, World.Time.Step);
        fighter.rb.MoveTo(shoulder + aim * fighter.Reach);
        fighter.rb.TurnTo(MathHelper.ToDegrees(MathF.Atan2(aim.Y, aim.X)) + 90);
        foreach (var touch in World.Input.Touches)
            if (touch.Phase == TouchPhase.Began && !World.Pages.Has(touch.Finger) && Covers(World.Stage.Camera!.ToWorld(touch.Position)))
                Hop();
    }

    private Vector2 Wanted(Vector2 shoulder)
    {
        if (GameManager.instance.TypePl[slot] == 0 && PlayerKeys.Push(World.Input, second: slot == 1, alone: false) is var push && push != Vector2.Zero)
            return Vector2.Normalize(push);
        if ((World.Pages.Hovered ?? World.Pages.Selected) is { } control && World.Stage.Camera is { } camera)
            return Vector2.Normalize(camera.ToWorld(Place.On(control.Object).Centre * World.Pages.Scale) - shoulder);
        var sway = MathHelper.ToRadians(6 * MathF.Sin((float)World.Time.Now * 1.4f) - 4);
        return new((slot % 2 == 0 ? 1 : -1) * MathF.Cos(sway), MathF.Sin(sway));
    }

    private bool Covers(Vector2 place) =>
        place - fighter.corpsR.Position is var way && MathF.Abs(way.X) < Around.X && MathF.Abs(way.Y) < Around.Y;

    private void Hop()
    {
        soundEffectManag.soundSfx?.PlayOnce(CommonSounds.Jump, 0.4f);
        foreach (var part in fighter.Object.GetAllBelow<Body>())
            part.Velocity += new Vector2(0, 8);
    }
}
