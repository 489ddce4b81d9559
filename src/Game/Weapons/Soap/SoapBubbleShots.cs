namespace Brivo.Weapons;

/// <summary>Blows a bubble at once and some more after it, each to where the stick points by then.</summary>
public sealed class SoapBubbleShots : Ability
{
    /// <summary>Steps from one to the next.</summary>
    private const int Pause = 30;

    private const float ShotSpeed = 21,
        Recoil = 4;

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
        if (StepsLeft % Pause == 0)
            BlowBubble();
    }

    protected override void End() => SpawnPoint.Stream(false);

    private void BlowBubble()
    {
        AimAnew();
        Play(Soap.Blow, 0.7f);
        if (bubbles.Free() is { } bubble)
            Shoot(bubble, SpawnPoint.Position, Aim * ShotSpeed);
        Owner.Chest.Velocity -= Aim * Recoil;
        Owner.Head.Velocity -= Aim * Recoil;
    }
}
