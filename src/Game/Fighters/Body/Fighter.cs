namespace Brivo.Fighters;

/// <summary>A fighter: sticks and bots tell it where it wants to go, and its body and its weapons obey.</summary>
public sealed partial class Fighter : Component
{
    /// <summary>Steps for which a touch of the ground counts.</summary>
    public const int GroundSteps = 100;

    /// <summary>About, with the extra pull down: for whoever reckons where somebody will land.</summary>
    public const float FallAcceleration = 12;

    /// <summary>Above the middle of the head there is so much room before anything stands there.</summary>
    private const float HeadRoom = 1.1f;

    private const float FirstExtraGravity = 9.81f;

    /// <summary>Those that carry a weapon: the first and the second hand, and the feet.</summary>
    private readonly bool[] takenLimbs = new bool[3];

    private int pressed;

    private float extraGravity;

    /// <summary>0 to 3.</summary>
    public int Team { get; private set; }

    /// <summary>0 a person, 1 to 3 a bot of increasing strength.</summary>
    public int Kind { get; private set; }

    /// <summary>The colour by which its player knows it: that of the team, or a pale one.</summary>
    public Color MarkColour { get; private set; } = TeamColour.Bright[0];

    /// <summary>Where the stick points; zero when it is released.</summary>
    public Vector2 Direction { get; private set; }

    /// <summary>How far the stick is pushed, up to length 1.</summary>
    public Vector2 RawStick { get; private set; }

    /// <summary>The last aim, which survives the release of the stick.</summary>
    public Vector2 Aim { get; internal set; }

    /// <summary>Whoever steers keeps hold of the stick.</summary>
    public bool HoldsStick { get; private set; }

    /// <summary>It is steered with a stick and buttons, and not with the stick alone.</summary>
    public bool HasButtons { get; set; }

    /// <summary>Its weapon doesn't charge yet.</summary>
    public bool HoldsFire { get; set; }

    public float HandSpeed { get; internal set; } = 18;

    /// <summary>The other hand holds the same weapon further ahead: the arms are stretched before the steered hand has gone its whole way.</summary>
    public bool OtherHandLeads { get; internal set; }

    /// <summary>While above 1 the hand is numb.</summary>
    public float HandNumbness { get; private set; }

    /// <summary>It has touched ground lately.</summary>
    public bool IsGrounded { get; internal set; }

    /// <summary>Steps for which the last touch of the ground still counts.</summary>
    public int GroundStepsLeft { get; private set; }

    /// <summary>The stick points to a side, and not only up or down.</summary>
    internal bool PushesAside => MathF.Abs(Direction.X) > 0.2f;

    /// <summary>It pushes on to a side, and there is ground to run on.</summary>
    public bool Runs => PushesAside && !AtEdge;

    /// <summary>How fast its legs go, of a run, and to which side: after the stick, or a step back from an edge.</summary>
    public float Pace => Runs ? PaceShare * Direction.X : stepBack;

    /// <summary>The share of a run that its legs make on the ground: less for whoever draws a bow.</summary>
    public float PaceShare { get; internal set; } = 1;

    /// <summary>How fast the ground goes on which it was last, to its right, and its edges with it.</summary>
    internal float GroundSpeed => LastGround.Velocity.X;

    /// <summary>How fast it rides along with its ground; in the air with nothing.</summary>
    internal Vector2 RidingVelocity => Flying ? Vector2.Zero : LastGround.Velocity;

    /// <summary>Something else moves it, and no edge holds it: it was put there, carried or struck, and has not run since.</summary>
    internal bool IsDriven { get; set; } = true;

    /// <summary>It has run or slid to where the last ground ends, and holds itself there: only a jump, a hard blow or a trick that flies takes it over.</summary>
    public bool AtEdge { get; private set; }

    /// <summary>How low it ducks for a jump, from 0 to 1.</summary>
    public float Crouch { get; set; }

    /// <summary>It has just jumped off: its feet still leave the ground and don't count.</summary>
    public bool Leaping => leapStepsLeft > 0;

    /// <summary>It has been off the ground for longer than a stride.</summary>
    public bool Flying => GroundStepsLeft < GroundSteps - 30;

    /// <summary>It has lost its balance for a moment.</summary>
    public bool Reeling => !Balance[0].Steady;

    /// <summary>It lies limp and stands up when the stick leaves the bottom.</summary>
    public bool IsDiving { get; private set; }

    /// <summary>It stands and may go limp.</summary>
    public bool MayDive { get; internal set; } = true;

    /// <summary>An extra pull down grows as a fall lasts.</summary>
    public bool HasExtraGravity { get; internal set; } = true;

    /// <summary>Whoever steers it; nobody as long as it just stands there.</summary>
    public Driver? Driver { get; private set; }

    /// <summary>Gives and takes the controls of its body.</summary>
    public Controls Controls { get; } = new();

    /// <summary>How far what it wears reaches above the middle of the head.</summary>
    public float HatHeight { get; internal set; }

    /// <summary>What it holds, in the order in which it was given.</summary>
    public List<IWeapon> Weapons { get; } = [];

    /// <summary>The burst of its hits, lent to its weapons.</summary>
    public SceneObject HitBurst { get; } = Burst.Build();

    /// <summary>The push that points the weapon to a side, and up or down, without a step.</summary>
    public static Vector2 OnGuard(float side, float up = 0.05f) => new(side < 0 ? -0.19f : 0.19f, up);

    /// <summary>A place above the middle of the head, higher over a larger one, and over a hat.</summary>
    public Vector2 OverHead(float height) =>
        Head.Position + new Vector2(0, (height + Math.Max(0, HatHeight - HeadRoom)) * Head.Object.Scale.Y);

    /// <summary>Gives it its team and kind, and their colours; called once, before it starts.</summary>
    /// <param name="isSecondPerson">Another person fights on the same side, and has its plain colour.</param>
    public void JoinTeam(int team, int kind, bool isSecondPerson = false)
    {
        (Team, Kind) = (team, kind);
        MarkColour = Colours.Blend(TeamColour.Bright[team], Color.White, isSecondPerson ? 0.65f : 0);
        foreach (var part in Health.Parts)
            part.Object.Layer = Layer.Body(team);
        foreach (var rim in Object.GetAllBelow<FighterRim>(withInactive: true))
            rim.Object.Need<Sprite>().Tint = MarkColour;
        JumpAndShield.Shield.Layer = Layer.Weapon(team);
    }

    /// <summary>Makes its hands, and its legs, faster by a factor.</summary>
    public void Quicken(float hands, float legs = 1)
    {
        HandSpeed *= hands;
        foreach (var leg in Strides)
            leg.Speed *= legs;
    }

    /// <summary>Lets limbs carry a weapon: 0 and 1 are the hands, 2 the feet. False, and none is taken, where one carries something already.</summary>
    public bool Occupy(params ReadOnlySpan<int> limbs)
    {
        foreach (var limb in limbs)
            if (takenLimbs[limb])
                return false;
        foreach (var limb in limbs)
            takenLimbs[limb] = true;
        return true;
    }

    /// <summary>Whatever its limbs carry, they may carry something else.</summary>
    public void FreeLimbs()
    {
        Array.Clear(takenLimbs);
        OtherHandLeads = false;
    }

    /// <summary>The stick leaves its hand alone for a moment: the stronger, the longer.</summary>
    public void NumbHand(float strength = 20) => HandNumbness = strength;

    /// <summary>It has ground under its feet.</summary>
    public void TouchGround() => (GroundStepsLeft, thrownStepsLeft) = (GroundSteps, 0);

    /// <summary>It is in the air, however lately it has touched ground.</summary>
    public void LeaveGround() => GroundStepsLeft = 0;

    /// <summary>However long he has been in the air, his fall begins only now.</summary>
    /// <param name="pull">Down, beside his weight; it grows from here.</param>
    public void FallAnew(float pull = FirstExtraGravity) => extraGravity = pull;

    /// <summary>Pushes the stick, or lets go of it. However far it is pushed, it counts as a full push.</summary>
    public void Push(Vector2 stick) => Push(stick, stick != Vector2.Zero);

    /// <param name="touched">Who holds the stick without pushing it hasn't let go.</param>
    public void Push(Vector2 stick, bool touched) => CopyStick(stick.Unit(), stick, touched);

    /// <summary>Pushes the stick as it is pushed on the fighter's own device.</summary>
    public void CopyStick(Vector2 direction, Vector2 raw, bool touched)
    {
        (Direction, RawStick, HoldsStick) = (direction, raw, touched);
        if (direction != Vector2.Zero)
            Aim = direction.Unit();
    }

    /// <summary>Pushes the stick only so far: with a small push it stands and aims.</summary>
    public void Nudge(Vector2 stick) => CopyStick(stick, stick, touched: true);

    /// <summary>Holds a button down, or lets it go.</summary>
    public void Press(FighterButton button, bool down = true) =>
        pressed = down ? pressed | 1 << (int)button : pressed & ~(1 << (int)button);

    public bool IsPressed(FighterButton button) => (pressed & 1 << (int)button) != 0;

    /// <summary>Nobody steers it until the cause gives the stick back, by <see cref="Controls"/>.</summary>
    public void TakeStick(object cause)
    {
        if (Driver != null)
            Controls.Take(cause, Driver);
    }

    /// <summary>Gives the controls to somebody else, for good.</summary>
    public void Drive(Driver next)
    {
        if (Driver != null)
        {
            Controls.Pass(Driver, next);
            Driver.Enabled = false;
            Driver.Destroy();
        }
        Driver = next;
        Object.Add(next);
    }
}
