namespace Brivo.Duel;

/// <summary>A fighter's control record: sticks and bots write where it wants to go, its hand and its weapon obey.</summary>
public sealed class PlayerDirection : Component
{
    /// <summary>Steps for which a touch of the ground counts.</summary>
    public const int GroundTime = 100;

    /// <summary>How far past its reach the hand tugs at the body.</summary>
    private const float Tug = 0.1f;

    /// <summary>The force that steers a fighter in the air, and the speed up to which it does.</summary>
    private const float Drift = 130, DriftSpeed = 7.5f;

    private GameManager game = null!;
    private bool thrown;
    private int leaping;
    private float looseness;

    /// <summary>0 to 3.</summary>
    public int Team;

    /// <summary>0 a person, 1 to 3 a bot of increasing strength.</summary>
    public int Type;

    /// <summary>Where the stick points; zero when it is released.</summary>
    public Vector2 direction;

    /// <summary>How far the stick is pushed, up to length 1.</summary>
    public Vector2 directionJoy;

    /// <summary>The last aim, which survives the release of the stick.</summary>
    public Vector2 dirPower;

    /// <summary>The stick is being touched, by a finger or by a bot.</summary>
    public bool JoystickTouch;

    /// <summary>The attack button of the two-hand layout is held.</summary>
    public bool CanAttack;

    /// <summary>Speed of the steered hand.</summary>
    public float speed = 18;

    /// <summary>Deviation of the steering.</summary>
    public float Devx, Devy;

    /// <summary>Factor of the steering speed.</summary>
    public float PauseCherche = 1;

    /// <summary>Scale of the direction for one step.</summary>
    public float ability = 1;

    /// <summary>While above 1 the hand is numb; clashes set it.</summary>
    public float stunBras;

    /// <summary>1 while the fighter has touched ground lately.</summary>
    public float DirectionHaut;

    /// <summary>Steps for which the last touch of the ground still counts.</summary>
    public int ColTime;

    /// <summary>The stick points to a side, and not only up or down.</summary>
    public bool Runs => MathF.Abs(direction.X) > 0.2f;

    /// <summary>How low it ducks for a jump, from 0 to 1.</summary>
    public float Crouch;

    /// <summary>It has just jumped off: its feet still leave the ground and don't count.</summary>
    public bool Leaping => leaping > 0;

    /// <summary>It has been off the ground for longer than a stride.</summary>
    public bool Flying => ColTime < GroundTime - 30;

    /// <summary>It has lost its balance for a moment.</summary>
    public bool Reeling => !corps[0].Steady;

    /// <summary>A bot steers it.</summary>
    public bool AI;

    public bool AiMaster;

    /// <summary>It lies limp and stands up when the stick leaves the bottom.</summary>
    public bool GoDown;

    /// <summary>It stands and may go limp.</summary>
    public bool GoUp = true;

    /// <summary>The extra pull down in the air, which grows as the fall lasts.</summary>
    public float GravityForce;

    /// <summary>The extra pull down is on.</summary>
    public bool gravity = true;

    /// <summary>The limb carries a weapon.</summary>
    public bool main1eq, main2eq, pied1eq, pied2eq;

    /// <summary>Gives and takes the controls below.</summary>
    public Controls Controls = new();

    public CharHP CharData = null!;

    public Equilibre[] corps = [];

    public Jambe[] jambes = [];

    public Pied[] pieds = [];

    /// <summary>The hand that the stick drives.</summary>
    public Body rb = null!;

    /// <summary>The head.</summary>
    public Body tete = null!;

    /// <summary>The torso.</summary>
    public Body corpsR = null!;

    /// <summary>Stands for the fighter's place.</summary>
    public Body rb2 = null!;

    /// <summary>Takes the jumps and the recoil.</summary>
    public Body RelativeCorpsPoint = null!;

    /// <summary>Takes the extra pull down; the hand follows its motion.</summary>
    public Body AvanceCorps = null!;

    /// <summary>Left and right.</summary>
    public Body[] mainsR = [], BrasR = [], PiedsR = [], JambesR = [];

    /// <summary>Of the steered arm.</summary>
    public Hinge Shoulder = null!;

    /// <summary>From that shoulder to the middle of the hand, with the arm stretched.</summary>
    public float Reach;

    /// <summary>The waist and the hips.</summary>
    public Hinge corp = null!, jambesJ1 = null!, jambesJ2 = null!;

    /// <summary>The burst of its hits, lent to its weapons.</summary>
    public SceneObject? ImpactDedic;

    /// <summary>The drawn torso; what a costume is put on.</summary>
    public Sprite bodyHigh = null!, bodyLow = null!;

    public Sprite[] legs = [], foot = [], arm = [], hand = [];

    public void PressAttackOn() => CanAttack = true;

    public void PressAttackOff() => CanAttack = false;

    /// <summary>What the stick says, pushed as far as <paramref name="stick"/> is long.</summary>
    public void Push(Vector2 stick)
    {
        directionJoy = stick;
        var aim = stick + new Vector2(Devx, Devy);
        direction = aim.Length() > 0.00001f ? Vector2.Normalize(aim) * ability : Vector2.Zero;
        if (stick != Vector2.Zero)
            dirPower = direction;
    }

    /// <summary>Leaves the ground with an impulse.</summary>
    public void Leap(Vector2 impulse)
    {
        RelativeCorpsPoint.Kick(impulse);
        ColTime = 0;
        leaping = 8;
        foreach (var foot in pieds)
            foot.haut = false;
    }

    /// <summary>Lets all joints go, as of somebody who can't hold himself any more.</summary>
    public void Collapse()
    {
        Bend(1);
        foreach (var leg in jambes)
            leg.Knee.Limit(-110, 110);
        // Nobody keeps standing by chance.
        var side = MathF.Abs(corpsR.Velocity.X) > 0.5f ? MathF.Sign(corpsR.Velocity.X) : World.Random.Chance(0.5f) ? 1 : -1;
        tete.Kick(new Vector2(3 * side, 0));
        AvanceCorps.Kick(new Vector2(-6 * side, 0));
    }

    protected override void OnStart()
    {
        game = GameManager.instance;
        gravity = game.Gravity;
        AI |= AiMaster;
    }

    protected override void OnStep()
    {
        stunBras /= 1.4f;
        leaping--;
        // Whoever stands up stretches little by little.
        if (GoUp && looseness > 0)
            Bend(looseness - 0.04f);
        if (DirectionHaut == 0 && gravity)
        {
            GravityForce += 0.3f;
            AvanceCorps.Push(new Vector2(0, -GravityForce));
        }
        if (!game.EnergyShield)
            SwitchStance();
        FeelGround();
        if (stunBras <= 1 && direction != Vector2.Zero)
            Steer();
    }

    private void SwitchStance()
    {
        if (directionJoy.Y < -0.75f)
        {
            if (GoUp && ColTime > 80)
                GoLimp();
        }
        else if (GoDown)
            StandUp();
    }

    private void FeelGround()
    {
        DirectionHaut = ColTime < 1 ? 0 : 1;
        if (ColTime < 1)
            return;
        if (game.Gravity)
            GravityForce = 9.81f;
        ColTime--;
    }

    private void Steer()
    {
        var place = rb.Position + direction * (speed * PauseCherche * World.Time.Step);
        // Beyond its reach the hand only tugs at the body.
        var shoulder = Shoulder.Object.ToWorld(Shoulder.Anchor);
        var reach = (Reach + Tug) * rb.Object.Scale.Y;
        var arm = place - shoulder;
        if (arm.Length() > reach)
            place = shoulder + Vector2.Normalize(arm) * reach;
        rb.MoveTo(place);
        rb.Push(AvanceCorps.Velocity);
        ability = 1;
        if (AvanceCorps.Velocity.X * direction.X < DriftSpeed)
            AvanceCorps.Push(new Vector2(direction.X * Drift, 0));
    }

    private void StandUp()
    {
        (GoUp, GoDown) = (true, false);
        Controls.GiveBack(this);
    }

    private void GoLimp()
    {
        (GoUp, GoDown) = (false, true);
        Controls.Take(this, corps[0]);
        Controls.Take(this, pieds);
        Controls.Take(this, jambes);
        foreach (var foot in pieds)
            foot.haut = false;
        Bend(1);
        if (thrown || ColTime <= 80)
            return;
        tete.Kick(30 * direction);
        corpsR.Kick(15 * direction);
        thrown = true;
        Later(TimeRetriveGoDown, 2);
    }

    private void TimeRetriveGoDown() => thrown = false;

    /// <summary>Lets waist and hips bend further: all the way at 1, as in a stance at 0.</summary>
    private void Bend(float slack)
    {
        looseness = Math.Clamp(slack, 0, 1);
        var (waist, hip) = (MathHelper.Lerp(25, 90, looseness), MathHelper.Lerp(50, 90, looseness));
        corp.Limit(-waist, waist);
        jambesJ1.Limit(-hip, hip);
        jambesJ2.Limit(-hip, hip);
    }
}
