namespace Brivo.Weapons;

/// <summary>Whirls the hammer around its owner, who dashes along the aim and stays upright.</summary>
public sealed class HammerWhirl : Ability
{
    /// <summary>Drives the head around.</summary>
    private const float RotationSpeed = 9000;

    /// <summary>Faster, and the joints would part.</summary>
    private const float MostDegreesPerStep = 12;

    /// <summary>After a hit it passes through everybody, or whoever was hit would hold it up.</summary>
    private const int PassingSteps = 8;

    private SceneObject rush = null!;
    private List<Collider> pieces = [];
    private int passingStepsLeft;

    /// <summary>1 whirls one way, -1 the other.</summary>
    private int side;

    /// <summary>It has struck somebody.</summary>
    public void PassThrough()
    {
        // The last blow of a whirl may outlast it.
        if (!Enabled)
            return;
        passingStepsLeft = PassingSteps;
        Touch(false);
    }

    protected override void Make()
    {
        pieces = Weapon.Object.GetAllBelow<Collider>();
        rush = Make(Hammer.Rush(), Weapon.Body!, Weapon.Object);
    }

    protected override void Begin()
    {
        Play(Hammer.Whirl);
        // Aimed straight up or down it goes on the way that it hangs.
        side = MathF.Sign(Aim.X != 0 ? Aim.X : Weapon.Body!.Position.X - Owner.Chest.Position.X);
        rush.Stream(true);
        Changes.Hold(Owner.Belly, Holds.Rotation);
        Changes.Hold(Owner.Chest, Holds.Rotation);
        var body = Owner.Belly;
        var falls = body.Velocity.Y < 0;
        // With a hammer in each hand he dashes once: twice as fast, he would fly up off whoever stands in his way.
        var dashesAlready = Owner.Weapons.Exists(other => other != Weapon && other is HeldHammer { IsInAction: true });
        if (dashesAlready || !Owner.IsGrounded && !falls)
            return;
        if (!Owner.IsGrounded)
            body.Kick(new Vector2(0, -5 * body.Velocity.Y));
        body.Kick(Aim * 100);
    }

    protected override void Step()
    {
        if (--passingStepsLeft == 0)
            Touch(true);
        var body = Owner.Belly;
        Owner.NumbHand();
        Weapon.Body!.Push(body.Velocity);
        if (Weapon.LimbNumber < 2)
        {
            var hand = Owner.Hands[Weapon.LimbNumber].Rotation;
            Weapon.Body.TurnTo(hand + 180, MostDegreesPerStep);
            Owner.Arms[Weapon.LimbNumber].TurnTo(hand, MostDegreesPerStep);
        }
        if (!Owner.IsGrounded && body.Velocity.Y < 0)
            body.Push(new Vector2(0, -20 * body.Velocity.Y));
        Weapon.Body.PushOwn(new Vector2(side * RotationSpeed * World.Time.Step, 0));
    }

    protected override void End()
    {
        rush.Stream(false);
        Touch(true);
    }

    private void Touch(bool on)
    {
        foreach (var piece in pieces)
            piece.Enabled = on;
    }
}
