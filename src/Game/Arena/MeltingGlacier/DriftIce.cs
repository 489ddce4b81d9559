using Brivo.Fighters;

namespace Brivo.Arena;

/// <summary>A thin sheet between two floes: it melts away under whoever stands on it, and freezes again.</summary>
public sealed class DriftIce : Component
{
    private const float Cold = 3;

    private float gone;

    public required SceneObject Sheet { get; init; }

    public static SceneObject Build(float x, float top)
    {
        var sheet = new SceneObject("Sheet", Layer.Ground, tag: Tags.Ground)
        {
            new Polygon(new(-0.34f, 0), new(-0.27f, 0.07f), new(0.27f, 0.07f), new(0.34f, 0), new(0.2f, -0.07f), new(-0.2f, -0.07f)),
            new Sprite("drift-ice") { Size = new(0.73f, 0.18f) },
            new ShrinkingBlock(),
        }.Moved();
        sheet.LocalScale = new(ShrinkingBlock.Full);
        return new("Drift ice", at: new(x, top - 0.07f * ShrinkingBlock.Full))
        {
            new DriftIce { Sheet = sheet },
            sheet,
        };
    }

    protected override void OnStep()
    {
        if (Sheet.Active)
        {
            Sheet.TravelTo(Object.Position + new Vector2(0, 0.1f * MathF.Sin(Brawl.Here.Age * 1.6f + Object.Position.X)));
            return;
        }
        gone += World.Time.Step;
        if (gone < Cold)
            return;
        gone = 0;
        Sheet.Active = true;
        Sheet.LocalScale = Vector2.One;
        Sheet.ScaleTo(ShrinkingBlock.Full, 0.8f);
    }
}
