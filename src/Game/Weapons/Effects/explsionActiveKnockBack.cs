namespace Brivo.Weapons;

/// <summary>Switches the push of a blast on whenever the blast is shown; the push ends by itself.</summary>
public sealed class explsionActiveKnockBack : Component
{
    public required SceneObject KnockBack { get; init; }

    protected override void OnEnable() => KnockBack.Active = true;
}
