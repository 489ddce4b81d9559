namespace Brivo.Weapons;

/// <summary>Hides a shot some time after it first touched anything.</summary>
public sealed class EndsAfterTouch : Component
{
    private const float SecondsToEnd = 0.1f;

    protected override void OnEnable() => Cancel(Hide);

    protected override void OnContactBegin(in Contact contact) => Later(Hide, SecondsToEnd);

    private void Hide() => Object.Active = false;
}
