namespace Brivo.Runtime;

/// <summary>A burst or a stream of small drawings. It starts anew whenever it is switched on.</summary>
public sealed class Particles(string drawing) : Visual
{
    private Particle[] living = [];
    private int count;
    private int waiting;
    private float owed;
    private float running;
    private uint chance;

    public string Drawing { get; } = drawing;

    /// <summary>How many fly off at once when it starts.</summary>
    public int Burst { get; set; }

    /// <summary>How many follow each second.</summary>
    public float Rate { get; set; }

    /// <summary>Seconds for which it streams; 0 is without end.</summary>
    public float Duration { get; set; }

    public (float Low, float High) Life { get; set; } = (0.3f, 0.6f);

    public (float Low, float High) Speed { get; set; } = (2, 6);

    public (float Low, float High) Size { get; set; } = (0.2f, 0.4f);

    /// <summary>Size at the end of a life against the start.</summary>
    public float Shrink { get; set; } = 1;

    /// <summary>Degrees around the object's own right hand into which they fly.</summary>
    public float Spread { get; set; } = 360;

    /// <summary>How far from the centre they begin.</summary>
    public float Radius { get; set; }

    /// <summary>Factor of the world's gravity.</summary>
    public float Gravity { get; set; }

    /// <summary>Turns around the object's place, in degrees a second.</summary>
    public float Orbit { get; set; }

    /// <summary>Slows them down, per second.</summary>
    public float Drag { get; set; }

    /// <summary>Multiplied with the tint over each one's life.</summary>
    public Gradient Colours { get; set; } = new((0, Color.White), (1, Color.Transparent));

    /// <summary>Each points the way it flies.</summary>
    public bool Aligned { get; set; }

    /// <summary>None is turned.</summary>
    public bool Upright { get; set; }

    /// <summary>A line around each, in a colour of its own; none: there is no line.</summary>
    public Color? Rim { get; set; }

    /// <summary>They stay with the object and do not stay behind in the world.</summary>
    public bool Attached { get; set; }

    /// <summary>Seconds of its way that each draws behind itself as a line; 0 draws none.</summary>
    public float Tail { get; set; }

    /// <summary>From the particle to the end of its tail.</summary>
    public Gradient TailColours { get; set; } = new((0, Color.White), (1, Color.Transparent));

    /// <summary>Switches the object off when the last has gone.</summary>
    public bool HidesWhenDone { get; set; }

    /// <summary>Some fly, or will still come.</summary>
    public bool Alive => Running && (count > 0 || waiting > 0 || Streams);

    public override Area Bounds
    {
        get
        {
            if (count == 0)
                return new Area(float.MaxValue, float.MaxValue, 0, 0);
            var (low, high) = (living[0].Place, living[0].Place);
            for (var i = 1; i < count; i++)
                (low, high) = (Vector2.Min(low, living[i].Place), Vector2.Max(high, living[i].Place));
            var margin = Size.High * Math.Max(1, Shrink) * Scale;
            var centre = Attached ? Object.Position : Vector2.Zero;
            return new Area(low.X + centre.X, low.Y + centre.Y, high.X - low.X, high.Y - low.Y).Grow(margin);
        }
    }

    private bool Streams => Rate > 0 && (Duration <= 0 || running < Duration);

    private float Scale => Math.Abs(Object.Scale.Y);

    /// <summary>Lets some fly off now.</summary>
    public void Emit(int number) => waiting += number;

    public void Restart()
    {
        (count, waiting, owed, running) = (0, Burst, 0, 0);
        if (chance == 0)
            chance = (uint)Serial * 2654435761 | 1;
    }

    protected internal override void OnCreate() => Drawings.MustHave(Drawing);

    protected internal override void OnEnable()
    {
        Restart();
        base.OnEnable();
    }

    protected internal override void OnLateFrame()
    {
        var seconds = World.Time.Delta;
        Age(seconds);
        if (Streams && seconds > 0)
        {
            running += seconds;
            owed += Rate * seconds;
            waiting += (int)owed;
            owed -= (int)owed;
        }
        for (; waiting > 0; waiting--)
            Add();
        if (HidesWhenDone && !Alive)
            Object.Active = false;
    }

    protected internal override void Paint(Painter painter)
    {
        var art = Drawings.Need(Drawing);
        var centre = Attached ? Object.Position : Vector2.Zero;
        var shape = new Vector2(art.Width, art.Height) / Math.Max(art.Width, art.Height);
        for (var i = 0; i < count; i++)
        {
            ref var one = ref living[i];
            // Before it flew off it was nowhere.
            var flown = Math.Max(0, one.Age - painter.Behind);
            var place = centre + one.Place - one.Velocity * (one.Age - flown);
            var age = one.Age / one.Life;
            var half = one.Size * (1 + (Shrink - 1) * age) / 2;
            var right = Aligned && one.Velocity != Vector2.Zero ? Vector2.Normalize(one.Velocity) : one.Facing;
            if (Tail > 0)
                painter.Ribbon(
                    [place, place - one.Velocity * Math.Min(Tail, flown)],
                    [(half * 2, TailColours.At(0).Times(Tint)), (0, TailColours.At(1).Times(Tint))],
                    roundEnds: false
                );
            var (across, up) = (right * (half * shape.X), new Vector2(-right.Y, right.X) * (half * shape.Y));
            var colour = Colours.At(age).Times(Tint);
            if (Rim is { } rim)
                painter.Picture(
                    art.Rim,
                    place,
                    across * (art.Rim.Width / art.Width),
                    up * (art.Rim.Height / art.Height),
                    rim.Fade(colour.A / 255f)
                );
            painter.Picture(art, place, across, up, colour);
        }
    }

    private void Age(float seconds)
    {
        var pull = World.Physics.Gravity * (Gravity * seconds);
        var slowed = MathF.Exp(-Drag * seconds);
        var (sin, cos) = MathF.SinCos(MathHelper.ToRadians(Orbit * seconds));
        var centre = Attached ? Vector2.Zero : Object.Position;
        for (var i = 0; i < count; i++)
        {
            ref var one = ref living[i];
            one.Age += seconds;
            if (one.Age >= one.Life)
            {
                one = living[--count];
                i--;
                continue;
            }
            one.Velocity = (one.Velocity + pull) * slowed;
            one.Place += one.Velocity * seconds;
            if (Orbit != 0)
            {
                var arm = one.Place - centre;
                one.Place = centre + new Vector2(arm.X * cos - arm.Y * sin, arm.X * sin + arm.Y * cos);
                one.Velocity = new Vector2(one.Velocity.X * cos - one.Velocity.Y * sin, one.Velocity.X * sin + one.Velocity.Y * cos);
            }
        }
    }

    private void Add()
    {
        if (count == living.Length)
            Array.Resize(ref living, Math.Max(16, living.Length * 2));
        var direction = SceneObject.Turn(Object.Right, (Next() - 0.5f) * Spread);
        living[count++] = new Particle
        {
            Place = (Attached ? Vector2.Zero : Object.Position) + direction * (Radius * Scale),
            Velocity = direction * (Between(Speed) * Scale),
            Facing = SceneObject.Turn(Vector2.UnitX, Aligned || Upright ? 0 : Next() * 360),
            Size = Between(Size) * Scale,
            Life = Math.Max(0.01f, Between(Life)),
        };
    }

    private float Between((float Low, float High) range) => range.Low + (range.High - range.Low) * Next();

    /// <summary>Chance of its own: what only pleases the eye must not change how a match goes.</summary>
    private float Next()
    {
        chance ^= chance << 13;
        chance ^= chance >> 17;
        chance ^= chance << 5;
        return (chance >> 8) / (float)(1 << 24);
    }

    private struct Particle
    {
        public Vector2 Place,
            Velocity,
            Facing;
        public float Size,
            Life,
            Age;
    }
}
