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

    private int pressed;

    /// <summary>0 to 3.</summary>
    public int Team;

    /// <summary>0 a person, 1 to 3 a bot of increasing strength.</summary>
    public int Kind;

    /// <summary>Another person fights on the same side, and has its plain colour.</summary>
    public bool IsSecondPerson { get; set; }

    /// <summary>The colour by which its player knows it: that of the team, or a pale one.</summary>
    public Color MarkColour => IsSecondPerson ? Colours.Blend(TeamColour.Bright[Team], Color.White, 0.65f) : TeamColour.Bright[Team];

    /// <summary>Where the stick points; zero when it is released.</summary>
    public Vector2 Direction { get; internal set; }

    /// <summary>How far the stick is pushed, up to length 1.</summary>
    public Vector2 RawStick { get; internal set; }

    /// <summary>The last aim, which survives the release of the stick.</summary>
    public Vector2 Aim { get; internal set; }

    /// <summary>Whoever steers keeps hold of the stick.</summary>
    public bool HoldsStick { get; internal set; }

    /// <summary>It is steered with a stick and buttons, and not with the stick alone.</summary>
    public bool HasButtons;

    /// <summary>Its weapon doesn't charge yet.</summary>
    public bool HoldsFire;

    public float HandSpeed = 18;

    /// <summary>While above 1 the hand is numb; clashes set it.</summary>
    public float HandNumbness;

    /// <summary>It has touched ground lately.</summary>
    public bool IsGrounded;

    /// <summary>Steps for which the last touch of the ground still counts.</summary>
    public int GroundStepsLeft;

    /// <summary>The stick points to a side, and not only up or down, and there is ground to run on.</summary>
    public bool Runs => MathF.Abs(Direction.X) > 0.2f && !AtEdge;

    /// <summary>How fast its legs go, of a run, and to which side: after the stick, or a step back from an edge.</summary>
    public float Pace => Runs ? Direction.X : stepBack;

    /// <summary>It stands where the last ground ends, and pushes on: only a jump takes it over.</summary>
    public bool AtEdge { get; private set; }

    /// <summary>How low it ducks for a jump, from 0 to 1.</summary>
    public float Crouch;

    /// <summary>It has just jumped off: its feet still leave the ground and don't count.</summary>
    public bool Leaping => leapStepsLeft > 0;

    /// <summary>It has been off the ground for longer than a stride.</summary>
    public bool Flying => GroundStepsLeft < GroundSteps - 30;

    /// <summary>It has lost its balance for a moment.</summary>
    public bool Reeling => !Balance[0].Steady;

    /// <summary>It lies limp and stands up when the stick leaves the bottom.</summary>
    public bool IsDiving;

    /// <summary>It stands and may go limp.</summary>
    public bool MayDive = true;

    /// <summary>The extra pull down in the air, which grows as the fall lasts.</summary>
    public float ExtraGravity;

    /// <summary>The extra pull down is on.</summary>
    public bool HasExtraGravity = true;

    /// <summary>The limb carries a weapon.</summary>
    public bool HandTaken,
        OtherHandTaken,
        FootTaken;

    /// <summary>Whoever steers it; nobody as long as it just stands there.</summary>
    public Driver? Driver { get; private set; }

    /// <summary>Gives and takes the controls below.</summary>
    public Controls Controls = new();

    public Health Health = null!;

    /// <summary>What he can do without a weapon: jump, dive and raise his shield.</summary>
    public JumpAndShield JumpAndShield = null!;

    public BodyBalance[] Balance = [];

    public Stride[] Strides = [];

    public Footing[] Footings = [];

    /// <summary>The hand that the stick drives.</summary>
    public Body Hand = null!;

    public Body Head = null!;

    /// <summary>How far what it wears reaches above the middle of the head.</summary>
    public float HatHeight;

    /// <summary>Stands for the fighter's place, and takes the jumps and the recoil.</summary>
    public Body Chest = null!;

    /// <summary>Takes the extra pull down; the hand follows its motion.</summary>
    public Body Belly = null!;

    /// <summary>Left and right.</summary>
    public Body[] Hands = [],
        Arms = [],
        Feet = [],
        Legs = [];

    /// <summary>The middle between both feet.</summary>
    public Vector2 AtFeet => (Feet[0].Position + Feet[1].Position) / 2;

    /// <summary>Of the steered arm.</summary>
    public Hinge Shoulder = null!;

    /// <summary>From that shoulder to the middle of the hand, with the arm stretched.</summary>
    public float Reach;

    public Hinge Waist = null!,
        FrontHip = null!,
        BackHip = null!;

    /// <summary>What it holds, in the order in which it was given.</summary>
    public List<IWeapon> Weapons { get; } = [];

    /// <summary>The burst of its hits, lent to its weapons.</summary>
    public SceneObject? HitBurst;

    /// <summary>The push that points the weapon to a side, and up or down, without a step.</summary>
    public static Vector2 OnGuard(float side, float up = 0.05f) => new(side < 0 ? -0.19f : 0.19f, up);

    /// <summary>A place above the middle of the head, higher over a larger one, and over a hat.</summary>
    public Vector2 OverHead(float height) =>
        Head.Position + new Vector2(0, (height + Math.Max(0, HatHeight - HeadRoom)) * Head.Object.Scale.Y);

    /// <summary>However long he has been in the air, his fall begins only now.</summary>
    public void FallAnew() => ExtraGravity = FirstExtraGravity;

    /// <summary>Pushes the stick, or lets go of it. However far it is pushed, it counts as a full push.</summary>
    public void Push(Vector2 stick) => Push(stick, stick != Vector2.Zero);

    /// <param name="touched">Who holds the stick without pushing it hasn't let go.</param>
    public void Push(Vector2 stick, bool touched)
    {
        Nudge(stick.Unit());
        (RawStick, HoldsStick) = (stick, touched);
    }

    /// <summary>Pushes the stick only so far: with a small push it stands and aims.</summary>
    public void Nudge(Vector2 stick)
    {
        (Direction, RawStick, HoldsStick) = (stick, stick, true);
        if (stick != Vector2.Zero)
            Aim = stick.Unit();
    }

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
