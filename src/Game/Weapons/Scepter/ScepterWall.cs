namespace Brivo.Weapons;

/// <summary>Puts a wall across the aim: before its owner, or under his feet while he falls.</summary>
public sealed class ScepterWall : Ability
{
    /// <summary>How far from his chest it stands before him, and how much further below him.</summary>
    private const float Ahead = 2.4f,
        Below = 1.8f;

    private SceneObject wall = null!;

    protected override void Make() => wall = Make(Scepter.Wall(), Weapon.Body!);

    protected override void Begin()
    {
        Play(Scepter.Grows);
        var away = (Ahead + Below * Math.Max(-Aim.Y, 0)) * Owner.Object.Scale.Y;
        Send(wall, Owner.Chest.Position + Aim * away, turn: Aim.Angle() - 90);
    }
}
