using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>Ink that has become a floor: it swings when somebody lands on it, and runs dry in the end.</summary>
public sealed class InkFloor : Component
{
    public const float Thick = 0.5f;

    private const int LifeSteps = 420,
        DryingSteps = 50;

    private const int Pieces = 16;

    private readonly Line rim = new() { InWorld = false, Order = -9 },
        ink = new() { InWorld = false, Order = -8 },
        shine = new() { InWorld = false, Order = -7 };

    private Box shape = null!;
    private SceneObject drips = null!;
    private float length,
        swing;
    private int steps;

    protected override void OnCreate()
    {
        shape = Object.Need<Box>();
        drips = Object.Find("Drips")!;
        foreach (var line in (ReadOnlySpan<Line>)[rim, ink, shine])
            Object.Add(line);
        (ink.StartColour, ink.EndColour, shine.StartColour, shine.EndColour) = (
            Lettering.Ink,
            Lettering.Ink,
            Color.White.Fade(0.75f),
            Color.White.Fade(0.1f)
        );
    }

    protected override void OnEnable()
    {
        (steps, swing, length) = (0, 1, Object.Weapon().Object.Need<PaintbrushInk>().Length(Object.Position));
        (shape.Size, shape.At) = (new(length, Thick), new(length / 2, 0));
        rim.Colour = TeamColour.Bright[Object.Weapon().Team];
        drips.LocalPosition = new(length / 2, 0);
        Draw();
    }

    protected override void OnStep()
    {
        if (++steps == LifeSteps - DryingSteps)
            drips.Flash();
        if (steps >= LifeSteps)
            Object.Active = false;
    }

    protected override void OnContactBegin(in Contact contact) => swing = Math.Max(swing, 0.7f);

    protected override void OnFrame()
    {
        swing = Math.Max(0, swing - 1.6f * World.Time.Delta);
        Draw();
    }

    private void Draw()
    {
        var left = Math.Clamp((float)(LifeSteps - steps) / DryingSteps, 0, 1);
        var sag = 0.45f * swing * swing * MathF.Sin(swing * 26);
        Lay(rim, Thick + 0.24f, 0);
        Lay(ink, Thick, 0);
        Lay(shine, 0.07f, 0.12f);

        void Lay(Line line, float width, float height)
        {
            line.Width = width * left;
            line.Points.Clear();
            for (var i = 0; i <= Pieces; i++)
            {
                var share = (float)i / Pieces;
                line.Points.Add(new(length * share, height + sag * MathF.Sin(share * MathF.PI) + 0.04f * MathF.Sin(share * length * 2.3f)));
            }
        }
    }
}
