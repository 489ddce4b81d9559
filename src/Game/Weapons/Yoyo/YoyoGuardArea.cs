namespace Brivo.Weapons;

/// <summary>Tells the yo-yo of everything solid that comes near its owner.</summary>
public sealed class YoyoGuardArea : Component
{
    public YoyoGuard Guard { get; set; } = null!;

    protected override void OnTriggerBegin(Collider other)
    {
        if (!other.IsTrigger && other.Body is { Kind: BodyKind.Dynamic } intruder)
            Guard.Catch(intruder);
    }
}
