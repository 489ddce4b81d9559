using Brivo.Sound;

namespace Brivo.Weapons;

/// <summary>Lightning between two things, as long as somebody fights with them. What it strikes with reaches exactly as far as it is seen.</summary>
public sealed class BladesLightning : Component
{
    private const int Kinks = 12;

    private const float KinkDistance = 0.55f;

    private readonly Line[] lines = [new() { SortLayer = 10 }, new() { SortLayer = 10, Order = 1 }, new() { SortLayer = 10, Order = 2 }];
    private Box shock = null!;

    /// <summary>The two things.</summary>
    public SceneObject[] Ends { get; set; } = [];

    public required Color Colour { get; init; }

    protected override void OnCreate()
    {
        shock = Object.GetBelow<Box>(withInactive: true)!;
        foreach (
            var (line, width, colour) in new[]
            {
                (lines[0], 0.42f, Lettering.Ink),
                (lines[1], 0.28f, Colour),
                (lines[2], 0.1f, Color.White),
            }
        )
        {
            (line.Width, line.Colour) = (width, colour);
            Object.Add(line);
        }
    }

    protected override void OnEnable()
    {
        SoundEffects.Play(Blades.Thunder, 0.8f);
        Span();
    }

    protected override void OnStep()
    {
        Span();
        if (!Object.Weapon().Enabled)
            Object.Active = false;
    }

    protected override void OnLateFrame()
    {
        // In a pause it stands still.
        if (World.Time.Delta == 0)
            return;
        var (from, to) = (Ends[0].Position, Ends[1].Position);
        var aside = (to - from).Unit().Turned(90) * KinkDistance;
        foreach (var line in lines)
            line.Points.Clear();
        for (var i = 0; i <= Kinks; i++)
        {
            var point = Vector2.Lerp(from, to, (float)i / Kinks) + (i is 0 or Kinks ? 0 : World.EffectRandom.Range(-1f, 1f)) * aside;
            foreach (var line in lines)
                line.Points.Add(point);
        }
    }

    private void Span()
    {
        var way = Ends[1].Position - Ends[0].Position;
        (shock.Object.Position, shock.Object.Rotation) = ((Ends[0].Position + Ends[1].Position) / 2, way.Angle());
        shock.Size = shock.Size with { X = Math.Max(way.Length(), 0.1f) };
    }
}
