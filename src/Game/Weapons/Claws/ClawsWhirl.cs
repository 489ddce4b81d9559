namespace Brivo.Weapons;

/// <summary>Lets scratches whirl around its owner, one after the other.</summary>
public sealed class ClawsWhirl : Ability
{
    /// <summary>Together they make a ring.</summary>
    private const int StepsPerScratch = 9;

    private static readonly Vector2 Start = new(1.2f, 0.4f);

    /// <summary>From there it runs around him.</summary>
    private static readonly Vector2 FlingVelocity = new(14, 0);

    private SceneObject[] scratches = [];

    protected override void Make() => scratches = Weapon.Make(Claws.Scratch, 3);

    protected override void Begin() => Play(Claws.Roar);

    protected override void Step()
    {
        if (Elapsed % StepsPerScratch == 0)
            Send(scratches[Elapsed / StepsPerScratch - 1], Owner.Belly.Position + Start, FlingVelocity);
    }
}
