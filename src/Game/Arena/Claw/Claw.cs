using Brivo.Fighters;

namespace Brivo.Arena;

/// <summary>Follows somebody, drops on him, and carries him to the chute if he is still there. Won by a fighter it glows in his colour, and hunts one of his enemies.</summary>
public sealed class Claw : Component
{
    private const float FollowingSpeed = 7,
        DroppingSpeed = 24,
        LiftingSpeed = 8;

    private const float SecondsToFollow = 2.1f,
        SecondsToWarn = 0.75f;

    /// <summary>In the service of whoever has won it.</summary>
    private const float HuntingSpeed = 13,
        StalkingSpeed = 5;

    private const float HoldingDepth = 2.1f,
        HoldingReach = 2.3f;

    private const float OpenDegrees = 34,
        ShutDegrees = 4;

    private static readonly Color Dark = new(120, 60, 80),
        Lit = new(255, 240, 120),
        Steel = Colours.Hex(0x3a3060);

    private static readonly Clip Alarm = new(
        "claw alarm",
        s => s.Square(0.5f, 880).Tremble(11, 1).Low(4200).And.Triangle(0.5f, 1320).Tremble(11, 1).Volume(0.5f)
    );
    private static readonly Clip Snap = new(
        "claw snaps",
        s => s.Metal(0.45f, 520).Drive(2).And.Noise(0.08f).Band(2600).And.Sine(0.2f, 190, 70).Volume(0.8f)
    );
    private static readonly Clip Won = new(
        "claw wins",
        s =>
            s.Square(0.1f, 784)
                .Low(3600)
                .And.Square(0.1f, 988)
                .At(0.1f)
                .Low(3600)
                .And.Square(0.1f, 1175)
                .At(0.2f)
                .Low(3600)
                .And.Square(0.4f, 1568)
                .At(0.3f)
                .Low(3600)
    );

    private Action work = null!;
    private float since;
    private Fighter? target;
    private Health? caught;

    /// <summary>Who has won it for its next grab.</summary>
    private Fighter? master;
    private bool servesNow;

    public required float Rail { get; init; }

    /// <summary>How far from the middle it gets.</summary>
    public required float Far { get; init; }

    public required float Chute { get; init; }

    public required SceneObject[] Fingers { get; init; }

    public required Sprite Lamp { get; init; }

    public required SceneObject Mark { get; init; }

    public required Line Rope { get; init; }

    public required SceneObject Trolley { get; init; }

    public static SceneObject Build(float rail, float reach, float chute)
    {
        var mark = Threat.Build(Vector2.Zero, width: 4.6f, height: 6);
        var lamp = new Sprite("claw-lamp")
        {
            At = new(0, 0.75f),
            Tint = Dark,
            Order = 33,
        };
        var rope = new Line
        {
            Points = { default, default },
            Width = 0.22f,
            Colour = Steel,
            Order = 30,
        };
        var trolley = new SceneObject("Trolley", at: new(0, rail)) { new Sprite("claw-trolley") { Order = 34 } };
        SceneObject[] fingers = [Finger(-1), Finger(1)];
        return new("Claw's place")
        {
            mark,
            trolley,
            new SceneObject("Claw", at: new(0, rail - 1.6f))
            {
                new Sprite("claw-hub") { Order = 32 },
                lamp,
                rope,
                fingers,
                new Claw
                {
                    Rail = rail,
                    Far = reach,
                    Chute = chute,
                    Fingers = fingers,
                    Lamp = lamp,
                    Mark = mark,
                    Rope = rope,
                    Trolley = trolley,
                },
            },
        };
    }

    /// <summary>Somebody has paid with a toy.</summary>
    public void Serve(Fighter winner)
    {
        (master, target) = (winner, null);
        Glow(TeamColour.Bright[winner.Team], TeamColour.Bright[winner.Team]);
        Object.PlaySound(Won, 0.4f);
    }

    protected override void OnStart() => Turn(Seek);

    protected override void OnStep()
    {
        since += World.Time.Step;
        work();
        if (caught == null || Brawl.Here.Decided)
            return;
        caught.Chest.MoveTo(Object.Position - new Vector2(0, HoldingDepth));
        caught.Chest.Velocity = Vector2.Zero;
        caught.Fighter.FallAnew();
    }

    protected override void OnFrame()
    {
        Trolley.Position = new(Object.Position.X, Rail);
        (Rope.Points[0], Rope.Points[1]) = (Trolley.Position, Object.Position);
    }

    private void Glow(Color lamp, Color rope) => (Lamp.Tint, Rope.Colour) = (lamp, rope);

    private void Turn(Action next) => (work, since) = (next, 0);

    private void Seek()
    {
        if (!target.Fights())
            target = Choose();
        if (target != null)
            Glide(target.Chest.Position.X, master == null ? FollowingSpeed : HuntingSpeed);
        if (since < SecondsToFollow)
            return;
        servesNow = master != null;
        if (!servesNow)
            Lamp.Tint = Lit;
        Mark.Position = new(Object.Position.X, Ground());
        Mark.Active = true;
        Object.PlaySound(Alarm, 0.6f);
        Turn(Aim);
    }

    private Fighter? Choose()
    {
        var prey = Brawl.Here.Prey.FindAll(fighter => fighter.Team != master?.Team);
        return prey.Count > 0 ? OwnRandom.Pick(prey) : null;
    }

    private void Aim()
    {
        if (servesNow && target.IsAlive())
        {
            Glide(target.Chest.Position.X, StalkingSpeed);
            Mark.Position = new(Object.Position.X, Ground());
        }
        if (since >= SecondsToWarn)
            Turn(Fall);
    }

    private void Fall()
    {
        if (!Climb(Mark.Position.Y + HoldingDepth + 1.4f, DroppingSpeed))
            return;
        foreach (var finger in Fingers)
            finger.TurnTo(MathF.Sign(finger.LocalRotation) * ShutDegrees, 0.12f);
        Object.PlaySound(Snap, 0.4f);
        Mark.Active = false;
        foreach (var fighter in Brawl.Here.Prey)
            if (Vector2.Distance(fighter.Chest.Position, Object.Position - new Vector2(0, HoldingDepth)) < HoldingReach)
                caught = fighter.Health;
        if (caught != null)
            Object.PlaySound(Won, 0.35f);
        Turn(Rise);
    }

    private void Rise()
    {
        if (Climb(Rail - 1.6f, LiftingSpeed))
            Turn(caught == null ? LetGo : Carry);
    }

    private void Carry()
    {
        if (caught is not { IsDead: false } || Glide(Chute, FollowingSpeed))
            Turn(LetGo);
    }

    private void LetGo()
    {
        foreach (var finger in Fingers)
            finger.TurnTo(MathF.Sign(finger.LocalRotation) * OpenDegrees, 0.2f);
        if (servesNow)
            (master, servesNow) = (null, false);
        if (master == null)
            Glow(Dark, Steel);
        (caught, target) = (null, null);
        Turn(Seek);
    }

    /// <summary>Moves along the rail, and tells whether it is there.</summary>
    private bool Glide(float x, float speed) => Object.TravelTowards(new(Math.Clamp(x, -Far, Far), Object.Position.Y), speed);

    private bool Climb(float y, float speed) => Object.TravelTowards(new(Object.Position.X, y), speed);

    /// <summary>The height on which it would land.</summary>
    private float Ground() => World.Physics.GroundBelow(Object.Position - new Vector2(0, 1), 40)?.Y ?? 0;

    private static SceneObject Finger(int side) =>
        new("Finger", at: new(side * 0.55f, -0.5f), turn: side * OpenDegrees)
        {
            new Sprite("claw-finger")
            {
                At = new(side * 0.25f, -1.35f),
                FlipX = side > 0,
                Order = 31,
            },
        };
}
