namespace Brivo.Weapons;

/// <summary>A ball of force that swims after the magnet, with whoever hangs in it.</summary>
public sealed class MagnetBall : Ability
{
    /// <summary>Of the way to the magnet, in a step.</summary>
    private const float FollowingShare = 0.08f;

    private SceneObject ball = null!;

    /// <summary>Where it swims to.</summary>
    public required SceneObject BallTarget { get; init; }

    protected override void Make() => ball = Make(Magnet.Ball(), Weapon.Body!);

    protected override void Begin()
    {
        Play(Magnet.BallHum, 0.7f);
        Send(ball, BallTarget.Position);
    }

    protected override void Step()
    {
        ball.Position += (BallTarget.Position - ball.Position) * FollowingShare;
        if (Owner.Direction == Vector2.Zero && Weapon.LimbNumber != 2)
            Weapon.Point(Aim);
    }

    protected override void End() => ball.Active = false;
}
