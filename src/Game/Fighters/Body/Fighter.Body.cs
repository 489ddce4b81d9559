namespace Brivo.Fighters;

/// <summary>How the body follows the stick.</summary>
public sealed partial class Fighter
{
    /// <summary>How far past its reach the hand tugs at the body.</summary>
    private const float TugLength = 0.1f;

    private const float AirForce = 130;

    private const float EdgeDistance = 0.9f,
        SecondsForeseen = 0.15f,
        EdgeBrake = 60;

    /// <summary>Steps for which whoever runs is off the ground at the most: the more he pushes up, the higher he hops.</summary>
    private const int LongestHop = 60;

    /// <summary>Whoever stands nearer to an edge steps back from it, and who pushes on there leans back.</summary>
    private const float SafeDistance = 0.8f,
        RetreatPace = 0.5f,
        LeaningSpeed = 2.5f;

    /// <summary>Ground for a step back: on less he would run to and fro, or off the other side.</summary>
    private const float RoomToStep = 1.6f;

    /// <summary>Whoever hangs on an edge or between two things can jump off by then.</summary>
    private const int StepsToHold = 15;

    private const int MostClingingSteps = 4;

    /// <summary>At the edge of a lift or a vehicle he sways, and yet he hangs.</summary>
    private const float SlippingSpeed = 2;

    /// <summary>Whoever was thrown steers himself again as soon as he falls as fast.</summary>
    private const float LandingSpeed = 5;

    private const int LongestThrow = 100;

    /// <summary>Over a gap as wide as this he simply runs.</summary>
    private const float RunnableGap = 1.5f;

    /// <summary>Over which somebody jumps.</summary>
    private const float WidestGap = 16,
        SearchStep = 2;

    /// <summary>Whoever is higher above what he has trodden on last rides on it no more.</summary>
    private const float HighestRide = 20;

    /// <summary>Of the box beside his chest in which the edge lies at which he hangs: from his hips to his head.</summary>
    private static readonly Vector2 PullUpReach = new(2, 3);

    /// <summary>Of the box around his chest in which something can hold him: as far as his hands reach.</summary>
    private static readonly Vector2 HoldReach = new(6, 7);

    /// <summary>Not towards the edge: a foot under it would hold him back.</summary>
    private static readonly Vector2 PullUpVelocity = new(0, 13);

    /// <summary>What moves beside him while he is in the air, such as a lift or a vehicle: he may hang at it.</summary>
    private readonly MovingGround hold = new();

    private Brawl brawl = null!;

    /// <summary>How fast he steps back from an edge, and to which side.</summary>
    private float stepBack;

    private bool diveThrowRests;

    /// <summary>Steps for which he flies on as he was thrown, at the most.</summary>
    private int thrownStepsLeft;

    /// <summary>Steps that are left of a jump's beginning.</summary>
    private int leapStepsLeft;

    /// <summary>Steps for which it has hung in the air without falling.</summary>
    private int hangingSteps;

    /// <summary>Of what it hangs at.</summary>
    private Vector2 holdVelocity;

    /// <summary>How far waist and hips let go, from 0 to 1.</summary>
    private float looseness;

    /// <summary>A blow has taken his balance, and no trick with which he is busy.</summary>
    private bool IsStruck => Reeling && Balance[0].Enabled;

    /// <summary>The side on which the last ground ends, no farther away than this; 0 where there is ground on both, or on none.</summary>
    public int EdgeSide(float distance) => (HasGround(-distance) ? 1 : 0) - (HasGround(distance) ? 1 : 0);

    /// <summary>There is something to stand on below it, however deep.</summary>
    /// <param name="aside">How far to its right; to its left below 0.</param>
    public bool HasGround(float aside = 0) => Footing.IsBelow(World.Physics, Chest.Position + new Vector2(aside, 0));

    /// <summary>What it has trodden on last, as long as it is over that: whoever has fallen off rides no more.</summary>
    public SceneObject? Ridden()
    {
        var (piece, way) = (LastGround.Piece, new Vector2(1, HighestRide));
        return World
            .Physics.InBox(AtFeet - new Vector2(0, way.Y / 2), way, mask: Layer.Mask(Layer.Ground))
            .Exists(below => (below.Body?.Object ?? below.Object) == piece)
            ? piece
            : null;
    }

    /// <summary>To that side ground follows within a jump.</summary>
    internal bool HasOtherSide(int side)
    {
        for (var far = SearchStep; far <= WidestGap; far += SearchStep)
            if (HasGround(side * far))
                return true;
        return false;
    }

    /// <summary>He is over a gap, and not past the last edge.</summary>
    internal bool CrossesGap(int side) => HasExtraGravity && !HasGround() && HasOtherSide(side);

    /// <summary>Leaves the ground with an impulse.</summary>
    public void Leap(Vector2 impulse)
    {
        Chest.Kick(impulse);
        LeaveGround();
        leapStepsLeft = 8;
        LoseFooting();
    }

    /// <summary>Brings it to a stand on what carries it, be it a vehicle, or in the air where it is.</summary>
    /// <param name="kept">Of its speed, in a step.</param>
    public void Brake(float kept, params ReadOnlySpan<Body> parts)
    {
        foreach (var part in parts)
            part.Velocity = Vector2.Lerp(RidingVelocity, part.Velocity, kept);
    }

    /// <summary>Nothing carries him aside until he comes down: neither his stick nor a blow that he has still to brace himself against.</summary>
    public void FlyAsThrown()
    {
        thrownStepsLeft = HasExtraGravity ? LongestThrow : 0;
        FallAnew();
        Object.Get<Brace>()?.LetGo();
    }

    /// <summary>Lets all joints go, as of somebody who can't hold himself any more.</summary>
    public void Collapse()
    {
        Bend(1);
        foreach (var leg in Strides)
            leg.Knee.Limit(-110, 110);
        // Nobody keeps standing by chance.
        var side =
            MathF.Abs(Chest.Velocity.X) > 0.5f ? MathF.Sign(Chest.Velocity.X)
            : World.Random.Chance(0.5f) ? 1
            : -1;
        Head.Kick(new Vector2(3 * side, 0));
        Belly.Kick(new Vector2(-6 * side, 0));
    }

    /// <summary>Whoever stands up does so little by little: his waist and hips hold again.</summary>
    public void Stretch()
    {
        if (MayDive && looseness > 0)
            Bend(looseness - 0.04f);
    }

    protected override void OnStart()
    {
        brawl = Brawl.Here;
        HasExtraGravity = brawl.Rules.HasGravity;
    }

    protected override void OnStep()
    {
        HandNumbness /= 1.4f;
        leapStepsLeft = Math.Max(leapStepsLeft - 1, 0);
        thrownStepsLeft = Chest.Velocity.Y > -LandingSpeed ? Math.Max(thrownStepsLeft - 1, 0) : 0;
        Stretch();
        if (!IsGrounded && HasExtraGravity)
        {
            extraGravity += 0.3f;
            Belly.Push(new Vector2(0, -extraGravity));
        }
        if (!brawl.Rules.HasEnergyShield)
            SwitchStance();
        FeelGround();
        AtEdge = FeelsEdge(Heading());
        if (AtEdge && thrownStepsLeft == 0)
            LeanBack();
        IsDriven = IsStruck || IsDriven && !PushesAside;
        stepBack = IsFreeToStep() ? StepBack() : 0;
        if (thrownStepsLeft == 0 && HandNumbness <= 1 && Direction != Vector2.Zero)
            Steer();
    }

    /// <summary>Nobody steers a dive any more: it ends, and who won with it stands up.</summary>
    protected override void OnDisable()
    {
        stepBack = 0;
        if (IsDiving)
            StandUp();
    }

    private void SwitchStance()
    {
        // A worn stick doesn't go all the way down.
        if (Direction.Y < -0.75f && RawStick.Length() > 0.5f)
        {
            if (MayDive && GroundStepsLeft > 80)
                Dive();
        }
        else if (IsDiving)
            StandUp();
    }

    private void FeelGround()
    {
        hangingSteps = HasExtraGravity && Flying && Hangs() ? hangingSteps + 1 : 0;
        if (hangingSteps > StepsToHold && IsHeld())
        {
            TouchGround();
            if (HangsAtEdge())
                Health.Throw(PullUpVelocity + holdVelocity);
        }
        IsGrounded = GroundStepsLeft >= 1;
        if (!IsGrounded)
            return;
        if (brawl.Rules.HasGravity)
            FallAnew();
        GroundStepsLeft--;
    }

    /// <summary>He doesn't fall, or only as a lift does at which he hangs.</summary>
    private bool Hangs()
    {
        holdVelocity = Vector2.Zero;
        if (Chest.Velocity.LengthSquared() < 1)
            return true;
        var (size, reach) = (Object.Scale.Y, PullUpReach * Object.Scale.Y);
        var above = Head.Position + new Vector2(MathF.Sign(Direction.X) * reach.X, size);
        if (World.Physics.Ray(above, -Vector2.UnitY, reach.Y + size, Layer.Mask(Layer.Ground))?.Collider.Body?.Object is not { } edge)
            return false;
        if (edge != hold.Piece)
            hold.StandOn(edge);
        holdVelocity = hold.Velocity();
        return Vector2.Distance(Chest.Velocity, holdVelocity) < SlippingSpeed;
    }

    /// <summary>There is something by which he hangs: at the top of a jump he only hovers, the longer the more he pushes up.</summary>
    private bool IsHeld() =>
        World
            .Physics.InBox(
                Chest.Position,
                HoldReach * Object.Scale.Y,
                mask: Layer.Mask(Layer.Ground, Layer.Loose) | Layer.EnemiesAndArms(Team)
            )
            .Count > 0;

    /// <summary>What he hangs at and pushes against is beside him, be it as thin as a board, and no longer over his head.</summary>
    private bool HangsAtEdge()
    {
        var (ahead, size, ground) = (new Vector2(MathF.Sign(Direction.X), 0), Object.Scale.Y, Layer.Mask(Layer.Ground));
        var reach = PullUpReach * size;
        return ahead.X != 0
            && World.Physics.InBox(Chest.Position + ahead * reach.X / 2, reach, mask: ground).Count > 0
            && World.Physics.Ray(Head.Position + new Vector2(0, size), ahead, reach.X, ground) == null;
    }

    /// <summary>The side to which he pushes on, or slides by himself; 0 where he stands or is driven.</summary>
    private int Heading()
    {
        if (Direction.X != 0)
            return MathF.Sign(Direction.X);
        var speed = Chest.Velocity.X - GroundSpeed;
        return MathF.Abs(speed) > 0.5f && !IsDriven ? MathF.Sign(speed) : 0;
    }

    /// <summary>The ground on which he runs ends to that side, and none follows within a stride. Whoever is past it already flies on.</summary>
    internal bool FeelsEdge(int side)
    {
        var flies = GroundStepsLeft < GroundSteps - LongestHop || Array.Exists(Footings, static foot => foot.IsThrown);
        if (flies || side == 0 || !HasExtraGravity)
            return false;
        var ahead = EdgeDistance + SecondsForeseen * Math.Max(0, (Chest.Velocity.X - GroundSpeed) * side);
        return !HasGround(side * ahead) && !HasGround(side * (ahead + RunnableGap)) && (HasGround() || HasGround(-side * EdgeDistance));
    }

    /// <summary>He has his balance again, has nothing in mind where he is, and doesn't get ready to jump.</summary>
    private bool IsFreeToStep() => (IsDriven || Direction == Vector2.Zero) && !Reeling && !Flying && Crouch == 0 && HasExtraGravity;

    /// <summary>Away from an edge that is near, where there is room for it.</summary>
    private float StepBack()
    {
        var side = EdgeSide(SafeDistance);
        return side != 0 && HasGround(-side * RoomToStep) ? -RetreatPace * side : 0;
    }

    private void Steer()
    {
        var way = Direction * (HandSpeed * World.Time.Step);
        // Beyond its reach the hand only tugs at the body.
        var arm = (OtherHandLeads ? Hands[1] : Hand).Position + way - Shoulder.Object.ToWorld(Shoulder.Anchor);
        way += arm.AtMost((Reach + TugLength) * Hand.Object.Scale.Y) - arm;
        Hand.MoveTo(Hand.Position + way);
        // It goes along with the body, and keeps nothing of the steps before.
        Hand.Velocity = Belly.Velocity;
        // Whoever pressed on against a wall would hang on it.
        if (
            !AtEdge
            && hangingSteps < MostClingingSteps
            && (Belly.Velocity.X - RidingVelocity.X) * Direction.X < Footing.RunSpeed * PaceShare
        )
            Belly.Push(new Vector2(Direction.X * AirForce, 0));
    }

    /// <summary>What he holds out over the edge drags him along. Whoever was struck doesn't hold himself there.</summary>
    private void LeanBack()
    {
        if (IsStruck)
            return;
        var speed = GroundSpeed - LeaningSpeed * EdgeSide(SafeDistance);
        Belly.Push(new Vector2(EdgeBrake * (speed - Belly.Velocity.X), 0));
    }

    private void StandUp()
    {
        (MayDive, IsDiving) = (true, false);
        Controls.GiveBack(this);
    }

    private void Dive()
    {
        (MayDive, IsDiving) = (false, true);
        Controls.Take(this, Balance[0]);
        Controls.Take(this, Footings);
        Controls.Take(this, Strides);
        LoseFooting();
        Bend(1);
        if (diveThrowRests)
            return;
        Head.Kick(30 * Direction);
        Chest.Kick(15 * Direction);
        diveThrowRests = true;
        Later(AllowDiveThrow, 2);
    }

    private void AllowDiveThrow() => diveThrowRests = false;

    /// <summary>Lets waist and hips bend further: all the way at 1, as in a stance at 0.</summary>
    private void Bend(float slack)
    {
        looseness = Math.Clamp(slack, 0, 1);
        var (middle, hip) = (MathHelper.Lerp(25, 90, looseness), MathHelper.Lerp(50, 90, looseness));
        waist.Limit(-middle, middle);
        foreach (var leg in Strides)
            leg.Hip.Limit(-hip, hip);
    }
}
