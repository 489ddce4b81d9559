/*
 * Build makes the pans, beam and chains and hands the same objects to the component that moves
 * them. Each step compares the guests on the two pans, eases lean towards the difference, and
 * turns the beam and shifts the pans from that one number. Each frame Hang ties the chains to
 * wherever beam and pans are by then.
 */
namespace Brivo.Arena;

/// <summary>Two pans on a beam. Each guest weighs the same, and the beam leans to where more of them stand.</summary>
public sealed class Balance : Component
{
    private const float PanHalfWidth = 9;

    private const float ArmLength = 14,
        DepthPerGuest = 2.9f,
        MostDepth = 5;

    private const float Quickness = 0.9f,
        CreakingSpeed = 1.6f;

    private const float Pivot = 14;

    private static readonly Color Gold = new(255, 205, 100);
    private static readonly Clip Creak = new(
        "scales creak",
        s => s.Saw(0.9f, 96, 132).Vibrato(6, 1.5f).Band(700, 1100).Drive(2).Rise(0.2f).And.Metal(0.8f, 620).Volume(0.25f)
    );

    private readonly Guests[] guests = new Guests[2];
    /// <summary>
    /// How far the left pan is below height 0, negative when the right one is lower; the other pan
    /// is as far above.
    /// </summary>
    private float lean;
    private bool moves;

    /// <summary>The left one first.</summary>
    public required SceneObject[] Pans { get; init; }

    public required SceneObject Beam { get; init; }

    public required Line[] Chains { get; init; }

    public static SceneObject Build()
    {
        SceneObject[] pans = [Pan(-1), Pan(1)];
        var beam = Ground.Board(0, Pivot, 2 * ArmLength + 1, new("scales-beam") { At = new(0, -0.1f), Order = -50 }).Moved();
        // Two points are put in at once because Hang overwrites them by index and does not add
        // any.
        Line[] chains =
        [
            .. Enumerable
                .Range(0, 4)
                .Select(_ => new Line
                {
                    Width = 0.17f,
                    Colour = Gold,
                    Order = -55,
                    Points = { Vector2.Zero, Vector2.Zero },
                }),
        ];
        return new("Balance")
        {
            new Balance
            {
                Pans = pans,
                Beam = beam,
                Chains = chains,
            },
            new Sprite("scales-column") { At = new(0, 8.2f), Order = -52 },
            chains,
            pans,
            beam,
        };
    }

    protected override void OnStart()
    {
        for (var i = 0; i < 2; i++)
            guests[i] = Pans[i].Need<Guests>();
        // Without this the chains could be drawn with both ends at zero before the first frame
        // hangs them.
        Hang();
    }

    protected override void OnStep()
    {
        // One guest more on the left gives 2.9; two more would give 5.8 and are held at 5.
        var goal = Math.Clamp(DepthPerGuest * (guests[0].Here.Count - guests[1].Here.Count), -MostDepth, MostDepth);
        var speed = Quickness * (goal - lean);
        lean += speed * World.Time.Step;
        // True only when the speed crosses the limit, so the creak sounds once per movement. One
        // guest stepping on level scales starts it at 0.9 * 2.9 = 2.61.
        if (MathF.Abs(speed) > CreakingSpeed != moves)
        {
            moves = !moves;
            if (moves)
                Beam.PlaySound(Creak, 0.3f);
        }
        // The arcsine gives the angle at which the end of an arm has dropped by lean: 5 / 14 is
        // about 21 degrees. It needs lean to stay within the arm's length, which the limit on the
        // goal provides.
        Beam.TravelTurn(MathHelper.ToDegrees(MathF.Asin(lean / ArmLength)));
        for (var i = 0; i < 2; i++)
            Pans[i].TravelTo(new(Pans[i].Position.X, i == 0 ? -lean : lean));
    }

    protected override void OnFrame() => Hang();

    private void Hang()
    {
        for (var i = 0; i < Chains.Length; i++)
        {
            // Chains 0 and 1 belong to the left pan, 2 and 3 to the right; even ones hold its left
            // end, odd ones its right.
            var (pan, end) = (Pans[i / 2], i % 2 == 0 ? 0.7f - PanHalfWidth : PanHalfWidth - 0.7f);
            Chains[i].Points[0] = Beam.ToWorld(new(i < 2 ? -ArmLength : ArmLength, -0.3f));
            Chains[i].Points[1] = pan.ToWorld(new(end, -0.1f));
        }
    }

    private static SceneObject Pan(int side) =>
        new SceneObject("Pan", Layer.Ground, new(side * ArmLength, 0), tag: Tags.Ground)
        {
            new Polygon(new(-PanHalfWidth, 0), new(PanHalfWidth, 0), new(PanHalfWidth - 1.8f, -1.1f), new(1.8f - PanHalfWidth, -1.1f)),
            new Sprite("scales-pan") { At = new(0, -0.5f), Size = new(2 * PanHalfWidth + 0.4f, 1.9f) },
        }.Moved(new Guests());
}
