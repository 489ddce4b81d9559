namespace Brivo.Net;

/// <summary>Stands behind all who tell the other device something in a frame, and sends that at once instead of with the next one.</summary>
public sealed class Courier : Component
{
    protected override void OnLateFrame() => Session.Instance.Hurry();
}
