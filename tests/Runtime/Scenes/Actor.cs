namespace Brivo.Tests.Runtime;

/// <summary>Does what a test wants at each moment of its life.</summary>
internal sealed class Actor : Component
{
    public Action<Actor>? WhenCreated,
        WhenOn,
        WhenStarted,
        WhenStepped,
        WhenFramed,
        WhenOff,
        WhenGone;

    /// <summary>Writes down every moment of its life.</summary>
    public static Actor Telling(List<string> told, string name) =>
        new()
        {
            WhenCreated = _ => told.Add($"{name} created"),
            WhenOn = _ => told.Add($"{name} on"),
            WhenStarted = _ => told.Add($"{name} start"),
            WhenStepped = _ => told.Add($"{name} step"),
            WhenFramed = _ => told.Add($"{name} frame"),
            WhenOff = _ => told.Add($"{name} off"),
            WhenGone = _ => told.Add($"{name} gone"),
        };

    protected internal override void OnCreate() => WhenCreated?.Invoke(this);

    protected internal override void OnEnable() => WhenOn?.Invoke(this);

    protected internal override void OnStart() => WhenStarted?.Invoke(this);

    protected internal override void OnStep() => WhenStepped?.Invoke(this);

    protected internal override void OnFrame() => WhenFramed?.Invoke(this);

    protected internal override void OnDisable() => WhenOff?.Invoke(this);

    protected internal override void OnDestroy() => WhenGone?.Invoke(this);
}
