namespace Brivo.Weapons;

/// <summary>Blows a bubble at once and some more after it, each to where the stick points by then.</summary>
public sealed class SoapBubbleShots : Ability
{
    private const int StepsPerShot = 30;

    private const float ShotSpeed = 21,
        RecoilSpeed = 4;

    private SceneObject[] bubbles = [];

    /// <summary>Where they leave, in a stream of little ones.</summary>
    public required SceneObject SpawnPoint { get; init; }

    protected override void Make() => bubbles = Weapon.Make(Soap.Bubble, 5);

    protected override void Begin()
    {
        SpawnPoint.Stream(true);
        BlowBubble();
    }

    protected override void Step()
    {
        Point(Owner.Aim);
        if (StepsLeft % StepsPerShot == 0)
            BlowBubble();
    }

    protected override void End() => SpawnPoint.Stream(false);

    private void BlowBubble()
    {
        AimAnew();
        Play(Soap.Blow, 0.7f);
        if (bubbles.Free() is { } bubble)
            Shoot(bubble, OnAim(SpawnPoint), Aim * ShotSpeed);
        Owner.Chest.Velocity -= Aim * RecoilSpeed;
        Owner.Head.Velocity -= Aim * RecoilSpeed;
    }
}
