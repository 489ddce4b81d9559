namespace Brivo.Weapons;

/// <summary>Hides a shot some time after it first touched anything.</summary>
public sealed class DestroyOnHit : Component
{
    /// <summary>In seconds.</summary>
    public float TimeDestroy { get; init; } = 0.1f;

    protected override void OnEnable() => Cancel(desactivate);

    protected override void OnContactBegin(in Contact contact) => Later(desactivate, TimeDestroy);

    private void desactivate() => Object.Active = false;
}
