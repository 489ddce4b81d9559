namespace Brivo.Weapons;

/// <summary>Drops a small bomb under the board.</summary>
public sealed class HoverboardBomb : Ability
{
    private SceneObject[] bombs = [];

    protected override void Make() =>
        bombs = Weapon.Make(static () => LitBomb.Build(radius: 1.7f, damage: 0.076f, force: 90, fuse: 45, size: 0.5f), 4);

    protected override void Begin()
    {
        if (bombs.Free() is { } bomb)
            Send(bomb, Weapon.Body!.Position - new Vector2(0, 0.8f), Weapon.Body.Velocity * new Vector2(0.3f, 0));
    }
}
