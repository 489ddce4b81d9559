namespace Brivo.Tests.Runtime;

/// <summary>A test that opens a window; skipped where there is no screen, not even a virtual one.</summary>
internal sealed class ScreenFactAttribute : FactAttribute
{
    public ScreenFactAttribute()
    {
        if (
            OperatingSystem.IsLinux()
            && Environment.GetEnvironmentVariable("DISPLAY") is null or ""
            && Environment.GetEnvironmentVariable("WAYLAND_DISPLAY") is null or ""
        )
            Skip = "No screen: run 'xvfb-run dotnet test'.";
    }
}
