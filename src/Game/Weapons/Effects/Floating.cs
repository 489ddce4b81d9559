using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>Keeps a sign upright over the head of its owner, gently up and down, as long as he fights and doesn't only pose.</summary>
public sealed class Floating : Component
{
    /// <summary>Over the middle of the head, in units: twice as high as the health bar.</summary>
    private const float Height = 3;

    private Fighter owner = null!;

    /// <summary>Shows over the owner's head what comes next.</summary>
    /// <param name="size">None: the drawing's own.</param>
    public static SceneObject Sign(string drawing, Vector2? size = null, Color? tint = null) =>
        new("Sign")
        {
            new Sprite(drawing)
            {
                Size = size,
                SortLayer = 10,
                Tint = tint ?? Color.White,
            },
            new Floating(),
            Plate(),
        };

    protected override void OnEnable()
    {
        owner = Object.Weapon().Owner;
        OnLateFrame();
    }

    protected override void OnLateFrame()
    {
        if (owner.Health.IsDead || owner.HoldsFire || Brawl.Here.Decided)
        {
            Object.Active = false;
            return;
        }
        // As large as the other marks over him, from any distance.
        Object.LocalScale *= HealthBar.Scale / Object.Scale.Y;
        Object.Position = owner.OverHead(Height * HealthBar.Scale + 0.12f * MathF.Sin((float)World.Time.Now * 4));
        Object.Rotation = 0;
    }

    /// <summary>Lies behind the sign, in the owner's colour, so that it is plain in a scrum whose it is.</summary>
    private static SceneObject Plate() =>
        new("Plate")
        {
            new Sprite("sign-plate") { SortLayer = 10, Order = -1 },
            new TeamTint(),
        };
}
