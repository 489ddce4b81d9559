namespace Brivo.Weapons;

/// <summary>Puts a wall across the aim: before its owner, or under his feet while he falls.</summary>
public sealed class ScepterWall : Ability
{
    private const float Distance = 2.4f;

    /// <summary>The distance that a wall below him needs on top.</summary>
    private const float MoreBelow = 1.8f;

    private SceneObject wall = null!;

    protected override void Make() => wall = Make(Scepter.Wall(), Weapon.Body!);

    protected override void Begin()
    {
        Play(Scepter.Grows);
        var away = (Distance + MoreBelow * Math.Max(-Aim.Y, 0)) * Owner.Object.Scale.Y;
        Send(wall, Owner.Chest.Position + Aim * away, turn: Aim.Angle() - 90);
    }
}
