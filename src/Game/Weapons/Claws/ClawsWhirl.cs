namespace Brivo.Weapons;

/// <summary>Lets scratches whirl around its owner, one after the other.</summary>
public sealed class ClawsWhirl : Ability
{
    /// <summary>Steps from one to the next; together they make a ring.</summary>
    private const int Apart = 9;

    private static readonly Vector2 Start = new(1.2f, 0.4f);

    /// <summary>From there it runs around him.</summary>
    private static readonly Vector2 FlingVelocity = new(14, 0);

    private SceneObject[] scratches = [];

    protected override void Make() => scratches = Weapon.Make(Claws.Scratch, 3);

    protected override void Begin() => Play(Claws.Roar);

    protected override void Step()
    {
        if (Elapsed % Apart == 0)
            Send(scratches[Elapsed / Apart - 1], Owner.Belly.Position + Start, FlingVelocity);
    }
}
