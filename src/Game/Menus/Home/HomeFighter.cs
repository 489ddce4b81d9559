using Brivo.Fighters;
using Brivo.Sound;
using Brivo.Weapons;

namespace Brivo.Menus;

/// <summary>A fighter who stands on the hills and points the weapon where the player's own keys push, or else at whatever the player is about to choose. Poked, it twirls the weapon.</summary>
/// <param name="slot">Even ones look to the right.</param>
public sealed class HomeFighter(int slot, HomeScenery scenery) : Component
{
    /// <summary>How low it stands, with its feet apart.</summary>
    private const float Guard = 1;

    /// <summary>The push with which it leans into its lunge.</summary>
    private const float Lunge = 0.19f;

    /// <summary>Degrees by which a full push would lean the chest.</summary>
    private const float ChestLean = 90;
    private const float BellyLean = 30;

    /// <summary>Degrees above the level to which it may point where buttons hang over it: they would hide the weapon's tip.</summary>
    private const float HighestBelowButtons = -8;

    /// <summary>Seconds for a whole turn of the weapon.</summary>
    private const float Twirling = 0.6f;

    /// <summary>From its middle, how far around it can be poked.</summary>
    private static readonly Vector2 Around = new(1.3f, 2.8f);

    private readonly int ahead = slot % 2 == 0 ? 1 : -1;
    private Fighter fighter = null!;
    private Vector2 aim;
    private Vector2 aimSpeed;

    /// <summary>What is left of a turn.</summary>
    private float twirl;

    protected override void OnCreate()
    {
        (fighter, aim) = (Object.Need<Fighter>(), new(ahead, 0));
        (fighter.Balance[0].Lean, fighter.Balance[1].Lean) = (ChestLean, BellyLean);
    }

    protected override void OnStep()
    {
        fighter.Crouch = Guard;
        fighter.Nudge(new(Lunge * ahead, 0));
        var shoulder = fighter.Shoulder.Object.ToWorld(fighter.Shoulder.Anchor);
        if (twirl <= 0 && IsPoked())
        {
            twirl = 1;
            SoundEffects.Play(CommonSounds.Jump, 0.4f);
        }
        twirl -= World.Time.Step / Twirling;
        aim = twirl > 0 ? Ahead(360 * twirl) : Approach.Towards(aim, Wanted(shoulder), ref aimSpeed, 0.15f, World.Time.Step);
        Truce.Point(fighter, aim);
    }

    private Vector2 Wanted(Vector2 shoulder)
    {
        if (
            scenery.Choices.IsHere(slot)
            && PlayerKeys.Push(World.Input, second: slot == 1, alone: false) is var push
            && push != Vector2.Zero
        )
            return Vector2.Normalize(push);
        if (scenery is not { Cast.Length: 1, TriedOn: null })
            return Ahead(4 * MathF.Sin((float)World.Time.Now * 1.4f) + (ahead > 0 ? scenery.Raised.Left : scenery.Raised.Right));
        if ((World.Pages.Hovered ?? World.Pages.Selected) is { } control && World.Stage.Camera is { } camera)
        {
            var way = Vector2.Normalize(camera.ToWorld(Place.On(control.Object).Centre * World.Pages.Scale) - shoulder);
            return World.Pages.Tall && Ahead(HighestBelowButtons) is var highest && way.Y > highest.Y ? highest : way;
        }
        var sway = 6 * MathF.Sin((float)World.Time.Now * 1.4f);
        return Ahead(World.Pages.Tall ? HighestBelowButtons - 6 + sway : sway - 4);
    }

    /// <param name="up">Degrees above the level.</param>
    private Vector2 Ahead(float up)
    {
        var (sin, cos) = MathF.SinCos(MathHelper.ToRadians(up));
        return new(ahead * cos, sin);
    }

    private bool IsPoked()
    {
        foreach (var touch in World.Input.Touches)
            if (
                touch.Phase == TouchPhase.Began
                && !World.Pages.Has(touch.Finger)
                && World.Stage.Camera is { } camera
                && camera.ToWorld(touch.Position) - fighter.Chest.Position is var way
                && MathF.Abs(way.X) < Around.X
                && MathF.Abs(way.Y) < Around.Y
            )
                return true;
        return false;
    }
}
