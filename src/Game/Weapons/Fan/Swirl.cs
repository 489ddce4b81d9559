namespace Brivo.Weapons;

/// <summary>Lets the rings of a funnel sway, the upper ones after the lower ones.</summary>
public sealed class Swirl : Component
{
    protected override void OnLateFrame()
    {
        Object.Rotation = 0;
        var turn = (float)World.Time.Now * 14;
        for (var i = 0; i < Object.Children.Count; i++)
            Object.Children[i].LocalPosition = new Vector2(
                (0.1f + 0.05f * i) * MathF.Sin(turn - i * 0.9f),
                Object.Children[i].LocalPosition.Y
            );
    }
}
