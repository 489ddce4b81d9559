using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>Keeps a sign upright over the head of its owner, gently up and down, as long as he fights and doesn't only pose.</summary>
public sealed class Floating : Component
{
    /// <summary>Over the middle of the head, in units; the health bar lies at 1.4.</summary>
    private const float Height = 3;

    private Fighter owner = null!;

    /// <summary>Shows over the owner's head what comes next.</summary>
    public static SceneObject Sign(string drawing, float width, float height, Color? tint = null) =>
        new("Sign")
        {
            new Sprite(drawing)
            {
                Size = new(width, height),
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

    /// <summary>Lies behind the sign, in the owner's colour, so that it is plain in a scrum whose it is.</summary>
    public static SceneObject Plate() =>
        new("Plate")
        {
            new Sprite("sign-plate") { SortLayer = 10, Order = -1 },
            new TeamTint(),
        };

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
}
