using Brivo.Fighter;

namespace Brivo.Arena;

/// <summary>A round thing that swells and throws off whoever touches it.</summary>
public sealed class bumper : Component
{
    /// <summary>Units a second: high up, but not out of the picture.</summary>
    private const float Speed = 17;

    /// <summary>Seconds for which it rests afterwards.</summary>
    private const float Rest = 0.5f;

    private const float Swollen = 1.5f, Shrinking = 1.1f;

    private static readonly Clip bump = new("level bumper", s => s.Sine(0.3f, 210, 640).Drive(2).And.Triangle(0.12f, 1250).Volume(0.5f));

    private CharHP? perso;
    private Tile image = null!;
    private bool cooldown;

    public static SceneObject Build(TileData data)
    {
        var block = Piece.Still(data);
        block.Add(new bumper());
        return block;
    }

    protected override void OnCreate() => image = Object.Need<Tile>();

    protected override void OnContactBegin(in Contact contact)
    {
        if (cooldown || CharHP.Of(contact.Other.Object) is not { } fighter)
            return;
        (perso, cooldown, image.Swell) = (fighter, true, Swollen);
        Later(knockReturn, Rest);
    }

    protected override void OnStep()
    {
        image.Swell = Math.Max(1, image.Swell / Shrinking);
        if (!perso.IsAlive())
            return;
        perso.Throw(Speed * (perso.Chest.Position - Object.Position).Unit());
        perso = null;
        Object.Say(bump, 0.8f);
    }

    private void knockReturn() => cooldown = false;
}
