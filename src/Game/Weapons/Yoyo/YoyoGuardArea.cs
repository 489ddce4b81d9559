namespace Brivo.Weapons;

/// <summary>Tells the yo-yo of everything solid that comes near its owner, but not of the ground: a vehicle would be flung from under his feet.</summary>
public sealed class YoyoGuardArea : Component
{
    public YoyoGuard Guard { get; set; } = null!;

    protected override void OnTriggerBegin(Collider other)
    {
        if (!other.IsTrigger && other.Object.Layer != Layer.Ground && other.Body is { Kind: BodyKind.Dynamic } intruder)
            Guard.Catch(intruder);
    }
}
